/*
 * Lists the tutorial's guides with their triggers and, in Then, what follows them. Guides 1 to 3
 * lead into Guide_TapBox, the first merge leads to the thief's fifth line and his joke, and the
 * line about the full bouquet leads to its tap. The rest start nothing further. The two functions
 * at the end pick the pair of things for a drag guide.
 */
using static Velmora.Game.Merge.GuideTriggerType;

namespace Velmora.Game.Merge;

/// <summary>The little play with which Bruno and Jasper teach the square.</summary>
static class SweetheartGuides
{
    const float Glance = 0.2f;

    /// <summary>
    /// menu.Thief and menu.Supply are read while the list is built, so both must exist by then;
    /// menu.Guides is read later, when a Then runs.
    /// </summary>
    public static MergeGuide[] For(MergeMainMenu_LoveGiftBattle menu)
    {
        var (bruno, jasper) = ("People[Constable]", "People[Thief]");
        return
        [
            new DialogGuide(Guide_DateMerge1, "DateMerge.GuideDialog1") { Speaker = bruno, Seconds = Glance, Then = To(Guide_DateMerge2) },
            new DialogGuide(Guide_DateMerge2, "DateMerge.GuideDialog2") { Speaker = jasper, Seconds = Glance, Then = To(Guide_DateMerge3) },
            new DialogGuide(Guide_DateMerge3, "DateMerge.GuideDialog3", menu.Thief.Balcony)
            {
                Speaker = jasper, Seconds = Glance, Then = To(Guide_TapBox),
            },
            new ButtonGuide(Guide_TapBox, "DateMerge.GuideDialog4", menu.Supply) { Speaker = bruno },
            new DragGuide(Guide_DragMerge, "DateMerge.GuideMergeCommon", FirstTulips)
            {
                Speaker = bruno, Then = _ => menu.After(0.6f, () => menu.Guides.TriggerGuide(Guide_DateMerge5)),
            },
            new DialogGuide(Guide_DateMerge5, "DateMerge.GuideDialog5")
            {
                Speaker = jasper, Seconds = Glance, Then = _ => menu.Thief.ShowThiefJokeAnim(),
            },
            new DialogGuide(Guide_MaxLevelBouquet, "DateMerge.GuideDialog6")
            {
                Speaker = bruno, Seconds = 0.5f, Then = To(Guide_TapMaxLevelBouquet),
            },
            new ItemGuide(Guide_TapMaxLevelBouquet, "DateMerge.GuideDialog7") { Speaker = bruno },
            new ItemGuide(Guide_MaxLevel, "Merge.Guide6_LoveGiftBattle") { Speaker = bruno, Priority = 2 },
            new ItemGuide(Guide_TapMaxReward, "DateMerge.TapGeneratorGuide") { Speaker = bruno, Priority = 3 },
            new DragGuide(Guide_MergeBalloon, "DateMerge.GuideMerge", WithNearestTwin) { Speaker = bruno },
        ];

        // Passes on the thing it receives, so Guide_TapMaxLevelBouquet is triggered with the same
        // bouquet as the line before it.
        Action<PropLogic?> To(GuideTriggerType next) => prop => menu.Guides.TriggerGuide(next, prop);
    }

    /// <summary>
    /// Ignores the named thing and reads two fixed squares, which must exist; an empty one gives
    /// null.
    /// </summary>
    static (PropLogic?, PropLogic?) FirstTulips(SquareGrid grid, PropLogic? named) =>
        (grid.GetSquare(3, 2)!.FilledProp, grid.GetSquare(3, 3)!.FilledProp);

    /// <summary>
    /// Without a balloon on the board both are null; without an available twin the second is. From
    /// (2, 2), a twin at (2, 3) has a squared distance of 1 and one at (4, 4) has 8, so the first
    /// is chosen.
    /// </summary>
    static (PropLogic?, PropLogic?) WithNearestTwin(SquareGrid grid, PropLogic? balloon)
    {
        if (balloon is not { IsOnBoard: true }) return default;
        var twins = grid.Props.Where(prop => prop != balloon && prop.PropId == balloon.PropId && prop.IsAvailable);
        return (balloon, twins.MinBy(twin => Vector2.DistanceSquared(PlaceOf(twin), PlaceOf(balloon))));

        static Vector2 PlaceOf(PropLogic prop) => new(prop.Square.Col, prop.Square.Row);
    }
}
