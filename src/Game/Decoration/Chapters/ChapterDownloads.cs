namespace Velmora.Game.Decoration;

/// <summary>The area that the player has asked for in the chapter list: how far it has come, and a second try if it breaks off.</summary>
/// <param name="changed">Hears of an area whose download has news.</param>
public sealed class ChapterDownloads(Action<int> changed)
{
    const string Tag = "Foreground";
    const int Priority = 100;

    static readonly int[] Events = [DownloadUpdateEventArgs.EventId, DownloadSuccessEventArgs.EventId, DownloadFailureEventArgs.EventId];

    int askedArea;

    /// <summary>From 0 to 1.</summary>
    public float Progress { get; private set; }

    public bool IsFetching(int area) => area == askedArea && GameManager.Download.IsDownloading(DecorationModel.GetAreaNameById(area));

    public void Listen()
    {
        foreach (var id in Events) GameManager.Event.Subscribe(id, OnNews);
    }

    public void StopListening()
    {
        foreach (var id in Events) GameManager.Event.Unsubscribe(id, OnNews);
        askedArea = 0;
    }

    public void Fetch(int area)
    {
        if (!Outside.Network.IsReachable)
        {
            OfferRetry(area);
            return;
        }
        var (before, name) = (askedArea, DecorationModel.GetAreaNameById(area));
        (askedArea, Progress) = (area, 0);
        if (!GameManager.Download.IsDownloading(name)) GameManager.Download.AddDownload(name, Tag, Priority);
        changed(before);
        changed(area);
    }

    void OfferRetry(int area) => GameManager.UI.ShowUIForm("ConnectionLostPanel", userData: () => Fetch(area));

    void OnNews(object? sender, GameEventArgs args)
    {
        switch (args)
        {
            case DownloadUpdateEventArgs update when AreaOf(update.DownloadKey) == askedArea:
                Progress = update.Percent;
                changed(askedArea);
                break;
            case DownloadSuccessEventArgs success:
                changed(AreaOf(success.DownloadKey));
                break;
            case DownloadFailureEventArgs failure when AreaOf(failure.DownloadKey) == askedArea:
                changed(askedArea);
                OfferRetry(askedArea);
                break;
        }
    }

    /// <summary>-1 for what is no area.</summary>
    static int AreaOf(string key) =>
        Enumerable.Range(1, StoryProgress.LastArea).FirstOrDefault(area => DecorationModel.GetAreaNameById(area) == key, -1);
}
