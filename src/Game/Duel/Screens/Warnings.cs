using Velmora.Game.LevelFlow;

namespace Velmora.Game.Duel;

/// <summary>Warns of the flags that this try would still bring.</summary>
public sealed class PkGameLose : BaseGameFailPanel
{
    readonly FlagsAtStake flags;
    readonly PkSorce score;

    public PkGameLose() => Children =
    [
        flags = new FlagsAtStake { Y = PictureY + 85 },
        score = new PkSorce { Y = PictureY - 85, Scale = 0.76f },
        Caption("Pk.FlagsAtStake"),
    ];

    public override GameFailPanelPriorityType PriorityType => GameFailPanelPriorityType.PkGameFailPanel;

    public override bool IsShowFailPanel =>
        PkGameModel.Instance is { IsActivityOpen: true, RecordEnterGameStatus: not PkGameStatus.Over } && !ProcedureUtil.IsCalendarLevel;

    public override void ShowFailPanel()
    {
        flags.Count = PkGameModel.Instance.PkRewardItemNum;
        score.Init();
        PopIn(flags);
    }
}

/// <summary>The same warning as a question of its own.</summary>
public sealed class PkGameQuitPanel : LevelPopup
{
    readonly FlagsAtStake flags;
    readonly PkSorce score;
    Action? quitAction;

    public PkGameQuitPanel() => Children =
    [
        new Backdrop(),
        new PopupWindow(960, 1110, "Settings.Are You Sure?")
        {
            Closed = HideSelf,
            Children =
            [
                new Well(800, 500) { Y = 180 },
                flags = new FlagsAtStake { Y = 330 },
                score = new PkSorce { Y = 160, Scale = 0.76f },
                new RichTextLocalize("Pk.FlagsAtStake", TextLooks.Reading, 50) { Y = 10, Size = new(730, 130), Reading = true },
                new CandyButton(620, 186, Skin.Green, "Game.Play on") { Name = "Stay", Y = -205, Clicked = HideSelf },
                new CandyButton(420, 130, Skin.Red, "Lose.Quit") { Name = "Quit", IsFinal = true, Y = -400, Clicked = Quit },
            ],
        },
    ];

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        score.Init();
        base.OnInit(group, completeAction, userData);
    }

    public void SetData(int num, Action quit) => (flags.Count, quitAction) = (num, quit);

    void Quit()
    {
        EngineUtility.InvokeSafely(quitAction);
        HideSelf();
    }
}

sealed class FlagsAtStake : Node
{
    readonly RichText number;

    public FlagsAtStake() =>
        Children = [new Sprite("TotalItemAtlas[PkItem]", 160, 160) { X = -100 }, number = new RichText(TextLooks.Gold, 96) { X = 90 }];

    public int Count { set => number.Text = $"X {value}"; }
}
