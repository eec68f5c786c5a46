/*
 * Decides when a level offers help in return for a rewarded advert, and hands out that help. With
 * ChangesScale off, Refresh shows or hides a button; with it on, Watch offers a gift to a player
 * who has been idle. Both start their advert through StartAdvert, under the name of a template.
 * That name comes back as UserData in OnAdvertEnded, which resumes the level's clock and gives the
 * matching help.
 */
using Velmora.Game.Puzzle;
using static Velmora.Game.Frame.Constant.RemoteConfig;

namespace Velmora.Game.Ads;

/// <summary>
/// Help for an advert, once in a level. Either a button appears when a good part of the level is cleared, or, where the
/// remote settings change what props do, one prop is offered for ten seconds to who hesitates.
/// </summary>
sealed class AdvertOffers
{
    /// <summary>
    /// The comparison is strict, so the button starts at level 24 and the gift at level 22.
    /// </summary>
    const int LastLevelWithoutButton = 23, LastLevelWithoutGift = 21;
    const float Patience = 5;

    readonly DavoZuzadPanel panel;
    readonly DaliyWatchAdsTemplate button;
    readonly DaliyWatchAdsTemplateNew gift;
    float watchAdsItemTimer = Patience;
    /// <summary>
    /// The input time that Watch saw last. When the panel's differs, the player has moved and the
    /// wait starts again.
    /// </summary>
    double lastInputTime;

    public AdvertOffers(DavoZuzadPanel panel, DaliyWatchAdsTemplate button, DaliyWatchAdsTemplateNew gift)
    {
        (this.panel, this.button, this.gift) = (panel, button, gift);
        button.Clicked = PressButton;
        gift.Clicked = PressGift;
    }

    PuzzlePlay Play => panel.Play;

    /// <summary>After every match, and when an advert has come or gone.</summary>
    public void Refresh()
    {
        if (panel.PanelData == null) return;
        button.SetActive(CheckCanShowGameAdsPropButton(Play.SurplusCount));
        // Refresh only takes the gift away; Watch is what offers it.
        if (!GameManager.Ads.CheckRewardedAdIsLoaded()) gift.Leave();
    }

    public void Hide()
    {
        button.SetActive(false);
        gift.Active = false;
    }

    /// <summary>One that wasn't watched to its end gives nothing.</summary>
    public void OnAdvertEnded(RewardAdEarnedRewardEventArgs advert)
    {
        // Resumes the clock whether or not a reward was earned. Adverts from other placements are
        // left out, as StartAdvert didn't stop the clock for them.
        if (advert.UserData is nameof(DaliyWatchAdsTemplate) or nameof(DaliyWatchAdsTemplateNew)) Tell(CommonEventType.ContinueLevelTime);
        switch (advert)
        {
            case { EarnedReward: true, UserData: nameof(DaliyWatchAdsTemplate) }:
                GameManager.Ads.SetRewardAdColdingTime();
                ShowDaliyWatchAdsPanel();
                break;
            case { EarnedReward: true, UserData: nameof(DaliyWatchAdsTemplateNew) }:
                GameManager.Firebase.RecordMessageByEvent("Level_Time_Limited_Tool_ADs_Watch");
                // The item is read after this call, so Leave must not clear it.
                gift.Leave();
                panel.WatchAdsItemGiftPackCallBack(gift.Item);
                break;
        }
        Refresh();
    }

    /// <summary>Once a frame.</summary>
    public void Watch(float seconds)
    {
        // PanelData must be set before Watch is called; unlike Refresh, it doesn't check.
        if (panel.PanelData!.LastInputTime != lastInputTime) (lastInputTime, watchAdsItemTimer) = (panel.PanelData.LastInputTime, Patience);
        watchAdsItemTimer -= seconds;
        if (watchAdsItemTimer > 0) return;
        // Refilled even when no offer can be made, so the conditions are tried again after five
        // seconds and not on every frame.
        watchAdsItemTimer = Patience;
        if (GameManager.Process.Count == 0 && panel.Interactable && IsCanShowWatchAdsItemGiftPack()) gift.Offer(GetWatchAdsItemType());
    }

