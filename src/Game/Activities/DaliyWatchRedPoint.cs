/*
 * Shows or hides one dot to match whether a rewarded advert is loaded, asking on enable, at each
 * load-complete event and every 20th frame; the subscription lasts from enable to disable.
 */
namespace Velmora.Game.Activities;

/// <summary>For a button's corner: a red point while an advert is ready to be watched.</summary>
public sealed class DaliyWatchRedPoint : Node
{
    const int FramesBetweenLooks = 20;

    readonly Sprite point;

    public DaliyWatchRedPoint() => point = Add(new Sprite("Sign[Dot]", 54, 54));

    protected override void OnEnable()
    {
        GameManager.Event.Subscribe(RewardAdLoadCompleteEventArgs.EventId, Refresh);
        Refresh(this, null);
    }

    protected override void OnDisable() => GameManager.Event.Unsubscribe(RewardAdLoadCompleteEventArgs.EventId, Refresh);

    protected override void OnUpdate()
    {
        if (Stage.Current.Clock.Frame % FramesBetweenLooks == 0) Refresh(this, null);
    }

    /// <summary>
    /// Both arguments go unused, so direct calls can share the event's handler.
    /// </summary>
    void Refresh(object? sender, GameEventArgs? args) => point.Active = GameManager.Ads.CheckRewardedAdIsLoaded();
}
