/*
 * Chooses one action at a time from whatever page is in front, and leaves it to the caller to
 * repeat Move. Move deals with rewards and popups itself, hands a speaking guide to Follow and a
 * free board to Play, which sends pairs on to Merge. Nothing is remembered between moves: the
 * board, its hints and its guides are read anew each time.
 */
using Velmora.Game.Decoration;
using Velmora.Game.Merge;
using static Velmora.Tests.MergeGame;

namespace Velmora.Tests;

/// <summary>Plays any theme with a finger alone: it follows the guides, drags twins together, digs, throws, and dresses the tree.</summary>
sealed class MergeHand(MergeGame game)
{
    /// <summary>
    /// With fewer free squares than this, rewards lying on the board are cashed to make room.
    /// </summary>
    const int ElbowRoom = 3;

    StageDriver Driver => game.Driver;

    /// <summary>One tap or drag on whatever is in front.</summary>
    public void Move()
    {
        // The order of the cases counts: rewards go before the menus they cover, and a board with
        // a guide before the same board without one.
        switch (Sight.Front)
        {
            case GetBGOrTileItemPanel skin:
                Tap(skin.Find("Use_Btn"));
                break;
            case var _ when RewardManager.Instance.IsShowing:
            case Game.Activities.PicturedRules:
                Driver.Tap(new Vector2(0, 800));
                break;
            case MergeChristmasMenu tree:
                // Each Tap that succeeds ends the chain, so a move makes at most one tap, and
                // leaving the tree comes last.
                _ = Tap(tree.Find("Decorate")) || TreeBubbles.InUse.Any(bubble => bubble.IsRipe && Tap(tree.Find(bubble.Placement)))
                    || Tap(tree.Find("BackToBoard")) || Tap(tree.Find("CloseTree"));
                break;
            case MergeMainMenuBase menu when menu.Guides.CurGuide != null:
                Follow(menu);
                break;
            case MergeMainMenuBase menu:
                if (!Tap(menu.Find<NewPropMergedBoard>())) Play(menu);
                break;
            case MergeGiveUpMenu question:
                Tap(question.Find("GiveUpBoard"));
                break;
            case MergePopup popup:
                if (!Tap(popup.Find("StartMerge"))) Driver.Escape();
                break;
        }
        Driver.Advance(0.2f);
    }

    /// <summary>Does what the hole in the dark lets it do.</summary>
    void Follow(MergeMainMenuBase menu)
    {
        var lit = Board.Grid.Props.Where(prop => menu.Guides.LetsTap(Place(prop))).ToList();
        var pairs = from moved in lit where moved.IsAvailable from twin in lit where Board.CanMerge(moved, twin) select (moved, twin);
        // With no pair the default tuple holds two nulls and doesn't match, so the move falls
        // through to a tap: on the one lit thing, or on a neutral spot when there are none or
        // several.
        if (menu.Guides.CurGuide is DragGuide && pairs.FirstOrDefault() is ({ } held, { } target)) Driver.Drag(Place(held), Place(target));
        else if (menu.Guides.CurGuide is ButtonGuide) Tap(Sight.Pressables().Find(node => node is DelayButton { Name: not "SkipGuide" }));
        else Driver.Tap(lit is [var only] ? Place(only) : new(0, -300));
    }

    void Play(MergeMainMenuBase menu)
    {
        // From the most to the least useful: dress the tree, merge, tap a reward or a hint, fetch
        // supplies, dig. Merges onto immovable things go first, as true sorts above false in
        // MaxBy. A full board rules out generators and supplies, which need a free square; if
        // nothing else is left, a minute is skipped.
        var hints = menu.MakeHints();
        var room = Board.Grid.Squares.Count(square => square.IsFree);
        var cash = Board.Grid.Props.FirstOrDefault(prop =>
            room < ElbowRoom && prop is RewardProp { IsAvailable: true, Rewards.Count: > 0 });
        if (menu is MergeMainMenu_Christmas feast && ChristmasTree.CanDecorate) Tap(feast.Entrance);
        else if ((hints.Pairs.MaxBy(pair => pair.Target.IsImmovable) ?? (hints as MineHints)?.KeyForChest) is { } pair) Merge(pair);
        else if ((cash ?? hints.Taps.FirstOrDefault(tap => room > 0 || tap.Prop is not GeneratorProp)?.Prop) is { } wanted)
            Driver.Tap(Place(wanted));
        else if (room > 0 && (Tap(menu.Find<StorageButton>()) || Tap(menu.Find<SupplyButton>()))) return;
        else if (menu is MergeMainMenu_DigTreasure shaft && shaft.Mine.Diggable.FirstOrDefault() is { } clod) Driver.Tap(Place(clod));
        else if (room == 0) Driver.Stage.Clock.Skip(TimeSpan.FromMinutes(1)); // until a bubble bursts
    }

    /// <summary>Beside a packed thing where that is possible, which opens it.</summary>
    void Merge(MergeHint pair)
    {
        // Looks for a free square with a packed thing directly next to it.
        var beside = Board.Grid.Squares.FirstOrDefault(square =>
            square.IsFree && Board.Grid.GetSquaresWithinCross(square).Any(next => next.FilledProp?.AttachmentLogic is PackingboxLogic));
        if (beside != null && !pair.Target.IsImmovable)
        {
            // Moves the target there first, unless it can't move. Place reads the square anew, so
            // the drag below ends where the target now lies, once the short wait has let it
            // settle.
            Driver.Drag(Place(pair.Target), PlaceOf(beside.Row, beside.Col), seconds: 0.1f);
            Driver.Advance(0.2f);
        }
        Driver.Drag(Place(pair.Moved), Place(pair.Target), seconds: 0.1f);
    }

    /// <summary>
    /// False, with nothing touched, when the node is missing or has no spot to tap; the callers
    /// rely on that to try their next choice.
    /// </summary>
    bool Tap(Node? node)
    {
        if (node == null || Sight.SpotOf(node) is not { } spot) return false;
        Driver.Tap(spot);
        return true;
    }

    static Vector2 Place(PropLogic prop) => PlaceOf(prop.Square.Row, prop.Square.Col);
}
