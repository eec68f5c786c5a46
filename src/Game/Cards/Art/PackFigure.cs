/*
 * Builds a card pack as a puppet of two parts, the bag and the seal above it, and gives it an idle
 * and an opening motion. Both parts paint the same whole foil through PaintFoil, and their bounds
 * cut it at Tear, so the halves match until they separate. Motions address nodes by name, so
 * "Whole", "Bag" and "Seal" must stay the same in the motions and in the tree.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Cards;

/// <summary>A foil pack, 340 by 480, in the dye of its grade. It swells until its seal tears off.</summary>
sealed class PackFigure : Puppet
{
    /// <summary>
    /// The moment within the opening motion, whose length is 1, when the shaking ends and the bag
    /// starts to move away. The seal leaves slightly earlier, at 0.46.
    /// </summary>
    public const float BurstsAt = 0.5f;
    const float Tear = -176, HalfWidth = 170, HalfHeight = 240, Tooth = 17;

    static readonly Skin[] Foils = [Skin.Green, Skin.Blue, Skin.Violet, Skin.Pink, Skin.Yellow];

    readonly int grade;

    public PackFigure(int grade)
    {
        this.grade = grade;
        // The pack shrinks to 0.92, swells to 1.2 while it shakes harder, then splits: seal and
        // bag move in opposite directions. The bag has faded by 0.8, before its move ends at 0.9.
        Motions = new Dictionary<string, Motion>
        {
            ["idle"] = Recipes.Breathe("Whole"),
            ["open"] = new Motion(1)
                .Grow("Whole", (0, 1), (0.12f, 0.92f), (0.46f, 1.2f), (0.56f, 1.05f))
                .Squash("Whole", (0.12f, 1), (0.44f, 1.14f), (0.54f, 0.92f), (0.7f, 1))
                .Turn("Whole", (0.14f, 0), (0.2f, 4), (0.26f, -5), (0.32f, 6), (0.38f, -7), (0.44f, 5), (BurstsAt, 0))
                .MoveY("Seal", (0.46f, 0), (0.8f, 380)).MoveX("Seal", (0.46f, 0), (0.9f, 260)).Turn("Seal", (0.46f, 0), (0.9f, -110))
                .Fade("Seal", (0.65f, 1), (0.9f, 0))
                .MoveY("Bag", (BurstsAt, 0), (0.9f, -420)).Fade("Bag", (0.55f, 1), (0.8f, 0)),
        };
        // The bag begins 2 above Tear, where the seal ends, so that the overlap hides the joint
        // while the pack is closed.
        Add(new Node
        {
            Name = "Whole",
            Children =
            [
                new FigurePart("Bag", grade, new(-190, Tear - 2, 190, 262), new(0, 0), PaintBag),
                new FigurePart("Seal", grade, new(-190, -262, 190, Tear), new(0, Tear), PaintFoil),
            ],
        });
    }

    /// <summary>
    /// Grades run from 1 to 5: grade 1 is green, grade 5 yellow. Any other grade throws.
    /// </summary>
    Skin Foil => Foils[grade - 1];

    void PaintFoil(SKCanvas canvas)
    {
        // The 21 points span 20 teeth of 17, exactly the width of 340, with y alternating between
        // -234 and -248.
        SKPoint[] teeth = [.. Enumerable.Range(0, 21).Select(i => new SKPoint(i * Tooth - HalfWidth, i % 2 * -14 - HalfHeight + 6))];
        // Negating both coordinates makes the lower edge run from right to left, so the polygon
        // closes without crossing itself.
        using var outline = Polygon([.. teeth, .. teeth.Select(tooth => new SKPoint(-tooth.X, -tooth.Y))]);
        canvas.ShapeLine(outline, 14, Foil.Rim);
        canvas.Shape(outline, Foil.Top, Foil.Bottom, Foil.Lip);
        using var inside = canvas.Inside(outline);
        canvas.Rays(0, -24, 300, 16, White.WithAlpha(190));
        canvas.Straight(-220, 10, 110, -290, 54, White.WithAlpha(70));
        canvas.Straight(-220, 80, 190, -290, 16, White.WithAlpha(70));
        canvas.Straight(-60, 290, 220, 30, 34, White.WithAlpha(40));
        canvas.Box(new(-HalfWidth, -HalfHeight, -HalfWidth + 12, HalfHeight), 0, White.WithAlpha(90));
        canvas.Box(new(HalfWidth - 16, -HalfHeight, HalfWidth, HalfHeight), 0, Foil.Rim.WithAlpha(60));
        foreach (var y in (float[])[Tear - 16, 16 - Tear]) canvas.Box(Around(0, y, 2 * HalfWidth, 26), 0, Colors("FFF6A8 FFCB3A E08A14"));
    }

    void PaintBag(SKCanvas canvas)
    {
        PaintFoil(canvas);
        canvas.Medal(0, -28, 112, Skin.Ivory);
        canvas.Thing("parrot", 0, -28, 150, shadow: 4);
        // The plate grows with the stars, which stand 54 apart: 88 wide for one, 304 for five,
        // still within the foil.
        canvas.Box(Around(0, 126, grade * 54 + 34, 66), 33, Foil.Rim.WithAlpha(200));
        for (var i = 0; i < grade; i++) canvas.GoldStar((i - (grade - 1) / 2f) * 54, 127, 26);
        canvas.Spark(-112, -126, 30, White);
        canvas.Spark(122, 52, 20, White);
    }
}
