/*
 * Offers three ways to boxes, each as a card in a column. OnInit refreshes what may change between
 * two showings: whether there is a current offer, and when the next advert is ready. An earned
 * advert sets the next ready time, books the boxes with RewardManager and closes the popup before
 * the reward panel is asked for; the refresh event is fired from the callback given to that panel.
 */
using Velmora.Game.Activities;
using Velmora.Game.LevelFlow;

namespace Velmora.Game.Merge;

/// <summary>The ways to more boxes: a level, an offer, and every five minutes an advert.</summary>
public sealed class MergeGetBoxMenu : MergePopup
{
    const float ButtonWidth = 280, ButtonHeight = 120;

    /// <summary>
    /// Used twice: OnAdvertEnded adds it to the present time, and OnInit hands it to IfWithin when
    /// reading that time back. Both need the same span, since a time just stored lies a full rest
    /// ahead.
    /// </summary>
    static readonly TimeSpan AdvertRest = TimeSpan.FromMinutes(5);

    readonly Column ways;
    readonly Card offerWay;
    readonly AdvertButton watch;

    public MergeGetBoxMenu(MergeLook look) : base(look, "Merge.GetMore", 1300)
    {
        var play = new CandyButton(ButtonWidth, ButtonHeight, Skin.Green, "Common.Play") { Clicked = LevelPlayMenu.Open };
        var offers = new CandyButton(ButtonWidth, ButtonHeight, Skin.Pink, "Common.Go") { Clicked = () => LeadTo(ShowOffers) };
        watch = new(ButtonWidth, ButtonHeight, "Common.Watch", "MergeGetBox") { Ended = OnAdvertEnded };
        Hold(
            Banner(new Sprite(look.Box, 290, 290)),
            ways = new Column
            {
                Y = -230, Spacing = 26,
                Children =
                [
                    Way("Things[trophy]", "Merge.GetByLevel", play),
                    offerWay = Way("Things[shopping-bags]", "Merge.GetByOffer", offers),
                    Way("Things[clapper-board]", "Merge.GetByAdvert", watch),
                ],
            });
    }

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        base.OnInit(group, completeAction, userData);
        offerWay.Active = Activity.Offers.Current != null;
        watch.ReadyTime = MergeModel.Instance.GetBoxNextAdsReadyTime.IfWithin(AdvertRest);
        // Comes after offerWay is switched, so that the column is laid out for the cards as they
        // now stand.
        ways.ArrangeNow();
    }

    Card Way(string picture, string term, CandyButton button)
    {
        var text = new RichTextLocalize(Look.Term(term), TextLooks.Reading, 44) { X = -84, Size = new(320, 160), Reading = true };
        // Fills parameter 0 with the boxes an advert brings, in the level's and the offer's text
        // too, because all three cards are made here.
        text.SetParameterValue("0", $"{Look.AdvertBoxes}");
        button.X = 244;
        return new(800, 200) { Children = [new Sprite(picture, 130, 130) { X = -318 }, text, button] };
    }

    void ShowOffers() => Look.Show(nameof(MergeOfferMenu));

    void OnAdvertEnded(bool isEarned)
    {
        // An advert that wasn't earned starts no rest and leaves the popup open.
        if (!isEarned) return;
        MergeModel.Instance.GetBoxNextAdsReadyTime = Dates.Now + AdvertRest;
        RewardManager.Instance.AddNeedGetReward(TotalItemData.MergeEnergyBox, Look.AdvertBoxes);
        GameManager.Firebase.RecordMessageByEvent("Merge_Watch_Ads_Get_Box");
        HideSelf();
        RewardManager.Instance.ShowNeedGetRewards(
            RewardPanelType.DefaultRewardPanel, false, () => GameManager.Event.Fire(this, RefreshMergeEnergyBoxEventArgs.Create()));
    }
}
