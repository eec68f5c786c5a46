using Velmora.Game.Puzzle;

namespace Velmora.Tests;

/// <summary>
/// Plays the whole game through real taps, without a plan: wins, loses, pays to go on, tries again, gives up, uses props.
/// </summary>
sealed class Wanderer(StageOptions options) : IDisposable
{
    readonly LevelGame game = new(options);
    readonly Rng random = new(options.Seed ?? 0);
    bool isCareless;

    public StageDriver Driver => game.Driver;

    public void Dispose() => game.Dispose();

    /// <summary>Does one thing that the screen offers, or waits a moment.</summary>
    public void Step()
    {
        try
        {
            Act();
        }
        catch (DriverException)
        {
            // something else has just come up
        }
        Driver.Advance(random.Float(0.02f, 0.3f));
    }

    void Act()
    {
        if (LevelGame.Introduction is { ActiveInTree: true })
        {
            game.FollowIntroduction();
        }
        else if (RewardManager.Instance.IsShowing)
        {
            Driver.Escape(); // collects
        }
        else if (GameManager.UI.GetUIGroup(UIFormType.PopupUI)?.CurrentUIForm is { ActiveInTree: true, BlocksTaps: true } popup)
        {
            var buttons = popup.Descendants()
                .OfType<DelayButton>()
                .Where(button => button is { ActiveInTree: true, Interactable: true })
                .ToList();
            if (popup.IsAvailable && buttons.Count > 0) Driver.Tap(random.Pick(buttons));
        }
        else if (GameManager.UI.GetUIForm<DavoZuzadPanel>() is { ActiveInTree: true, Interactable: true, IsGameWin: false, IsGameLose: false, PanelData: not null } level)
        {
            if (random.Chance(0.01)) Driver.Escape();
            else if (random.Chance(0.03)) Driver.Tap(random.Pick<Node>([.. level.SkillList, level.Find<ExtraSlotButton>()!]));
            else game.Move(badly: isCareless);
        }
        else if (LevelGame.IsOnMap)
        {
            isCareless = random.Chance(0.3);
            if (GameManager.PlayerData.LifeNum == 0) Driver.Stage.Clock.Skip(TimeSpan.FromMinutes(random.Next(25, 70)));
            Driver.Tap(random.Chance(0.1) ? "LifeBarButton" : "LevelButton");
        }
    }
}
