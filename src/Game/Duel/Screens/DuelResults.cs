/*
 * Shows a duel's end as a win, a draw or a defeat, and turns it into coins once the page is
 * closed. The abstract base lays out the page from the result it is given; the three sealed
 * classes supply result, title, colours and text, and the win adds fireworks. OnInit reads the sum
 * while the duel is still open. Close then settles the duel, presents the queued coins, and either
 * ends there or leads to the start page.
 */
using Velmora.Game.LevelFlow;

namespace Velmora.Game.Duel;

/// <summary>How a duel ended. However the player leaves it, the duel is settled; while the weekend lasts, the next is offered.</summary>
public abstract class DuelResult : DuelTrack
{
    readonly PkGameOverStatus result;
    readonly RichTextLocalize words;
    readonly RichText payout;

    protected DuelResult(PkGameOverStatus result, string title, Skin skin, string term) : base(title, skin)
    {
        this.result = result;
        var pays = result != PkGameOverStatus.Lose;
        grid.ShowWinner(result);
        grid.Y = 210;
        Furnish(
        [
            new Plaque(1020, 420)
            {
                Y = -435, Radius = 60,
                Children =
                [
                    new Sprite("Sign[Glow]", 400, 400) { X = -300 },
                    new Sprite(pays ? TotalItemData.Coin.PictureKey(2000) : "Duel[Zuri]", 280, 280) { X = -300 },
                    words = new RichTextLocalize(term, Skin.Violet.Text, 56)
                    {
                        Position = new(160, pays ? 70 : 0), Size = new(580, pays ? 190 : 300),
                    },
                    payout = new RichText(TextLooks.Gold, 120) { Name = "Payout", Position = new(160, -95), Active = pays },
                ],
            },
            new CandyButton(560, 180, Skin.Green, pays ? "Common.Claim" : "Common.Continue")
            {
                Name = "Continue", Y = -790, Clicked = Close,
            },
            MakeRulesButton(nameof(PkRulesPanel)),
            MakeCloseButton(),
        ]);
    }

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        Duel.RemoveListen();
        if (result == PkGameOverStatus.Lose) words.Term = Duel.IsCanOpenByTime ? "Pk.Lost" : "Pk.LostAtLast";
        // The sum follows the stage whose fee was paid, so it is read before Settle forgets the
        // duel. At stage 3 the fee is 500: a win shows +1000, a draw +500. A defeat gets +0, on a
        // line left inactive.
        payout.Text = $"+{Duel.GetRewardCoinNumByRank(result)}";
        GameManager.Sound.PlayAudio(result == PkGameOverStatus.Win ? "SFX_PK_Success" : "SFX_PK_Lose");
        base.OnInit(group, completeAction, userData);
    }

    protected override void Close()
    {
        // Settle queues the coins that ShowNeedGetRewards presents, so it goes first. With no duel
        // open it returns at once, so a second call queues no second prize.
        Duel.Settle();
        var end = StepAside();
        RewardManager.Instance.ShowNeedGetRewards(RewardPanelType.DefaultRewardPanel, autoGetReward: false, () =>
        {
            // Asked only after the rewards, as the weekend may have ended meanwhile. Either way
            // end is passed on: called here, or handed to the start page.
            if (!Duel.IsCanOpenByTime)
            {
                end();
                return;
            }
            Duel.IsHaveAutoOpenPanel = true; // the next level's own invitation would be the same page again
            MapSteps.Show(nameof(PkGameStartPanel), end);
        });
    }
}

public sealed class PkGameWinPanel() : DuelResult(PkGameOverStatus.Win, "Pk.Victory", Skin.Yellow, "Pk.Won")
{
    public override void OnShow(Action<UIForm>? showSuccessAction = null, object? userData = null)
    {
        base.OnShow(showSuccessAction, userData);
        if (showSuccessAction == null) return; // it is only uncovered
        Celebration.Play("Firework", Content, new(-260, 600));
        Celebration.Play("Firework", Content, new(280, 540));
        Celebration.Play("FallingConfetti", Content, new(0, 1000));
    }
}

public sealed class PkGameDeucePanel() : DuelResult(PkGameOverStatus.Deuce, "Pk.Draw", Skin.Blue, "Pk.Drawn");

public sealed class PkGameFailPanel() : DuelResult(PkGameOverStatus.Lose, "Pk.Defeat", Skin.Violet, "Pk.Lost");
