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
        Assert.InRange(drawnPixels, 1, allPixels * 0.8);
        Expect.Nothing(sparing.Zip(whole).Index()
            .Where(frame => frame.Item.First.Zip(frame.Item.Second).Any(shade => Math.Abs(shade.First - shade.Second) > Shades))
            .Select(frame => $"frame {frame.Index} differs"));
    }

    /// <summary>The map with its guide, a popup that comes and goes, and coins that fly.</summary>
    static (List<byte[]> Frames, long DrawnPixels) Film(bool drawsAll)
    {
        using var driver = new StageDriver();
        using var pixels = new SKBitmap(new SKImageInfo(Width, Height, SKColorType.Bgra8888, SKAlphaType.Premul));
        using var bands = new BandedPicture();
        var (frames, drawn) = (new List<byte[]>(), 0L);
        driver.Stage.Resize(Width, Height);
        GameManager.StartGame();
        driver.Advance(6);
        driver.Stepped += () =>
        {
            if (drawsAll) bands.Forget();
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
        return (frames, drawn);
    }
}
