namespace Velmora.Platform;

/// <summary>Nobody advertises in this game: there is nothing to load, unless somebody tries what an advert would do.</summary>
public sealed class LocalAdverts(GameHost host) : IAdverts
{
    /// <summary>For trials: how each advert goes that is loaded from now on.</summary>
    public AdvertMoment[]? Course { get; set; }

    public AdvertRevenue? Revenue { get; set; }

    public void Start(Action ready) => host.Post(ready);

    public void Load(AdvertKind kind, string unitId, Action<IAdvert?> answer)
    {
        var advert = Course == null ? null : new Advert(host, Course, Revenue);
        host.Post(() => answer(advert));
    }

    sealed class Advert(GameHost host, AdvertMoment[] course, AdvertRevenue? revenue) : IAdvert
    {
        public AdvertRevenue? Revenue => revenue;

        public void Show(Action<AdvertMoment> happened)
        {
            foreach (var moment in course) host.Post(() => happened(moment));
        }

        public void Dispose() { }
    }
}