    void PressButton()
    {
        if (Play.IsDecided) return;
        // The free turn opens the choice at once: no advert, no stopped clock and nothing added to
        // the day's count.
        if (DaliyWatchAdsTemplate.IsFree)
        {
            GameManager.PlayerData.RecordShowDaliyWatchAdsGuide();
            ShowDaliyWatchAdsPanel();
        }
        else if (StartAdvert(nameof(DaliyWatchAdsTemplate)))
        {
            GameManager.Firebase.RecordMessageByEvent("Ads_For_Props", ("Level", GameManager.PlayerData.NowLevel));
        }
    }

    void PressGift()
    {
        if (!Play.IsDecided) StartAdvert(nameof(DaliyWatchAdsTemplateNew));
    }

    bool StartAdvert(string placement)
    {
        if (!GameManager.Ads.TryRewardedAd(placement)) return false;
        // Counted when the advert starts, so one that is broken off also uses up a turn of the
        // day.
        GameManager.PlayerData.TodayWatchPropsAdTime++;
        // Paired with ContinueLevelTime in OnAdvertEnded, which knows only the two template names.
        // A new placement has to be added there, or the clock stays stopped.
        Tell(CommonEventType.PauseLevelTime);
        return true;
    }

    void ShowDaliyWatchAdsPanel()
    {
        panel.RecordWatchAds();
        GameManager.UI.ShowUIForm(nameof(DaliyWatchAdsPanel));
    }

    void Tell(CommonEventType type) => GameManager.Event.Fire(panel, CommonEventArgs.Create(type));

    /// <summary>
    /// The button waits until at most seven tenths are left: of 90 pieces, 63 or fewer. Without
    /// remote values the daily limit is 99 and the button is allowed.
    /// </summary>
    bool CheckCanShowGameAdsPropButton(int surplusNum) =>
        !DavoZuzadPanel.ChangesScale && IsOpen(LastLevelWithoutButton)
        && GameManager.PlayerData.TodayWatchPropsAdTime < GameManager.Firebase.GetLong(RV_Times_Props, 99)
        && GameManager.Firebase.GetBool(Is_Show_Level_PropAD, true)
        && Play.TotalCount * 7 / 10 >= surplusNum
        && GameManager.Ads.CheckRewardedAdIsLoaded() && GameManager.Ads.CheckRewardAdCanShow();

    bool IsCanShowWatchAdsItemGiftPack() =>
        DavoZuzadPanel.ChangesScale && IsOpen(LastLevelWithoutGift) && GameManager.Ads.CheckRewardedAdIsLoaded();

    /// <summary>
    /// A missing PanelData fails the pattern and counts as not open. IsWatchDaliyAds is what limits
    /// the help to once in a level.
    /// </summary>
    bool IsOpen(int lastLevelWithout) =>
        panel.PanelData is { IsWatchDaliyAds: false } level && level.LevelNum > lastLevelWithout && !Play.IsGameWin && !Play.IsGameLose;

    /// <summary>With a pair in the rack a shuffle helps most.</summary>
    TotalItemData GetWatchAdsItemType()
    {
        if (Play.Bar.Kinds.Any(kind => Play.Bar[kind].Count >= SlotBar.Pair)) return TotalItemData.Prop_ChangePos;
        List<TotalItemData> props = [TotalItemData.Prop_Back, TotalItemData.Prop_Grab, TotalItemData.Prop_Absorb];
        // Left out when the extra slot is already there, so the pick is among three or four props.
        if (!Play.HasExtraSlot) props.Add(TotalItemData.Prop_AddOneStep);
        return Stage.Current.Random.Pick(props);
    }
}
