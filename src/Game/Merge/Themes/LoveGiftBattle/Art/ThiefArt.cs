/*
 * Composes the thief's pictures out of portraits, ready pieces and painters shared with the board.
 * Register adds them to the look by name, and its scenes call Place to set a whole painter, such
 * as Jasper or Sack, at a spot, size and angle. Within a scene, later calls cover earlier ones.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Merge;

/// <summary>What Jasper carries, and the little scenes of him and Bruno for popups.</summary>
static class ThiefArt
{
    /// <summary>The three flowers of a bouquet.</summary>
    public static readonly string[] Missiles = ["Things[tulip]", "Things[rose]", "Things[sunflower]"];

    public static void Register(MergeLook look)
    {
        Add("Sack", 230, 250, Sack);
        // Scaled by 2.1, the outer balloons reach about 166 from the middle, past the picture's
        // half width of 150; the margin of 30 in Add takes up the rest.
        Add("Lift", 300, 330, canvas => Place(canvas, 0, 0, 2.1f, balloons => SweetheartThings.Bunch(balloons, 7)));
        Add("Sneeze", 400, 280, canvas =>
        {
            Place(canvas, 70, 0, 0.8f, Jasper, turn: 14);
            canvas.Piece("bouquet", -110, 20, 190, turn: 30);
            canvas.Piece("wrapped-gift", 170, 100, 90, turn: 24);
        });
        Add("Smug", 440, 300, canvas =>
        {
            Place(canvas, 120, 20, 1, Sack);
            Place(canvas, -50, 0, 0.94f, Jasper);
        });
        Add("Victory", 460, 300, canvas =>
        {
            canvas.Portrait("Constable", -110, 10, 275);
            Place(canvas, 120, 20, 0.8f, Jasper, turn: -8);
            canvas.Piece("heart-with-ribbon", 4, 84, 150);
        });
        Pictures.Add(look.Emblem, 160, 160, canvas =>
        {
            Place(canvas, 6, -6, 0.48f, Jasper);
            canvas.Piece("heart-with-ribbon", -42, 46, 78, turn: -14);
        }, margin: 20);

        void Add(string name, float width, float height, Action<SKCanvas> paint) =>
            Pictures.Add(look.Picture(name), width, height, paint, margin: 30);
    }

    static void Place(SKCanvas canvas, float x, float y, float scale, Action<SKCanvas> paint, float turn = 0)
    {
        // Lives until paint has returned, so the move, turn and scale don't reach what the scene
        // paints next.
        using var place = canvas.At(x, y, turn, scale);
        paint(canvas);
    }

    static void Jasper(SKCanvas canvas) => canvas.Portrait("Thief", 0, 0, 320);

    static void Sack(SKCanvas canvas)
    {
        // The presents come before the sack's body, which hides their lower parts and makes them
        // stick out of its mouth.
        canvas.Piece("wrapped-gift", -24, -76, 96, turn: -16);
        canvas.Piece("heart-with-ribbon", 42, -70, 88, turn: 18);
        canvas.Outline("M-62-44C-130 20-124 122 0 122C124 122 130 20 62-44Z", Colors("E8BC80 B07A40"));
        canvas.Box(Around(0, -42, 156, 32), 16, Colors("F7D8A4 C8924E"));
        canvas.DashedBox(Around(36, 44, 62, 56), 8, 4, Hex("7A4520"));
        canvas.Piece("pink-heart", 36, 44, 44);
    }
}
