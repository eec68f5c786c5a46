/*
 * Plays one move on whichever board is in front. Move picks the method by the type and state of
 * the form, and a true result means that the turn is used up, by a touch or merely by letting time
 * pass; false leaves it to the caller to do something else. Only the puzzle keeps state between
 * calls: Match renews it for each new attempt, then hands the chosen tile to Pick, which may ask
 * Rescue for a prop instead. The kitchen, merge and dig boards are judged afresh from what they
 * show at each call.
 */
using Velmora.Game.Ads;
using Velmora.Game.Dig;
using Velmora.Game.Kitchen;
using Velmora.Game.Merge;
using Velmora.Game.Puzzle;

namespace Velmora.Tests;

/// <summary>The four kinds of boards, each played by its bot through real taps.</summary>
sealed class Boards(StageDriver driver, Habits habits, Rng random)
{
    /// <summary>Seconds that a newcomer looks at the very first board: a hand shows what to do.</summary>
    const float FirstLook = 3;

    /// <summary>
    /// The attempt that the bot and both flags belong to. It starts as null, so the first puzzle
    /// always counts as new and sets the bot before its first use.
    /// </summary>
    PuzzlePlay? played;
    SimulatedPlayer bot = null!;
    bool isCareless, hasUsedProp;

    /// <summary>Levels begun.</summary>
    public int Attempts { get; private set; }

    /// <summary>False: no board is within reach, or it has nothing to do.</summary>
    public bool Move(UIForm? front) => front switch
    {
        DavoZuzadPanel { Interactable: true, IsGameWin: false, IsGameLose: false, PanelData: not null } level => Match(level),
        KitchenLevelMenu kitchen => Cook(kitchen),
        MergeMainMenuBase { Guides.CurGuide: null } merge => Merge(merge),
        HiddenTempleMainMenu temple => Dig(temple),
        _ => false,
    };

    bool Match(DavoZuzadPanel level)
    {
        // An introduction or a reward has to be dealt with first, so the turn goes back to the
        // caller.
        if (LevelGame.Introduction is { ActiveInTree: true } || RewardManager.Instance.IsShowing) return false;
        var play = level.Play;
        // Another play object means another attempt. Carelessness is drawn once here and holds to
        // its end; drawn at each move, it would only blend into the play.
        if (play != played)
        {
            (played, bot) = (play, SimulatedPlayer.InTurn(Attempts++, random));
            (hasUsedProp, isCareless) = (false, habits.IsRash && random.Chance(0.1));
            if (level.PanelData!.LevelNum == 1) driver.Advance(FirstLook);
        }

        // An unsettled board costs a short wait and no draw. The results of the odd taps below are
        // ignored: the turn counts even if the button was out of reach.
        if (!play.IsSettled) driver.Advance(0.05f);
        else if (habits.IsRash && random.Chance(0.002)) driver.Escape();
        else if (habits.IsRash && random.Chance(0.01)) Tap(random.Pick<Node>([.. level.SkillList, level.Find<ExtraSlotButton>()!]));
        else if (random.Chance(0.0005)) Tap(level.Find<DaliyWatchAdsTemplate>()!);
        else return Pick(level, isCareless ? Carelessly(play) : bot.Choose(play));
        return true;
    }

    /// <summary>What fits least. A tile in ice would only shake its head, for ever.</summary>
    static TileItemData? Carelessly(PuzzlePlay play) => play.ReachableTiles
        .Where(tile => tile.AttachLogic is not { DisableClick: true, AttachId: not AttachIds.Glue })
        .MinBy(tile => play.Bar[tile.TileID].Count);

    bool Pick(DavoZuzadPanel level, TileItemData? tile)
    {
        var play = level.Play;
        // Stuck means no tile, or a nearly full bar that this tile wouldn't relieve. With a
        // TileCellNum of 7 that begins at an OpenCount of 6, unless two of the tile's kind lie
        // there already and it makes the third.
        var isStuck = tile == null || (play.Bar.OpenCount >= play.TileCellNum - 1 && play.Bar[tile.TileID].Count % 3 != 2);
        // The prop counts as used only once its tap has landed; otherwise the tile is still tried.
        if (isStuck && (!hasUsedProp || Habits.HasManyProps) && Rescue(level) is { } prop && Tap(prop))
        {
            hasUsedProp = true;
            driver.Advance(0.5f);
            return true;
        }
        if (tile == null || !level.Find<BoardView>()!.Tiles.TryGetValue(tile, out var view)) return false;
        var place = view.ToCanvas(view.BoxCenter);
        // Whatever lies over the board from outside this form would take the tap, so the move is
        // given up.
        if (driver.Stage.Input.HitTest(place) is not { } hit || !hit.IsBelow(level)) return false;
        driver.Tap(place);
        return true;
    }

