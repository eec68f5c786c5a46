namespace Velmora.Game.Activities;

/// <summary>Gives something for watching an advert. It is grey while there is none, and a tap then says so.</summary>
public sealed class AdvertButton : CandyButton
{
    const string Clapper = "Things[clapper-board]";
    const int FramesBetweenLooks = 10;

    readonly string caption, placement;

    public AdvertButton(float width, float height, string caption, string placement) : base(width, height, Skin.Yellow, caption)
    {
        (this.caption, this.placement) = (caption, placement);
        (Name, IsFinal) = (placement, true);
        Icon = Clapper;
        Face.FontSize = height * 0.36f;
        Clicked = Watch;
    }

    /// <summary>Asked at the tap; false refuses it, and says why itself.</summary>
    public Func<bool>? MayWatch { get; init; }

    public Action? Started { get; init; }

    /// <summary>The advert is over: true if it has earned its reward.</summary>
    public required Action<bool> Ended { get; init; }

    public bool IsWatching { get; private set; }

    /// <summary>Until then it counts down instead.</summary>
    public DateTime ReadyTime
    {
        get;
        set
        {
            field = value;
            Refresh();
        }
    }

    /// <summary>The countdown has the advert's sign beside it.</summary>
    public bool KeepsIcon { get; init; }

    bool IsCooling => Dates.Now <= ReadyTime;

    bool IsReady => !IsCooling && GameManager.Ads.CheckRewardedAdIsLoaded();

    protected override void OnEnable()
    {
        base.OnEnable();
        Refresh();
    }

    protected override void OnUpdate()
    {
        if (Stage.Current.Clock.Frame % FramesBetweenLooks == 0) Refresh();
    }

    protected override void OnDestroy() => StopListening();

    void Refresh()
    {
        Face.Look = IsReady ? ButtonLook.Normal : ButtonLook.Disabled;
        Text = IsCooling ? CountdownTimer.Write(ReadyTime - Dates.Now) : IsReady ? caption : "Advert.Loading";
        Icon = IsReady || (IsCooling && KeepsIcon) ? Clapper : "";
    }

    void Watch()
    {
        if (IsWatching || MayWatch?.Invoke() == false) return;
        IsWatching = true;
        GameManager.Event.Subscribe(RewardAdEarnedRewardEventArgs.EventId, OnAdvertEnded);
        if (IsReady && GameManager.Ads.ShowRewardedAd(placement))
        {
            Started?.Invoke();
            return;
        }
        StopListening();
        GameManager.UI.ShowWeakHint("Common.Ad is still loading...", new Vector2(0, CanvasPosition.Y + 190));
    }

    void OnAdvertEnded(object? sender, GameEventArgs args)
    {
        if (args is not RewardAdEarnedRewardEventArgs end || !placement.Equals(end.UserData)) return;
        StopListening();
        Ended(end.EarnedReward);
    }

    void StopListening()
    {
        if (!IsWatching) return;
        IsWatching = false;
        GameManager.Event.Unsubscribe(RewardAdEarnedRewardEventArgs.EventId, OnAdvertEnded);
    }
}
