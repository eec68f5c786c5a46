/*
 * Lists the guides that MergeGuideMenu looks up by type, so a trigger and not the row order
 * decides which one runs.
 */
using static Velmora.Game.Merge.GuideTriggerType;

namespace Velmora.Game.Merge;

/// <summary>What Orla teaches on the small boards.</summary>
static class BaseGuides
{
    /// <summary>
    /// The lesson needs three squares side by side: the thing at Col goes onto Col + 1, and the web
    /// is at Col + 2. Priority 3 displaces a running 2, and 2 a running 1; equals don't.
    /// </summary>
    public static MergeGuide[] For(MergeMainMenu menu, FirstLesson lesson) =>
    [
        new ButtonGuide(Guide_TapBox, "Merge.Guide1", menu.Supply),
        DragGuide.Between(Guide_DragMerge, lesson.Term, from: (lesson.Row, lesson.Col), to: (lesson.Row, lesson.Col + 1)),
        new DialogGuide(Guide_KeepMerging, "Merge.Guide3", menu.Progress.FinalChest) { Then = _ => menu.ShowFinalChest() },
        new DialogGuide(Guide_SpecialItems, "Merge.Guide4") { Then = prop => menu.Guides.TriggerGuide(Guide_TapSpecialItem, prop) },
        new ItemGuide(Guide_TapSpecialItem, "Merge.Guide5"),
        new ItemGuide(Guide_MaxLevel, "Merge.Guide6") { Priority = 2 },
        new ButtonGuide(Guide_BoardFull, "Merge.Guide7", menu.Storage),
        new ItemGuide(Guide_TapMaxReward, "Merge.Guide8") { Priority = 3 },
        DragGuide.OntoWeb(Guide_Web, "Merge.Guide9", lesson.Row, lesson.Col + 2),
    ];
}
