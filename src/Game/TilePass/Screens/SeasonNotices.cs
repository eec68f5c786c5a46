/*
 * Frames the start and the end of a season period in one shared popup. The base class lays out
 * window, picture, clock, text and a single button, and sends both the button and the back key to
 * the abstract GoOn. The start notice runs the clock to the period's end and hands over to the
 * main menu. The end notice hides the clock, makes its records on opening, and closes the period
 * and shows the rewards when the player goes on. ShowNextStartMenu is its other way out, which
 * resets the model and queues the next start.
 */
namespace Velmora.Game.TilePass;

/// <summary>A postcard from the sky islands, with the one way on. The back key takes that way too.</summary>
public abstract class SeasonNotice : PopupMenuForm, ICustomOnEscapeBtnClicked
{
    protected SeasonNotice(string title, string text, string button, Node picture)
    {
        // The base sets the position, so a subclass gives its picture size and rotation; a
        // position set by the subclass would be overwritten.
        picture.Position = new(-20, 100);
        Children =
        [
            new Backdrop(),
            new PopupWindow(980, 1220, title, Velvet.Normal, Skin.Pink)
            {
                Children =
                [
                    new Clip
                    {
                        Y = 220, Size = new(820, 520), Radius = 48, KeepsSides = true,
                        Children =
                        [
                            new Sprite("SkyPostcard"),
                            picture,
                            new Sprite("People[Noor]", 330, 330) { Position = new(-232, -98) },
                        ],
                    },
                    TimeLeft = new ClockBar(64) { Y = -42 },
                    new RichTextLocalize(text, TextLooks.Reading, 50) { Y = -190, Size = new(800, 190), Reading = true },
                    new CandyButton(520, 180, Skin.Green, button) { Name = "GoOn", Y = -420, Clicked = GoOn },
                ],
            },
        ];
    }

    protected ClockBar TimeLeft { get; }

    public void OnEscapeBtnClicked() => GoOn();

    protected abstract void GoOn();
}

/// <summary>Announces a period and leads into it.</summary>
public sealed class TilePassStartMenu()
    : SeasonNotice("TilePass.Title", "TilePass.Start text", "Common.Start", new Sprite("TilePass[Plane]", 294, 238) { Rotation = 108 })
{
    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        TimeLeft.StartCountdown(TilePassModel.Instance.EndTime);
        base.OnInit(group, completeAction, userData);
    }

    protected override void GoOn() => HandOver(nameof(TilePassMainMenu));
}

/// <summary>Closes a period, and pays what was reached and never claimed.</summary>
public sealed class TilePassEndMenu()
    : SeasonNotice("TilePass.Season over", "TilePass.End text", "Common.OK", new Sprite("ThingsLarge[trophy]", 260, 260) { Rotation = -8 })
{
    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        TimeLeft.Active = false;
        TilePassUtil.RecordTilePassCompleted();
        TilePassUtil.RecordTilePassClaim();
        base.OnInit(group, completeAction, userData);
    }

    /// <summary>Closes this period and announces the next at once, where there is one, instead of at the next arrival on the map.</summary>
    public void ShowNextStartMenu()
    {
        const ProcessType end = ProcessType.ShowTilePassEndProcess, start = ProcessType.ShowTilePassStartMenu;
        SeasonPass.Close();
        TilePassModel.Instance.ResetData();
        StepAside();
        // A start that is already registered is taken out first, so the one placed behind the end
        // process takes its place.
        GameManager.Process.Unregister(start);
        GameManager.Process.RegisterAfter($"{end}", start, TilePassSteps.StartTilePass);
        // Ended last, because the start is registered relative to this process by name and should
        // be in place before the queue moves on.
        MapSteps.End(end);
    }

    protected override void GoOn()
    {
        SeasonPass.Close();
        // StepAside() is an argument and so runs before ShowNeedGetRewards is entered: the popup
        // makes room first, and what it returns becomes the continuation after the rewards.
        RewardManager.Instance.ShowNeedGetRewards(RewardPanelType.TilePassRewardPanel, false, StepAside());
    }
}
