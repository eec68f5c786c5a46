/*
 * Hands the base class three pictures, each with the key of its text. Pair and Step build them and
 * are static because they run among the base constructor's arguments, before there is an instance.
 */
using Velmora.Game.Activities;

namespace Velmora.Game.Merge;

/// <summary>Win pickaxes, dig, merge, and bring gems for the rewards.</summary>
public sealed class MineRules(MergeLook look) : PicturedRules(
    look.Title, look.Skin,
    new(Pair(look.Picture("Clod_Earth_2"), look.Box), "DigMerge.Rule1"),
    new(Step(look, "Main_2", "Main_3", isMerge: true), "Merge.Rule2"),
    new(Step(look, "Red_4", "StageChest", isMerge: false), "DigMerge.Rule3"))
{
    static Node Pair(string clod, string pickaxe) => new()
    {
        Children = [new Sprite(clod, 200, 200) { Position = new(-70, -36) }, new Sprite(pickaxe, 240, 240) { Position = new(70, 30) }],
    };

    /// <summary>
    /// A merge shows two copies of the source, at 72 and -72, beside the arrow; any other step
    /// shows one at 0.
    /// </summary>
    static Node Step(MergeLook look, string from, string to, bool isMerge) => new()
    {
        Children =
        [
            .. (isMerge ? (int[])[72, -72] : [0]).Select(y => new Sprite(look.Picture(from), 160, 160) { Position = new(-120, y) }),
            new SymbolPicture(Symbol.Next, look.Skin, 64) { X = -14 },
            new Sprite(look.Picture(to), 190, 190) { X = 110 },
        ],
    };
}
