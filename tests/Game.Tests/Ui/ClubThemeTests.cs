/*
 * Checks that a text colour is kept where it can be read on its ground and gives way to white or
 * black elsewhere; between greys 757575 and 777777 the substitute turns from white to black.
 */
namespace Pitchwright.Game.Tests;

public class ClubThemeTests
{
    [Theory]
    [InlineData("FFFFFF", "101010", "101010")]
    [InlineData("101010", "FFD000", "FFD000")]
    [InlineData("C01020", "A01020", "FFFFFF")]
    [InlineData("FFD000", "FFFFFF", "000000")]
    [InlineData("757575", "808080", "FFFFFF")]
    [InlineData("777777", "707070", "000000")]
    public void Text_keeps_its_clubs_colour_where_that_can_be_read(string ground, string text, string shown) =>
        Assert.Equal(Utils.HexToColor(shown), ClubTheme.ReadableOn(Utils.HexToColor(ground), Utils.HexToColor(text)));
}
