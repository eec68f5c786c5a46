namespace Velmora.Game.UI;

/// <summary>Dims what lies behind a popup, over the whole window, and takes the taps that miss it.</summary>
public class Backdrop : Shade, IPressable
{
    /// <summary>How high the map's buttons stand, and how far the dark above them fades.</summary>
    const float FootHeight = 330, FootFade = 260;

    static readonly SKColor Dim = Palette.Hex("1F0C44", 176);

    SKShader? footDark;

    public Backdrop() => Color = Dim;

    public Action? Clicked { get; set; }

    /// <summary>Words or buttons stand where the map has its own, which must not look out below them.</summary>
    public bool HidesFoot { get; set; }

    public void OnClick(Pointer pointer) => Clicked?.Invoke();

    public override bool Covers(Vector2 point) => true;

    /// <summary>One that looks the same and lets taps through.</summary>
    public Backdrop Copy() => new() { Color = Color, Alpha = Alpha * (Parent?.Alpha ?? 1), HidesFoot = HidesFoot, BlocksTaps = false };

    protected override void OnDisable()
    {
        if (BlocksTaps) Aim.Current.Uncover();
    }

    /// <summary>Straight onto the surface: a kept picture of this size would cost more memory than all buttons together.</summary>
    protected override void Draw(Brush brush)
    {
        brush.PlaceCanvas(this, Everywhere, HashCode.Combine(Color, HidesFoot));
        Darken(brush, Everywhere);
    }

    public override void Darken(Brush brush, SKRect area, float alpha = 1)
    {
        base.Darken(brush, area, alpha);
        if (!HidesFoot) return;
        footDark ??= Gradients.Down(-FootHeight - FootFade, -FootHeight, [Color.WithAlpha(0), Color.WithAlpha(255)]);
        brush.Canvas.Translate(0, Height / 2);
        var paint = brush.PaintFor(SKColors.White.WithAlpha((byte)(255 * alpha)));
        paint.Shader = footDark;
        brush.Canvas.DrawRect(area with { Top = -FootHeight - FootFade, Bottom = area.Bottom - Height / 2 }, paint);
        paint.Shader = null;
    }

    protected override void OnDestroy()
    {
        footDark?.Dispose();
        base.OnDestroy();
    }
}
