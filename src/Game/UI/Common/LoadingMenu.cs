using System.Collections;

namespace Velmora.Game.UI;

/// <summary>
/// Covers the screen while something outside is under way: a purchase, a sign-in, a save. Whoever shows it hides it;
/// if they never do, it leaves by itself after the seconds that were given to it.
/// </summary>
public sealed class LoadingMenu : UIForm
{
    const float LeastSeconds = 3;

    /// <summary>Most answers come sooner, and the wheel would only flash.</summary>
    const float SecondsUnseen = 0.15f;

    readonly Node loadingTip;
    Steps? delayedClose;
    Action? timeOutAction;
    float delayTime = LeastSeconds;
    bool canClose;

    public LoadingMenu()
    {
        UIType = UIFormType.PopupUI;
        Children =
        [
            new Backdrop { Name = "blackBG", Clicked = () => { if (canClose) HideSelf(); } },
            new Plaque(250, 250) { Radius = 76 },
            loadingTip = new BeadRing(150),
        ];
    }

    /// <summary>Runs if nobody has hidden the form in time.</summary>
    public void SetTimeOutAction(Action? action) => timeOutAction = action;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        delayTime = MathF.Max(userData as float? ?? 0, LeastSeconds);
        base.OnInit(group, completeAction, userData);
    }

    public override void OnShow(Action<UIForm>? showSuccessAction = null, object? userData = null)
    {
        SiblingIndex = int.MaxValue;
        if (!IsAvailable) Alpha = 0;
        Active = true;
        ComeToLight();
        loadingTip.KillTweens();
        loadingTip.RotateTo(loadingTip.Rotation - 360, 2).SetEase(Ease.Linear).SetLoops(-1);
        delayedClose?.Stop();
        delayedClose = Run(CloseLater());
        base.OnShow(showSuccessAction, userData);
    }

    /// <summary>What it waits for has a dark of its own, as the store's question has.</summary>
    public override void OnCover()
    {
        this.KillTweens();
        base.OnCover();
    }

    public override void OnReveal()
    {
        ComeToLight();
        base.OnReveal();
    }

    public override void OnHide(Action? hideSuccessAction = null, object? userData = null)
    {
        loadingTip.KillTweens();
        Active = false;
        LeaveTheScreenToTheNewest();
        base.OnHide(hideSuccessAction, userData);
    }

    public override void OnClose()
    {
        HideSelf();
        base.OnClose();
    }

    public override void OnReset()
    {
        delayedClose?.Stop();
        delayedClose = null;
        timeOutAction = null;
        canClose = false;
        base.OnReset();
    }

    void ComeToLight()
    {
        this.KillTweens();
        this.FadeTo(1, 0.1f).SetDelay(SecondsUnseen);
    }

    /// <summary>What stayed in sight behind the wait must not stay there behind the popup that ended it.</summary>
    void LeaveTheScreenToTheNewest()
    {
        if (UIGroup is not { } group || group.CurrentUIForm is not { } newest || newest == this) return;
        foreach (var form in group.GetAllUIForms())
        {
            if (form != newest && form != this && form.Active) form.OnCover();
        }
    }

    IEnumerator CloseLater()
    {
        yield return Wait.Seconds(delayTime);
        canClose = true;
        var lateAction = timeOutAction; // hiding forgets it
        HideSelf();
        try
        {
            lateAction?.Invoke();
        }
        catch (Exception exception)
        {
            Log.Error("What was to happen when the wait was over", exception);
        }
    }

    /// <summary>Honey beads, each a little paler than the one before.</summary>
    sealed class BeadRing : KitPart
    {
        const int Beads = 9;

        public BeadRing(float size) => Size = new(size, size);

        protected override object LookKey => typeof(BeadRing);

        protected override void Paint(SKCanvas canvas)
        {
            for (var i = 0; i < Beads; i++)
            {
                var place = Outlines.OnCircle(0, 0, Width / 2 - 14, i * 360f / Beads);
                var alpha = (byte)(55 + 200 * i / (Beads - 1));
                canvas.Disc(place.X, place.Y, 9 + i * 0.9f, Palette.Hex("FFF3B0", alpha), Palette.Hex("FFB224", alpha));
            }
        }
    }
}