    /// <summary>
    /// The prop that there is most of; one in an attempt, or more for who has many. Who is rich takes one that has run out: that leads to
    /// its sale.
    /// </summary>
    Node? Rescue(DavoZuzadPanel level)
    {
        List<(Node Button, TotalItemType Prop)> props =
            [.. level.SkillList.Where(skill => skill.IsCanUse).Select(skill => (skill, skill.Prop.TotalItemType))];
        // Rich without affording luxury means few props in all and one kind at zero. The extra
        // slot joins the list only afterwards, so it is never picked as sold out.
        if (habits is { IsRich: true, AffordsLuxury: false } && props.Find(prop => Stock(prop) == 0).Button is { } soldOut) return soldOut;
        if (!level.Play.HasExtraSlot) props.Add((level.Find<ExtraSlotButton>()!, TotalItemType.Prop_AddOneStep));
        // The sort keeps the order of equals and the last one wins: with stocks of 2, 5 and 5, the
        // later 5 is taken.
        return props.Where(prop => Stock(prop) > 0).OrderBy(Stock).LastOrDefault().Button;

        static int Stock((Node, TotalItemType Prop) button) => ItemModel.Instance.GetItemTotalNum(button.Prop);
    }

    bool Cook(KitchenLevelMenu kitchen)
    {
        if (!kitchen.Play.IsRunning) return false;
        if (new KitchenBot(kitchen.Play, random).Choose() is { } tile && kitchen.Table.Belt.ViewOf(tile) is { } view)
            driver.Tap(view.CanvasPosition + new Vector2(0, 10));
        // Time passes even when the bot found no tile, so a running kitchen always uses up the
        // turn.
        driver.Advance(random.Float(KitchenBot.Brisk, KitchenBot.Slow));
        return true;
    }

    bool Merge(MergeMainMenuBase menu)
    {
        if (Sight.SpotOf(menu.Board) == null) return false;
        var hints = menu.MakeHints();
        var clods = menu.Rules.Grid.Props.OfType<ClodProp>().ToList();
        var hasEnergy = MergeManager.PlayerData.MergeEnergyBoxNum > 0;
        // True sorts above false, so a pair whose target can't be moved comes first. Without pairs
        // MaxBy gives null, and the key for a chest is tried, which only mine hints have.
        if ((hints.Pairs.MaxBy(pair => pair.Target.IsImmovable) ?? (hints as MineHints)?.KeyForChest) is var (moved, target))
            driver.Drag(menu.Board.CanvasPlaceOf(moved.Square), menu.Board.CanvasPlaceOf(target.Square), seconds: 0);
        else if (hasEnergy && clods.Find(clod => clod.CanBeDug) is { } clod) driver.Tap(menu.Board.CanvasPlaceOf(clod.Square));
        else if (hints.Taps.FirstOrDefault() is { } tap) driver.Tap(menu.Board.CanvasPlaceOf(tap.Prop.Square));
        else if (hasEnergy && hints is not MineHints && menu.Rules.Grid.Squares.Any(square => square.IsFree))
            driver.Tap(menu.SourceOf(Arrival.OutOfSupply));
        else return false;
        driver.Advance(0.4f);
        return true;
    }

    bool Dig(HiddenTempleMainMenu temple)
    {
        if (ItemModel.Instance.GetItemTotalNum(TotalItemType.Pickaxe) == 0) return false;
        var slabs = temple.Descendants().OfType<DigGrid>().Where(slab => slab.ActiveInTree).ToList();
        // The count is checked first because there must be a slab to pick from. A slab out of
        // reach ends the move with false, though another might have been free.
        if (slabs.Count == 0 || !Tap(random.Pick(slabs))) return false;
        driver.Advance(0.4f);
        return true;
    }

    bool Tap(Node node)
    {
        if (Sight.SpotOf(node) is not { } place) return false;
        driver.Tap(place);
        return true;
    }
}
