/*
 * Offers the exits from the bubble last passed to Show, and closes by itself once that bubble is
 * no longer whole. Popping and paying only open MergeConfirmMenu with a question about the bubble,
 * while the advert is started here. Its outcome comes back later through OnRewardAdEarned, by way
 * of the advertised field, since the box is hidden by then.
 */
namespace Velmora.Game.Merge;

/// <summary>The ways out of a bubble: pop it, watch an advert, pay.</summary>
public sealed class BubbleOperationBox : PromptBox
{
    readonly MergeLook look;
    readonly Row buttons;
    readonly CandyButton advert, buy;
    /// <summary>
    /// Kept apart because the box may be shown for another bubble before the advert ends; the
    /// outcome still goes to the one it was watched for.
    /// </summary>
    BubbleLogic? bubble, advertised;

    public BubbleOperationBox(MergeLook look)
    {
        this.look = look;
        CenterOffset = 110;
        buttons = Hold(new Row
        {
            Spacing = 16, FitsContent = true,
            Children =
            [
                new CandyButton(200, 116, Skin.Red, "Merge.Pop") { Name = "Pop", Clicked = () => Ask(isPuncture: true) },
                advert = new CandyButton(150, 116, Skin.Yellow)
                {
                    Name = "BubbleAdvert", IsFinal = true, Icon = "Things[clapper-board]", Clicked = Watch,
                },
                buy = new CandyButton(240, 116, Skin.Green)
                {
                    Name = "BuyBubble", Icon = "Sign[Coin]", Clicked = () => Ask(isPuncture: false),
                },
            ],
        });
    }

    public void Show(BubbleLogic shown, Vector2 canvasPlace)
    {
        bubble = shown;
        advert.Active = shown.CanBreakByAds;
        (buy.Active, buy.Text) = (shown.Price > 0, $"{shown.Price}");
        ShowPromptBox(PromptBoxShowDirection.Up, canvasPlace);
    }

    public void OnRewardAdEarned(object? sender, GameEventArgs args)
    {
        // Rewards for other placements come with other user data and are passed over.
        if (args is not RewardAdEarnedRewardEventArgs { UserData: BubbleLogic.Placement } result) return;
        advertised?.EndAdvert(result.EarnedReward);
        advertised = null;
    }

    protected override Vector2 Arrange()
    {
        buttons.ArrangeNow();
        return buttons.Size + new Vector2(56);
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (bubble is not { IsWhole: true }) HidePromptBox();
    }

    void Ask(bool isPuncture)
    {
        HidePromptBox();
        look.Show(nameof(MergeConfirmMenu), new MergeConfirmMenu.Question(bubble!, isPuncture));
    }

    void Watch()
    {
        // When no advert can start, the bubble stays unpaused and the box open, so the player can
        // try again.
        if (!GameManager.Ads.ShowRewardedAd(BubbleLogic.Placement))
        {
            GameManager.UI.ShowWeakHint("Common.Ad is still loading...");
            return;
        }
        advertised = bubble!;
        advertised.TimePause = true;
        HidePromptBox();
    }
}
