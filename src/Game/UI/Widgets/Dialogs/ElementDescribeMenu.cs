/*
 * Shows a fixed table of board elements and helps as a scrolling column of cards in a popup. The
 * cards are made once, with the form, and the constructor lays them out. OnShow then compares the
 * player's level with each card's unlock level, so the same cards serve for every opening. The
 * backdrop and the close button both hide the form.
 */
using static Velmora.Game.Frame.Constant.GameConfig;

namespace Velmora.Game.UI;

/// <summary>What waits on the boards and what helps there, each with the level at which it comes.</summary>
public sealed class ElementDescribeMenu : PopupMenuForm
{
    /// <summary>
    /// The order here is the order of the cards. Some levels are written out and others come from
    /// GameConfig, so a change to those constants moves the level a card shows but not its place in
    /// the list.
    /// </summary>
    static readonly DescribedElement[] Elements =
    [
        new("TotalItemAtlas[Prop_Back]", "Shop.Glove", "Skill.Undo the last tile in the rack", 5),
        new("TotalItemAtlas[MagnifierBoost]", "Game.Magnifier", "Game.MagnifierGuide", UnlockMagnifierBoostLevel),
        new("TotalItemAtlas[Prop_ChangePos]", "Shop.Fan", "Skill.Shuffle all tiles on the board", 9),
        new("TotalItemAtlas[Prop_AddOneStep]", "Game.Extra Slot", "Game.ExtraSlotGuide", UnlockAddOneStepBoostLevel),
        new("ElementGuide[1]", "Element.Ice", "Element.IceInfo", UnlockElementIceLevel),
        new("TotalItemAtlas[Prop_Absorb]", "Shop.Magnet", "Skill.Make an auto-match", 13),
        new("TotalItemAtlas[Prop_Grab]", "Shop.Crane", "Common.Move 3 surface tiles away", 20),
        new("ElementGuide[2]", "Element.Glue", "Element.GlueInfo", UnlockElementGlueLevel),
        new("TotalItemAtlas[FireworkBoost]", "Game.Mega Firework", "Game.MegaFireworkGuide", UnlockFireworkBoost),
        new("TotalItemAtlas[Gasoline]", "Element.Oil", "Element.OilInfo", UnlockTilePassLevel),
        new("ElementGuide[3]", "Element.Gold", "Element.GoldInfo", UnlockGoldCollectionLevel),
    ];

    /// <summary>
    /// Made before the constructor's body runs, which puts these same cards into the column; OnShow
    /// later reaches them through this array.
    /// </summary>
    readonly ElementDescribeArea[] areas = [.. Elements.Select(element => new ElementDescribeArea(element))];

    public ElementDescribeMenu()
    {
        var rows = new Column { Anchor = Anchors.Top, Pivot = Anchors.Top, Spacing = 20, Padding = 10, Children = areas };
        // The height is needed at once for the scrolling content. Eleven cards of 220 with ten
        // gaps of 20 make 2620 before padding, more than twice the 1190 that the list shows.
        rows.ArrangeNow();
        var list = new ScrollView { Size = new(900, 1190), Radius = 50, Y = -50 };
        list.Content.Size = new(900, rows.Height);
        list.Content.Add(rows);
        Children =
        [
            new Backdrop { Clicked = HideSelf }, new PopupWindow(1000, 1440, "Element.Title") { Closed = HideSelf, Children = [list] },
        ];
    }

    public override void OnShow(Action<UIForm>? showSuccessAction = null, object? userData = null)
    {
        // The level may have risen since the last opening. A card for level 9 is locked at 8 and
        // open at 9.
        foreach (var area in areas) area.Refresh(GameManager.PlayerData.NowLevel);
        base.OnShow(showSuccessAction, userData);
    }
}
