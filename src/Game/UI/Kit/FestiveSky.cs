using static Velmora.Game.Art.Palette;

namespace Velmora.Game.UI;

/// <summary>What lies behind a full-screen page: colours, rays of light, two clouds.</summary>
public sealed class FestiveSky : Cloth
{
    const float LightY = 730;

    protected override object LookKey => typeof(FestiveSky);

    protected override void Paint(SKCanvas canvas)
    {
        canvas.Box(Box, 0, Colors("8B5BE6 C77BE0 FFA8B8"));
        canvas.Rays(0, -LightY, 1700, 18, White.WithAlpha(46));
        canvas.Cloud(-390, 20 - LightY, 380, White.WithAlpha(210));
        canvas.Cloud(400, 60 - LightY, 400, White.WithAlpha(210));
    }
}
