/*
 * Plugs the league into the game: its map button, its page for a lost level, its pictures and its
 * developer buttons. The rules live in PersonRankModel, to which the calls are passed on. Only
 * losses arrive here; wins reach the model through
 * PersonRankActivityManager.ConfirmTargetCollection.
 */
using Velmora.Game.LevelFlow;

namespace Velmora.Game.League;

/// <summary>The league: fifty players, a few days, and trophies for every win. See <see cref="PersonRankModel"/>.</summary>
sealed class LeagueFeature : Feature, ILevelGuest
{
    public override DeveloperSection DeveloperRows => new("League",
    [
        new DeveloperButton("League: win a level", () =>
        {
            // CheckIsOpen stays false without the welcome, so the win would count in a league that
            // still looks closed.
            League.HasShownWelcome = true;
            League.GameWin();
        }),
        new DeveloperButton("League: lose a level", () => League.GameLose()),
        new DeveloperButton("League: the highest tier", () => League.RankLevel = PersonRankLevel.Supreme),
        new DeveloperButton("Skip to the term's end", () =>
        {
            // Skips just the time that is left; the next CheckActivityTime then finishes a term
            // that is being played.
            if (!League.EndTime.HasPassed()) Stage.Current.Clock.Skip(League.EndTime - Dates.Now);
        }),
        DeveloperTools.Opener("Open the league", () => MapSteps.Hud?.Entrance<PersonRankEntrance>()?.OnButtonClick()),
    ]);

    static PersonRankModel League => PersonRankModel.Instance;

    public override IEnumerable<MapButtonForm> MakeEntrances() => [new PersonRankEntrance()];

    public IEnumerable<BaseGameFailPanel> MakeLosePages() => [new PersonRankLosePanel()];

    public override void OnLevelLost() => League.GameLose();

    public override void AddPictures()
    {
        TrophyArt.Register();
        HallArt.Register();
    }
}
