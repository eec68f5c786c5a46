/*
 * Puts one of two questions about a bubble into the same window: pop it, or pay coins for its
 * thing. OnInit sets picture, text and buttons from a Question, and OnUpdate then checks each
 * frame that there is still something to ask. The answers go to BubbleLogic, which changes the
 * board; the popup itself only closes or opens the shop.
 */
namespace Velmora.Game.Merge;

/// <summary>Asks before a bubble is popped, or its thing is paid for.</summary>
public sealed class MergeConfirmMenu : MergePopup
{
    const int ShortOfCoinsEntrance = 8;

    readonly Sprite thing;
    readonly RichTextLocalize text;
    readonly Node popButtons;
    readonly PriceButton buy;
    BubbleLogic bubble = null!;

    public MergeConfirmMenu(MergeLook look) : base(look, "Merge.Bubble", 1020)
    {
        // The pop buttons and the buy button stand at almost the same height, -336 and -330, so
        // OnInit must leave just one of the two active.
        Hold(
            Banner(thing = new Sprite { Size = new(270) }, new Sprite(look.Picture("Bubble"), 340, 340)),
            text = Paragraph("", -110),
            popButtons = new Node
            {
                Y = -336,
                Children =
                [
                    new CandyButton(360, 150, Skin.Blue, "Common.Cancel") { X = -200, Clicked = OnClose },
                    new CandyButton(360, 150, Skin.Red, "Merge.Pop") { Name = "ConfirmPop", X = 200, Clicked = Pop },
                ],
            },
            buy = new PriceButton("Common.Buy", 520) { Name = "ConfirmBuy", Y = -330, Clicked = Buy });
        Add(new OwnedCoins { Position = new(-340, -204) }); // the board's title stays whole
    }

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        base.OnInit(group, completeAction, userData);
        if (userData is not Question question) return;
        bubble = question.Bubble;
        thing.Key = Look.Picture(bubble.Prop.AssetName);
        text.SetTerm(question.IsPuncture ? "Merge.PopText" : "Merge.BuyText");
        (popButtons.Active, buy.Active, buy.Price) = (question.IsPuncture, !question.IsPuncture, bubble.Price);
    }

    /// <summary>A bubble that bursts meanwhile leaves nothing to ask.</summary>
    public override void OnUpdate(float elapseSeconds, float realElapseSeconds)
    {
        base.OnUpdate(elapseSeconds, realElapseSeconds);
        // A bubble can stay whole on a board that is no longer open, so the open board's rules are
        // compared too; with no board open the left side is null, and the popup goes as well.
        if (!bubble.IsWhole || Look.OpenBoard?.Rules != bubble.Prop.Board) HideSelf();
    }

    void Pop()
    {
        bubble.Burst();
        HideSelf();
    }

    /// <summary>Who has to fetch coins first finds the question again.</summary>
    void Buy()
    {
        bubble.Buy();
        // Asks the bubble instead of reading Buy's result, which is also false for a bubble that
        // has gone. Still whole means nothing was spent. This relies on Board.Do having run the
        // opening before Buy returns.
        if (!bubble.IsWhole)
        {
            HideSelf();
            return;
        }
        GameManager.Firebase.RecordMessageByEvent("Coin_Not_Enough", ("EntranceID", ShortOfCoinsEntrance), ("Source", "BuyMergePops"));
        GameManager.Purchase.OpenShop();
    }

    public sealed record Question(BubbleLogic Bubble, bool IsPuncture);
}
