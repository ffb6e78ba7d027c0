namespace Pitchwright.Game;

/// <summary>One column of a <see cref="Table{T}"/>: its head, its width, how a cell is made and filled, and how the rows are sorted by it.</summary>
public sealed class TableColumn<T>
    where T : class, IListData
{
    internal TableColumn(string head, float width, Func<Element> make, Action<Element, T> fill) => (Head, Width, Make, Fill) = (head, width, make, fill);

    /// <summary>The term at the top; empty for none.</summary>
    public string Head { get; }

    /// <summary>The width, or the least one if the column grows.</summary>
    public float Width { get; init; }

    /// <summary>The column's share of the room that the others leave.</summary>
    public float Grow { get; init; }

    public Align Align { get; init; }

    /// <summary>In a narrow table the columns with the highest number go first, all together; those with 0 always stay.</summary>
    public int Spare { get; init; }

    /// <summary>What the rows are sorted by when the head is clicked; none if they can't be.</summary>
    public Func<T, IComparable?>? Order { get; init; }

    /// <summary>Numbers show the largest first, names the first letter.</summary>
    public bool LargestFirst { get; init; } = true;

    /// <summary>What a short head means, as a term.</summary>
    internal string Meaning { get; private set; } = "";

    /// <summary>Explains a short head to whoever rests the pointer on it.</summary>
    public TableColumn<T> Explained(string term)
    {
        Meaning = term;
        return this;
    }

    internal Func<Element> Make { get; }

    internal Action<Element, T> Fill { get; }
}

/// <summary>Makes the columns of tables.</summary>
public static class TableColumn
{
    /// <summary>A column of any element.</summary>
    public static TableColumn<T> Of<T, TCell>(
        string head, float width, Action<TCell, T> fill, Func<T, IComparable?>? order = null,
            Align align = Align.Start, float grow = 0, int spare = 0, bool largestFirst = true)
        where T : class, IListData
        where TCell : Element, new() =>
        new(head, width, () => new TCell(), (cell, item) => fill((TCell)cell, item))
        {
            Order = order,
            Align = align,
            Grow = grow,
            Spare = spare,
            LargestFirst = largestFirst,
        };

    public static TableColumn<T> Text<T>(string head, float width, Func<T, string> text, float grow = 0, int spare = 0, Func<T, IComparable?>? order = null)
        where T : class, IListData =>
        Of<T, Label>(head, width, (cell, item) => (cell.Text, cell.Colour) = (text(item), Theme.Quiet),
            order ?? text, grow: grow, spare: spare, largestFirst: false);

    /// <summary>Numbers stand at the right, one below the other; a 0 is a dash where nothing is worth no number.</summary>
    public static TableColumn<T> Number<T>(string head, float width, Func<T, int> number, int spare = 0, bool dash = false, Colour? colour = null)
        where T : class, IListData =>
        Of<T, Label>(head, width, (cell, item) =>
        {
            var value = number(item);
            cell.TextAlign = Align.End;
            cell.Text = value == 0 && dash ? "-" : NumberText.Whole(value);
            cell.Colour = value == 0 && dash ? Theme.Faint : colour ?? Theme.Text;
        }, item => number(item), Align.End, spare: spare);

    public static TableColumn<T> Money<T>(string head, float width, Func<T, long> amount, int spare = 0, bool dash = false)
        where T : class, IListData =>
        Of<T, MoneyLabel>(head, width, (cell, item) =>
        {
            var sum = amount(item);
            (cell.TextAlign, cell.Text) = (Align.End, sum == 0 && dash ? "-" : MoneyLabel.Short(sum));
        }, item => amount(item), Align.End, spare: spare);
}
