/*
 * Keeps the league's button on the map in step with the term and asks for new group data when the
 * last read is more than five minutes away. Refresh decides whether the button shows at all and
 * whether it carries a lock, a claim caption or a countdown. After a win FlyReward sends off the
 * trophies, with OnTrophiesStart and OnTrophiesLanded as its two callbacks, and the landing brings
 * the rank up to date. The state lives in the shared PersonRankModel, so clicks, news and a return
 * online only read it anew.
 */
namespace Velmora.Game.League;

/// <summary>The league on the map: its cup, the player's rank and the time left. A win's trophies fly into it.</summary>
public sealed class PersonRankEntrance : EntranceUIForm
{
    const float TagOut = 136;

    static readonly TimeSpan BetweenReads = TimeSpan.FromMinutes(5);

    readonly Badge rankText, tag;

    public PersonRankEntrance() : base("PersonRank.League", Metal.Bronze.Cup, Skin.Violet)
    {
        UIType = UIFormType.LeftUI;
        tag = Add(new Badge("", 64, Skin.Blue) { Name = "StreakTag" }, index: 0);
        rankText = Add(new Badge("", 52) { Name = "Rank", Position = new(-38, 52) });
    }

    public override bool IsOnMap => GameManager.PlayerData.NowLevel >= Constant.GameConfig.UnlockPersonRankButtonLevel;

    /// <summary>
    /// Trophies fly in the states None and Playing only, so those left over when a term has
    /// finished stay where they are.
    /// </summary>
    public override bool HasTokens => IsOnMap && Manager.CheckIsOpen()
        && League is { TaskState: PersonRankState.None or PersonRankState.Playing, HasMedalToFly: true };

    public override TokenTurn TokenTurn => TokenTurn.League;

    protected override bool OfflineAffected => true;
    protected override bool IsConnected => Outside.ReachesOthers;

    protected override CommonEventType[] CommonNews => [CommonEventType.PersonRankChanged];

    static PersonRankActivityManager Manager => PersonRankActivityManager.Current;
    static PersonRankModel League => PersonRankModel.Instance;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        base.OnInit(group, completeAction, userData);
        tag.Text = "";
        if (Active) Manager.GetPersonRankDataFromServer(force: false);
    }

    public override void OnUpdate(float elapseSeconds, float realElapseSeconds)
    {
        base.OnUpdate(elapseSeconds, realElapseSeconds);
        var now = Stage.Current.Clock.UtcNow; // the others also go on while the game is closed or the machine sleeps
        // Duration() drops the sign, so a clock set back by an hour also leads to a read, instead
        // of stopping them until it has caught up.
        if (!Active || (now - League.LastUpdateTime).Duration() <= BetweenReads || SystemInfoManager.IsSuperLowMemorySize) return;
        // Stamped before the request, or each frame until the answer would send another one.
        League.LastUpdateTime = now;
        Manager.GetPersonRankDataFromServer(force: true);
    }

    public override void OnButtonClick()
    {
        // The branches below must see the state after the time check in Refresh, as the term may
        // have run out since the button was last drawn. The state End has no branch, so a click
        // then opens nothing.
        Refresh();
        if (!Outside.ReachesOthers)
        {
            GameManager.UI.ShowWeakHint("PersonRank.Please check your internet connection", Vector2.Zero);
        }
        else if (League.TaskState == PersonRankState.Playing)
        {
            GameManager.UI.ShowUIForm(nameof(PersonRankMenu));
        }
        else if (League.TaskState == PersonRankState.Finished)
        {
            LeagueSteps.ShowResult();
        }
        else if (League.TaskState == PersonRankState.None)
        {
            GameManager.UI.ShowUIForm(nameof(PersonRankWelcomeMenu));
            GameManager.Firebase.RecordMessageByEvent("PersonRank_IconClick");
        }
    }

    public override void Refresh()
    {
        // The time check goes before TaskState is read in the next line, so that visibility
        // follows from its outcome.
        if (IsOnMap) Manager.CheckActivityTime();
        Active = IsOnMap && League.TaskState != PersonRankState.End;
        if (!Active) return;

        ReportPreview();
        EntranceBtn.Icon = Metal.Current.Cup;
        var isFinished = League.TaskState == PersonRankState.Finished;
        SetWarningSign(isFinished);
        // The lock wins over the claim caption, and the caption over the clock. The countdown gets
        // Refresh as its callback, which brings the button to its next look.
        if (!PersonRankActivityManager.IsUnlocked) ShowLocked(Constant.GameConfig.UnlockPersonRankGameLevel);
        else if (isFinished) ShowCaption("Common.Claim");
        else ShowTime(League.EndTime, Refresh, isDeadline: true);
        SetRank();
    }

    public override void FlyReward() => FlyTokens(Metal.Current.Cup, League.ScoreInGame, OnTrophiesStart, OnTrophiesLanded);

    protected override void OnNews() => SetRank();

    protected override void OnOffline() => rankText.Text = "";

    protected override void OnOnline() => Refresh();

    /// <summary>The player sees the button for the first time, while it is still locked.</summary>
    static void ReportPreview()
    {
        var behavior = PlayerBehaviorModel.Instance;
        if (PersonRankActivityManager.IsUnlocked || behavior.HasShownPersonRankEntranceBtn()) return;
        // Without this mark each Refresh of a locked button would report the preview again.
        behavior.RecordHasShownPersonRankEntranceBtn(true);
        GameManager.Firebase.RecordMessageByEvent("PersonRank_IconPreview");
    }

    void OnTrophiesStart()
    {
        (tag.Skin, tag.Text, tag.X) = (Skin.Blue, $"x{PersonRankModel.MultipleNum[League.LastContinuousWinTime]}", 0);
        tag.MoveXTo(TagOut, 0.5f).SetEase(Ease.Linear);
        League.RecordMedalFlown();
    }

    /// <summary>The tag turns to what the next win brings.</summary>
    void OnTrophiesLanded()
    {
        // The start showed the multiple at LastContinuousWinTime, the landing shows the one at
        // ContinuousWinTime: from 1 to 2 the text goes from MultipleNum[1] to MultipleNum[2].
        // Green is for a streak that has grown, so with equal values the tag stays blue.
        tag.Text = $"x{PersonRankModel.MultipleNum[League.ContinuousWinTime]}";
        if (League.ContinuousWinTime > League.LastContinuousWinTime) tag.Skin = Skin.Green;
        tag.MoveXTo(0, 0.4f).SetEase(Ease.Linear).SetDelay(0.5f).OnComplete(() => tag.Text = "");

        League.BeginPlaying();
        // Must precede SetRank: with both ranks equal it shows the new number whether or not a
        // medal still counts as waiting.
        League.LastRank = League.Rank;
        SetRank();
    }

    /// <summary>The number changes only when the trophies have arrived. After the term's end none fly any more.</summary>
    void SetRank()
    {
        rankText.Skin = Metal.Current.Skin;
        // With LastRank 12 and Rank 7 the badge reads 12 while trophies wait, and 7 afterwards.
        // Offline the count is 0, whatever the model holds.
        rankText.Count = !Outside.ReachesOthers ? 0
            : League.HasMedalToFly && League.TaskState != PersonRankState.Finished ? League.LastRank
            : League.Rank;
    }
}
