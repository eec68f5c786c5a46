using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Dig;

/// <summary>
/// A cut gem in a gold setting. It fills its squares, and its facets run towards its middle: one uncovered corner shows where the
/// rest lies.
/// </summary>
sealed class GemPicture : KitPart
{
    /// <summary>The colour, how much of the shorter side a corner takes, and into how many edges a corner is ground.</summary>
    static readonly Dictionary<string, (string Color, float Corner, int Edges)> Cuts = new()
    {
        ["Ruby"] = ("F0264F", 0.42f, 2), ["Emerald"] = ("19CF6B", 0.24f, 1), ["Sapphire"] = ("2B7BFF", 0.46f, 3),
        ["Turquoise"] = ("1FD6D6", 0.46f, 1), ["Amethyst"] = ("A64BF5", 0.3f, 1), ["Topaz"] = ("FFCC24", 0.3f, 2),
        ["Rose"] = ("FF6FBE", 0.48f, 3), ["Amber"] = ("FF861C", 0.44f, 2), ["Diamond"] = ("B5E8FF", 0.4f, 2),
    };

    readonly (string Color, float Corner, int Edges) cut;

    public GemPicture(DRGemData gem)
    {
        cut = Cuts.GetValueOrDefault(gem.AssetName, Cuts["Diamond"]);
        Size = new Vector2(gem.Width, gem.Height) * DigBoard.Cell - new Vector2(10);
    }

    /// <summary>Only the hollow in which it will sit.</summary>
    public bool IsSocket { get; init; }

    public SKColor Color => Hex(cut.Color);

    protected override object LookKey => (cut, IsSocket);

    float Shorter => MathF.Min(Width, Height);

    protected override void Paint(SKCanvas canvas)
    {
        using var setting = Polygon(Corners(4));
        if (IsSocket)
        {
            using (canvas.At(0, 8)) canvas.RoundedShape(setting, 12, White.WithAlpha(170));
            canvas.RoundedShape(setting, 12, Hex("150A22"), Color.Mix(Shadow, 0.55f));
            using var floor = Polygon(Corners(24));
            canvas.ShapeLine(floor, 6, Color.WithAlpha(150));
            return;
        }
        canvas.RoundedShape(setting, 9, Hex("6B3206"));
        canvas.RoundedShape(setting, 2, Colors("FFF6A8 FFCB3A D9800F"));
        Facets(canvas, Corners(13), Corners(13 + Shorter * 0.2f));
    }

    void Facets(SKCanvas canvas, SKPoint[] girdle, SKPoint[] table)
    {
        for (var i = 0; i < girdle.Length; i++)
        {
            var next = (i + 1) % girdle.Length;
            var edge = SKPoint.Normalize(girdle[next] - girdle[i]);
            var lit = edge.X * 0.8f - edge.Y * 0.5f; // light comes from the upper left
            var middle = new SKPoint((girdle[i].X + girdle[next].X) / 2, (girdle[i].Y + girdle[next].Y) / 2);
            Facet(lit + 0.25f, girdle[i], middle, table[i]);
            Facet(lit - 0.1f, table[i], middle, table[next]);
            Facet(lit - 0.35f, middle, girdle[next], table[next]);
        }
        using var top = Polygon(table);
        canvas.Shape(top, Color.Lighter(0.45f), Color, Color.Darker(0.1f));
        for (var i = 0; i < table.Length; i += 2)
        {
            using var ray = Polygon(table[i], table[(i + 1) % table.Length], SKPoint.Empty);
            canvas.Shape(ray, White.WithAlpha(48));
        }
        canvas.ShapeLine(top, 2.5f, White.WithAlpha(170));
        canvas.Spark(table[^1].X, table[^1].Y + 4, 14 + Shorter * 0.09f, White);

        void Facet(float light, params SKPoint[] corners)
        {
            using var facet = Polygon(corners);
            canvas.RoundedShape(facet, 1, light > 0 ? Color.Lighter(light * 0.6f) : Color.Darker(-light * 0.42f));
        }
    }

    /// <summary>The outline so far inside the box, clockwise from the upper right.</summary>
    SKPoint[] Corners(float inset)
    {
        var radius = (Shorter - 2 * inset) * cut.Corner;
        var (x, y) = (Width / 2 - inset - radius, Height / 2 - inset - radius);
        (float X, float Y)[] middles = [(x, -y), (x, y), (-x, y), (-x, -y)];
        return
        [
            .. from corner in middles.Index()
               from step in Enumerable.Range(0, cut.Edges + 1)
               select OnCircle(corner.Item.X, corner.Item.Y, radius, (corner.Index - 1) * 90 + step * 90f / cut.Edges),
        ];
    }
}
