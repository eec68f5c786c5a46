/*
 * Puts shapes, particles and a scrolling list straight on the stage's root, without going to the
 * map, so these pages depend on no player data. Each method builds its whole scene from fixed
 * numbers, with Y growing upwards.
 */
namespace Velmora.Album.Pages;

/// <summary>What the stage itself can do.</summary>
public sealed class EnginePages : AlbumPages
{
    static readonly SKColor Plum = new(0x54, 0x27, 0x9C), Honey = new(0xFF, 0xD7, 0x7A), Leaf = new(0x43, 0xBC, 0x4C);

    public override IEnumerable<Page> Pages =>
    [
        new("stage-shapes", ShowShapes),
        new("stage-particles", ShowParticles) { Seconds = 0.25f },
        new("stage-scrolling", ShowScrolling) { Seconds = 0.1f },
    ];

    static void ShowShapes(StageDriver driver)
    {
        var root = driver.Stage.Root;
        root.Add(new Shape(900, 300, Honey, SKColors.White) { Y = 700, Radius = 80, Shadow = 16, Stroke = 10, StrokeColor = Plum });
        root.Add(new Sprite("Things[castle]", 220, 220) { X = -330, Y = 350 });
        root.Add(new Sprite("Things[castle]", 220, 220) { X = -110, Y = 350, Gray = 1 });
        root.Add(new Sprite("Things[castle]", 220, 220) { X = 110, Y = 350, Tint = Honey });
        root.Add(new Sprite("Things[castle]", 220, 220) { X = 330, Y = 350, FlipX = true, Rotation = 20 });
        FillMethod[] fills = [FillMethod.LeftToRight, FillMethod.BottomToTop, FillMethod.Radial, FillMethod.TopToBottom];
        // The four fills stand 220 apart, from X -330 to -330 + 3 * 220 = 330, in line with the
        // castles above.
        for (var i = 0; i < fills.Length; i++)
            root.Add(new Sprite("Things[red-heart]", 200, 200) { X = -330 + i * 220, Y = 80, FillMethod = fills[i], FillAmount = 0.65f });
        // The flower is 460 wide and high in a clip of 400 by 300, so its edges must be cut for
        // the clip to show.
        root.Add(new Clip { Size = new(400, 300), Y = -250, Radius = 70, Children = [new Sprite("Things[sunflower]", 460, 460)] });
        // Added last to lie over the rest. The hole shares the clip's centre and is 100 larger
        // each way, which leaves a rim of 50 around it.
        root.Add(new HoleMask { Color = Plum.WithAlpha(120) }).SetHole(new(0, -250), new(500, 400), 90);
    }

    static void ShowParticles(StageDriver driver)
    {
        var shapes = Enum.GetValues<ParticleShape>();
        // One effect for each member of the enum, two to a row. Integer division picks the row: i
        // = 3 gives X 260 and Y 720 - 1 * 460 = 260.
        for (var i = 0; i < shapes.Length; i++)
        {
            var style = new ParticleStyle
            {
                Shape = shapes[i], Burst = 40, Colors = [Honey, Leaf, SKColors.White, SKColors.HotPink], Size = (20, 60), Spin = (-90, 90),
                Life = (1, 2),
            };
            driver.Stage.Root.Add(new ParticleEffect(style) { X = i % 2 == 0 ? -260 : 260, Y = 720 - i / 2 * 460 });
        }
    }

    static void ShowScrolling(StageDriver driver)
    {
        var view = driver.Stage.Root.Add(new ScrollView { Size = new(900, 1500), Radius = 60 });
        // The content is taller than the view by 2500, which is what there is to scroll. The last
        // row sits at -100 - 19 * 200 = -3900, so more rows need a taller content.
        view.Content.Size = new(900, 4000);
        for (var i = 0; i < 20; i++)
            view.Content.Add(new Shape(860, 180, i % 2 == 0 ? Plum : Leaf) { Radius = 40, Anchor = Anchors.Top, Y = -100 - i * 200 });
        view.VerticalPosition = 0.7f;
    }
}
