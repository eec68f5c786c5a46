/*
 * Offers a new run of the quest, or shows the pause before one may begin, in the same popup. The
 * constructor builds the scene once; Refresh then picks one of the two looks from the quest's
 * state, when the popup opens and again when the pause clock runs out. The play button starts the
 * run and hands over to the team menu.
 */
using Velmora.Game.Activities;

namespace Velmora.Game.Glacier;

/// <summary>Starts a run, or counts the pause after a fall down and then offers the next.</summary>
public sealed class GlacierQuestStartMenu : PostcardPopup
{
    readonly Node climber, timeToJoin;

    public GlacierQuestStartMenu() : base("GlacierQuest.Title", Skin.Blue, "GlacierPostcard")
    {
        scene.Add(new Sprite("Glacier[Floe]", 400, 261) { Position = new(150, 170) });
        scene.Add(new Sprite("Glacier[Gold]") { Position = new(150, 290) });
        scene.Add(new Sprite("Glacier[Floe]", 276, 180) { Position = new(-215, 75) });
        climber = scene.Add(new Node { Position = new(-215, 65), Scale = 1.4f });
        timeToJoin = window.Add(new RichTextLocalize("GlacierQuest.Join", TextLooks.Reading, 40) { Y = -104, Size = new(790, 60), Reading = true });
        text.Y -= 36;
        text.SetParameterValue("0", $"{GlacierQuestTaskManager.LeastCoins}", localize: false);
        text.SetParameterValue("1", $"{GlacierQuestTaskManager.MostCoins}", localize: false);
        (startButton.Name, startButton.Clicked) = ("StartRun", OnClickPlayBtn);
    }

    static GlacierQuestTaskManager Quest => GlacierQuestTaskManager.Instance;

    static GlacierQuestModel Model => GlacierQuestModel.Instance;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        Refresh();
        base.OnInit(group, completeAction, userData);
    }

    void Refresh()
    {
        // The quest has to catch up with the clock first, since the state read below decides the
        // text, the clock and the player's figure.
        Quest.FollowClock();
        (Model.IsFirstPop, Model.NeedPopStart) = (false, false);
        var isPaused = Quest.ActivityState is GlacierQuestState.Time or GlacierQuestState.ClearTime;
        text.Term = isPaused ? "GlacierQuest.Pause" : "GlacierQuest.Start";
        timeToJoin.Active = startButton.Active = !isPaused;
        (clockBar.Y, clockBar.Scale, clockBar.Urgent) = (isPaused ? ButtonY + 30 : ClockY, isPaused ? 1.8f : 1, isPaused);
        // When a pause ends the popup stays and turns into the offer; when the offer ends it
        // closes.
        clockBar.CountdownOver = isPaused ? Refresh : HideSelf;
        clockBar.StartCountdown(isPaused ? Model.RestartTime : Quest.StartDeadline);
        // Refresh can run again on the open popup, and without this a second figure would join the
        // first.
        climber.DestroyChildren();
        var player = climber.Add(GlacierQuestHeadIcon.OfPlayer());
        if (isPaused) player.Freeze();
        else player.Play(GlacierQuestHeadIcon.Cheer, loop: true);
    }

    void OnClickPlayBtn()
    {
        // The chance to start can lapse while the popup is open, so it is asked for again at the
        // tap.
        if (!Quest.CanStart)
        {
            HideSelf();
            return;
        }
        Quest.StartRun();
        GlacierSteps.RefreshEntrance();
        HandOver(nameof(GlacierQuestTeamMenu));
    }
}
