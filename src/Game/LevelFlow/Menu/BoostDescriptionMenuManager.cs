/*
 * Explains two boosters and the one that comes from watching, in three areas made by the
 * constructor. OnInit then hands them the player's present level, so what they show can follow the
 * player's progress each time the popup is opened.
 */
using Velmora.Game.Shop;

namespace Velmora.Game.LevelFlow;

/// <summary>What can be taken into a level, each with the level at which it comes.</summary>
public sealed class BoostDescriptionMenuManager : PopupMenuForm
{
    public BoostDescriptionMenuManager() => Children =
    [
        new Backdrop { Clicked = HideSelf },
        new PopupWindow(1000, 1000, "Element.Title")
        {
            Closed = HideSelf,
            Children =
            [
                Describe(TotalItemData.Prop_AddOneStep, Constant.GameConfig.UnlockAddOneStepBoostLevel, y: 240),
                Describe(TotalItemData.FireworkBoost, Constant.GameConfig.UnlockFireworkBoost, y: -30),
                new ElementDescribeArea(new(
                    "Things[clapper-board]", "Level.Free booster", "Game.Watch for help", Constant.GameConfig.UnlockAdBoostLevel))
                {
                    Y = -300,
                },
            ],
        },
    ];

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        // Searches the whole tree because the areas lie inside the window; another area added
        // there is refreshed without more code.
        foreach (var area in Descendants().OfType<ElementDescribeArea>()) area.Refresh(GameManager.PlayerData.NowLevel);
        base.OnInit(group, completeAction, userData);
    }

    /// <summary>
    /// Name and text come from PropPack, as in BoostPurchaseMenu, so both popups describe a booster
    /// alike.
    /// </summary>
    static ElementDescribeArea Describe(TotalItemData boost, int level, float y) =>
        new(new(boost.PictureKey(), PropPack.Of(boost).Name, PropPack.Of(boost).Text, level)) { Y = y };
}
