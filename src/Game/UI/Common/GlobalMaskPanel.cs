namespace Velmora.Game.UI;

/// <summary>
/// Can't be seen, and takes all taps while a step of the map wants none. Should a step leave it up, three quick taps take it away, but
/// not in its first seconds.
/// </summary>
public sealed class GlobalMaskPanel : UIForm, IPressable, IVeil
{
    const float GraceSeconds = 3;
    const int TapsToLeave = 3;

    double initTime, recordTime;
    int recordClickCount;
    bool wasTappedAway;

    public GlobalMaskPanel()
    {
        UIType = UIFormType.EditorUI;
        TakesTaps = true;
    }

    public override bool IsAutoRelease => false;

    /// <summary>Or about to be again: it is lifted for a frame between what a level brings and what flies to the entrances.</summary>
    public bool IsUp => ActiveInTree || !wasTappedAway && MapSteps.IsBringingHome;

    static double Now => Stage.Current.Clock.UnscaledTime;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        (initTime, wasTappedAway) = (Now, false);
        base.OnInit(group, completeAction, userData);
    }

    public override void OnShow(Action<UIForm>? showSuccessAction = null, object? userData = null)
    {
        SiblingIndex = int.MaxValue;
        Active = true;
        base.OnShow(showSuccessAction, userData);
    }

    public override void OnHide(Action? hideSuccessAction = null, object? userData = null)
    {
        Active = false;
        base.OnHide(hideSuccessAction, userData);
    }

    public override void OnReset()
    {
        (recordClickCount, recordTime) = (0, 0);
        base.OnReset();
    }

    public override void OnUpdate(float elapseSeconds, float realElapseSeconds)
    {
        if (Stage.Current.Clock.Frame % 10 == 0)
        {
            if (recordTime == 0) recordTime = Now;
            else if (Now - recordTime > 1) (recordClickCount, recordTime) = (0, Now);
        }
        base.OnUpdate(elapseSeconds, realElapseSeconds);
    }

    public override void OnClose()
    {
        HideSelf();
        base.OnClose();
    }

    public void OnClick(Pointer pointer)
    {
        if (Now - initTime <= GraceSeconds) return;
        if (++recordClickCount < TapsToLeave) return;
        wasTappedAway = true;
        HideSelf();
    }
}
