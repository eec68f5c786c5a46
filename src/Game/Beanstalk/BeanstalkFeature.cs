/*
 * Connects the beanstalk to the rest of the game: its map button, forms, pictures, losing page and
 * developer tools. The rules and the progress stay with the manager, reached through Climb.
 */
using Velmora.Game.LevelFlow;

namespace Velmora.Game.Beanstalk;

/// <summary>The beanstalk, climbed by wins in a row: see <see cref="ClimbBeanstalkManager"/>.</summary>
sealed class BeanstalkFeature : Feature, ILevelGuest
{
    public static ClimbBeanstalkManager Climb => ClimbBeanstalkManager.Instance;

    /// <summary>
    /// Added wins go straight into the model and leave LastWinStreakNum alone, so the ladder shows
    /// them as a climb: +3 on a seen streak of 2 climbs from 2 to 5.
    /// </summary>
    public override DeveloperSection DeveloperRows => new("Beanstalk",
    [
        DeveloperTools.Opener(
            "Open beanstalk", () => GameManager.UI.ShowUIForm(Climb.GetClimbBeanstalkMenuName(nameof(ClimbBeanstalkMenu)))),
        new DeveloperButton(() => $"Beanstalk skin {Climb.ActivityTypeIndex}", () => Climb.ActivityTypeIndex ^= 1),
        .. new[] { 1, 3, 10, 100, 1000 }.Select(wins =>
            new DeveloperButton($"Beanstalk +{wins}", () => ClimbBeanstalkModel.Instance.CurrentWinStreak += wins)),
    ]);

    public int? WinStreak => Climb.CheckActivityHasStarted() ? Climb.CurrentWinStreak : null;

    public IEnumerable<BaseGameFailPanel> MakeLosePages() => [new ClimbBeanstalkLosePanel()];

    public override IEnumerable<MapButtonForm> MakeEntrances() => [new ClimbBeanstalkEntrance()];

    public override void AddForms(FormCatalog forms)
    {
        // The 1 is what GetClimbBeanstalkMenuName appends for skin index 1. The season is read
        // when the form is made.
        forms.Add("ClimbBeanstalkMenu1", () => StalkLook.Current.HasEggs ? new ClimbBeanstalkMenu_Easter() : new ClimbBeanstalkMenu());
        forms.Add("ClimbBeanstalkWelcomeMenu1", () => new ClimbBeanstalkWelcomeMenu(StalkLook.Current));
    }

    public override void AddPictures()
    {
        StalkLook.Meadow.Register();
        StalkLook.SkyGarden.Register();
        SkyScenes.Register();
    }
}
