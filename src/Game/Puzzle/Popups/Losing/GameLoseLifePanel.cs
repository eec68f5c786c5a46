/*
 * Asks once more before a running level is left, and names the price. OnInit takes from userData
 * whether the player wants another try, then chooses the button's text, the picture and the words.
 * Leave acts on that remembered choice through LevelExit, while the other button and closing the
 * window just hide the popup.
 */
using Velmora.Game.LevelFlow;

namespace Velmora.Game.Puzzle;

/// <summary>Tells what leaving the level costs before it is left: for the map, or to try it again.</summary>
public sealed class GameLoseLifePanel : LevelPopup
{
    /// <summary>
    /// Both pictures stand in the same place, and OnInit shows exactly one of them.
    /// </summary>
    readonly Node life, endlessLives;
    readonly RichTextLocalize cost;
    readonly CandyButton leave;
    bool triesAgain;

    public GameLoseLifePanel() => Children =
    [
        new Backdrop(),
        new PopupWindow(860, 860, "Settings.Are You Sure?")
        {
            Closed = HideSelf,
            Children =
            [
                new Well(700, 330) { Y = 136 },
                life = new Sprite("Things[broken-heart]", 180, 180) { Y = 184 },
                endlessLives = new Sprite("Things[red-heart]", 180, 180) { Y = 184 },
                cost = new RichTextLocalize("", TextLooks.Reading, 50) { Y = 34, Size = new(640, 80), Reading = true },
                new CandyButton(600, 170, Skin.Green, "Game.Play on") { Name = "Stay", Y = -144, Clicked = HideSelf },
                leave = new CandyButton(420, 120, Skin.Red) { Name = "Leave", Y = -310 },
            ],
        },
    ];

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        // Null or anything but true means leaving the level for good.
        triesAgain = userData is true;
        leave.Text = triesAgain ? "Game.Retry" : "Game.Leave";
        leave.Clicked = Leave;
        life.Active = GameManager.PlayerData.GetInfiniteLifeTime() <= 0;
        endlessLives.Active = !life.Active;
        // A life at stake comes before all else. Only while endless lives run does Hardness choose
        // the words: 0 speaks of starting anew, 1 of double stars, and any other value of triple
        // stars.
        cost.Term = life.Active ? "Game.You will lose a life!" : Hardness switch
        {
            0 => "Game.You will start this level anew!",
            1 => "FirstTry.You'll lose double stars",
            _ => "FirstTry.You'll lose triple stars",
        };
        base.OnInit(group, completeAction, userData);
    }

    void Leave()
    {
        if (triesAgain) LevelExit.TryAgain(this);
        else LevelExit.GiveUp(this);
    }
}
