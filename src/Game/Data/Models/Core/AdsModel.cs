namespace Velmora.Game.Data;

public sealed class AdsModelData
{
    public bool IsRemoveAds;
    public bool IsUseMytarget;

    /// <summary>In universal time; unset until the entrance is first asked for.</summary>
    public DateTime EndShowRemoveAdsIconDateTime;
}

/// <summary>Whether adverts were bought off, and how long the map offers it.</summary>
public sealed class AdsModel : BaseModel<AdsModel, AdsModelData>
{
    static readonly TimeSpan offerTime = TimeSpan.FromDays(3);

    /// <summary>Local time at which the map's offer to remove the adverts ends.</summary>
    public DateTime EndDateTime
    {
        get
        {
            var (end, latest) = (Data.EndShowRemoveAdsIconDateTime, Stage.Current.Clock.UtcNow + offerTime);
            Change(ref Data.EndShowRemoveAdsIconDateTime, end == default ? latest : end.AtMost(latest));
            return Stage.Current.Clock.ToLocal(Data.EndShowRemoveAdsIconDateTime);
        }
    }

    /// <summary>The piggy bank takes the place of that offer.</summary>
    public bool IsCanShowPiggyBank => Data.IsRemoveAds || EndDateTime.HasPassed();

    public void SetRemoveAds(bool value) => Change(ref Data.IsRemoveAds, value);

    public void SetUseMytarget(bool value) => Change(ref Data.IsUseMytarget, value);
}
