/*
 * Shows the dig's rules as three pictures, each paired with its own text term. The pictures are
 * built by static methods because they are arguments to the base constructor, which runs before
 * there is an instance to use. Two of them reuse the dig's real board and door sockets with the
 * gem table, so they follow its data.
 */
using Velmora.Game.Activities;

namespace Velmora.Game.Dig;

/// <summary>Win, dig, open: the rules in three pictures.</summary>
public sealed class HiddenTempleHowToPlayMenu() : PicturedRules(
    "Dig.Title", Skin.Green, new(Streak(), "Dig.Rule1"), new(Find(), "Dig.Rule2"), new(Door(), "Dig.Rule3"))
{
    public static void Open() => GameManager.UI.ShowUIForm(nameof(HiddenTempleHowToPlayMenu));

    /// <summary>
    /// Counts 1 to 3 give pickaxes of 118, 146 and 174, each 122 further right and 30 along in Y.
    /// </summary>
    static Node Streak() => new()
    {
        Children =
        [
            .. Enumerable.Range(1, DigPlayerData.LongestStreak)
                .Select(count => new Sprite(DigPainters.Pickaxe, 90 + count * 28, 90 + count * 28)
                {
                    Position = new(count * 122 - 258, count * 30 - 40),
                    Children = [new RichText(TextLooks.Gold, 70, $"+{count}") { Y = -90 }],
                }),
        ],
    };

    /// <summary>A little board, on which half of a gem shows.</summary>
    static Node Find()
    {
        // Three of the gem's four squares are dug and (1, 1) stays covered, so the gem shows but
        // isn't free.
        var level = new HiddenTempleLevelData(1, 0, 2, 3)
        {
            GemDatas = [.. DigRun.Gems.Where(gem => gem is { Width: 2, Height: 2 }).Take(1).Select(gem => new GemLayoutData(gem.Id, 0, 0))],
            DiggedGridDatas = [new(0, 0), new(1, 0), new(0, 1)],
        };
        var stage = new DigStage(level, DigRun.Gems);
        var board = new DigBoard(stage, square => new(stage, square, _ => { })) { Scale = 0.86f, HasCounter = false, BlocksTaps = false };
        return new() { KeepsSides = true, Children = [board, new Sprite(DigPainters.Pickaxe, 170, 170) { Position = new(100, -30) }] };
    }

    static Node Door()
    {
        var door = new Sprite("Dig[Door1]") { X = -50, Scale = 0.6f };
        foreach (var socket in TemplePlan.Of(1).Sockets)
        {
            // A socket whose gem the table lacks is left out of the picture.
            if (DigRun.Gems.GetDataRow(socket.GemId) is { } gem) door.Add(new TempleGemSlot(socket)).Hold(new(new(gem, 0, 0)));
        }
        return new() { Children = [door, new Sprite(DigPainters.Chest(5, isOpen: true), 160, 160) { Position = new(112, -66) }] };
    }
}
