using Velmora.Game.LevelFlow;
using static Velmora.Game.UI.DeveloperTools;

namespace Velmora.Game.Dig;

/// <summary>The dig for gems: see <see cref="HiddenTempleManager"/>.</summary>
sealed class DigFeature : Feature, ILevelGuest
{
    public override DeveloperSection DeveloperRows => new("Dig",
    [
        Giver("+10 pickaxes", 10, TotalItemData.Pickaxe),
        new DeveloperButton("Next temple", () => Saved.CurrentStage++),
        new DeveloperButton("The dig's time is up", () =>
        {
            if (HiddenTempleManager.Instance.CheckActivityHasStarted()) GameManager.Activity.SetCurActivityEndTime(Dates.Now);
        }),
#if DEVELOPER
        Opener("Dig editor", () => GameManager.UI.ShowUIForm(nameof(HiddenTempleEditorMenu))),
#endif
    ]);

    public PickaxeStreak? PickaxeStreak => IsPaying
        ? new(Saved.PickaxeWinStreakStage, DigPlayerData.LongestStreak, HiddenTempleHowToPlayMenu.Open)
        : null;

    static DigPlayerData Saved => HiddenTempleManager.PlayerData;

    static bool IsPaying => HiddenTempleManager.Instance.CheckLevelWinCanGetPickaxe();

    public WinToken? TokenOf(int hardness) => IsPaying && Saved.PickaxeLevelCollectNum > 0
        ? new(TokenKind.HiddenTemplePickaxe, DigPainters.Pickaxe, Saved.PickaxeLevelCollectNum)
        : null;

    public override IEnumerable<MapButtonForm> MakeEntrances() => [new HiddenTempleEntrance()];

    public override void AddPictures() => DigPainters.Register();
}
