/*
 * Lets the player join the race, or see its standings, from the menu before a level. The
 * constructor picks one of two contents, and Start switches from the invitation to the standings
 * once a stage has begun. Both contents fill the same node, which is emptied first. OnUpdate
 * rebuilds the invitation when it changes, but leaves running standings alone.
 */
using Velmora.Game.LevelFlow;

namespace Velmora.Game.BalloonRace;

/// <summary>The balloon race below the menu: its start button, or while a stage runs the five balloons, the leader on the right.</summary>
public sealed class LevelBanner_BalloonRise : LevelBannerBase
{
    const int GiftMinutes = BalloonRiseActivityManager.GiftMinutes;
    const float TitleY = 130;

    readonly RichTextLocalize title = new("Level.Balloon stage", Skin.Blue.Text, 46) { Y = TitleY + 3, Size = new(560, 60) };
    readonly Node content = new();
    /// <summary>
    /// May be null; Start then simply tells nobody.
    /// </summary>
    readonly Action? started;
    (int Stage, bool HasGift) invitation;

    /// <param name="started">A stage was begun from here: the map should hear of it.</param>
    public LevelBanner_BalloonRise(Action? started = null) : base(Skin.Blue)
    {
        this.started = started;
        Children = [new Ribbon(620, 92, Skin.Blue) { Y = TitleY, Tail = 40 }, title, content];
        if (Race.IsStageRunning) ShowStandings();
        else ShowStart();
    }

    static BalloonRiseModel Race => BalloonRiseModel.Instance;

    protected override void OnUpdate()
    {
        // Once a stage runs, the invitation no longer matters and must not replace the standings.
        if (!Race.IsStageRunning && invitation != BalloonRiseActivityManager.Instance.Invitation) ShowStart();
    }

    void ShowStart()
    {
        // Kept first, so that OnUpdate finds it equal and doesn't rebuild the content each frame.
        invitation = BalloonRiseActivityManager.Instance.Invitation;
        title.SetParameterValue("0", $"{invitation.Stage}");
        content.DestroyChildren();
        // The last part depends on the invitation: the endless lives if the gift is still to come,
        // otherwise the chest of that stage.
        Node[] parts =
        [
            new Sprite(BalloonArt.Whole(2), 133, 210) { Position = new(-380, 14), Rotation = 10 },
            new Sprite(BalloonArt.Whole(1), 89, 140) { Position = new(-275, -14), Rotation = -10 },
            new CandyButton(360, 130, Skin.Green, "Common.Start")
            {
                Name = "StartRace", IsFinal = true, Y = -10, Clicked = Start, // its gift runs out from then on
            },
            invitation.HasGift ? LifeGift() : new Sprite(BalloonArt.Chest(invitation.Stage), 170, 150) { X = 350 },
        ];
        foreach (var part in parts) content.Add(part);

        static Sprite LifeGift() => new("TotalItemAtlas[InfiniteLife]", 150, 150)
        {
            Position = new(350, 16),
            Children =
            [
                new RichText(Skin.Red.Text, 48, EngineExtension.ItemText(GiftMinutes, TotalItemData.InfiniteLifeTime))
                {
                    Position = new(-46, -62),
                },
            ],
        };
    }

    void Start()
    {
        // A further tap must not begin the stage again or give the gift twice.
        if (Race.IsStageRunning) return;
        // A stage can't be started offline. The banner stays, so the player can try again.
        if (!GameManager.Network.IsOnline)
        {
            GameManager.UI.ShowWeakHint("PersonRank.Please check your internet connection");
            return;
        }
        if (!Race.CheckIsOpen())
        {
            this.MoveYTo(-600, 0.2f).OnComplete(Destroy); // the weekend ended while the menu was open
            return;
        }
        Race.InitStage();
        // The flag has to be read before the next line sets it. It is what limits the gift to the
        // first start.
        if (!Race.ShowedStartMenu) GameManager.PlayerData.AddInfiniteLifeTime(GiftMinutes);
        Race.ShowedStartMenu = true;
        // Tells listeners that lives have changed, also when no gift was added.
        GameManager.Event.Fire(this, LifeNumChangeEventArgs.Create(0, null));
        var activity = GameManager.DataTable.Get<DTBalloonRiseScheduleData>().GetNowActiveActivityID();
        GameManager.Firebase.RecordMessageByEvent("Balloon_BannerStart", ("Activity", activity));
        // Needs InitStage to have run, because stage number and racers are read from the model.
        ShowStandings();
        // Called last, when the stage exists and the banner already shows it.
        started?.Invoke();
    }

    void ShowStandings()
    {
        title.SetParameterValue("0", $"{Race.Data.stage}");
        content.DestroyChildren();
        var players = Race.BalloonRisePlayerDatas;
        // The step is negative, so the list runs from right to left and its first racer stands on
        // the right.
        var places = EngineUtility.GetAveragePosition(new(0, 2), new(-184, 0), players.Count);
        for (var i = 0; i < players.Count; i++) content.Add(new BalloonRiseSmallPlayerPanel(players[i])).Position = places[i];
    }
}
