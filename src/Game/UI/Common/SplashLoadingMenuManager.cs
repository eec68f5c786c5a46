using System.Globalization;
using static Velmora.Game.Palette;

namespace Velmora.Game;

/// <summary>The first thing a player sees: the game's name, and how far the start-up is.</summary>
public sealed class SplashLoadingMenuManager : UIForm, ISplash
{
    /// <summary>The share of the way to its target that the bar makes in a second, and the least it makes in a frame.</summary>
    const float Speed = 5, LeastStep = 0.005f;

    readonly Node logoPlace, logo, loadingCanvas;
    readonly ProgressBar bar;
    readonly RichTextLocalize loadingText;
    bool isInit, isLanguageInit, logoStartShowAnim;
    float waitTime = 0.5f, targetValue, curValue;

    public SplashLoadingMenuManager()
    {
        UIType = UIFormType.BgUI;
        Children =
        [
            new VelvetCloth { Stretch = true },
            new TurningLight(1500) { Y = 170 },
            logoPlace = new Node { Y = 170, Children = [logo = new GameLogo()] },
            loadingCanvas = new Node
            {
                Anchor = Anchors.Bottom, Y = 260, Alpha = 0, Children =
                [
                    loadingText = new RichTextLocalize { Y = 74, FontSize = 50, Look = Skin.Violet.Text, Wrap = false },
                    bar = new ProgressBar(700, 54),
                ],
            },
        ];
        loadingText.SetParameterValue("Process", "0");
    }

    public bool LogoShowAnimComplete { get; private set; }

    public bool LogoHideAnimComplete { get; private set; }

    public bool CheckSliderAnimComplete => curValue == targetValue;

    public void SetTargetValue(float value) => targetValue = MathF.Max(targetValue, MathF.Min(value, 1));

    public void SetLoadingText(string text) => loadingText.SetParameterValue("Process", text);

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        base.OnInit(group, completeAction, userData);
        if (isInit) return;
        isInit = true;
        ShowContentOnceItCanSpeak();
        var taller = Stage.Current.Root.Height / Stage.CanvasHeight;
        logoPlace.Scale = taller > 1 ? 1 / taller : 1;
    }

    public override void OnShow(Action<UIForm>? showSuccessAction = null, object? userData = null)
    {
        Active = logoStartShowAnim = true;
        Tween.Sequence()
            .Append(logo.ScaleTo(1.15f, 0.28f).SetEase(Ease.InQuad))
            .Append(logo.ScaleTo(0.92f, 0.18f).SetEase(Ease.InQuad))
            .Append(logo.ScaleTo(1, 0.14f).SetEase(Ease.InQuad));
        loadingCanvas.FadeTo(1, 0.2f);
        base.OnShow(showSuccessAction, userData);
    }

    public override void OnUpdate(float elapseSeconds, float realElapseSeconds)
    {
        base.OnUpdate(elapseSeconds, realElapseSeconds);
        if (!isLanguageInit)
        {
            if (Stage.Current.Clock.Frame % 5 == 0) ShowContentOnceItCanSpeak();
        }
        else if (logoStartShowAnim && waitTime > 0)
        {
            waitTime -= elapseSeconds;
        }
        else if (logoStartShowAnim)
        {
            LogoShowAnimComplete = true;
            Fill(elapseSeconds);
        }
    }

    /// <summary>The map comes into sight behind the splash, which takes its leave on a layer of its own.</summary>
    public override void OnHide(Action? hideSuccessAction = null, object? userData = null)
    {
        SetLoadingText("100");
        LogoHideAnimComplete = true;
        base.OnHide(hideSuccessAction, userData);
    }

    public override void OnRelease()
    {
        logo.KillTweens();
        loadingCanvas.KillTweens();
        base.OnRelease();
    }

    void ShowContentOnceItCanSpeak()
    {
        loadingCanvas.Active = isLanguageInit = GameManager.Localization.CheckInitComplete();
        if (isLanguageInit) loadingText.SetTerm("Common.Loading");
    }

    void Fill(float seconds)
    {
        if (targetValue <= curValue) return;
        var step = MathF.Max(Math.Clamp(Speed * seconds, 0, 1) * (targetValue - curValue), LeastStep);
        curValue = MathF.Min(curValue + step, targetValue);
        bar.Share = curValue;
        SetLoadingText(((int)(curValue * 100)).ToString(CultureInfo.InvariantCulture));
    }

    /// <summary>Quilted velvet, lit from behind the name.</summary>
    sealed class VelvetCloth : KitPart
    {
        const float Quilt = 180;

        protected override float Reach => 0;

        protected override object LookKey => typeof(VelvetCloth);

        protected override void Paint(SKCanvas canvas)
        {
            canvas.Box(Box, 0, Colors("5B2AA8 45208C 2A1058"));
            canvas.Glow(0, -170, 900, Hex("B26BFF", 190), Hex("7A3AD0", 90), Hex("54279C", 0));
            for (var x = -Width - Height; x < Width + Height; x += Quilt)
            {
                Seam(canvas, x, 1);
                Seam(canvas, x, -1);
            }
        }

        void Seam(SKCanvas canvas, float x, float way)
        {
            var reach = Height / 2;
            canvas.Straight(x - reach * way, -reach, x + reach * way, reach, 9, Shadow.WithAlpha(36));
            using var thread = Strokes.Line(3.5f, GoldThread.WithAlpha(64));
            using var dashes = thread.PathEffect = SKPathEffect.CreateDash([15, 14], 0);
            canvas.DrawLine(x - reach * way, -reach, x + reach * way, reach, thread);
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
