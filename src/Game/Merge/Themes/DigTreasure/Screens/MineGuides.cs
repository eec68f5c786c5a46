using static Velmora.Game.Merge.GuideTriggerType;

namespace Velmora.Game.Merge;

/// <summary>What Orla teaches in the mine: digging, then gems and their stages, and the storage.</summary>
static class MineGuides
{
    const int FirstClodRow = 2;

    public static MergeGuide[] For(MergeMainMenu_DigTreasure menu) =>
    [
        new ClodsGuide(Guide_DigDialog1, "DigMerge.GuideDialog1", menu) { Then = _ => menu.Guides.TriggerGuide(Guide_DigDialog2) },
        new DigGuide(Guide_DigDialog2, "DigMerge.GuideDialog2", col: 2) { Then = _ => menu.Teach(Guide_DigDialog3, 0.8f) },
        new DigGuide(Guide_DigDialog3, "DigMerge.GuideDialog3", col: 3) { Then = _ => menu.Teach(Guide_DigDialog4, 0.8f) },
        new FindsGuide(Guide_DigDialog4, "DigMerge.GuideDialog4"),
        new ItemGuide(Guide_DigDialog5, "DigMerge.GuideDialog5") { Then = _ => menu.Teach(Guide_DigDialog6, 0.7f) },
        new ButtonGuide(Guide_DigDialog6, "DigMerge.GuideDialog6", menu.StageBar) { Then = _ => MineStages.RecordUnlock(0) },
        new ButtonGuide(Guide_DigDialog7, "Merge.Guide7", menu.Storage),
        new ItemGuide(Guide_TapMaxReward, "DigMerge.GuideDialog7"),
    ];

    /// <summary>Shows the four clods in the middle of the first row. Any tap goes on.</summary>
    sealed class ClodsGuide(GuideTriggerType type, string term, MergeMainMenu_DigTreasure menu) : MergeGuide(type, term)
    {
        public override bool Show(MergeGuideMenu host, MergeBoard board)
        {
            var height = board.PlaceOf(board.Rules.Grid.GetSquare(FirstClodRow, 0)!).Y;
            host.Speak(this, board.ToCanvas(new(0, height)), new Vector2(4, 1) * board.Look.Cell);
            host.WaitForTap(0.2f);
            menu.ShowOwnHint(new DigHint());
            return true;
        }
    }

    /// <summary>Keeps the top rows in the light, where the first finds have landed. Any tap goes on.</summary>
    sealed class FindsGuide(GuideTriggerType type, string term) : MergeGuide(type, term)
    {
        public override bool Show(MergeGuideMenu host, MergeBoard board)
        {
            var rows = new Vector2(board.Width, (FirstClodRow + 1) * board.Look.Cell);
            host.Speak(this, board.ToCanvas(new(0, (board.Height - rows.Y) / 2)), rows);
            host.WaitForTap(0.2f);
            return true;
        }
    }

    /// <summary>A finger taps one clod of the first row. The next dig ends it.</summary>
    sealed class DigGuide(GuideTriggerType type, string term, int col) : MergeGuide(type, term)
    {
        public override DragRule DragRule => DragRule.Free;

        public override bool Show(MergeGuideMenu host, MergeBoard board)
        {
            if (board.Rules.Grid.GetSquare(FirstClodRow, col)?.FilledProp is not ClodProp { CanBeDug: true } clod) return false;
            var place = board.CanvasPlaceOf(clod.Square);
            host.Speak(this, place, new(board.Look.Cell));
            host.ShowFingerAnim(place, place);
            return true;
        }
    }
}
