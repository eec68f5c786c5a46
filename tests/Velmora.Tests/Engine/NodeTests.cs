/*
 * Checks how nodes are placed, drawn, tapped, copied and updated, by building small trees under
 * the root of a StageDriver's stage. The driver moves time on, sends taps and takes pictures; the
 * tests then read positions, pixels or counters. Canvas coordinates start in the middle with y
 * pointing up, while pixels start at the top left of a picture of 1080 by 1920, so canvas (x, y)
 * is pixel (540 + x, 960 - y). Small nested nodes count clicks, record or show their painting, or
 * throw on purpose.
 */
namespace Velmora.Tests;

public class NodeTests
{
    sealed class Pad : Node, IPressable
    {
        public int Clicks;

        public Pad() => TakesTaps = true;

        public void OnClick(Pointer pointer) => Clicks++;
    }

    [Fact]
    public void AnchorsPivotsTurnsAndParentsDecideThePlace()
    {
        using var driver = new StageDriver();
        var corner = new Node { Size = new(100, 40), Anchor = Anchors.TopRight, Pivot = Anchors.TopRight, Position = new(-10, -20) };
        var filling = new Node { Stretch = true, Margin = 50 };
        var panel = driver.Stage.Root.Add(new Node
        {
            Size = new(400, 600), Position = new(100, 50), Scale = 2, Children = [corner, filling],
        });

        // The panel's top right corner is (200, 300) from its middle; less (10, 20) that is (190,
        // 280), doubled by the scale and moved by (100, 50) to (480, 610).
        Assert.Equal(new Vector2(100 + 2 * 190, 50 + 2 * 280), corner.CanvasPosition);
        // A margin of 50 on both sides leaves 400 - 100 by 600 - 100, in the panel's own units.
        Assert.Equal(new Vector2(300, 500), filling.Size);

        panel.Rotation = 90;
        // A quarter turn against the clock takes (x, y) to (-y, x), so the offset (380, 560)
        // becomes (-560, 380).
        Assert.Equal(new Vector2(100 - 2 * 280, 50 + 2 * 190), Round(corner.CanvasPosition));

        // With the pivot at the top right, (-100, -40) is the opposite corner. It stays put only
        // if SetParent keeps turn and scale as well as position, so the panel's scale of 2 passes
        // to the node.
        var before = Round(corner.ToCanvas(new(-100, -40)));
        corner.SetParent(driver.Stage.Root);
        Assert.Equal(before, Round(corner.ToCanvas(new(-100, -40))));
        Assert.Equal(2, corner.Scale, 0.001f);

        corner.WorldPosition = new(0.5f, -0.5f);
        // One world unit is 960 canvas units, so .5 becomes 480.
        Assert.Equal(new Vector2(480, -480), Round(corner.CanvasPosition));
    }

    [Fact]
    public void AGreyPictureLosesItsColourAndNothingElse()
    {
        using var driver = new StageDriver();
        // A tenth of the canvas in each direction, which puts the middle at pixel (54, 96).
        driver.Stage.Resize(108, 192);
        driver.Stage.Root.Add(new Shape(1080, 1920, SKColors.Orange) { Gray = 1 });
        driver.Advance(0.2f);
        using var picture = SKBitmap.FromImage(driver.TakePicture());
        var color = picture.GetPixel(54, 96);
        // Equal channels alone would also be true of black, so the brightness is checked too.
        Assert.True(color.Red == color.Green && color.Green == color.Blue && color.Red > 100, $"{color}");
    }

