using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Cards;

/// <summary>The small pictures of the collection, and the looks of its chests.</summary>
static class CardPainters
{
    public static readonly ChestLook FinalChest = new(Skin.Red, ChestTrim.Stitches);

    static readonly Skin[] StarChests = [Skin.Green, Skin.Blue, Skin.Violet];

    public static ChestLook StarChest(int id) => new(StarChests[id - 1], ChestTrim.Stitches);

    public static void Register()
    {
        Pictures.Add("Cards[Entrance]", 100, 100, Fan, margin: 14);
        Pictures.Add("Cards[Star]", 100, 100, Star, margin: 8);
    }

    static void Fan(SKCanvas canvas)
    {
        foreach (var (turn, dye) in new[] { (-24, Skin.Blue), (24, Skin.Pink), (0, Skin.Yellow) })
        {
            using var place = canvas.At(turn * 0.9f, MathF.Abs(turn) / 5f, turn);
            var box = Outlines.Around(0, 0, 58, 80);
            canvas.Box(box.Inset(-2.5f), 11, dye.Rim);
            canvas.Box(box, 9, White);
            canvas.Box(box.Inset(4), 6, dye.Top, dye.Bottom);
        }
        canvas.Thing("parrot", 0, 0, 54);
    }

    /// <summary>The star of a double: on a violet patch, so that nobody takes it for those of the story.</summary>
    static void Star(SKCanvas canvas)
    {
        canvas.Medal(0, 0, 48, Skin.Violet);
        canvas.GoldStar(0, 0, 32);
    }
}
