/*
 * Lays out the developer window once, in its constructor, from the sections it is given. Place and
 * PlaceRows share a cursor that starts at zero and moves down as rows are added, so calls must
 * come in reading order. The distance covered becomes the height of the scrolled content.
 */
namespace Velmora.Game.UI;

/// <summary>One scrolling column of buttons by subject. A feature brings its own: <see cref="Feature.DeveloperRows"/>.</summary>
sealed partial class OperationsWindow : ScrollView
{
    const int Columns = 3;
    const float RowHeight = 96, ColumnWidth = 334;

    /// <summary>
    /// Top edge of the next row, zero or negative.
    /// </summary>
    float y;

    public OperationsWindow()
    {
        Place(DeveloperLook.Text("Operations", 44), 70);
        foreach (var (title, rows) in Sections())
        {
            Place(DeveloperLook.Text(title, 34, "FFD77A"), 64);
            PlaceRows(rows);
        }
        Content.Size = new(1020, -y);
    }

    /// <summary>Buttons stand side by side, choosers take a row.</summary>
    void PlaceRows(Node[] rows)
    {
        var column = 0;
        foreach (var row in rows)
        {
            // A full row is closed only when another node follows, so three buttons don't leave an
            // empty row behind.
            if (column == Columns || (column > 0 && row is not DeveloperButton)) EndRow();
            if (row is not DeveloperButton)
            {
                Place(row, RowHeight);
                continue;
            }
            // Leaves gaps of 12; columns 0, 1 and 2 are centred at -334, 0 and 334.
            row.Size = new(ColumnWidth - 12, RowHeight - 12);
            Content.Add(row);
            (row.Anchor, row.Position) = (Anchors.Top, new((column - 1) * ColumnWidth, y - RowHeight / 2));
            column++;
        }
        if (column > 0) EndRow();

        void EndRow()
        {
            y -= RowHeight;
            column = 0;
        }
    }

    void Place(Node row, float height)
    {
        // Positions are centres: a first title of height 70 sits at -35 and leaves the cursor at
        // -70.
        Content.Add(row);
        (row.Anchor, row.Y) = (Anchors.Top, y - height / 2);
        y -= height;
    }
}
