namespace Velmora.Game.LevelFlow;

/// <summary>
/// Into a level and out again. Before it: <see cref="LevelPlayMenu"/>. After a win: <see cref="GameWinPanel"/> and
/// <see cref="GameWellDonePanel"/>. Instead of one: <see cref="FailPages"/> and <see cref="LevelExit"/>.
/// Other features take part through <see cref="ILevelGuest"/>.
/// </summary>
public sealed class LevelFlowFeature : Feature
{
    public override DeveloperSection DeveloperRows => new("Level flow",
    [
        DeveloperTools.Giver("3 of each booster", 3, TotalItemData.Prop_AddOneStep, TotalItemData.FireworkBoost),
        DeveloperTools.Switch("Extra slot was introduced", "IsBoostUnlockAnimShowed_Prop_AddOneStep"),
        DeveloperTools.Switch("Firework was introduced", "IsBoostUnlockAnimShowed_FireworkBoost"),
    ]);

    public override void AddPictures() => WinSky.Register();
}
