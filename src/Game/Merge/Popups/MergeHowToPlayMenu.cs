/*
 * Hands three rules, each a picture with a text, to PicturedRules. A theme's own LastRule takes
 * the place of the third; where it is null or returns null, Goal is used.
 */
using Velmora.Game.Activities;

namespace Velmora.Game.Merge;

/// <summary>Win boxes, merge twins, reach the final chest.</summary>
public sealed class MergeHowToPlayMenu(MergeLook look) : PicturedRules(
    look.Title, look.Skin, new(look.Box, "Merge.Rule1"), new(Twins(look), "Merge.Rule2"),
    look.LastRule?.Invoke(look) ?? new(Goal(look), look.Term("Merge.Rule3")))
{
    /// <summary>
    /// Shows two things of level 2 turning into one of level 3, so the theme needs both pictures
    /// for its first route.
    /// </summary>
    static Node Twins(MergeLook look) => new()
    {
        Children =
        [
            new Sprite(look.Picture($"{look.FirstRoute}_2"), 160, 160) { Position = new(-115, 72) },
            new Sprite(look.Picture($"{look.FirstRoute}_2"), 160, 160) { Position = new(-115, -72) },
            new SymbolPicture(Symbol.Next, look.Skin, 70) { X = -14 },
            new Sprite(look.Picture($"{look.FirstRoute}_3"), 220, 220) { X = 104 },
        ],
    };

    static Node Goal(MergeLook look) => new()
    {
        Children =
        [
            new Sprite(look.Emblem, 230, 230) { Position = new(-62, 14) },
            new Sprite("TotalItemAtlas[Chest4_Open]", 190, 190) { Position = new(104, -48) },
        ],
    };
}
