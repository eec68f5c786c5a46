using static Velmora.Game.Art.Palette;

namespace Velmora.Game.LevelFlow;

/// <summary>
/// Behind the pages of a won level: violet, and for a super-hard one a sunrise. It is as large as a scene, so that it goes on beside the
/// canvas of a wide window.
/// </summary>
sealed class WinSky : Node
{
    const string Violet = "Win[Violet]", Sunrise = "Win[Sunrise]";

    readonly Sprite sky = new() { Size = new(Stage.CanvasWidth, SceneFrame.Height), TakesTaps = true };

    public WinSky() => (Stretch, Children) = (true, [sky]);

    public int Hardness { set => sky.Key = value == LevelHardness.SuperHard ? Sunrise : Violet; }

    public static void Register()
    {
        Add(Violet, Colors("5B2BC9 B872E8 9A5CDB 4A2A96 2C1A6B"));
        Add(Sunrise, Colors("8E1B5E E8505B F58A4B A82A62 4A1448"));

        static void Add(string key, SKColor[] colors) => Pictures.Add(key, Stage.CanvasWidth, SceneFrame.Height, canvas =>
        {
            using var light = Strokes.Fill(-Stage.CanvasHeight / 2, Stage.CanvasHeight / 2, colors);
            canvas.DrawRect(Outlines.Around(0, 0, Stage.CanvasWidth, SceneFrame.Height), light);
            canvas.Rays(0, -420, 1700, 18, White.WithAlpha(46));
        });
    }

    protected override void OnResized()
    {
        base.OnResized();
        sky.Scale = MathF.Max(1, Height / SceneFrame.Height);
    }
}
