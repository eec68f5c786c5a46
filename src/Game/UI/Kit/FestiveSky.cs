using static Velmora.Game.Art.Palette;

namespace Velmora.Game.UI;

/// <summary>What lies behind a full-screen page or a celebration: colours, rays of light, a few clouds. It fills the window.</summary>
public sealed class FestiveSky : KitPart
{
    readonly SKColor[] colors;
    readonly float lightY;
    readonly bool hasClouds;

    /// <param name="colors">From top to bottom, in hex and separated by spaces.</param>
    /// <param name="lightY">The height on the canvas from which the rays come.</param>
    public FestiveSky(string colors = "8B5BE6 C77BE0 FFA8B8", float lightY = 730, bool clouds = true)
    {
        (this.colors, this.lightY, hasClouds) = (Colors(colors), lightY, clouds);
        Stretch = true;
        TakesTaps = true;
    }

    protected override float Reach => 0;

    protected override object LookKey => (typeof(FestiveSky), colors[0], colors[^1], lightY, hasClouds);

    protected override void Paint(SKCanvas canvas)
    {
        canvas.Box(Box, 0, colors);
        canvas.Rays(0, -lightY, 1700, 18, White.WithAlpha(46));
        if (!hasClouds) return;
        canvas.Cloud(-390, 20 - lightY, 380, White.WithAlpha(210));
        canvas.Cloud(400, 60 - lightY, 400, White.WithAlpha(210));
    }
}
