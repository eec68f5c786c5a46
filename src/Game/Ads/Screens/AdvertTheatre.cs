using Velmora.Game.Map;

namespace Velmora.Game.Ads;

/// <summary>
/// Where the house's adverts take place: on a puppet stage above all forms, and on a playbill along the foot of the screen.
/// </summary>
public sealed class AdvertTheatre : IAdvertVenue
{
    const string PurposesKey = "IABTCF_PurposeConsents", KnowsBannerKey = "KnowsBanner";

    // each has its own, or a banner between two plays would let the same play come twice running
    readonly Programme plays = new(Seed), playbills = new(Seed + 1);
    readonly List<BannerStrip> banners = [];

    /// <summary>To be asked where there is no map.</summary>
    IReadOnlyList<MapButtonForm>? entrances;

    public static AdvertTheatre Instance => Stage.Current.Single<AdvertTheatre>();

    /// <summary>For chance that leaves the game's own alone, and still repeats in a game that starts on a given date.</summary>
    public static int Seed => Dates.Now.GetHashCode();

    public string Purposes
    {
        get => Stage.Current.Settings.GetString(PurposesKey);
        set
        {
            Stage.Current.Settings.SetString(PurposesKey, value);
            GameManager.Task.AddSaveDataTask();
        }
    }

    /// <summary>A banner hangs, whether or not it is hidden just now.</summary>
    public bool HasBanner => banners.Count > 0;

    /// <summary>The player knows the banner, and it will hang again as soon as a network has answered.</summary>
    public static bool ExpectsBanner =>
        Stage.Current.Settings.GetInt(KnowsBannerKey) == 1 && Outside.Network.IsReachable && !GameManager.PlayerData.IsRemoveAds
            && GameManager.PlayerData.NowLevel >= AdsCommon.BannerNeedLevel;

    IReadOnlyList<MapButtonForm> Entrances =>
        MapTopPanelManager.Current?.Entrances ?? (entrances ??= [.. Features.All.SelectMany(feature => feature.MakeEntrances())]);

    /// <summary>The player may enter what the spot praises, and finds it as it says.</summary>
    public static bool IsOpen(Spot spot) => GameManager.PlayerData.NowLevel >= spot.Level && spot.Holds()
        && Instance.EntranceTo(spot) is { IsOnMap: true } entrance && (entrance.Active || MapTopPanelManager.Current == null);

    /// <summary>The game that people play has adverts; one that a test or a tool drives has none until it asks.</summary>
    public static void Open() => ((HouseAdverts)Outside.Adverts).IsOpen = true;

    /// <summary>About what the player has neither seen nor been told of for longest.</summary>
    public void Play(AdvertKind kind, Action closed)
    {
        var reminders = Spot.All
            .Where(spot => IsOpen(spot) && !IsInside(spot))
            .ToDictionary(spot => spot, spot => Visits.LastReminder(EntranceTo(spot)!));
        var next = NextSpot(plays, spot => reminders.TryGetValue(spot, out var last) && last == reminders.Values.Min());
        Visits.NoteAdvert(EntranceTo(next)!);
        Stage.Current.Root.Add(new Performance(next, kind, closed));
    }

    public IBannerPlace HangBanner(bool refreshesItself)
    {
        var banner = new BannerStrip(() => NextSpot(playbills, IsOpen), refreshesItself, takenDown: strip => banners.Remove(strip));
        banners.Add(banner);
        Stage.Current.Settings.SetInt(KnowsBannerKey, 1);
        GameManager.Task.AddSaveDataTask();
        return Stage.Current.Root.Add(banner, GameManager.UI.GetUIGroup(UIFormType.TopUI)!.SiblingIndex);
    }

    public void AskConsent(Action<bool> answer) => AdvertConsentPanel.Ask(answer);

    MapButtonForm? EntranceTo(Spot spot) => Entrances.FirstOrDefault(entrance => entrance.GetType().Name == spot.Entrance);

    /// <summary>A page of the same feature is open: its player needn't be told of it.</summary>
    bool IsInside(Spot spot)
    {
        var feature = EntranceTo(spot)?.GetType().Namespace;
        return GameManager.UI.GetAllLoadedUIForms().Any(form => form.ActiveInTree && form.GetType().Namespace == feature);
    }

    Spot NextSpot(Programme programme, Predicate<Spot> fits) =>
        programme.Next(Purposes.StartsWith('1') ? GameManager.PlayerData.NowLevel : null, fits);
}
