/*
 * Checks that pictures drawn in parts, baked ahead or kept for reuse look like those drawn in one
 * go. Most tests build a small stage, draw it in two ways or at two sizes, and compare the bytes.
 * Film plays one scene for the main comparison, once with just the changes drawn and once with
 * everything, and adds up the pixels drawn. The others look at single pixels, or at when the stage
 * dozes.
 */
using Velmora.Game.Map;

namespace Velmora.Tests;

public class BandedPictureTests
{
    const int Width = 135, Height = 240;

    /// <summary>Skia samples a stretched picture a shade otherwise where another part of it is asked for.</summary>
    const int Shades = 3;

    [Fact]
    public void DrawingOnlyWhatChangedShowsTheSameAsDrawingAll()
    {
        var (sparing, drawnPixels) = Film(drawsAll: false);
        var (whole, allPixels) = Film(drawsAll: true);
        // At least a fifth of the pixels must be saved, or the comparison would prove nothing
        // about drawing in parts.
        Assert.InRange(drawnPixels, 1, allPixels * 0.8);
        Expect.Nothing(sparing.Zip(whole).Index()
            .Where(frame => frame.Item.First.Zip(frame.Item.Second).Any(shade => Math.Abs(shade.First - shade.Second) > Shades))
            .Select(frame => $"frame {frame.Index} differs"));
    }

    [Fact]
    public void PicturesBakedAsideAreWholeWhenTheFrameIsPlayed()
    {
        using var banded = new SKBitmap(new SKImageInfo(540, 960, SKColorType.Bgra8888, SKAlphaType.Premul));
        using var straight = new SKBitmap(banded.Info);
        using var bands = new BandedPicture();
        using var canvas = new SKCanvas(straight);
        // Each way gets a stage of its own, so neither can use pictures that the other has baked.
        FirstFrame(stage => bands.Draw(stage, banded.Width, banded.Height, banded.GetPixels(), banded.RowBytes));
        FirstFrame(stage => stage.Draw(canvas));
        Assert.InRange(banded.Bytes.Zip(straight.Bytes).Average(shade => Math.Abs(shade.First - shade.Second)), 0, 0.05);

        static void FirstFrame(Action<Stage> draw)
        {
            using var driver = new StageDriver();
            driver.Stage.Resize(540, 960);
            driver.Stage.Root.Add(new Still { Size = new(1080, 1920), Children = [new Sprite("BG_1"), new Card(900, 1400)] });
            driver.Stage.Root.Add(new CandyButton(600, 200, Skin.Green, "Play"));
            draw(driver.Stage);
        }
    }

    [Theory]
    [InlineData("Background1")]
    [InlineData("Area11_Light_8")] // see-through
    public void ALargeFileIsUnpackedWhole(string name)
    {
        using var driver = new StageDriver();
        var file = AreaPictures.FileOf(name);
        using var whole = SKBitmap.Decode(driver.Stage.Assets.ReadBytes(file));
        using var drawn = new SKBitmap(whole.Info);
        // The canvas is closed before the pixels are read, so that the drawing is finished.
        using (var canvas = new SKCanvas(drawn)) Assert.True(PictureFiles.Current.Draw(canvas, file, whole.Info.Rect));
        var rows = whole.Bytes.Zip(drawn.Bytes, (first, second) => Math.Abs(first - second)).Chunk(whole.RowBytes);
        // Takes the worst row and not the whole picture's average, in which a missing band could
        // go unnoticed.
        Assert.InRange(rows.Max(row => row.Average()), 0, 1);
    }

    [Fact]
    public void AStillIsAsSharpInAWindowThatHasGrownAsInOneThatWasLarge()
    {
        // Both end at 270 by 480. One has first been drawn 54 wide, and if that small picture were
        // kept and stretched, the bytes would differ.
        Assert.Equal(Shown(firstWidth: 270), Shown(firstWidth: 54));

        static byte[] Shown(int firstWidth)
        {
            using var driver = new StageDriver();
            driver.Stage.Root.Add(new Still { Size = new(800, 800), Children = [new Shape(600, 600, SKColors.Red) { Radius = 200 }] });
            driver.Stage.Resize(firstWidth, firstWidth * 16 / 9);
            driver.TakePicture().Dispose();
            driver.Stage.Resize(270, 480);
            using var picture = driver.TakePicture();
            using var pixels = SKBitmap.FromImage(picture);
            return pixels.Bytes;
        }
    }

    [Fact]
    public void APictureThatIsTooLargeToKeepLosesNoEnd()
    {
        using var driver = new StageDriver();
        driver.Stage.Resize(Width, Height);
        // Reaches from 39,900 units left of the centre to 100 right of it. The middle pixel lies
        // near the right end, which would be lost if the picture were cut to a size that can be
        // kept.
        driver.Stage.Root.Add(new Shape(40_000, 200, SKColors.Red) { X = -19_900 });
        using var picture = driver.TakePicture();
        using var pixels = SKBitmap.FromImage(picture);
        Assert.Equal(SKColors.Red, pixels.GetPixel(Width / 2, Height / 2));
    }

