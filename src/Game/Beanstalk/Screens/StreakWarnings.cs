/*
 * Warns of losing the streak in two places: a page among those for a failed level, and a popup
 * that asks before quitting. Both show a StreakPicture, which reads skin and streak once, when it
 * is made, so it has to be created while the streak still stands and anew for each showing.
 */
using Velmora.Game.LevelFlow;
using Velmora.Game.Map;
using static Velmora.Game.Beanstalk.BeanstalkFeature;

namespace Velmora.Game.Beanstalk;

/// <summary>Who gives the level up falls to the foot of the beanstalk.</summary>
public sealed class ClimbBeanstalkLosePanel : BaseGameFailPanel
{
    public override GameFailPanelPriorityType PriorityType => GameFailPanelPriorityType.ClimbBeanstalkLosePanel;

    /// <summary>
    /// With no streak, or when leaving costs nothing, there is nothing to warn of.
    /// </summary>
    public override bool IsShowFailPanel => Climb.CheckActivityHasStarted() && Climb.CurrentWinStreak > 0 && !LevelExit.CostsNothing;

    public override void ShowFailPanel()
    {
        PopIn(Add(new StreakPicture { Y = PictureY }));
        Add(Caption("ClimbBeanstalk.Lose"));
    }
}

/// <summary>Asks whether the player really wants to give up their wins in a row.</summary>
public sealed class ClimbBeanstalkQuitConfirmMenu : LevelPopup
{
    readonly PopupWindow window;
    readonly Well well;
    /// <summary>
    /// What to do if the player does quit; set through SetOnQuitBtnClcked and used up by Quit.
    /// </summary>
    Action? quit;

    public ClimbBeanstalkQuitConfirmMenu() => Children =
    [
        new Backdrop(),
        window = new PopupWindow(1000, 1000, "Quit.Title")
        {
            Closed = HideSelf,
            Children =
            [
                well = new Well(800, 380) { Y = 180 },
                new RichTextLocalize("ClimbBeanstalk.Lose", TextLooks.Reading, 52) { Y = -110, Size = new(820, 150), Reading = true },
                new CandyButton(360, 160, Skin.Red, "Quit.Quit")
                {
                    Name = "Quit", IsFinal = true, Position = new(-240, -320), Clicked = Quit,
                },
                new CandyButton(460, 180, Skin.Green, "Common.Continue")
                {
                    Name = "Continue", Position = new(195, -320), Clicked = HideSelf,
                },
            ],
        },
    ];

    public void SetOnQuitBtnClcked(Action action) => quit = action;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        window.Velvet = Velvet.Of(Hardness);
        // The form can be opened again after more wins, so the old picture is thrown away and a
        // new one reads the current streak.
        well.DestroyChildren();
        well.Add(new StreakPicture());
        base.OnInit(group, completeAction, userData);
    }

    void Quit()
    {
        // The action is taken out before anything else runs, so a second tap can't call it twice.
        // It is called after HideSelf, and with none set the popup merely closes.
        var action = quit;
        quit = null;
        HideSelf();
        action?.Invoke();
    }
}

/// <summary>The climber, swaying beside the step they have reached and the one below it.</summary>
sealed class StreakPicture : Node
{
    /// <summary>
    /// A streak of 5 shows a green 5 above a grey 4. The floor keeps the lower number from going
    /// below 0.
    /// </summary>
    public StreakPicture()
    {
        var (look, streak) = (StalkLook.Current, Climb.CurrentWinStreak);
        var climber = new HeadPortrait(170) { Position = new(200, 60), Rotation = 10 };
        KeepsSides = true;
        Children =
        [
            new Sprite(look.Key("Leaf")) { Position = new(170, -40), Scale = 0.8f },
            new Sprite(look.Key("Leaf")) { Position = new(-160, -10), Scale = 0.7f, FlipX = true },
            new Sprite(look.Key("Stalk")) { Scale = 0.85f },
            new Badge($"{streak}", 104, Skin.Green) { Y = 80 },
            new Badge($"{Math.Max(0, streak - 1)}", 76, Skin.Grey) { Y = -90 },
            climber,
        ];
        // Swings between 10 and -16 degrees for as long as the picture lives, half a second each
        // way.
        climber.RotateTo(-16, 0.5f).SetEase(Ease.InOutSine).SetLoops(-1, yoyo: true);
    }
}
