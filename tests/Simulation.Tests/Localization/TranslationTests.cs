using Pitchwright.Texts;

namespace Pitchwright.Simulation.Tests;

public sealed class TranslationTests : IDisposable
{
    private const string Left = "Left\t{0} has {1:#} left to play\t{0} player, {1} days\n";

    private readonly TempFolder _texts = new();

    public void Dispose() => _texts.Dispose();

    [Theory]
    [InlineData("ru", "Left\t{1:one=# a|few=# b|many=# c} {0:small}", null)]
    [InlineData("fr-FR", "Left\t{0} {1:0=a|one=b|other=# c}", null)]
    [InlineData("zh-CN", "Left\t{0}{1:ordinal}", null)]
    [InlineData("fr-FR", "Left\t{0:le} {1}", null)]
    [InlineData("it-IT", "Left\t{0:le} {1}", "is French")]
    [InlineData("ru", "Left\t{0} {1:one=# a|other=# b}", "must have the forms")]
    [InlineData("de-DE", "Left\t{0} {1:# a|# b}", "must have the forms")]
    [InlineData("de-DE", "Left\t{0} {1} {1:ordinl}", "must have the forms")]
    [InlineData("ru", "Left\t{0} {1:one=a|few=# b|many=# c}", "also the form of 21")]
    [InlineData("de-DE", "Left\t{0:one=# a|other=# b} {1}", "no count")]
    [InlineData("de-DE", "Left\t{0} {1} {2}", "not given {2}")]
    [InlineData("de-DE", "Left\t{0} {1:one=a|other=b}", "doesn't show {1}")]
    [InlineData("de-DE", "Left\t{1} {1:one={0}|other=b}", "brace")]
    [InlineData("de-DE", "Left\t{0} {1}\r", "carriage return")]
    [InlineData("de-DE", "Left\t{0} {1}\tmore", "second tab")]
    [InlineData("de-DE", "Left\t", "no text")]
    [InlineData("de-DE", "Left\t{0} has {1:#} left to play", "still English")]
    [InlineData("de-DE", "Right\ta", "no key")]
    [InlineData("de-DE", "Left\t{0}{1}\nLeft\t{0}{1}", "twice")]
    [InlineData("de-DE", "Yes\tJa\nLeft\t{0}{1}", "out of order")]
    public void A_slip_is_seen(string language, string lines, string? fault)
    {
        Write("en-GB", Left + "Yes\tYes\t\n");
        Write(language, lines);

        if (fault is null)
            Assert.Empty(Open(language).Faults());
        else
            Assert.Contains(fault, Assert.Single(Open(language).Faults()));
    }

    [Fact]
    public void A_text_is_missing_then_done_then_changed_then_done_again()
    {
        Write("en-GB", "No\tNo\t\nYes\tYes\t\n");
        Write("de-DE", "Yes\tJa\n");
        Assert.Equal("No", Assert.Single(Open("de-DE").Missing()).Key);
        Open("de-DE").MarkDone(Open("de-DE").Unmarked());

        Write("en-GB", "No\tNo\t\nYes\tYes, please\t\n");
        Write("de-DE", "No\tNein\nYes\tJa\n");
        Open("de-DE").MarkDone(Open("de-DE").Unmarked());
        Assert.Equal("Yes", Assert.Single(Open("de-DE").Changed()).Key);

        Open("de-DE").MarkDone(["Yes"]);
        Assert.Equal((0, 0, 0), (Open("de-DE").Missing().Count, Open("de-DE").Changed().Count, Open("de-DE").Unmarked().Count));
    }

    private Translation Open(string language) => new(Path.Combine(_texts.Path, language), Path.Combine(_texts.Path, "en-GB"));

    private void Write(string language, string lines) =>
        File.WriteAllText(Path.Combine(Directory.CreateDirectory(Path.Combine(_texts.Path, language)).FullName, "all.tsv"), lines);
}
