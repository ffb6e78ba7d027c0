namespace Pitchwright.Simulation.Tests;

public class JsonTests
{
    [Fact]
    public void A_registry_comes_back_as_it_was()
    {
        var first = new Letter { Text = "Grüße", Day = new DateTime(2019, 8, 13), Kind = SFXKind.Loud };
        var box = new Box { Letters = [first, new Letter { Sender = 0, Reply = first }], Count = 0, Names = { ["a"] = 1, ["b"] = 0 } };
        first.Reply = first;

        var text = DataManager.ToJSON(box);
        var read = DataManager.FromJSON<Box>(text);

        Assert.DoesNotContain('\n', text);
        Assert.DoesNotContain("Count", text);
        Assert.Contains("\"$type\":\"Letter\"", text);
        Assert.Equal(("Grüße", new DateTime(2019, 8, 13), SFXKind.Loud, -1),
            (read.Letters[0].Text, read.Letters[0].Day, read.Letters[0].Kind, read.Letters[0].Sender));
        Assert.Equal((0, 0), (read.Letters[1].Sender, read.Count));
        Assert.Equal("Grüße", read.Letters[1].Reply!.Text);
        Assert.Null(read.Letters[0].Reply);
        Assert.Equal(2, read.Names.Count);
        Assert.Empty(read.Kept);
    }

    [Fact]
    public void A_type_named_in_a_text_is_never_made()
    {
        var read = DataManager.FromJSON<Box>(
            """{"$type":"System.IO.FileInfo, System.Runtime","Anything":{"$type":"System.IO.FileInfo, System.Runtime","fileName":"x"}}""");
        Assert.IsNotType<FileInfo>(read.Anything);
    }

    private enum SFXKind { Soft, Loud }

    private sealed class Box
    {
        public List<Letter> Letters = [];
        public List<int> Kept = [];
        public Dictionary<string, int> Names = [];
        public int Count = 7;
        public object? Anything { get; set; }
    }

    private sealed class Letter
    {
        public string? Text;
        public int Sender = -1;
        public DateTime Day;
        public SFXKind Kind;
        public Letter? Reply;
    }
}
