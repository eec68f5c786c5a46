using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Hot-air balloons.</summary>
static class FestivalBalloonArt
{
    /// <summary>208 wide and 236 high, with its mouth at (0, 0).</summary>
    const string Envelope = "M0-236C-62-236-104-190-104-134C-104-78-56-38-24 0H24C56-38 104-78 104-134C104-190 62-236 0-236Z";

    static readonly SKColor Wicker = Hex("D99A5A");

    /// <summary>(x, y) is the middle of its basket's foot; it is 1.5 times as high as wide. Haze is the colour of the distance.</summary>
    public static void FestivalBalloon(this SKCanvas canvas, float x, float y, float width, SKColor[] cloth, SKColor? haze = null)
    {
        var box = new SKRect(-108, -316, 108, 4);
        using var place = canvas.At(x, y, scale: width / 208);
        canvas.SaveLayer(box, null);
        canvas.BalloonBasket(56);
        using (canvas.At(0, -74)) canvas.BalloonCloth(cloth);
        if (haze is { } far) StandingArt.Over(canvas, box, SKShader.CreateColor(far));
        canvas.Restore();
    }

    /// <summary>Its gores, from the outermost pair to the one in the middle, take the colours in turn.</summary>
    public static void BalloonCloth(this SKCanvas canvas, SKColor[] cloth, bool isLit = true)
    {
        using var whole = Svg(Envelope);
        foreach (var (i, share) in ((float[])[1, 0.93f, 0.77f, 0.54f, 0.2f]).Index())
        {
            using var gore = canvas.At(0, 0);
            canvas.Scale(share, 1);
            canvas.Shape(whole, cloth[i % cloth.Length]);
            canvas.ShapeLine(whole, 1.6f, Sunlight.Plum.WithAlpha(36));
        }
        using var clip = canvas.Inside(whole);
        canvas.Glow(-42, -176, 220, Hex("FFFBE8", 190), Hex("FFF2C8", 30), Hex("8A2A78", 60), Hex("6A2A80", 170));
        if (isLit) canvas.Glow(0, 6, 130, Hex("FFF2A8", 235), Hex("FFC45E", 120), Hex("FFB050", 0)); // its burner
    }

    /// <summary>It stands on (0, 0), and hangs on four ropes.</summary>
    public static void BalloonBasket(this SKCanvas canvas, float width, float ropes = 42)
    {
        float half = width / 2, rim = -width * 0.62f;
        foreach (var side in (float[])[-1, -0.4f, 0.4f, 1])
            canvas.Straight(side * half * 0.9f, rim, side * 22, rim - ropes, 2, Hex("8A5A48"));
        using var body = Svg($"M{-half} {rim}H{half}L{half * 0.84f}-5Q0 5{-half * 0.84f}-5Z");
        canvas.Body(body, Wicker);
        using (canvas.Inside(body))
            for (var row = 0; row < 5; row++)
                for (var weave = -half + row % 2 * 4; weave < half; weave += 8)
                    canvas.Oval(weave + 1.5f, rim * (0.2f + row * 0.17f), 2.8f, 1.3f, Hex("FFE0A0", 150));
        canvas.Rod(-half, rim, half, rim, 7, Hex("A8563C"));
    }
}
