/*
 * Paints the ground of a story area: a room with a decorated wall, or a landscape composed by an
 * AreaLayout. Outdoors the order is from back to front, so the water covers the lane and the
 * bridge covers the water. Choices hang on the area's own data, not on chance.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Art;

/// <summary>What the objects of an area stand on. It never changes.</summary>
static class AreaLand
{
    const float Horizon = 560, Ground = 790;

    public static void Draw(SKCanvas canvas, StoryArea area)
    {
        if (area.Family.IsRoom) Indoors(canvas, area);
        else Outdoors(canvas, area, AreaLayouts.For(area));
    }

    static void Outdoors(SKCanvas canvas, StoryArea area, AreaLayout layout)
    {
        var family = area.Family;
        var edge = canvas.DrawBackdrop(family, Horizon, Ground, seed: area.Number);
        if (family is { HasGrass: true, IsDark: false }) canvas.Fence(150, 430, edge, 56);

        // Mirroring turns x into 1080 - x, so a lane stop at 300 lands at 780. The backdrop and
        // the fence are drawn before it and keep their side.
        using var sameSide = canvas.At(area.IsMirrored ? 1080 : 0, 0);
        canvas.Scale(area.IsMirrored ? -1 : 1, 1);
        if (layout.Mound != "") Mound(canvas, family, layout.Mound);
        canvas.Lane(layout.Lane, family);
        if (area.NeedsWater) canvas.Water(layout.Water, family);
        if (layout.Bridge is { } bridge) canvas.Bridge(bridge.X, bridge.Y, 300);
    }

    static void Mound(SKCanvas canvas, SceneFamily family, string outline)
    {
        using var mound = Svg(outline);
        canvas.Shape(mound, family.Ground[0].Lighter(0.12f), family.Ground[0].Mix(family.Ground[1], 0.45f));
        using var clip = canvas.Inside(mound);
        canvas.ShapeLine(mound, 20, family.Ground[0].Mix(Hex("FFFBC0"), 0.5f).WithAlpha(190), blur: 3);
        // The seed is fixed by the outline, so the grass is the same at each drawing.
        if (family.HasGrass) canvas.Meadow(960, family, new Random(outline.Length));
    }

    static void Indoors(SKCanvas canvas, StoryArea area)
    {
        string[] needTiles = ["cooking", "bathtub"];
        canvas.DrawRoom(area.Family, floor: 800, tiled: area.Objects.Intersect(needTiles).Any());

        string[][] walls =
        [
            ["window", "framed-picture", "window"],
            ["framed-picture", "window", "framed-picture"],
            ["mantelpiece-clock", "window", "framed-picture"],
        ];
        // Area 4 gives 4 % 3 = 1, the wall with the window in the middle. Its three things hang at
        // x 220, 540 and 860.
        var wall = walls[area.Number % walls.Length];
        for (var i = 0; i < wall.Length; i++) canvas.Hover(wall[i], 220 + i * 320, 420, i == 1 ? 270 : 200);
    }
}
