using static Velmora.Game.UI.DeveloperTools;

namespace Velmora.Game.Decoration;

/// <summary>
/// The story and the themes. <see cref="MapDecorationBGPanel"/> shows a place, <see cref="DecorationOperationPanel"/> spends stars on it,
/// <see cref="DecorationViewPanel"/> leads from one to the next; what all that does to the saved game is in <see cref="StoryProgress"/>.
/// </summary>
sealed class DecorationFeature : Feature
{
    public override DeveloperSection DeveloperRows => new("Story",
    [
        new NumberChooser(area => $"Restore up to area {area}", Player.DecorationAreaID, 1, MoveToArea),
        Opener("New background", () => GameManager.UI.ShowUIForm(nameof(GetBGPanel), userData: ThemeRules.ChosenBackground + 1)),
    ]);

    public override void AddPictures() => DecorationPainters.Register();

    static void MoveToArea(int area)
    {
        AddStars(50);
        StoryShortcut.JumpTo(area);
        RebuildUI();
    }
}
