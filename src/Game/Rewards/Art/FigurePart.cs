namespace Velmora.Game.Rewards;

/// <summary>A part of a figure that moves by itself. All parts are painted in the figure's one space, with y down.</summary>
public sealed class FigurePart : Painted
{
    readonly SKRect area;
    readonly SKPoint joint;
    readonly Action<SKCanvas> paint;

    /// <param name="look">Parts with the same name and look share one picture.</param>
    /// <param name="joint">Where it turns and grows.</param>
    public FigurePart(string name, object look, SKRect area, SKPoint joint, Action<SKCanvas> paint)
    {
        (Name, LookKey, Position) = (name, (name, look), new(joint.X, -joint.Y));
        (this.area, this.joint, this.paint) = (area, joint, paint);
    }

    protected override object LookKey { get; }

    protected override SKRect PaintArea => area.Moved(-joint.X, -joint.Y);

    /// <summary>The light that spills out of whatever opens at the figure's origin. It is dark until a motion fades it in.</summary>
    public static FigurePart Light() => new("Light", "spill", new(-420, -520, 420, 140), new(0, 0), Beams) { Alpha = 0 };

    public static FigurePart Shadow(float y, float halfWidth) =>
        new("Shadow", (y, halfWidth), Outlines.Around(0, y, halfWidth * 2 + 90, 150), new(0, y),
            canvas => canvas.Oval(0, y, halfWidth, 34, Palette.Hex("0C0420", 190), blur: 14));

    /// <summary>"LeftHalf" or "RightHalf" of something that breaks in two where it stands on the ground.</summary>
    /// <param name="side">-1 for the left one, 1 for the right one.</param>
    /// <param name="crack">Lines of a path, from above the whole thing to below it.</param>
    /// <param name="paintWhole">Paints it unbroken.</param>
    public static FigurePart Half(int side, object look, float ground, string crack, Action<SKCanvas> paintWhole) =>
        new(side < 0 ? "LeftHalf" : "RightHalf", look, Outlines.Around(side * 130, 0, 340, 540), new(side * 90, ground), canvas =>
        {
            using var half = Outlines.Svg($"M{side * 320}-270{crack}H{side * 320}Z");
            canvas.Translate(-side * 0.6f, 0); // the halves overlap, so that no seam shows
            using var clip = canvas.Inside(half);
            canvas.Translate(side * 0.6f, 0);
            paintWhole(canvas);
        });

    protected override void Paint(SKCanvas canvas)
    {
        canvas.Translate(-joint.X, -joint.Y);
        paint(canvas);
    }

    /// <summary>They fade in above the glow from which they come: not every figure hides where they begin.</summary>
    static void Beams(SKCanvas canvas)
    {
        using var light = new SKPaint { IsAntialias = true };
        SKColor[] colors = [Palette.Hex("FFF9D8", 240), Palette.Hex("FFD860", 110), Palette.Hex("FFD860", 0)];
        using var fall = SKShader.CreateRadialGradient(new(0, 0), 500, colors, SKShaderTileMode.Clamp);
        SKColor[] fade = [SKColors.Transparent, SKColors.White];
        using var foot = SKShader.CreateLinearGradient(new(0, 10), new(0, -130), fade, SKShaderTileMode.Clamp);
        light.Shader = SKShader.CreateCompose(fall, foot, SKBlendMode.DstIn);
        for (var beam = -3; beam <= 3; beam++)
        {
            var (middle, half) = (-90 + beam * 15f, beam % 2 == 0 ? 5.5f : 3);
            using var ray = Outlines.Polygon(
                new(beam * 48 - 22, 10), Outlines.OnCircle(0, 0, 520, middle - half), Outlines.OnCircle(0, 0, 520, middle + half),
                new(beam * 48 + 22, 10));
            canvas.DrawPath(ray, light);
        }
        canvas.Scale(1, 0.5f);
        canvas.Glow(0, -60, 320, Palette.Hex("FFFDF0", 250), Palette.Hex("FFE07A", 130), Palette.Hex("FFD860", 0));
    }
}
