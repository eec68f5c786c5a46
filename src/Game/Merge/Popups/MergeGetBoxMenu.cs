using Velmora.Game.LevelFlow;

namespace Velmora.Game.Merge;

/// <summary>The ways to more boxes: a level, an offer, and every five minutes an advert.</summary>
public sealed class MergeGetBoxMenu : MergePopup
{
    const string Placement = "MergeGetBox";

    static readonly TimeSpan AdvertRest = TimeSpan.FromMinutes(5);

    readonly Column ways;
    readonly Card offerWay;
    readonly CandyButton watch;

    public MergeGetBoxMenu(MergeLook look) : base(look, "Merge.GetMore", 1300) => Hold(
        Banner(new Sprite(look.Box, 290, 290)),
        ways = new Column
        {
            Y = -230, Spacing = 26,
            Children =
            [
                Way("Things[trophy]", "Merge.GetByLevel", new(250, 120, Skin.Green, "Common.Play") { Clicked = Play }),
                offerWay = Way("Things[shopping-bags]", "Merge.GetByOffer", new(250, 120, Skin.Pink, "Common.Go") { Clicked = ShowOffers }),
                Way(
                    "Things[clapper-board]",
                    "Merge.GetByAdvert",
                    watch = new(250, 120, Skin.Yellow) { Name = "WatchForBoxes", Clicked = Watch }),
            ],
        });

    static TimeSpan Wait => MergeModel.Instance.GetBoxNextAdsReadyTime - Stage.Current.Clock.Now;

    static bool CanWatch => Wait <= TimeSpan.Zero && GameManager.Ads.CheckRewardedAdIsLoaded();

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        base.OnInit(group, completeAction, userData);
        offerWay.Active = Activity.Offers.Current != null;
        ways.ArrangeNow();
        GameManager.Event.Subscribe(RewardAdEarnedRewardEventArgs.EventId, OnRewardAdEarned);
    }

    public override void OnReset()
    {
        GameManager.Event.Unsubscribe(RewardAdEarnedRewardEventArgs.EventId, OnRewardAdEarned);
        base.OnReset();
    }

    public override void OnUpdate(float elapseSeconds, float realElapseSeconds)
    {
        base.OnUpdate(elapseSeconds, realElapseSeconds);
        watch.Skin = CanWatch ? Skin.Yellow : Skin.Grey;
        watch.Text = Wait > TimeSpan.Zero ? CountdownTimer.Write(Wait) : "Common.Watch";
    }

    Card Way(string picture, string term, CandyButton button)
    {
        var text = new RichTextLocalize(term, TextLooks.Reading, 44) { X = -48, Size = new(330, 160), Reading = true };
        text.SetParameterValue("0", $"{Look.AdvertBoxes}");
        button.X = 256;
        return new(800, 200) { Children = [new Sprite(picture, 140, 140) { X = -304 }, text, button] };
    }

    void Play()
    {
        HideSelf();
        LevelPlayMenu.Open();
    }

    void ShowOffers()
    {
        HideSelf();
        Look.Show(nameof(MergeOfferMenu));
    }

    static void Watch()
    {
        if (!CanWatch || !GameManager.Ads.ShowRewardedAd(Placement)) GameManager.UI.ShowWeakHint("Common.Ad is still loading...");
    }

    void OnRewardAdEarned(object? sender, GameEventArgs args)
    {
        if (args is not RewardAdEarnedRewardEventArgs { UserData: Placement, EarnedReward: true }) return;
        MergeModel.Instance.GetBoxNextAdsReadyTime = Stage.Current.Clock.Now + AdvertRest;
        RewardManager.Instance.AddNeedGetReward(TotalItemData.MergeEnergyBox, Look.AdvertBoxes);
        GameManager.Firebase.RecordMessageByEvent("Merge_Watch_Ads_Get_Box");
        HideSelf();
        RewardManager.Instance.ShowNeedGetRewards(
            RewardPanelType.DefaultRewardPanel, false, () => GameManager.Event.Fire(this, RefreshMergeEnergyBoxEventArgs.Create()));
    }
}
