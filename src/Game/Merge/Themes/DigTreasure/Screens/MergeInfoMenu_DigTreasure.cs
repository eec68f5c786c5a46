/*
 * Builds the collection popup anew at each opening, so that finds made since the last one show up.
 * OnInit walks the fixed list of shelves, Shelf cuts each one into centred lines, and Slot asks
 * MineCollection whether a thing is drawn plainly or dark and faint under a question mark.
 */
namespace Velmora.Game.Merge;

/// <summary>The collection: every route of the mine on a shelf. What hasn't been found yet is a shadow.</summary>
public sealed class MergeInfoMenu_DigTreasure : MergePopup
{
    const float ShelfWidth = 820, Line = 140, Gap = 16;
    const int InALine = 6, SideSteps = 4, MainSteps = 12;

    static readonly (int[] Things, bool IsRoute)[] Shelves =
    [
        (Route(MineIds.GreenGems), true), (Route(MineIds.BlueGems), true), (Route(MineIds.RedGems), true),
        (Route(PropIds.MainFamily, MainSteps), true), (Route(MineIds.Cups), true), ([.. MineIds.AllFinds, MineIds.Chest], false),
    ];

    readonly Column shelves;

    public MergeInfoMenu_DigTreasure(MergeLook look) : base(look, "DigMerge.Collection", 1560) =>
        Hold(shelves = new Column { Y = -30, Spacing = Gap });

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        base.OnInit(group, completeAction, userData);
        shelves.DestroyChildren();
        foreach (var (things, isRoute) in Shelves) shelves.Add(Shelf(things, isRoute));
        shelves.ArrangeNow();
    }

    /// <summary>
    /// Relies on a route's ids following one another from the family's first.
    /// </summary>
    static int[] Route(int family, int steps = SideSteps) => [.. Enumerable.Range(PropIds.FirstOf(family), steps)];

    Well Shelf(int[] things, bool isRoute)
    {
        // The 12 fossils make two lines of 6, the 7 finds and the chest two lines of 4, and a
        // route of 4 a single line.
        var lines = things.Chunk(things.Length == 2 * InALine ? InALine : 4).ToArray();
        var shelf = new Well(ShelfWidth, lines.Length * Line + Gap);
        foreach (var (i, line) in lines.Index())
        {
            // Four things in a line are (820 - 32) / 4 = 197 apart; two lines lie at 70 and -70,
            // the first on top.
            var (pitch, y) = ((ShelfWidth - 2 * Gap) / line.Length, ((lines.Length - 1) / 2f - i) * Line);
            foreach (var (k, propId) in line.Index())
            {
                var x = (k - (line.Length - 1) / 2f) * pitch;
                // The arrow stands halfway to the thing before it, so the first in a line has
                // none, even where a route runs on from the line above.
                if (isRoute && k > 0) shelf.Add(new SymbolPicture(Symbol.Next, Look.Skin, pitch / 6) { Position = new(x - pitch / 2, y) });
                shelf.Add(Slot(propId, MathF.Min(Line - 8, pitch - 18))).Position = new(x, y);
            }
        }

        return shelf;
    }

    Node Slot(int propId, float side)
    {
        var picture = new Sprite(Look.Picture(Activity.Tables.Props.GetDataRow(propId)?.AssetName ?? ""), side, side);
        if (MineCollection.Has(propId)) return new() { Name = $"Known{propId}", Children = [picture] };
        (picture.Tint, picture.Alpha) = (Look.Skin.Rim.Darker(0.7f), 0.3f);
        return new() { Children = [picture, new RichText(Look.Skin.Text, 50, "?")] };
    }
}
