using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A wheel to ride on: a landmark for a pier or a fair.</summary>
static class BigWheelArt
{
    public const int Cabins = 10;

    const float HubHeight = 132, Rim = 96;
    const int Bulbs = 40;

    static readonly SKColor Rust = Hex("A88A86");
    static readonly SKColor[] Roofs = Colors("FF6F6A FFC23E 35C4B5 FF8FB4 6FA8FF");
    static readonly string[] Riders = ["rabbit-face", "dog-face", "cat-face", "pig-face", "mouse-face"];

    /// <summary>
    /// (x, y) is the ground below its hub. Before it is restored it has neither cabins nor light.
    /// Middle and cabin draw something else than its star and its tubs: a wheel's radius is 100 there.
    /// </summary>
    /// <param name="isTurning">Its cabins travel: the place draws them apart.</param>
    /// <param name="stance">How far apart its feet are.</param>
    public static void BigWheel(
        this SKCanvas canvas, float x, float y, float radius, bool wornOut,
        SKColor? frame = null, Action<SKCanvas, bool>? middle = null, Action<SKCanvas, int>? cabin = null,
        bool isTurning = false, SKColor? shine = null, float stance = 1)
    {
        const float hub = -HubHeight;
        using var place = canvas.At(x, y, scale: radius / 100);
        var (white, gold) = wornOut ? (Rust.Lighter(0.25f), Rust) : (frame ?? Hex("FFF6E8"), Hex("FFC548"));
        canvas.Oval(6, 0, 92, 7, Shadow.WithAlpha(120), blur: 4);
        Legs(canvas, hub, 0.72f * stance, white.Mix(Shadow, 0.3f));
        using (canvas.At(0, hub, turn: wornOut ? 7 : 0))
        {
            if (!wornOut) canvas.Glow(0, 0, 138, shine ?? Hex("FFF4DC", 190));
            for (var i = 0; i < Cabins; i++) Spoke(canvas, i * 360f / Cabins, white);
            canvas.Hoop(58, 4.5f, gold);
            canvas.Hoop(86, 3.5f, gold);
            canvas.Hoop(96, 8, wornOut ? white : Hex("FF7F6A"));
            for (var i = 0; i < Bulbs; i++) Bulb(canvas, OnCircle(0, 0, 96, i * 360f / Bulbs), wornOut);
        }
        Legs(canvas, hub, stance, white);
        if (middle == null) Hub(canvas, hub, gold, wornOut);
        else using (canvas.At(0, hub)) middle(canvas, wornOut);
        for (var i = 0; i < Cabins && (wornOut || !isTurning); i++)
        {
            var pin = OnCircle(0, hub, Rim, i * 360f / Cabins + 18 + (wornOut ? 7 : 0));
            using var hanging = canvas.At(pin.X, pin.Y, scale: 1.12f);
            if (!wornOut) (cabin ?? Tub)(canvas, i);
            else canvas.Rod(0, 0, 0, 6, 2.7f, Rust);
        }
        if (wornOut) canvas.Cobweb(-52, hub - 72, 62, turn: 8);
    }

    static void Legs(SKCanvas canvas, float hub, float spread, SKColor color)
    {
        foreach (var side in new[] { -1, 1 }) canvas.Rod(0, hub, side * 74 * spread, -3, 9, color);
        canvas.Rod(-46 * spread, hub * 0.38f, 46 * spread, hub * 0.38f, 5, color);
    }

    static void Spoke(SKCanvas canvas, float turn, SKColor color)
    {
        var rim = OnCircle(0, 0, 96, turn);
        canvas.Rod(0, 0, rim.X, rim.Y, 3.4f, color);
    }

    static void Bulb(SKCanvas canvas, SKPoint spot, bool wornOut)
    {
        if (!wornOut) canvas.Glow(spot.X, spot.Y, 6, Hex("FFE9A0", 170));
        canvas.Disc(spot.X, spot.Y, 1.9f, wornOut ? Rust.Mix(Shadow, 0.45f) : Hex("FFFDE8"));
    }

    static void Hub(SKCanvas canvas, float hub, SKColor gold, bool wornOut)
    {
        canvas.Ball(0, hub, 21, gold.Lighter(0.35f), gold.Mix(Shadow, 0.25f));
        using var star = Star(0, hub, 13, 0.5f);
        canvas.RoundedShape(star, 3, wornOut ? Rust.Mix(Shadow, 0.3f) : Hex("FFF6D8"));
    }

    /// <summary>Where its hub is, and how far from there its cabins hang.</summary>
    public static (SKPoint Hub, float Rim) WheelAt(float x, float y, float radius) =>
        (new(x, y - HubHeight * radius / 100), Rim * radius / 100);

    /// <summary>A tub with a roof and somebody in it; it hangs from (0, 0), on a wheel whose radius is 100.</summary>
    public static void Tub(this SKCanvas canvas, int number)
    {
        var color = Roofs[number % Roofs.Length];
        canvas.Box(new(-12, 2, 12, 18), 3, Hex("FFE6B0"), Hex("FFC98A"));
        canvas.Thing(Riders[number * 3 % Riders.Length], 0, 11, 16);
        foreach (var side in new[] { -11, 11 }) canvas.Rod(side, 3, side, 18, 2.2f, Hex("FFF6E8"));
        using var tub = Svg("M-14 15H14Q14 27 7 28H-7Q-14 27-14 15Z");
        canvas.Shape(tub, color.Lighter(0.3f), color, color.Mix(Shadow, 0.3f));
        using var roof = Svg("M-16 4Q-14-8 0-9Q14-8 16 4Q0 7-16 4Z");
        canvas.Shape(roof, color.Lighter(0.45f), color, color.Mix(Shadow, 0.15f));
        canvas.Disc(0, -9, 2.4f, Hex("FFF6D8"));
    }
}
