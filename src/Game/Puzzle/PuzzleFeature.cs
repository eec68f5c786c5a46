using Velmora.Game.LevelFlow;
using static Velmora.Game.UI.DeveloperTools;

namespace Velmora.Game.Puzzle;

/// <summary>
/// The levels. <see cref="DavoZuzadPanelData"/> prepares one from its file, <see cref="PuzzlePlay"/> plays it without a picture,
/// <see cref="DavoZuzadPanel"/> shows it, and <see cref="LevelBooks"/> writes down its end. Beside them: simulated players, and the editor.
/// </summary>
sealed class PuzzleFeature : Feature
{
    public override DeveloperSection DeveloperRows => new("Level",
    [
        new NumberChooser(_ => "Open Target Level", Player.NowLevel, 1, OpenLevel),
        Opener("Level editor", DavoZuzad_LevelTypePanel.Open),
        new DeveloperButton("Level Win", () => Board?.CheckWin(isForce: true)),
        new DeveloperButton("Level Lose", () => Board?.CheckLose(isForce: true)),
        new DeveloperButton("Calendar time limit", () => DavoZuzadUtil.OpenCalendarTimeLimitTest ^= true)
        {
            IsLit = () => DavoZuzadUtil.OpenCalendarTimeLimitTest,
        },
        .. DavoZuzad_LevelData.Folders.Select(LevelSet),
    ]);

    public override void AddPictures() => PuzzlePainters.Register();

    /// <summary>The level screen, while it can be seen.</summary>
    static DavoZuzadPanel? Board => GameManager.UI.GetUIForm<DavoZuzadPanel>() is { ActiveInTree: true } panel ? panel : null;

    static void OpenLevel(int level)
    {
        Player.NowLevel = level;
        MapLevelBtn.ShownLevel = level;
        RebuildUI();
    }

    /// <summary>Which set of level files is played.</summary>
    static DeveloperButton LevelSet(string name) =>
        new(name, () => DavoZuzad_LevelData.ChooseFolder(name)) { IsLit = () => DavoZuzad_LevelData.ChosenFolder() == name };
}
