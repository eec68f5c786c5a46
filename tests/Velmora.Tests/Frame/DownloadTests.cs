/*
 * Checks the download manager: its events, order, retries, timeout and what it fetches ahead. The
 * stage driver is made before the constructor subscribes to the game's events, which collect in
 * news in the order they come. Outside.Downloads and Outside.Network stand for the world beyond
 * the game and can be slowed, broken or cut off. Downloads go on only when the driver advances the
 * time.
 */
namespace Velmora.Tests;

public sealed class DownloadTests : IDisposable
{
    readonly StageDriver game = new();
    readonly List<string> news = [];

    public DownloadTests()
    {
        GameManager.Event.Subscribe(DownloadStartEventArgs.EventId, (_, e) => news.Add("start " + ((DownloadStartEventArgs)e).DownloadKey));
        GameManager.Event.Subscribe(
            DownloadSuccessEventArgs.EventId, (_, e) => news.Add("done " + ((DownloadSuccessEventArgs)e).DownloadKey));
        // Failures are noted without a word before them, so tests compare the bare message.
        GameManager.Event.Subscribe(DownloadFailureEventArgs.EventId, (_, e) => news.Add(((DownloadFailureEventArgs)e).ErrorMessage));
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void ADownloadedAreaStays()
    {
        float percent = 0;
        GameManager.Event.Subscribe(DownloadUpdateEventArgs.EventId, (_, e) => percent = ((DownloadUpdateEventArgs)e).Percent);
        Assert.Equal((true, false), (AssetUtils.IsHaveAsset("DecorationArea_3"), AssetUtils.IsHaveAsset("DecorationArea_4")));
        var missing = Assert.Single(AssetUtils.GetNeedDownLoadAssetSize(["DecorationArea_3", "DecorationArea_4"]));
        long size = 0;
        GameManager.Download.GetDownloadSize("DecorationArea_4", bytes => size = bytes, null);
        // The size comes through a callback, which may need a frame to arrive.
        game.AdvanceFrames(1);
        Assert.Equal(("DecorationArea_4", size), (missing.Key, missing.Value));
        Assert.True(size > 0);

        GameManager.Download.AddDownload("DecorationArea_4");
        game.Advance(0.1f);
        Assert.InRange(percent, 0.3f, 0.9f);
        game.Advance(1);
        Assert.Equal(["start DecorationArea_4", "done DecorationArea_4"], news);
        Assert.True(AssetUtils.IsHaveAsset("DecorationArea_4"));

        // A second stage on the same data folder plays the game started anew, so the area must be
        // found on the disk.
        using var again = new StageDriver(new StageOptions { Now = new DateTime(2026, 5, 5), Data = game.Stage.DataFolder });
        Assert.True(AssetUtils.IsHaveAsset("DecorationArea_4"));
        // The second stage became the current one when it was made; the first has to be current
        // again before the test cleans up.
        game.Stage.MakeCurrent();
    }

    [Fact]
    public void TheNextAreaIsWantedOnceThisOneIsWhole()
    {
        var objects = GameManager.DataTable.CreateDataTable<DTDecorateItem>().ReadNow().GetDecorateItems(1);
        Assert.Equal(1, GameManager.Download.GetCurNeedDownloadAreaId());
        // Gives every object of the first area a chosen type, which makes that area whole.
        foreach (var item in objects) DecorationModel.Instance.Data.decorateIDTypeDic[item.ID] = 1;
        Assert.Equal(2, GameManager.Download.GetCurNeedDownloadAreaId());
    }

    [Fact]
    public void ThreeRunAtOnceTheMostWantedFirst()
    {
        string[] keys = ["DecorationArea_5", "DecorationArea_6", "DecorationArea_7", "DecorationArea_8", "DecorationArea_9"];
        // The last key has the higher priority, so it starts first although it was added last. The
        // others follow in the order they were added, and two are left waiting.
        foreach (var key in keys) GameManager.Download.AddDownload(key, "areas", key == keys[4] ? 1 : 0);
        game.Advance(0.1f);
        Assert.Equal(["start " + keys[4], "start " + keys[0], "start " + keys[1]], news);
        var last = GameManager.Download.GetDownloadInfos("areas")[^1];
        Assert.Same(last, GameManager.Download.GetDownloadInfo(last.SerialId));
        // The second removal finds nothing and answers false. That leaves four of the five for the
        // removal by tag.
        Assert.Equal((true, false), (GameManager.Download.RemoveDownload(last.SerialId), GameManager.Download.RemoveDownload(last.SerialId)));
        Assert.Equal(4, GameManager.Download.RemoveDownloads("areas"));
        game.Advance(2);
        // Still only the three starts: removed downloads, running or waiting, report nothing more.
        Assert.Equal(3, news.Count);
    }

    [Fact]
    public void AFailureTriesTheOtherAddressNextTime()
    {
        // Has to be there before InitFirebaseApp is called below.
        File.WriteAllText(Path.Combine(game.Stage.DataFolder, "remote-settings.json"), "{ \"If_Use_AdmobSDK\": false }");
        GameManager.Firebase.InitFirebaseApp();
        game.AdvanceFrames(2);
        var downloads = (LocalDownloads)Outside.Downloads;
        // Only the default address is broken, so the second try can succeed only by using another
        // one.
        downloads.BrokenAddress = DownloadUrlManager.DefaultDownloadUrl;

        GameManager.Download.AddDownload("DecorationArea_4");
        game.Advance(1);
        GameManager.Download.AddDownload("DecorationArea_4");
        game.Advance(1);
        Assert.Equal([$"{downloads.BrokenAddress} doesn't answer", "done DecorationArea_4"], news.Where(line => !line.StartsWith("start")));
    }

    [Fact]
    public void ADownloadThatStandsStillFails()
    {
        ((LocalDownloads)Outside.Downloads).Speed = 0;
        GameManager.Download.AddDownload("DecorationArea_4");
        // With a speed of 0 nothing arrives. After 29 seconds only the start has been told, and by
        // 31 the download has failed.
        game.Advance(29);
        Assert.Single(news);
        game.Advance(2);
        Assert.Equal("Timeout", news[^1]);
        Assert.False(GameManager.Download.IsDownloading("DecorationArea_4"));
    }

    [Theory]
    [InlineData(DeviceType.SurpLow, 1, "")]
    [InlineData(DeviceType.SurpLow, 20, "Area11_After Area16_After Area21_After")]
    [InlineData(
        DeviceType.High, 1, "Area11_After Area16_After Area21_After Area26_After Area31_After Area36_After Area41_After Area46_After")]
    public void StrongDevicesFetchFurtherAhead(DeviceType device, int area, string thumbnails)
    {
        SystemInfoManager.DeviceType = device;
        DecorationModel.Instance.SetDecorationAreaID(area);
        Outside.Network = new LocalNetwork { IsReachable = false };
        Fetch();
        // Without a network nothing may even be queued.
        Assert.Empty(GameManager.Download.GetDownloadInfos(""));

        Outside.Network = new LocalNetwork();
        Fetch();
        // The second round must not queue anything twice, as the whole list is compared below.
        Fetch();
        // The third area is there from the start, so the fourth is the first that a strong device
        // lacks.
        string[] areas = device == DeviceType.High ? ["DecorationArea_4"] : [];
        Assert.Equal(
            areas.Concat(thumbnails.Split(' ', StringSplitOptions.RemoveEmptyEntries)),
            GameManager.Download.GetDownloadInfos("").Select(task => task.DownloadKey));

        static void Fetch()
        {
            GameManager.Download.DownloadAreaByBackGround();
            GameManager.Download.DownloadDecorationAreaThumbnailByBackGround();
        }
    }
}
