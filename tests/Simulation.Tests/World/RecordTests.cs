using System.Buffers.Binary;
using System.Text;

namespace Pitchwright.Simulation.Tests;

public class RecordTests
{
    private const int PlayerBlock = 101;

    private readonly PersonsWorld _world = new();

    [Fact]
    public void A_player_is_written_as_the_file_has_him()
    {
        var bytes = Write(Sample());

        var expected = new List<byte>();
        Number(expected, 513, 2);
        Text(expected, "Ö.Muster");
        Text(expected, "3/1/1992");
        Text(expected, "");
        Number(expected, 7, 4);
        Number(expected, 12_000, 4);
        Text(expected, "6/8/2019");
        Text(expected, "06/30/2022");
        Assert.Equal(expected, bytes[..^PlayerBlock]);

        var block = bytes[^PlayerBlock..];
        Assert.Equal([(byte)PlayingPosition.CAM, (byte)PlayStyle.LongBall], block[..2]);
        Assert.Equal(61.5f, BinaryPrimitives.ReadSingleLittleEndian(block.AsSpan(2)));
        Assert.Equal(1, block[10]);
        Assert.Equal(88.25f, BinaryPrimitives.ReadSingleLittleEndian(block.AsSpan(15)));
        Assert.Equal(85, block[23]);
        Assert.Equal(0x12345678, BinaryPrimitives.ReadInt32LittleEndian(block.AsSpan(48)));
        Assert.Equal(71.75f, BinaryPrimitives.ReadSingleLittleEndian(block.AsSpan(57)));
        Assert.Equal([(byte)SquadStatus.Reserves, 2, 1, 1], block[65..69]);
        Assert.Equal(255, block[73]);
        Assert.Equal(300, BinaryPrimitives.ReadUInt16LittleEndian(block.AsSpan(74 + 3)));
        Assert.Equal(9, block[94]);
        Assert.Equal([0x8A, 0x02, 0x8A, 0x02, 0x8A, 0x02], block[95..]);
    }

    [Fact]
    public void Players_come_back_as_they_were()
    {
        var first = Write(Sample());
        var file = RecordFile.Write([Sample(), Sample()]);

        var players = RecordFile.Read<Player>(file, "players", 6);

        Assert.Equal(2, players.Count);
        Assert.Equal(first, Write(players[1]));
        Assert.False(players[0].IsInjured());
    }

    [Fact]
    public void A_person_without_a_style_gets_one_and_a_wage_becomes_round()
    {
        var player = Sample();
        player.PreferredPlaystyle = 0;
        player.wage = 12_345;
        var staff = new Staff { wage = 12_345 };

        var readPlayer = RecordFile.Read<Player>(Write(player), "players", 6)[0];
        var readStaff = RecordFile.Read<Staff>(Write(staff), "staff", 6)[0];

        Assert.InRange(readPlayer.PreferredPlaystyle, PlayStyle.Possession, PlayStyle.Counter);
        Assert.Equal(12_000, readPlayer.Wage);
        Assert.Equal(PlayStyle.Counter, readStaff.prefferedPlayStyle);
        Assert.Equal(12_000, readStaff.Wage);
    }

    [Fact]
    public void A_staff_member_is_written_as_the_file_has_him_and_with_his_own_style()
    {
        _world.User.ForceManagerToMatchYourPlayStyle = 1;
        _world.User.PreferredPlaystyle = PlayStyle.LongBall;
        var staff = new Staff
        {
            StaffID = 4,
            Position = StaffType.Manager,
            ClubID = _world.Mine.ClubID,
            prefferedPlayStyle = PlayStyle.Possession,
            Personality = 5,
            PreferredFormation = FormationID._541,
            Mentality = Mentality.Attacking,
            Tactic = DefensiveTactic.Balanced,
            Rating = 81,
            ContractEnd = 2021,
        };

        var bytes = Write(staff);

        Assert.Equal(PlayStyle.LongBall, staff.PreferredPlaystyle);
        Assert.Equal(40, bytes.Length);
        Assert.Equal([5, 15, 1, 2, 1, 81], bytes[17..23]);
        Assert.Equal(2021, BinaryPrimitives.ReadUInt16LittleEndian(bytes.AsSpan(33)));
        Assert.Equal(bytes, Write(RecordFile.Read<Staff>(bytes, "staff", 6)[0]));
    }

    [Fact]
    public void A_record_cut_short_is_damaged_wherever_the_cut_is()
    {
        var whole = Write(Sample());
        for (var length = 1; length < whole.Length; length++)
        {
            var error = Assert.Throws<DamagedRecordException>(() => RecordFile.Read<Player>(whole[..length], "players", 6));
            Assert.Equal("players", error.File);
            Assert.InRange(error.Place, 0, length);
        }
    }

    public static TheoryData<string, int, byte> Damages => new()
    {
        { "a text longer than the file", 3, 0x70 },
        { "a text that is not UTF-8", 4, 0xFF },
        { "no such position", -PlayerBlock, 10 },
        { "no such style", -PlayerBlock + 1, 5 },
        { "no such squad status", -PlayerBlock + 65, 5 },
    };

    [Theory]
    [MemberData(nameof(Damages))]
    public void Damage_is_told_with_its_place(string what, int at, byte value)
    {
        var good = Write(Sample());
        var file = good.Concat(good).ToArray();
        var place = good.Length + (at < 0 ? good.Length + at : at);
        file[place] = value;

        var error = Assert.Throws<DamagedRecordException>(() => RecordFile.Read<Player>(file, "players", 6));

        Assert.True(Math.Abs(error.Place - place) <= 2, $"{what}: {error.Message}");
    }

    [Fact]
    public void A_count_beyond_the_data_is_damage_and_a_list_too_long_keeps_its_newest()
    {
        var reader = new RecordReader(new byte[10], "user");
        Assert.Equal(5, reader.CheckCount(5, 2));
        Assert.Throws<DamagedRecordException>(() => reader.CheckCount(6, 2));
        Assert.Throws<DamagedRecordException>(() => reader.CheckCount(-1, 2));

        Assert.Equal([3, 4], RecordWriter.Newest([1, 2, 3, 4], 2, "numbers"));
    }

    private static Player Sample()
    {
        var player = new Player
        {
            _pID = 513,
            PlayerName = "Ö.Muster",
            DateOfBirth = "3/1/1992",
            ClubID = 7,
            Wage = 12_000,
            Position = PlayingPosition.CAM,
            PreferredPlaystyle = PlayStyle.LongBall,
            Morale = 61.5f,
            Potential = 88.25f,
            Overall = 71.75f,
            _avatarID = 0x12345678,
            _squadStatus = SquadStatus.Reserves,
        };
        player.SetContract(new DateTime(2019, 6, 8), new DateTime(2022, 5, 15));
        player.PotentialScouted();
        player.SetRetiring(true);
        player.SetWontRenewContract();
        player.SuspendPlayer(2, true, 0);
        player._seasonStats._successfulPasses = 300;
        player._seasonStats._starPlayer = 9;
        return player;
    }

    private static byte[] Write(IRecord record) => RecordFile.Write([record]);

    private static void Number(List<byte> bytes, int value, int width) => bytes.AddRange(BitConverter.GetBytes(value).Take(width));

    private static void Text(List<byte> bytes, string text)
    {
        var utf8 = Encoding.UTF8.GetBytes(text);
        Number(bytes, utf8.Length, 2);
        bytes.AddRange(utf8);
    }
}
