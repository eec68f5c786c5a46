/*
 * Asks the network for an advert and hangs a place in the venue once one is served. The place is
 * kept for later loads, and Dispose takes it down.
 */
namespace Velmora.Platform;

/// <summary>A banner that hangs in the game's venue from its load until it is disposed.</summary>
sealed class HouseBanner(HouseNetwork network, string unitId, bool refreshesItself) : IBannerView
{
    IBannerPlace? place;
    bool isDisposed;

    public event Action<AdvertValue>? Paid;

    public string ResponseId { get; private set; } = "";

    public string Adapter => network.Name;

    public bool IsVisible
    {
        get;
        set
        {
            field = value;
            place?.IsVisible = value;
        }
    } = true;

    public void Load(Action<string?> answer) => network.Serve(new(AdvertKind.Banner, unitId), (responseId, error) =>
    {
        network.Tell(() => answer(responseId == null ? error : null));
        // The banner may have been disposed during the wait or by the answer itself; a place hung
        // now would stay up.
        if (responseId == null || isDisposed) return;
        ResponseId = responseId;
        place ??= network.House.Venue.HangBanner(refreshesItself);
        // Passes on a visibility that was set before there was a place.
        place.IsVisible = IsVisible;
        network.Pay(AdvertKind.Banner, Paid);
    });

    public void Dispose()
    {
        isDisposed = true;
        place?.Dispose();
        place = null;
    }
}
