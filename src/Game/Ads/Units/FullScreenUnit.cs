namespace Velmora.Game.Ads;

/// <summary>A unit whose advert takes the whole screen, once.</summary>
/// <param name="stateText">What the game knows itself to be in while the advert plays.</param>
public abstract class FullScreenUnit(AdvertKind kind, string stateText) : AdUnitBase(kind)
{
    protected IAdvert? Advert { get; set; }

    /// <summary>The way by which this load's advert reports.</summary>
    protected Action<Action> Post { get; set; } = _ => { };

    /// <summary>The placement of the last show.</summary>
    protected object? UserData { get; private set; }

    protected bool IsUserEarnedReward { get; private set; }

    public override bool IsLoaded() => Advert != null && IsLoad;

    public override bool Show(object? userData)
    {
        if (!IsLoaded()) return false;
        UserData = userData;
        LoadAdsTimeOut = Disarmed;
        GameManager.CurState = stateText;
        var post = Post;
        Advert!.Show(moment => post(() => Hear(moment)));
        return true;
    }

    public override void Dispose()
    {
        Advert?.Dispose();
        Advert = null;
        IsUserEarnedReward = false;
        base.Dispose();
    }

    protected abstract void OnClosed();

    protected virtual void OnFailedToShow() => OnClosed();

    /// <summary>A rewarded advert that couldn't be shown counts as watched.</summary>
    protected void RewardAtOnce(bool isComplete)
    {
        GameManager.Ads.Reward(this, UserData, delay: 0);
        if (isComplete) RecordComplete();
    }

    protected static void RecordComplete() => GameManager.Firebase.RecordMessageByEvent("Reward_Ads_Complete");

    void Hear(AdvertMoment moment)
    {
        IsUserEarnedReward |= moment == AdvertMoment.Rewarded;
        if (moment is not (AdvertMoment.Closed or AdvertMoment.Failed)) return;
        GameManager.CurState = null;
        if (moment == AdvertMoment.Closed) OnClosed();
        else OnFailedToShow();
    }
}
