using Velmora.Game.Activities;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Merge;

/// <summary>What the pictures of all themes share: how a route grows, and the coins, stars and chests.</summary>
static class PropArt
{
    /// <summary>A route's first thing is this much of its last.</summary>
    const float Smallest = 0.62f;

    const int FirstOnWood = 5, FirstOnGold = 9;

    static readonly Action<SKCanvas>[] Coins =
    [
        canvas => canvas.Coin(0, 0, 130),
        canvas =>
        {
            canvas.Coin(-30, -20, 116);
            canvas.Coin(30, 20, 116);
        },
        canvas => canvas.CoinHeap(0, 6, 146, 3),
        canvas => WithCoins(canvas, "purse"),
        canvas => WithCoins(canvas, "money-bag"),
    ];

    static readonly Action<SKCanvas>[] Stars =
    [
        canvas => canvas.GoldStar(0, 0, 70),
        canvas => Cluster(canvas, (-34, -22), (34, 22)),
        canvas => Cluster(canvas, (0, -36), (-42, 30), (42, 30)),
        canvas =>
        {
            canvas.Disc(0, 2, 76, Skin.Violet.Top, Skin.Violet.Bottom);
            canvas.OvalLine(0, 2, 76, 76, 10, GoldThread);
            canvas.GoldStar(0, 6, 78);
        },
        canvas =>
        {
            canvas.Rays(0, 0, 104, 12, Hex("FF9F3E"));
            canvas.GoldStar(0, 6, 84);
            foreach (var side in new[] { -1, 1 }) canvas.GoldStar(side * 58, 54, 28);
        },
    ];

    /// <summary>
    /// A ready-made picture, sharp however large the canvas shows it. Everything is arranged by the small drawings: the large ones are
    /// brought down to where those end.
    /// </summary>
    public static void Piece(this SKCanvas canvas, string name, float x, float y, float size, float turn = 0, SKColorFilter? filter = null)
    {
        var zoom = MathF.Max(1, canvas.TotalMatrix.MapRadius(1));
        var side = size * zoom;
        using var place = canvas.At(x, y, turn, 1 / zoom);
        canvas.Thing(name, 0, Things.GapBelowLarge(name, side), side, filter: filter);
    }

    public static void Add(MergeLook look, string name, Action<SKCanvas> paint) =>
        Pictures.Add(look.Picture(name), Prop.Side, Prop.Side, paint, margin: 16);

    /// <param name="scene">Drawn as landscapes are, from (0, 0) to (1080, 1920).</param>
    /// <param name="banner">Around its middle; its corners are cut round.</param>
    public static void AddPlace(MergeLook look, Action<SKCanvas> scene, Action<SKCanvas> banner)
    {
        Scenes.Add(look.Scene, scene);
        var box = Around(0, 0, 800, 380);
        Pictures.Add(look.Banner, box.Width, box.Height, canvas =>
        {
            using (canvas.Inside(box, 44)) banner(canvas);
            canvas.BoxLine(box.Inset(3), 42, 8, GoldThread);
        }, margin: 4);
    }

    /// <summary>"Name_1", "Name_2" and so on, each larger than the one before.</summary>
    /// <param name="isCrowned">The last one wants a tap.</param>
    public static void AddRoute(MergeLook look, string name, IReadOnlyList<Action<SKCanvas>> steps, bool isCrowned = true)
    {
        foreach (var (i, step) in steps.Index())
        {
            Add(look, $"{name}_{i + 1}", canvas =>
            {
                Grown(canvas, i, steps.Count, step);
                if (isCrowned && i == steps.Count - 1) canvas.Piece("crown", 54, -58, 58, turn: 22);
            });
        }
    }

    /// <summary>The middle steps stand on wood, the late ones on gold. The last shines, and has a large picture too.</summary>
    public static void AddMainRoute(MergeLook look, IReadOnlyList<Action<SKCanvas>> steps)
    {
        var last = steps[^1];
        AddRoute(look, "Main", [.. steps.SkipLast(1).Select(OnPedestal), Final]);
        Add(look, $"Main_{steps.Count}_2", last);

        void Final(SKCanvas canvas)
        {
            canvas.Rays(0, 0, 104, 12, Hex("FFC83E"));
            last(canvas);
            canvas.Chest(-50, 56, 62, Skin.Yellow);
        }
    }

    public static void AddShared(MergeLook look, int stars = 4, Covers? covers = null)
    {
        AddRoute(look, "Coin", Coins);
        AddRoute(look, "Star", Stars[..stars]);
        AddRoute(look, "Chest", [Chest(Skin.Blue), Chest(Skin.Violet), Chest(Skin.Yellow)]);
        CoverArt.Register(look, covers);

        static Action<SKCanvas> Chest(Skin skin) => canvas => canvas.Chest(0, 4, 164, skin);
    }

    static void Grown(SKCanvas canvas, int index, int count, Action<SKCanvas> step)
    {
        using var place = canvas.At(0, 0, scale: float.Lerp(Smallest, 1, MathF.Sqrt(index / (count - 1f))));
        canvas.Oval(0, 72, 56, 11, Hex("8A5A1E", 70), blur: 5);
        step(canvas);
    }

    static Action<SKCanvas> OnPedestal(Action<SKCanvas> step, int index) => index + 1 < FirstOnWood ? step : canvas =>
    {
        var colors = Colors(index + 1 < FirstOnGold ? "7A4520 B9763A E2A865" : "B8680C FFB824 FFEE8A");
        canvas.Oval(0, 66, 84, 22, colors[0]);
        canvas.Oval(0, 57, 84, 22, colors[1]);
        canvas.Oval(0, 55, 76, 17, colors[2]);
        step(canvas);
    };

    static void WithCoins(SKCanvas canvas, string holder)
    {
        canvas.Piece(holder, 0, -4, 160);
        canvas.Coin(-54, 52, 52);
        canvas.Coin(52, 56, 46);
    }

    static void Cluster(SKCanvas canvas, params (float X, float Y)[] places)
    {
        foreach (var (x, y) in places) canvas.GoldStar(x * 0.9f, y * 0.9f, 47);
    }
}
