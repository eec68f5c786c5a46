using static Velmora.Game.Art.Outlines;

namespace Velmora.Game.Map;

/// <summary>The little market stall in which the map's sales hang, so that nobody takes them for games. Its top is the awning.</summary>
sealed class EntranceStall : KitPart
{
    public const float AwningHeight = 56;

    const int Stripes = 5;
    const float Overhang = 6, Scallop = 20;

    protected override object LookKey => (typeof(EntranceStall), Size);

    protected override void Paint(SKCanvas canvas)
    {
        var (half, top) = (Width / 2, -Height / 2);
        canvas.Box(new(-half, top + 20, half, top + Height), 40, Palette.Hex("FFF1D6", 190));
        var (upper, lower) = ((Width - 14) / Stripes, (Width + Overhang * 2) / Stripes);
        for (var i = 0; i < Stripes; i++)
        {
            var from = i - Stripes / 2f;
            var cloth = i % 2 == 0 ? Palette.Colors("D8324F FF7A7E") : Palette.Colors("F2DACB FFFBF0");
            using var slope = Polygon(
                new(from * upper, top), new((from + 1) * upper, top), new((from + 1) * lower, top + 36), new(from * lower, top + 36));
            canvas.Shape(slope, cloth);
            using var scallop = Svg(FormattableString.Invariant(
                $"M{from * lower} {top + 35}h{lower}v4c0 {Scallop} {-lower} {Scallop} {-lower} 0z"));
            canvas.Shape(scallop, cloth[1].Mix(cloth[0], 0.3f), cloth[0]);
            canvas.ShapeLine(scallop, 2, Palette.Hex("8E1740", 120));
        }
    }
}