    /// <summary>As for a language that is read from the right.</summary>
    [Fact]
    public void ThingsChangeSidesButPicturesKeepTheirFaces()
    {
        using var driver = new StageDriver();
        Pad pad = new() { Size = new(100), Position = new(-300, 300) }, swing = new() { X = -50 };
        Flag picture = new(false) { X = -300 }, arrow = new(true) { Position = new(-300, -300) };
        // The arrow differs from the picture in PointsAside, which lets it be mirrored along with
        // its place.
        driver.Stage.Root.Add(new Node
        {
            Stretch = true, ScaleX = -1, Children = [pad, picture, arrow, new Node { KeepsSides = true, Children = [swing] }],
        });

        driver.Tap(new Vector2(300, 300));
        // The pad at -300 is found at 300 under the mirrored parent, while KeepsSides cancels the
        // mirroring for the swing, which stays at -50.
        Assert.Equal((1, -50), (pad.Clicks, swing.CanvasPosition.X));
        using var shown = SKBitmap.FromImage(driver.TakePicture());
        SKColor At(float x, float y) => shown.GetPixel((int)(540 + x), (int)(960 - y));
        // Both flags now span 250 to 350. The picture still has red on its left; the arrow below
        // it is turned round and shows blue there.
        Assert.Equal((SKColors.Red, SKColors.Blue), (At(275, 0), At(325, 0)));
        Assert.Equal((SKColors.Blue, SKColors.Red), (At(275, -300), At(325, -300)));

        pad.SetParent(driver.Stage.Root);
        // The mirroring goes into the new position and leaves no negative scale or turn on the
        // pad.
        Assert.Equal((new Vector2(300, 300), Vector2.One, 0), (pad.Position, pad.ScaleXY, pad.Rotation));
    }

    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 1)]
    [InlineData(true, 8)]
    public void AStillSceneIsDrawnAnewWhenAPartMoves(bool waitsForRest, int frames)
    {
        using var driver = new StageDriver();
        var flag = new Flag(false) { X = -200 };
        var scene = driver.Stage.Root.Add(new Still { Size = new(600), WaitsForRest = waitsForRest, Children = [flag] });
        // At -200 the flag spans -250 to -150, red up to the middle and blue after it; 175 lies
        // outside it.
        Assert.Equal((SKColors.Red, SKColors.Blue, driver.Stage.Background), Colors(-225, -175, 175));
        flag.X = 200;
        Assert.Equal((driver.Stage.Background, SKColors.Red, SKColors.Blue), Colors(-175, 175, 225));
        scene.ScaleX = -1;
        // Mirroring the scene takes the flag from 200 back to -200 with its colours unswapped. A
        // picture kept from before would still show it on the right.
        Assert.Equal((SKColors.Red, SKColors.Blue, driver.Stage.Background), Colors(-225, -175, 175));

        (SKColor, SKColor, SKColor) Colors(int a, int b, int c)
        {
            // With 8 frames the check falls on a scene that has been at rest for seven pictures,
            // with 1 on the first picture after the change.
            for (var i = 1; i < frames; i++) driver.TakePicture().Dispose();
            using var shown = SKBitmap.FromImage(driver.TakePicture());
            return (shown.GetPixel(540 + a, 960), shown.GetPixel(540 + b, 960), shown.GetPixel(540 + c, 960));
        }
    }

    [Fact]
    public void APictureThatWasPreparedIsNotPaintedAgainWhenItIsShown()
    {
        using var driver = new StageDriver();
        driver.TakePicture().Dispose();
        // An array rather than a number, so that both Counted nodes share the count and, through
        // LookKey, the same look.
        var paintings = new int[1];
        driver.Stage.Root.Run(driver.Stage.PreparePictures(new Counted(paintings)));
        driver.AdvanceFrames(2);
        // Waits for the prepared painting to be finished before the second node is added, or that
        // node might have to paint for itself.
        Assert.True(SpinWait.SpinUntil(() => paintings[0] == 1, TimeSpan.FromSeconds(10)));
        driver.Stage.Root.Add(new Counted(paintings));
        driver.TakePicture().Dispose();
        Assert.Equal(1, paintings[0]);
    }

    sealed class Counted : Painted
    {
        readonly int[] paintings;

        public Counted(int[] paintings) => (this.paintings, Size) = (paintings, new(100));

        protected override object LookKey => paintings;

        /// <summary>
        /// Counted atomically, as the preparation may paint on another thread.
        /// </summary>
        protected override void Paint(SKCanvas canvas) => Interlocked.Increment(ref paintings[0]);
    }

    [Fact]
    public void WhatPopsUpAtTheSizeAtWhichItVanishedIsStillPaintedSharply()
    {
        using var driver = new StageDriver();
        var bubble = driver.Stage.Root.Add(new Measured());
        bubble.ShowAt(1, 0.2f, 0);
        bubble.Repaint();
        // Shown again at 0.2, the bubble has to be painted at the scale of its first painting;
        // painted at 0.2 it would be blurred once it had grown.
        bubble.ShowAt(0.2f);
        Assert.Equal(2, bubble.Scales.Count);
        Assert.Equal(bubble.Scales[0], bubble.Scales[1]);
    }

    [Fact]
    public void WhatSwellsIntoViewIsPaintedOnceUnlessItStaysLarger()
    {
        using var driver = new StageDriver();
        var popup = driver.Stage.Root.Add(new Measured());
        popup.ShowAt(1.01f, 1.03f, 0.99f, 1, 1, 1, 1, 1, 1);
        // Passing through 1.01, 1.03 and 0.99 causes no painting of its own: the single one is
        // made at 1, the size at which the popup settles.
        Assert.Equal([1], popup.Scales);
        popup.ShowAt(1.05f, 1.05f, 1.05f, 1.05f, 1.05f, 1.05f);
        // Six draws at 1.05 count as staying larger and cause one new painting at that scale.
        Assert.Equal([1, 1.05f], popup.Scales);
    }

    sealed class Measured : Painted
    {
        public Measured() => Size = new(100);

        public List<float> Scales { get; } = [];

        public void ShowAt(params float[] scales)
        {
            // Draws the stage once for each scale without moving time on. At 1080 by 1920 one
            // canvas unit is one pixel, so the matrix that Paint sees holds the scale of the
            // painting itself.
            using var surface = SKSurface.Create(new SKImageInfo(1080, 1920));
            foreach (var scale in scales)
            {
                Scale = scale;
                Stage.Current.Draw(surface.Canvas);
            }
        }

        protected override void Paint(SKCanvas canvas) => Scales.Add(canvas.TotalMatrix.ScaleX);
    }

    /// <summary>Red on the left, blue on the right.</summary>
    sealed class Flag : Painted
    {
        public Flag(bool pointsAside) => (PointsAside, Size) = (pointsAside, new(100));

        protected override bool PointsAside { get; }

        protected override void Paint(SKCanvas canvas)
        {
            using var paint = new SKPaint { Color = SKColors.Red };
            canvas.DrawRect(-50, -50, 50, 100, paint);
            paint.Color = SKColors.Blue;
            canvas.DrawRect(0, -50, 50, 100, paint);
        }
    }

    [Fact]
    public void TheTopmostNodeUnderTheFingerIsTapped()
    {
        using var driver = new StageDriver();
        Pad below = new() { Size = new(100) }, above = new() { Size = new(100) };
        driver.Stage.Root.Add(below);
        var group = driver.Stage.Root.Add(new Node { Children = [above] });

        driver.Tap(Vector2.Zero);
        below.SortOrder = 5; // lifted over everything, taps included
        driver.Tap(Vector2.Zero);
        below.SortOrder = null;
        group.BlocksTaps = false;
        driver.Tap(Vector2.Zero);
        // The first tap goes to above, which was added later. The second goes to the lifted below,
        // and the third reaches below again because the group lets taps through.
        Assert.Equal((2, 1), (below.Clicks, above.Clicks));

        group.BlocksTaps = true;
        group.Interactable = false; // swallowed
        driver.Tap(Vector2.Zero);
        Assert.Equal((2, 1), (below.Clicks, above.Clicks));
        // Tapping a node by reference throws when the tap would not reach it, here because the
        // group lies over it.
        Assert.Throws<DriverException>(() => driver.Tap(below));
    }

    [Fact]
    public void ADestroyedOrHiddenNodeStopsWhatItDoes()
    {
        using var driver = new StageDriver();
        var node = driver.Stage.Root.Add(new Node());
        var steps = 0;
        System.Collections.IEnumerator Count()
        {
            for (; ; steps++) yield return Wait.Seconds(0.1f);
        }
        node.Run(Count());
        node.MoveTo(100, 0, 1).SetEase(Ease.Linear);
        driver.Advance(0.5f);
        // The counter goes up after a wait has ended, and at half a second the fifth wait is still
        // running.
        Assert.Equal(4, steps);
        Assert.Equal(50, node.X, 0.5f);

        node.Destroy();
        driver.Advance(1);
        // Neither the routine nor the movement, which had half its way to go, outlives the node.
        Assert.Equal(4, steps);
        Assert.Equal(50, node.X, 0.5f);
    }

    [Fact]
    public void AFaultyNodeDoesNotStopTheOthers()
    {
        using var driver = new StageDriver();
        driver.Stage.Root.Add(new Faulty());
        driver.Stage.Root.Add(new Unpaintable { Size = new(10) });
        var moving = driver.Stage.Root.Add(new Node());
        moving.MoveTo(10, 0, 0.1f);
        driver.Advance(0.2f);
        Assert.Equal(10, moving.X);
        // Unpaintable fails when it is painted, so a picture has to be taken before the errors are
        // read.
        using var picture = driver.TakePicture();
        Assert.Contains(driver.Errors, line => line.StartsWith("Faulty: update"));
        // The update error may come again with later frames, but the failed painting must be
        // reported exactly once.
        Assert.Single(driver.Errors, line => line.StartsWith("Unpaintable: paint"));
    }

    [Fact]
    public void ACopyHasItsOwnPartsAndNobodyListens()
    {
        using var driver = new StageDriver();
        var mark = new Node { Name = "Mark" };
        var switched = 0;
        var original = driver.Stage.Root.Add(new Toggle
        {
            Size = new(100), X = -200, Mark = mark, Switched = _ => switched++, Children = [mark],
        });
        var copy = (Toggle)original.Clone();
        copy.X = 200;
        driver.Stage.Root.Add(copy);
        driver.Tap(new Vector2(200, 0));
        // The tap switches the copy alone, and switched stays 0 because the copy does not take
        // over the handler.
        Assert.Equal((false, true, 0), (original.IsOn, copy.IsOn, switched));
        // Mark has to point to the copy's own child; if it still pointed to the original's, the
        // tap would show the wrong mark.
        Assert.Same(copy.Children[0], copy.Mark);
        Assert.Equal((false, true), (mark.Active, copy.Mark!.Active));
    }

    sealed class Faulty : Node
    {
        protected override void OnUpdate() => throw new InvalidOperationException("broken on purpose");
    }

    sealed class Unpaintable : Painted
    {
        protected override void Paint(SKCanvas canvas) => throw new InvalidOperationException("broken on purpose");
    }

    /// <summary>
    /// Turns leave small float errors, so points are rounded to two decimals before they are
    /// compared for equality.
    /// </summary>
    static Vector2 Round(Vector2 point) => new(MathF.Round(point.X, 2), MathF.Round(point.Y, 2));
}
