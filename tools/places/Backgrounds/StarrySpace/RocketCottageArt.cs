/*
 * Paints a rocket turned cottage, and a flying teacup with room for a passenger, in fixed units
 * around (0, 0); the caller moves and scales the canvas beforehand. Everything goes on from back
 * to front, so the order of calls decides what hides what. Porthole and Door add their details to
 * the finished hull.
 */
using Velmora.Game.Merge;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A rocket that has come to stay. In the meantime it has a chimney, and flowers at its windows.</summary>
static class RocketCottageArt
{
    static readonly SKColor Coral = Hex("F85C64"), Brass = Hex("FFC050"), Wood = Hex("B8705C"), Leaf = Hex("4CB86C");

    /// <summary>It stands on (0, 0), 950 high and 640 wide.</summary>
    public static void RocketCottage(this SKCanvas canvas)
    {
        canvas.Oval(0, 8, 380, 40, Hex("043048", 170), blur: 22);
        // The chimney pipe starts at x = 140, inside the hull, which is painted later and hides
        // the joint.
        canvas.Rod(140, -420, 236, -420, 34, Wood);
        canvas.Rod(236, -410, 236, -560, 40, Wood);
        canvas.Rod(210, -566, 262, -566, 22, Brass);
        canvas.Steam(236, -590, 230);
        canvas.Twice(() => canvas.Body("M-130-350C-270-280-340-130-326 20Q-320 40-296 24Q-230-40-100-36Z", Coral));
        // One outline both fills the hull and clips the nose cap and hoops, which are drawn wider
        // than the hull and cut off at its edge.
        const string hull = "M-118 0C-196-160-206-420-152-610C-120-730-64-850 0-940C64-850 120-730 152-610C206-420 196-160 118 0Q0 34-118 0Z";
        canvas.Across(hull, "7C80D8 A8B4F4 C4D4FF A0A8EC 7470C8 4C409C");
        using (var body = Svg(hull))
        using (canvas.Inside(body))
        {
            canvas.Across("M-210-960H210V-650Q0-600-210-650Z", "D83C60 FF7870 FF8C78 F85860 C03060 80285C");
            foreach (var y in (int[])[-640, -170])
                using (var hoop = Svg($"M-210 {y}Q0 {y + 50} 210 {y}")) canvas.BentRod(hoop, 20, Brass);
        }
        canvas.Ball(0, -944, 20, Hex("FFF4B8"), Brass);
        Porthole(canvas, -478, 92);
        Porthole(canvas, -264, 66);
        Door(canvas);
        canvas.Climber("M-150 0C-240-120-120-240-176-360S-90-560-120-650", 40, Leaf, Hex("FF9CC0"), Hex("FFF0B0"));
    }

    /// <summary>With curtains, and a box of flowers below it.</summary>
    static void Porthole(SKCanvas canvas, float y, float radius)
    {
        // Drawn for a radius of 100. The flower box ends at 146 in these units, so the lower
        // window, at -264 with radius 66, comes down to about -168, just above the door's top at
        // -154.
        using var place = canvas.At(0, y, scale: radius / 100);
        canvas.Glow(0, 0, 220, Hex("FFE070", 190), Hex("FFD060", 0));
        canvas.Disc(0, 0, 100, Hex("FFFBD0"), Hex("FFC850"));
        using (var glass = Svg("M-100 0A100 100 0 0 1 100 0A100 100 0 0 1-100 0Z"))
        using (canvas.Inside(glass)) canvas.Twice(() => canvas.Soft("M-110-110H-6Q-20-20-66 30L-60 110H-110Z", Hex("FF8CA0"), 12));
        canvas.Hoop(104, 24, Brass);
        canvas.FlowerBed(new(-96, 112), new(96, 112), 62, Leaf, Colors("FF6C8C FFF4E0 FFC84C"));
        canvas.SoftBox(new(-112, 106, 112, 146), 10, Wood, 8);
    }

    static void Door(SKCanvas canvas)
    {
        foreach (var (step, half) in ((int, int)[])[(30, 112), (12, 92)]) canvas.SoftBox(new(-half, step - 10, half, step + 14), 10, Hex("D8B8C8"), 6);
        canvas.Soft("M-66 4V-92Q-66-154 0-154T66-92V4Z", Brass, 8);
        canvas.Soft("M-52 4V-90Q-52-140 0-140T52-90V4Z", Hex("2CA8A8"), 10);
        canvas.Disc(0, -92, 22, Hex("FFFBD0"), Hex("FFC850"));
        canvas.Ball(34, -44, 8, Hex("FFF4B8"), Brass);
    }

    /// <summary>A cup on a saucer that flies, 240 wide; its middle is (0, 0). Somebody may sit in it at (0, -20), drawn between its two halves.</summary>
    public static void FlyingSaucer(this SKCanvas canvas, Action passenger)
    {
        SKColor glaze = Hex("8CDCF0");
        foreach (var side in (int[])[-64, 0, 64]) canvas.Glow(side, 62, 46, Hex("FFF4A0"), Hex("FFD860", 120), Hex("FFD860", 0));
        canvas.SoftOval(0, 44, 122, 24, White, 10);
        canvas.OvalLine(0, 42, 106, 17, 6, glaze);
        canvas.Oval(0, -24, 74, 15, Hex("3C6C9C"));
        // The passenger goes between the dark inside of the cup and its front wall, which then
        // covers the lower body. It has to leave the canvas as it found it, because the handle and
        // the front are drawn on the same one.
        passenger();
        using (var handle = Svg("M66-10Q112-14 104 12T56 30")) canvas.Rod(handle, 13, White);
        canvas.Soft("M-76-24Q-70 40-30 48H30Q70 40 76-24Q0 4-76-24Z", White, 12);
        canvas.Curve("M-65 0Q0 24 65 0", 8, glaze);
    }
}
