namespace Velmora.Game.Decoration;

/// <summary>The areas on their way while the chapter list is open, and a second try if the one that the player asked for breaks off.</summary>
/// <param name="changed">Hears of an area whose download has news.</param>
public sealed class ChapterDownloads(Action<int> changed)
{
    const string Tag = "Foreground";
    const int Priority = 100;

    static readonly int[] Events = [DownloadUpdateEventArgs.EventId, DownloadSuccessEventArgs.EventId, DownloadFailureEventArgs.EventId];

    int askedArea;

    /// <summary>How far it has come, from 0 to 1; null for an area that isn't on its way.</summary>
    public static float? ProgressOf(int area) => GameManager.Download.ProgressOf(DecorationModel.GetAreaNameById(area));

    public void Listen()
    {
        foreach (var id in Events) GameManager.Event.Subscribe(id, OnNews);
    }

    public void StopListening()
    {
        foreach (var id in Events) GameManager.Event.Unsubscribe(id, OnNews);
    }

    public void Fetch(int area)
    {
        if (!Outside.Network.IsReachable)
        {
            OfferRetry(area);
            return;
        }
        askedArea = area;
        var name = DecorationModel.GetAreaNameById(area);
        if (!GameManager.Download.IsDownloading(name)) GameManager.Download.AddDownload(name, Tag, Priority);
        changed(area);
    }

    void OfferRetry(int area) => GameManager.UI.ShowUIForm("ConnectionLostPanel", userData: () => Fetch(area));

    void OnNews(object? sender, GameEventArgs args)
    {
        switch (args)
        {
            case DownloadUpdateEventArgs update:
                changed(AreaOf(update.DownloadKey));
                break;
            case DownloadSuccessEventArgs success:
                changed(AreaOf(success.DownloadKey));
                break;
            case DownloadFailureEventArgs failure:
                var failed = AreaOf(failure.DownloadKey);
                changed(failed);
                if (failed == askedArea) OfferRetry(failed);
                break;
        }
    }

    /// <summary>-1 for what is no area.</summary>
    static int AreaOf(string key) =>
        Enumerable.Range(1, StoryProgress.LastArea).FirstOrDefault(area => DecorationModel.GetAreaNameById(area) == key, -1);
}
