/*
 * Holds the event's opening and closing posters, which share a picture, a title and a rules button
 * through GoldPoster, and the rules themselves. Each poster's OnInit chooses its text from the
 * Gold state and then hands on to the base. The rules are opened by name through
 * GoldCollectionRules.Button, which the main menu uses too.
 */
using Velmora.Game.Activities;
using Velmora.Game.LevelFlow;
using static Velmora.Game.GoldCollection.GoldCollectionFeature;

namespace Velmora.Game.GoldCollection;

/// <summary>The river, and the pan in it.</summary>
public abstract class GoldPoster : PosterPopup
{
    protected GoldPoster()
        : base("Gold.Title", Skin.Yellow, new Sprite("GoldRush") { Y = -480, Scale = 0.92f }, new Sprite("GoldPan", 520, 520)) =>
        window.Add(GoldCollectionRules.Button(new(-380, 510)));
}

/// <summary>The week of gold begins; for a player below its level it tells when they may join.</summary>
public sealed class GoldCollectionStartPanel : GoldPoster
{
    const int Level = Constant.GameConfig.UnlockGoldCollectionLevel;

    public GoldCollectionStartPanel()
    {
        mainButton.Text = "Common.Play";
        mainButton.Clicked = () => HandOver(nameof(LevelPlayMenu));
    }

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        CountDownTo(Gold.EndTime);
        LockBelow(Level);
        // The arguments differ with the term: the unlocked text takes an opening and a closing
        // colour tag, the locked one takes the level number.
        describeText.Term = Gold.IsUnlocked
            ? GameManager.Localization.GetString("Gold.StartPanelDes", "<color=#217F02>", "</color>")
            : GameManager.Localization.GetString("Gold.UnlockPanelDes", $"{Level}");
        base.OnInit(group, completeAction, userData);
    }
}

/// <summary>All stages are paid, or the time is up.</summary>
public sealed class GoldCollectionEndPanel : GoldPoster
{
    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        // Finished stages win over the clock: if all are complete the first text shows, even when
        // the time has run out as well.
        describeText.Term = Gold.CheckAllTaskComplete() ? "Gold.EndPanelDes1" : "Gold.EndPanelDes2";
        clockBar.Text = GameManager.Localization.GetString("Story.Finished");
        (mainButton.Text, mainButton.Clicked) = ("Common.OK", HideSelf);
        base.OnInit(group, completeAction, userData);
    }
}

public sealed class GoldCollectionRules() : PicturedRules("Gold.Title", Skin.Yellow,
    new(ThreeTiles(), "Gold.Rule1"), new("GoldPan", "Gold.Rule2"), new("TotalItemAtlas[Chest3_Open]", "Gold.Rule3"))
{
    public static RulesButton Button(Vector2 place) => new()
    {
        Position = place, Clicked = () => GameManager.UI.ShowUIForm(nameof(GoldCollectionRules)),
    };

    /// <summary>
    /// The square of i lifts or lowers both sides alike: -1 gives (-110, -20) turned by 14, 1 gives
    /// (110, -20) turned by -14. The middle tile, 0, comes last and so lies over the other two.
    /// </summary>
    static Node ThreeTiles() => new()
    {
        Children =
        [
            .. new[] { -1, 1, 0 }.Select(i =>
                new Sprite("ElementGuide[3]", 180, 180) { Position = new(i * 110, -20 * i * i), Rotation = -14 * i }),
        ],
    };
}
