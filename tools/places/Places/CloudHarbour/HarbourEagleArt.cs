/*
 * Paints an eagle onto any canvas as a stack of shapes, from back to front: body, wings, ruff,
 * head, face, beak and cap. The order does the joining, since each layer hides the raw edges of
 * the one below. He stands on y 0 with negative y upwards, so the caller sets his place, size and
 * direction on the canvas beforehand.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A lookout with excellent eyes, 150 high; his feet, on the origin, are hidden by his nest.</summary>
static class HarbourEagleArt
{
    static readonly SKColor Plumage = Hex("9C5C44"), Cream = Hex("FFF8EC"), Beak = Hex("FFBE38"), Night = Hex("3A1848"), Navy = Hex("3C5CC8");

    public static void HarbourEagle(this SKCanvas canvas)
    {
        canvas.Body("M-46 0Q-62-60-24-88H24Q62-60 46 0Z", Plumage);
        // Rows of three, four and three feathers: the middle row starts half a step further out,
        // at -1.5, so its feathers fall between the others.
        for (var row = 0; row < 3; row++)
            for (var x = -1 - row % 2 * 0.5f; x <= 1.5f; x++)
                canvas.Oval(x * 18, -52 + row * 17, 9, 8, Hex("E0A07C", 150));
        canvas.Body("M-30-82Q-70-70-62 4Q-36-4-34-40Z", Plumage.Mix(Night, 0.2f));
        canvas.Body("M30-80Q70-88 78-132Q92-126 90-112Q102-106 94-94Q102-84 90-76Q74-40 38-34Z", Plumage.Mix(Night, 0.1f));
        canvas.Body("M-48-96Q-50-66-34-56L-24-66L-12-52L0-64L12-52L24-66L34-56Q50-66 48-96Z", Cream);
        canvas.Body("M-48-98Q-48-144 0-144T48-98Q44-66 0-66T-48-98Z", Cream);
        foreach (var side in (int[])[-1, 1])
        {
            canvas.Oval(side * 22, -104, 14, 15, Hex("FFD84C"));
            canvas.Oval(side * 21, -103, 9, 11, Night);
            // The glint is shifted left in both eyes, not mirrored, so the light seems to come
            // from one side.
            canvas.Disc(side * 21 - 3.5f, -108, 4, White);
            canvas.Oval(side * 36, -86, 8, 5, Hex("FF8C90", 150), blur: 2);
            canvas.Straight(side * 36, -125, side * 12, -120, 6, Plumage);
        }
        canvas.Body("M-15-96Q0-106 15-96Q16-76 2-64Q-2-62-3-70Q-16-80-15-96Z", Beak);
        canvas.Body("M-40-132Q-44-164 0-166T40-132Q0-146-40-132Z", Navy);
        canvas.Body("M-42-130Q0-148 42-130Q30-118 0-122T-42-130Z", Night);
        canvas.Ball(0, -150, 7, Hex("FFE27A"));
    }
}
