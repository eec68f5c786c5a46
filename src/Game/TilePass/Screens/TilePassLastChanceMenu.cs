/*
 * Sells the missed paid rewards of a finished period in a window that grows with their number.
 * OnInit fills the grid, sizes the window and starts with the question hidden. Closing the window
 * raises the question; giving up there ends the pass without a further offer, while buying shows
 * the rewards first and ends the pass after them.
 */
using Velmora.Game.Shop;

namespace Velmora.Game.TilePass;

/// <summary>After a period without the pass: all its paid rewards at once, for its price. Who declines is asked once more.</summary>
public sealed class TilePassLastChanceMenu : PopupMenuForm, ICustomOnEscapeBtnClicked
{
    const int Columns = 4;
    const float Cell = 180, Gap = 18, WindowWidth = 1000, WindowWithoutList = 660;

    readonly PopupWindow window;
    readonly Well well;
    readonly Grid items;
    readonly CommonBuyButton buy;
    readonly Node question;

    public TilePassLastChanceMenu() => Children =
    [
        new Backdrop(),
        window = new PopupWindow(WindowWidth, 1200, "TilePass.Last chance", Velvet.Normal, Skin.Pink)
        {
            Y = -70, Closed = Ask,
            Children =
            [
                new Sprite("TilePass[Crown]", 230, 200) { Anchor = Anchors.Top, Y = 150 },
                new RichTextLocalize("TilePass.Last chance text", TextLooks.Reading, 48)
                {
                    Anchor = Anchors.Top, Y = -200, Size = new(820, 170), Reading = true,
                },
                well = new Well(860, 400)
                {
                    Anchor = Anchors.Top, Pivot = Anchors.Top, Y = -300,
                    Children =
                    [
                        items = new Grid
                        {
                            Columns = Columns, Cell = new(Cell, Cell), Spacing = Gap, RowSpacing = Gap, CentersLastRow = true,
                        },
                    ],
                },
                buy = new CommonBuyButton(540, 176) { Name = "Buy", Anchor = Anchors.Bottom, Y = 170 },
            ],
        },
        question = new Backdrop { Children = [new GiveUpQuestion(GoOn, BackToOffer)] },
    ];

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        var offer = PassProducts.LastChanceItems();
        EngineUtility.AddChild(items, () => new ItemSlot(Cell), offer.Count, (i, slot) => slot.OnInit([offer[i]]));
        items.ArrangeNow();
        // Rounds up to whole rows, each a cell and a gap high, plus a gap above and below. Nine
        // items give (9 + 3) / 4 = 3 rows, so 3 * 198 + 36 = 630 for the well and 660 + 630 - 60 =
        // 1230 for the window.
        well.Height = (offer.Count + Columns - 1) / Columns * (Cell + Gap) + 2 * Gap;
        window.Height = WindowWithoutList + well.Height - 60;
        buy.Init(PassProducts.LastChance, ShowBought, null);
        // The form can be opened again after it was left with the question showing.
        BackToOffer();
        base.OnInit(group, completeAction, userData);
    }

    /// <summary>
    /// The back key works both ways: it raises the question over the offer, and with the question
    /// up it returns to the offer.
    /// </summary>
    public void OnEscapeBtnClicked() => question.Active = !question.Active;

    void GoOn()
    {
        StepAside();
        TilePassSteps.EndTilePass(offersLastChance: false);
    }

    void Ask() => question.Active = true;

    void BackToOffer() => question.Active = false;

    void ShowBought()
    {
        StepAside();
        // EndTilePass is handed over as the continuation, so the pass is ended after the reward
        // panel and not while it is still to be shown.
        RewardManager.Instance.ShowNeedGetRewards(RewardPanelType.DefaultRewardPanel, false, TilePassSteps.EndTilePass);
    }
}
