using static Velmora.Game.Art.Palette;

namespace Velmora.Game.UI;

/// <summary>
/// The game's name on quilted velvet. The program shows it before it makes anything else;
/// the splash form then takes it over as it stands.
/// </summary>
public sealed class SplashScene : Node
{
    public SplashScene()
    {
        Stretch = true;
        Children =
        [
            new VelvetCloth(),
            new TurningLight(1500) { Y = 170 },
            LogoPlace = new Node { Y = 170, Children = [Logo = new GameLogo()] },
        ];
    }

    public Node Logo { get; }

    /// <summary>Shrinks the logo on screens taller than 9:16.</summary>
    public Node LogoPlace { get; }

    /// <summary>The one that is on the stage already, or a new one.</summary>
    public static SplashScene Take() => Stage.Current.Root.Children.OfType<SplashScene>().FirstOrDefault() ?? new();

    protected override void OnResized()
    {
        if (LogoPlace != null) LogoPlace.Scale = MathF.Min(1, Stage.CanvasHeight / Height); // the first size comes before the children
    }

    /// <summary>Quilted velvet, lit from behind the name.</summary>
    sealed class VelvetCloth : Cloth
    {
        const float Quilt = 180;

        protected override object LookKey => typeof(VelvetCloth);

        protected override void Paint(SKCanvas canvas)
        {
            canvas.Box(Box, 0, Colors("5B2AA8 45208C 2A1058"));
            canvas.Glow(0, -170, 900, Hex("B26BFF", 190), Hex("7A3AD0", 90), Hex("54279C", 0));
            using var quilt = Quilted();
            using var paint = new SKPaint { Shader = quilt };
            canvas.DrawRect(Box, paint);
        }

        /// <summary>One field of the quilt, repeated: dashes over the whole cloth would hold up the first frame.</summary>
        static SKShader Quilted()
        {
            using var recorder = new SKPictureRecorder();
            var canvas = recorder.BeginRecording(new(0, 0, Quilt, Quilt));
            canvas.Straight(0, 0, Quilt, Quilt, 9, Shadow.WithAlpha(36));
            canvas.Straight(0, Quilt, Quilt, 0, 9, Shadow.WithAlpha(36));
            const int Stitches = 9;
            for (var i = 0; i < Stitches; i++)
            {
                float from = (i + 0.25f) * Quilt / Stitches, to = (i + 0.75f) * Quilt / Stitches;
                canvas.Straight(from, from, to, to, 3.5f, GoldThread.WithAlpha(64));
                canvas.Straight(from, Quilt - from, to, Quilt - to, 3.5f, GoldThread.WithAlpha(64));
            }
            using var field = recorder.EndRecording();
            return field.ToShader(SKShaderTileMode.Repeat, SKShaderTileMode.Repeat, SKFilterMode.Linear);
        }
    }

    /// <summary>Rays that turn slowly behind the name.</summary>
    sealed class TurningLight : KitPart
    {
        public TurningLight(float size) => Size = new(size, size);

        protected override float Reach => 0;

        protected override object LookKey => typeof(TurningLight);

        protected override void OnEnable() => this.RotateTo(Rotation - 360, 60).SetEase(Ease.Linear).SetLoops(-1);

        protected override void OnDisable() => this.KillTweens();

        protected override void Paint(SKCanvas canvas) => canvas.Rays(0, 0, Width / 2, 14, Hex("FFE7A0", 70));
    }
}
