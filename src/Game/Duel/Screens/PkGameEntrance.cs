/*
 * Stands for the duel on the map and sends the player to the page that fits its state, which it
 * reads from PkGameModel. OnInit resumes what an earlier run left open, Refresh decides whether
 * the button shows and which countdown it carries, and that countdown calls OnTimeOver when it
 * runs out.
 */
namespace Velmora.Game.Duel;

/// <summary>The duel on the map, for as long as the weekend or a duel lasts. A win's flags fly into it.</summary>
public sealed class PkGameEntrance : EntranceUIForm
{
    const int FlagPriority = TokenPriority + 1;

    public PkGameEntrance() : base("Pk.OnMap", "TotalItemAtlas[PkItem]", Skin.Red) => UIType = UIFormType.LeftUI;

    /// <summary>
    /// A paid fee keeps the button here even after the weekend, while its duel has yet to begin.
    /// Otherwise level 27 is enough to see it, locked until level 34.
    /// </summary>
    public override bool IsOnMap =>
        Duel.IsActivityOpen || Duel.Data.PaidRankNum > 0 || Duel is { IsCanPreviewByLevel: true, IsCanOpenByTime: true };
    public override bool HasTokens => Duel is { IsActivityOpen: true, PkItemFlyNum: > 0 };

    public override TokenTurn TokenTurn => TokenTurn.Duel;
    protected override bool OfflineAffected => true;
    protected override bool LooksByItself => true;
    protected override bool IsConnected => Outside.ReachesOthers;

    protected override CommonEventType[] CommonNews => [CommonEventType.PkGameStart, CommonEventType.PkGameOver];

    static PkGameModel Duel => PkGameModel.Instance;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        Duel.Resume();
        base.OnInit(group, completeAction, userData);
    }

    public override void OnButtonClick()
    {
        if (!Duel.IsCanOpenByLevel) ShowUnlockPromptBox(PkGameModel.OpenPkGameLevel);
        else if (!Outside.ReachesOthers)
            GameManager.UI.ShowWeakHint("PersonRank.Please check your internet connection", Vector2.Zero);
        else if (Duel.PkGameStatus == PkGameStatus.Over) DuelSteps.ShowResult();
        else DuelSteps.ShowStart(isUnasked: false);
    }

    public override void Refresh()
    {
        Active = IsOnMap;
        if (!Active) return;
        SetWarningSign(Duel is { IsCanOpenByLevel: true, IsCanOpenByTime: true, IsActivityOpen: false });
        if (Duel.PkGameStatus == PkGameStatus.Over) ShowCaption("Pk.Result");
        else ShowTime(Duel.IsActivityOpen ? Duel.LocalEndDateTime : DuelWeekend.EndOf(Dates.Now), OnTimeOver);
        if (!Duel.IsCanOpenByLevel) ShowLocked(PkGameModel.OpenPkGameLevel); // it too goes when the weekend ends
    }

    public override void FlyReward()
    {
        FlyTokens("TotalItemAtlas[PkItem]", Duel.PkItemFlyNum, started: null, landed: null, FlagPriority);
        // Cleared after the flight has its count; HasTokens turns false with it, so the same flags
        // don't fly twice.
        Duel.PkItemFlyNum = 0;
    }

    void OnTimeOver()
    {
        // The weekend's countdown can run out in mid-search, and balancing then would forget a
        // duel already paid for. Without a search or an open duel, the weekend is over and the
        // ladder is reset.
        if (Duel.IsSearching) return;
        if (!Duel.IsActivityOpen) Duel.BalanceActivity();
        Refresh();
        if (Duel.PkGameStatus == PkGameStatus.Over && ActiveInTree) DuelSteps.QueueResult();
    }
}
