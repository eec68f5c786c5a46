/*
 * Draws the pig, its coins and glass, the cushion and the vault, and registers them as pictures.
 * The belly exists both as separate layers, so that coins and glass can be placed on their own,
 * and painted into one finished pig. Coins and Glass therefore draw around their own middle, and
 * whoever puts them on the pig moves them down by BellyDrop. Blob gives the body, the limbs and
 * the face their rounded, edged look.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Shop;

/// <summary>The pig with the glass belly, its cushion and its vault.</summary>
static class PigArt
{
    /// <summary>The belly's middle lies so far below that of the pig.</summary>
    public const float BellyDrop = 122, BellyRadius = 132;

    static readonly SKColor[] Pink = Colors("FFD0DE FF8FB4"), DeepPink = Colors("FFA6C4 F26A9C");
    static readonly SKColor Edge = Hex("B03A6E");

    public static void Register()
    {
        Pictures.Add("Shop[Pig]", 520, 640, Pig);
        Pictures.Add("Shop[PigWithCoins]", 640, 640, canvas =>
        {
            // The order matters: the pig first, then the shift to its belly, then the coins, and
            // the glass over them.
            Pig(canvas);
            canvas.Translate(0, BellyDrop);
            Coins(canvas);
            Glass(canvas);
        });
        Pictures.Add("Shop[PigCoins]", BellyRadius * 2, BellyRadius * 2, Coins);
        Pictures.Add("Shop[PigGlass]", 300, 300, Glass);
        Pictures.Add("Shop[Cushion]", 700, 240, Cushion);
        // The dark edge under the box hangs 14 below the picture, within the margin of 20.
        Pictures.Add("Shop[Vault]", 980, 1500, Vault, margin: 20);
    }

    static void Pig(SKCanvas canvas)
    {
        Blob(canvas, 0, 104, 212, 192, Pink);
        using var ear = Svg("M-52 30C-66-20-50-66-30-78C10-70 46-36 56 8Z");
        foreach (var side in new[] { -1, 1 })
        {
            // Keeps the mirroring below to one pass; without it the second side would start from
            // the first one's flipped canvas.
            using var half = canvas.At(0, 0);
            // The limbs are written for the left side: -1 gives a scale of 1 and leaves them
            // there, 1 gives -1 and flips them to the right.
            canvas.Scale(-side, 1);
            Blob(canvas, -138, 270, 68, 42, DeepPink);
            using (canvas.At(-192, 70, turn: 22)) Blob(canvas, 0, 0, 42, 74, DeepPink);
            using var place = canvas.At(-122, -232, turn: -10);
            canvas.ShapeLine(ear, 16, Edge);
            canvas.Shape(ear, Pink);
            using (canvas.At(0, 0, scale: 0.6f)) canvas.Shape(ear, DeepPink[1]);
        }
        canvas.Disc(0, BellyDrop, BellyRadius, Colors("5FA8E8 C8EEFF"));
        // Comes last, so that the head covers the roots of the ears.
        Face(canvas);
    }

    static void Face(SKCanvas canvas)
    {
        Blob(canvas, 0, -140, 178, 134, Pink);
        canvas.Oval(-62, -222, 52, 18, White.WithAlpha(130));
        canvas.Box(Around(0, -252, 84, 14), 7, Edge.Darker(0.4f));
        foreach (var side in new[] { -1, 1 })
        {
            canvas.Oval(side * 128, -108, 30, 20, Hex("FF6F9E", 130));
            canvas.Oval(side * 80, -166, 20, 26, Ink);
            // Shifted by -6 in both eyes and not mirrored, so the light seems to come from one
            // side.
            canvas.Disc(side * 80 - 6, -176, 8, White);
        }
        using var smile = Svg("M-34-52Q0-22 34-52");
        canvas.ShapeLine(smile, 8, Edge);
        Blob(canvas, 0, -112, 58, 40, DeepPink);
        canvas.Oval(-20, -112, 9, 14, Edge);
        canvas.Oval(20, -112, 9, 14, Edge);
    }

    static void Blob(SKCanvas canvas, float x, float y, float halfWidth, float halfHeight, SKColor[] colors)
    {
        // Wider by 8, taller by 9 and 2 lower, so the edge shows 7 above and 11 below.
        canvas.Oval(x, y + 2, halfWidth + 8, halfHeight + 9, Edge);
        using var place = canvas.At(x, y);
        // Stretches a circle into the oval, colours included: for the body 212 / 192 is about 1.1,
        // and the radius of 192 becomes 212 across. The half height must not be zero.
        canvas.Scale(halfWidth / halfHeight, 1);
        canvas.Disc(0, 0, halfHeight, colors);
    }

    static void Coins(SKCanvas canvas)
    {
        // A square with corners as round as half its side is a circle, so coins at the rim are cut
        // to the belly's shape.
        using var clip = canvas.Inside(Around(0, 0, BellyRadius * 2, BellyRadius * 2), BellyRadius);
        canvas.Disc(0, 0, BellyRadius, Hex("D98A12"));
        for (var row = 0; row < 6; row++)
        {
            // Odd rows start 26 further right and odd columns sit 8 lower, which breaks up the
            // grid. Rows are 46 apart, closer than the coins' 66, so each row overlaps the one
            // above and no gaps open between them.
            for (var i = 0; i < 5; i++) canvas.Coin(-124 + i * 56 + row % 2 * 26, -116 + row * 46 + i % 2 * 8, 66);
        }
    }

    static void Glass(SKCanvas canvas)
    {
        // Only lines are drawn here, never a filling, so whatever lies below stays visible through
        // the middle.
        canvas.OvalLine(0, 2, BellyRadius, BellyRadius, 22, Hex("A85408"));
        canvas.OvalLine(0, 0, BellyRadius, BellyRadius, 12, GoldThread);
        canvas.Arc(102, 196, 48, 16, White.WithAlpha(190));
        canvas.Arc(102, 256, 6, 16, White.WithAlpha(190));
        canvas.Arc(108, 20, 44, 8, White.WithAlpha(110));
    }

    static void Cushion(SKCanvas canvas)
    {
        using var top = Svg("M-300-50Q0-110 300-50Q336 0 310 56Q0 120-310 56Q-336 0-300-50Z");
        canvas.ShapeLine(top, 14, Hex("5E1040"));
        canvas.Shape(top, Colors("F0508A 9A1C58"));
        using var cord = Svg("M-316 14Q0 78 316 14");
        canvas.ShapeLine(cord, 10, GoldThread);
        foreach (var side in new[] { -1, 1 })
        {
            using var tassel = Polygon(new(side * 318, 14), new(side * 318 + 20, 96), new(side * 318 - 20, 96));
            canvas.RoundedShape(tassel, 10, Colors("FFF08A E8941A"));
            // The knob covers the place where the cord's end at 316 meets the tassel's tip at 318.
            canvas.Disc(side * 318, 18, 17, Colors("FFF08A F5A21C"));
        }
    }

    /// <summary>Blue steel with rivets, and a round door that stands open.</summary>
    static void Vault(SKCanvas canvas)
    {
        const float doorY = -240;
        var box = Around(0, 0, 980, 1500);
        canvas.Box(box.Moved(0, 14), 80, Hex("12285E"));
        canvas.Box(box, 80, Colors("7CC4FF 2A62C8"));
        canvas.Box(box.Inset(44), 44, Colors("2A56B8 16307A"));
        // Gives 11 rivets a side, from -660 to 660. At 468 they sit in the middle of the frame,
        // which runs from 446 to 490.
        for (var y = -660; y <= 660; y += 132)
        {
            canvas.Disc(-468, y, 9, Colors("FFFFFF 6F9AD8"));
            canvas.Disc(468, y, 9, Colors("FFFFFF 6F9AD8"));
        }
        canvas.Disc(0, doorY + 10, 418, Hex("12285E"));
        canvas.Disc(0, doorY, 412, Colors("DDF0FF 5F8ED8"));
        // 16 bolts of 22.5 degrees fill the circle; 384 is halfway between the opening's 356 and
        // the ring's 412.
        for (var i = 0; i < 16; i++)
        {
            var bolt = OnCircle(0, doorY, 384, i * 22.5f);
            canvas.Disc(bolt.X, bolt.Y, 14, Colors("FFF08A D9820F"));
        }
        canvas.Disc(0, doorY, 356, Colors("0E1C56 2448A8"));
        // Glow and rays stop at 350, just inside the opening, so no light spills onto the ring.
        canvas.Glow(0, doorY, 350, Hex("8FDCFF", 220), Hex("8FDCFF", 0));
        canvas.Rays(0, doorY, 350, 14, White.WithAlpha(70));
    }
}
