/*
 * Adds a small tree entrance to the common merge board and keeps it in step with ChristmasTree.
 * The entrance is refreshed when the board opens and when it is shown again. On news of a
 * MaxStageUpgrade the prop's level is turned into an ornament number; 0 means none and just
 * refreshes. Otherwise the card shows the ornament, and once the card hides, it flies to the
 * entrance.
 */
using System.Collections;
using static Velmora.Game.Merge.GuideTriggerType;

namespace Velmora.Game.Merge;

/// <summary>A small board with the way to the tree under its garland. New ornaments fly there.</summary>
public sealed class MergeMainMenu_Christmas : MergeMainMenu
{
    public MergeMainMenu_Christmas(MergeLook look) : base(look) =>
        Entrance = Furniture.Add(new TreeEntrance(look) { Y = 506, Clicked = () => GameManager.UI.ShowUIForm(nameof(MergeChristmasMenu)) });

    public TreeEntrance Entrance { get; }

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        base.OnInit(group, completeAction, userData);
        Entrance.Refresh();
    }

    /// <summary>Back from the tree.</summary>
    public override void OnReveal()
    {
        base.OnReveal();
        Entrance.Refresh();
        if (Storage.Active) After(0.1f, OnStored);
    }

    protected override IEnumerable<MergeGuide> MakeGuides() =>
        [.. base.MakeGuides(), new ButtonGuide(Guide_DecorateChristmasTree, "Merge.Guide10", Entrance)];

    protected override void OnNews(BoardNews news)
    {
        base.OnNews(news);
        if (news is not MaxStageUpgrade(var prop)) return;
        var ornament = ChristmasTree.OrnamentOf(PropIds.LevelOf(prop.PropId));
        if (ornament == 0)
        {
            Entrance.Refresh();
            return;
        }
        // The entrance isn't refreshed on this path: Receive does that on landing, so the small
        // tree changes as the ornament arrives.
        Card.ShowExtra(Look.Ornament(ornament));
        Card.Hidden += () => Board.Run(Deliver(ornament));
    }

    IEnumerator Deliver(int ornament)
    {
        var flying = EffectRoot.Add(new Sprite(Look.Ornament(ornament)) { Size = new(NewPropMergedBoard.ExtraSide) });
        flying.Y = NewPropMergedBoard.ExtraY;
        flying.ScaleTo(0.4f, 0.6f).SetEase(Ease.InCubic);
        yield return flying.MoveToCanvas(Entrance.CanvasPosition, 0.6f).SetEase(Ease.InBack).OnComplete(flying.Destroy);
        Entrance.Receive();
        // Ornament 1 alone goes on to the guide, which waits until no other guide runs and the
        // card has gone.
        if (ornament > 1) yield break;
        yield return Wait.Until(() => Guides.CurGuide == null && !Card.Active);
        Guides.TriggerGuide(Guide_DecorateChristmasTree);
    }
}
