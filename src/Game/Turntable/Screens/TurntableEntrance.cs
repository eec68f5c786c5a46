namespace Velmora.Game.Turntable;

/// <summary>The wheel on the map: it turns now and then, and tells whether a spin waits or when the next one comes.</summary>
public sealed class TurntableEntrance : EntranceUIForm
{
    readonly Sprite icon;
    Tween? signOnItsWay;
    bool isCalling;

    public TurntableEntrance() : base("Turntable.OnMap", "", Skin.Pink)
    {
        UIType = UIFormType.RightUI;
        icon = Picture.Add(new Sprite("Wheel[Icon]", 92, 92) { Position = EntranceBtn.Face.FaceCenter });
    }

    public override bool IsOnMap => GameManager.PlayerData.NowLevel >= Constant.GameConfig.UnlockNormalTurntableLevel;

    /// <summary>A spin, an advert that arrives, a new day and the end of the pause all change it.</summary>
    protected override bool LooksByItself => true;

    public override void OnShow(Action<UIForm>? showSuccessAction = null, object? userData = null)
    {
        base.OnShow(showSuccessAction, userData);
        if (!SystemInfoManager.IsSuperLowMemorySize && !icon.IsMoving()) StartRotate();
    }

    public override void OnRelease()
    {
        icon.KillTweens();
        CallForSpin(false);
        base.OnRelease();
    }

    public override void OnButtonClick() => GameManager.UI.ShowUIForm(nameof(NormalTurntable));

    public override void Refresh()
    {
        Active = IsOnMap;
        if (!Active) return;
        var needsAdvert = !LuckyWheel.HasFreeSpin && LuckyWheel.HasAdvertSpins;
        var isCooling = needsAdvert && Dates.Now < LuckyWheel.NextAdvertTime;
        var hasAdvert = needsAdvert && !isCooling && GameManager.Ads.CheckRewardedAdIsLoaded();
        if (isCooling) ShowTime(LuckyWheel.NextAdvertTime, Refresh);
        else ShowCaption(LuckyWheel.HasFreeSpin ? "Common.Free" : needsAdvert && !hasAdvert ? "Advert.Loading" : "Turntable.Spin");
        CallForSpin(LuckyWheel.HasFreeSpin || hasAdvert);
    }

    /// <summary>The sign comes a moment after the news: it is noticed best when all else stands still.</summary>
    void CallForSpin(bool isReady)
    {
        if (isReady == isCalling) return;
        isCalling = isReady;
        signOnItsWay?.Kill();
        if (!isReady) SetWarningSign(false);
        else signOnItsWay = Tween.Delay(new Rng((int)Stage.Current.Clock.Frame).Float(0.5f, 1), () => SetWarningSign(true));
    }

    void StartRotate()
    {
        icon.Rotation = 0;
        Tween.Sequence(icon).Interval(2).Append(icon.RotateTo(-1080, 3).SetEase(Ease.OutCubic)).SetLoops(-1);
    }
}
