using Velmora.Game.Map;

namespace Velmora.Game.Duel;

/// <summary>The duel on the map, for as long as the weekend or a duel lasts. A win's flags fly into it.</summary>
public sealed class PkGameEntrance : EntranceUIForm, IMapEntrance
{
    const int FlightPriority = 22;

    public PkGameEntrance() : base("TotalItemAtlas[PkItem]", Skin.Red) => UIType = UIFormType.LeftUI;

    public override bool IsOnMap =>
        Duel.IsActivityOpen || Duel.Data.PaidRankNum > 0 || Duel is { IsCanPreviewByLevel: true, IsCanOpenByTime: true };
    public bool HasTokens => Duel is { IsActivityOpen: true, PkItemFlyNum: > 0 };
    protected override bool OfflineAffected => true;
    protected override bool IsConnected => Outside.ReachesOthers;

    static PkGameModel Duel => PkGameModel.Instance;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        base.OnInit(group, completeAction, userData);
        GameManager.Event.Subscribe(CommonEventArgs.EventId, OnCommonEvent);
        Duel.Resume();
        Refresh();
    }

    public override void OnRelease()
    {
        GameManager.Event.Unsubscribe(CommonEventArgs.EventId, OnCommonEvent);
        base.OnRelease();
    }

    public override void OnButtonClick()
    {
        if (!Duel.IsCanOpenByLevel) ShowUnlockPromptBox(PkGameModel.OpenPkGameLevel);
        else if (!Outside.ReachesOthers)
            GameManager.UI.ShowWeakHint("PersonRank.Please check your internet connection", Vector2.Zero);
        else if (Duel.PkGameStatus == PkGameStatus.Over) DuelSteps.ShowResult();
        else DuelSteps.ShowStart(isUnasked: false);
    }

    public void Refresh()
    {
        Active = IsOnMap;
        if (!Active) return;
        SetWarningSign(Duel.IsCanOpenByLevel && Duel.PkGameStatus != PkGameStatus.Playing);
        if (!Duel.IsCanOpenByLevel) ShowLocked(PkGameModel.OpenPkGameLevel);
        else if (Duel.PkGameStatus == PkGameStatus.Over) ShowCaption("Pk.Result");
        else ShowTime(Duel.IsActivityOpen ? Duel.LocalEndDateTime : DuelWeekend.EndOf(MapSteps.Now), OnTimeOver);
    }

    public void FlyReward()
    {
        EntranceFlyObjectManager.Instance.RegisterEntranceFlyEvent(
            "TotalItemAtlas[PkItem]", Duel.PkItemFlyNum, FlightPriority, new(230, 0), Vector2.Zero, this, null, OnFlagsLanded);
        Duel.PkItemFlyNum = 0;
    }

    void OnFlagsLanded()
    {
        RewardEffects.Hit(this, Vector2.Zero);
        EntranceBtn.PunchScale(-0.1f, 0.1f, swings: 1);
        EntranceFlyObjectManager.Instance.EndEntranceFlyEvent();
    }

    void OnTimeOver()
    {
        if (Duel.IsSearching) return;
        if (!Duel.IsActivityOpen) Duel.BalanceActivity();
        Refresh();
        if (Duel.PkGameStatus == PkGameStatus.Over && ActiveInTree) DuelSteps.QueueResult();
    }

    void OnCommonEvent(object? sender, GameEventArgs e)
    {
        if (e is CommonEventArgs { Type: CommonEventType.PkGameStart or CommonEventType.PkGameOver }) Refresh();
    }
}