    [Fact]
    public void OnlyAMapThatIsLeftAloneDozes()
    {
        using var driver = new StageDriver();
        GameManager.StartGame();
        driver.AdvanceUntil(() => GameManager.UI.HasUIForm(nameof(CommonGuideMenu)));
        // Eight seconds are enough for a map without a guide to doze, as the wait below shows, so
        // the open guide is what keeps it awake here.
        driver.Advance(8);
        Assert.False(driver.Stage.IsDozing);
        GameManager.UI.HideUIForm(nameof(CommonGuideMenu));
        driver.AdvanceUntil(() => driver.Stage.IsDozing, limit: 8);
        // A touch wakes the stage, and the quiet time starts again from there.
        driver.Stage.Input.Press(new(0, 600));
        driver.Stage.Input.Release(new(0, 600));
        driver.Advance(0.1f);
        Assert.False(driver.Stage.IsDozing);
        driver.AdvanceUntil(() => driver.Stage.IsDozing, limit: 8);
        // An open panel wakes it too, and keeps it awake for as long as it is open.
        GameManager.UI.ShowUIForm(nameof(LifeShopPanel));
        driver.Advance(0.1f);
        Assert.False(driver.Stage.IsDozing);
        driver.Advance(8);
        Assert.False(driver.Stage.IsDozing);
    }

    [Fact]
    public void ATailFadesEvenly()
    {
        using var driver = new StageDriver();
        driver.Stage.Resize(540, 960);
        FlyWithTail(driver, driver.Stage.Root.Add(new Node { X = -500 }));
        driver.Advance(0.3f);
        using var picture = driver.TakePicture();
        using var pixels = SKBitmap.FromImage(picture);
        // One row of red values through the middle, where the node flies from left to right. The
        // head is the brightest point.
        var row = Enumerable.Range(0, pixels.Width).Select(x => (int)pixels.GetPixel(x, pixels.Height / 2).Red).ToList();
        var head = row.IndexOf(row.Max());
        Assert.InRange(row[head], 150, 255);
        // From the tail's end to the head no pixel may be darker than the one before it, so gaps
        // and steps back in the tail show up.
        Assert.DoesNotContain(row.Take(head).Zip(row.Skip(1)), pair => pair.First > pair.Second);
    }

    static void FlyWithTail(StageDriver driver, Node node)
    {
        driver.Stage.Root.Add(new Trail(node, 60, SKColors.Red) { SortOrder = int.MaxValue });
        node.MoveTo(new(500, 0), 0.5f);
    }

    /// <summary>The map with its guide, a popup that comes and goes, coins that fly, and a box that changes without moving.</summary>
    static (List<byte[]> Frames, long DrawnPixels) Film(bool drawsAll)
    {
        using var driver = new StageDriver();
        using var pixels = new SKBitmap(new SKImageInfo(Width, Height, SKColorType.Bgra8888, SKAlphaType.Premul));
        using var bands = new BandedPicture();
        var (frames, drawn) = (new List<byte[]>(), 0L);
        driver.Stage.Resize(Width, Height);
        GameManager.StartGame();
        driver.Advance(6);
        // Added after six seconds, so the start of the game isn't filmed.
        driver.Stepped += () =>
        {
            // Forgetting the last picture makes the next Draw paint everything.
            if (drawsAll) bands.Forget();
            // Drawn at every step, though only each fifth is kept: the bands change the same
            // pixels again and again, so a mistake in one step stays visible in later ones.
            bands.Draw(driver.Stage, Width, Height, pixels.GetPixels(), pixels.RowBytes);
            drawn += bands.Changed.Sum(part => part.Width * part.Height);
            if (driver.Stage.Clock.Frame % 5 == 0) frames.Add(pixels.Bytes);
        };
        driver.Advance(1);
        GameManager.UI.ShowUIForm(nameof(LifeShopPanel));
        driver.Advance(1);
        GameManager.UI.HideUIForm(nameof(LifeShopPanel));
        RewardManager.Instance.AddNeedGetReward(TotalItemData.Coin, 50);
        RewardManager.Instance.ShowNeedGetRewards(RewardPanelType.None, true, () => { });
        driver.Advance(3);
        var still = driver.Stage.Root.Add(new Shape(600, 600, SKColors.Red) { SortOrder = int.MaxValue });
        var clip = new Clip { Size = new(200, 200), SortOrder = int.MaxValue };
        // The order matters: the shape turns half transparent, then blue, is cut by the clip,
        // comes out again, flies, and is destroyed 0.2 seconds into a flight of 0.5. Each change
        // must repaint what it uncovers as well as what it covers.
        Action[] changes =
        [
            () => driver.Stage.Root.Add(clip), () => still.Alpha = 0.5f, () => still.Tint = SKColors.Blue,
            () => clip.Add(still).SortOrder = null, () => driver.Stage.Root.Add(still).SortOrder = int.MaxValue,
            () => FlyWithTail(driver, still), still.Destroy,
        ];
        foreach (var change in changes)
        {
            change();
            driver.Advance(0.2f);
        }
        return (frames, drawn);
    }
}
