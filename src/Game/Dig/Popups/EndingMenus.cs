/*
 * Three popups for the end of a run: a reminder, a question before leaving pickaxes behind, and
 * the closing notice. Their layout is built once in the constructor, while whatever depends on the
 * player's progress is filled in by OnInit before the base class opens the form. None of them ends
 * the run here; the question passes that on to the main screen.
 */
namespace Velmora.Game.Dig;

/// <summary>Once a day in a run's last hours.</summary>
public sealed class HiddenTempleLastChanceMenu : TemplePopup
{
    public HiddenTempleLastChanceMenu() : base("Merge.LastChance", TemplePlan.Dragon, height: 1240)
    {
        AddExhibit("Things[hourglass-done]");
        AddClock();
        AddWords("Dig.LastChance");
        AddButton("Play", "Dig.Dig", GoDigging);
    }
}

/// <summary>The time is up, and the player is about to leave pickaxes behind.</summary>
public sealed class HiddenTempleReconfirmMenu : TemplePopup
{
    readonly RichText numText;

    public HiddenTempleReconfirmMenu() : base("Dig.Title", TemplePlan.Turtle, height: 1400)
    {
        numText = AddExhibit("ThingsLarge[pick]");
        AddWords("Dig.Quit").Y = -785;
        // Going on digging only closes this popup, without calling Quit on the main screen.
        AddButton("Play", "Dig.Dig", OnClose).Y = -1000;
        Window.Add(new CandyButton(380, 124, Skin.Red, "Lose.Quit")
        {
            Name = "Quit", IsFinal = true, Anchor = Anchors.Top, Y = -1190, Clicked = Quit,
        });
    }

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        numText.Text = $"x{HiddenTempleManager.PlayerData.PickaxeNum}";
        base.OnInit(group, completeAction, userData);
    }

    void Quit()
    {
        HideSelf();
        // If the main screen is no longer open, nothing happens beyond hiding this popup.
        GameManager.UI.GetUIForm<HiddenTempleMainMenu>()?.Quit();
    }
}

/// <summary>The run has ended, before the door that stayed shut. It shows the chests that were reached, and none to who reached none.</summary>
public sealed class HiddenTempleEndMenu : TemplePopup
{
    readonly Sprite[] chests;

    public HiddenTempleEndMenu() : base("Dig.Title", TemplePlan.HallOfGold, height: 1290)
    {
        var places = EngineUtility.GetAveragePosition(new(0, -650), new(152, 0), TemplePlan.LastStage);
        // The first chest's picture only fills the places; OnInit sets the real one for each.
        chests =
        [
            .. places.Select(place => Window.Add(new Sprite(DigPainters.Chest(1), 136, 136) { Anchor = Anchors.Top, Position = place })),
        ];
        AddWords("Dig.End").Y = -850;
        AddButton("OK", "Common.OK", OnClose).Y = -1070;
    }

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        var reached = Enumerable.Range(1, TemplePlan.LastStage).Count(HiddenTempleManager.PlayerData.GetChestIsClaimed);
        // The temple after the last one reached: two claimed chests give the third. This counts on
        // chests being claimed from the first onwards.
        Temple = reached + 1;
        foreach (var (i, chest) in chests.Index())
        {
            var isClaimed = HiddenTempleManager.PlayerData.GetChestIsClaimed(i + 1);
            chest.Active = reached > 0;
            (chest.Key, chest.Gray) = (DigPainters.Chest(i + 1, isClaimed), isClaimed ? 0 : 1);
        }
        base.OnInit(group, completeAction, userData);
    }
}
