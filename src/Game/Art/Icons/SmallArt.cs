/*
 * Draws small composite pictures as extension methods that other painters call with a centre and a
 * size. Most set up a scaled frame with At and then use fixed coordinates: 100 units wide for
 * most, 160 for ExtraSlot and CoinHeap. PlusMark and SymbolCandy work in the caller's units and
 * multiply by the size instead. Within each drawing the shadow comes first, then the dark outline,
 * then the fill, because later shapes cover earlier ones.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Art;

/// <summary>Small things that no ready-made picture shows. Each is drawn in a square of 100 around (x, y).</summary>
static class SmallArt
{
    public static void ChefHat(this SKCanvas canvas, float x, float y, float size)
    {
        using var place = canvas.At(x, y, scale: size / 100);
        using var cap = Svg("M-26 12C-50 6-46-30-22-28C-18-50 18-50 22-28C46-30 50 6 26 12L24 34H-24Z");
        using (canvas.At(0, 4)) canvas.ShapeLine(cap, 8, Shadow.WithAlpha(90), blur: 4);
        // The line is centred on the path, so the fill that follows hides its inner half and
        // leaves an edge of 4 units.
        canvas.ShapeLine(cap, 8, Hex("B9854E"));
        canvas.Shape(cap, White, Hex("FFF6E6"), Hex("E9D3B8"));
        foreach (var fold in new[] { "M-10-2V12", "M10-2V12" })
        {
            using var line = Svg(fold);
            canvas.ShapeLine(line, 4, Hex("D9BC98"));
        }
        canvas.Box(new(-27, 18, 27, 38), 7, Hex("8E1740"));
        canvas.Box(new(-24, 21, 24, 35), 5, Skin.Red.Top, Skin.Red.Bottom);
    }

    /// <summary>What hangs from the crane: three claws round a tile.</summary>
    public static void CraneGrab(this SKCanvas canvas, float x, float y, float size)
    {
        using var place = canvas.At(x, y, scale: size / 100);
        SKColor rim = Hex("7A3206"), steel = Hex("E4E0F6");
        using var claws = Svg("M-9-18L-36-4L-34 22L-19 39M9-18L36-4L34 22L19 39");
        using (canvas.At(2, 5)) canvas.ShapeLine(claws, 17, Shadow.WithAlpha(100), blur: 4);
        canvas.Straight(0, -49, 0, -24, 13, rim);
        canvas.Straight(0, -49, 0, -24, 7, steel);
        canvas.Box(Around(0, 18, 44, 46), 10, Hex("B07850"));
        canvas.Box(Around(0, 16, 38, 38), 8, White, Hex("FFE6C6"));
        canvas.GoldStar(0, 16, 14);
        // The claws are drawn after the tile so that they close in front of it; the head below
        // then hides where they meet.
        canvas.ShapeLine(claws, 17, rim);
        canvas.ShapeLine(claws, 10, Hex("FFC62E"));
        canvas.Box(Around(0, -21, 46, 24), 11, rim);
        canvas.Box(Around(0, -21, 38, 16), 7, Hex("FFF08A"), Hex("F79A1C"));
        foreach (var joint in (int[])[-36, 36]) canvas.Disc(joint, -4, 7, White, steel);
    }

    /// <summary>A packet of cards with a zigzag seal; its dye and its stars tell the rarity, 1 to 5.</summary>
    public static void CardPack(this SKCanvas canvas, float x, float y, float size, int rarity)
    {
        Skin[] skins = [Skin.Green, Skin.Blue, Skin.Violet, Skin.Pink, Skin.Yellow];
        // Rarity has to be 1 to 5; anything else is outside the array and throws.
        var skin = skins[rarity - 1];
        using var place = canvas.At(x, y, turn: 6, size / 100);
        using var packet = Svg(
            "M-30-40L-24-45L-18-40L-12-45L-6-40L0-45L6-40L12-45L18-40L24-45L30-40"
            + "V40L24 45L18 40L12 45L6 40L0 45L-6 40L-12 45L-18 40L-24 45L-30 40Z");
        using (canvas.At(0, 4)) canvas.ShapeLine(packet, 6, Shadow.WithAlpha(110), blur: 4);
        canvas.ShapeLine(packet, 6, skin.Rim);
        canvas.Shape(packet, skin.Top, skin.Bottom);
        // The bars and the shine are wider than the packet and are cut to its outline. The clip
        // ends with this block, before the badge and the stars.
        using (canvas.Inside(packet))
        {
            canvas.Box(new(-34, -34, 34, -29), 0, White.WithAlpha(90));
            canvas.Box(new(-34, 29, 34, 34), 0, skin.Rim.WithAlpha(90));
            canvas.Straight(-40, 6, 10, -50, 9, White.WithAlpha(70));
        }
        canvas.Disc(0, -6, 20, skin.Rim);
        canvas.Disc(0, -6, 17.5f, Hex("FFFBEA"), Hex("FFE3A0"));
        canvas.GoldStar(0, -6, 14);
        // Centres the row for any count: rarity 4 puts stars at -16.5, -5.5, 5.5 and 16.5.
        for (var i = 0; i < rarity; i++) canvas.GoldStar((i - (rarity - 1) / 2f) * 11, 21, 6.5f);
    }

    /// <summary>Marks a reward that works for a time instead of once.</summary>
    public static void EndlessMark(this SKCanvas canvas, float x, float y, float size)
    {
        using var place = canvas.At(x, y, scale: size / 100);
        canvas.Oval(0, 5, 50, 34, Shadow.WithAlpha(100), blur: 5);
        canvas.Box(Around(0, 0, 100, 64), 32, White);
        canvas.Box(Around(0, 0, 88, 52), 26, Hex("F8699A"), Urgent);
        // One closed path that crosses itself at the origin, making a figure eight on its side.
        using var loop = Svg("M0 0C10-16 32-16 32 0S10 16 0 0S-32-16-32 0S-10 16 0 0Z");
        canvas.ShapeLine(loop, 9, White);
    }

    /// <summary>A place for one tile more.</summary>
    public static void ExtraSlot(this SKCanvas canvas, float x, float y, float size)
    {
        using var place = canvas.At(x, y, scale: size / 160);
        canvas.DrawTile("star", -4, 4, scale: 0.94f, turn: -8);
        canvas.PlusMark(46, -44, 66); // an amount stands in the lower corner
    }

    public static void PlusMark(this SKCanvas canvas, float x, float y, float size)
    {
        // The shadow sits lower by 0.06 of the size and its blur grows along, so the mark looks
        // the same at any scale.
        canvas.Oval(x, y + size * 0.06f, size / 2, size / 2, Shadow.WithAlpha(90), blur: size * 0.05f);
        canvas.Disc(x, y, size / 2, White);
        canvas.Disc(x, y, size * 0.41f, Skin.Green.Top, Skin.Green.Bottom);
        canvas.Symbol(Symbol.Plus, x, y, size * 0.6f, Skin.Green);
    }

    /// <summary>Coins in a heap, 1 to 3 layers high.</summary>
    public static void CoinHeap(this SKCanvas canvas, float x, float y, float size, int layers)
    {
        using var place = canvas.At(x, y, scale: size / 160);
        // More layers mean smaller coins, 76 units for one layer and 56 for three, to keep the
        // heap within its square.
        var coin = 86 - layers * 10;
        for (var layer = 0; layer < layers; layer++)
        {
            // Each row has one coin fewer than the row below. Three layers give 4, 3 and 2 coins,
            // and with the single one on top 10 in all.
            var count = layers - layer + 1;
            for (var i = 0; i < count; i++)
                canvas.Coin((i - (count - 1) / 2f) * coin * 0.72f, 70 - coin / 2f - layer * coin * 0.52f - i % 2 * 5, coin);
        }
        // Drawn last, so the top coin lies in front of the rows.
        canvas.Coin(0, 70 - coin / 2f - layers * coin * 0.5f, coin);
    }

    /// <summary>A symbol on a round candy, for helpers that are an action and not a thing.</summary>
    public static void SymbolCandy(this SKCanvas canvas, Symbol symbol, Skin skin, float x, float y, float size)
    {
        var face = canvas.Button(Around(x, y, size, size), skin, radius: size * 0.46f);
        // The symbol is centred on the face that Button returns, which need not be centred on (x,
        // y).
        canvas.Symbol(symbol, face.MidX, face.MidY, size * 0.62f, skin);
    }
}
