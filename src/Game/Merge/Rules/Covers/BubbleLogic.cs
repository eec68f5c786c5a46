namespace Velmora.Game.Merge;

/// <summary>A thing on offer: coins or an advert free it; after five minutes, open board or not, it bursts into a coin.</summary>
public sealed class BubbleLogic : PropAttachmentLogic
{
    public const int Id = 1;
    public const string Placement = "MergeBubble";

    const int AdvertsADay = 5;

    static readonly TimeSpan Life = TimeSpan.FromMinutes(5), LastLook = TimeSpan.FromSeconds(1), AdvertRest = TimeSpan.FromMinutes(5);

    DateTime breakTime;

    public override CoverHold Hold => CoverHold.Silences;

    /// <summary>It doesn't burst while its advert runs.</summary>
    public bool TimePause { get; set; }

    public TimeSpan TimeLeft => breakTime - Dates.Now;

    /// <summary>It has neither burst nor been opened.</summary>
    public bool IsWhole => Prop.IsOnBoard && Prop.AttachmentLogic == this;

    /// <summary>In coins; 0: it isn't for sale.</summary>
    public int Price => Offer?.BubbleCostCoinNum ?? 0;

    public bool CanBreakByAds =>
        Offer is { CanBreakByAds: true } && Model.BubbleBreakNextAdsReadyTime.IfWithin(AdvertRest).HasPassed()
        && Model.ShowAdsGetBubbleTime < AdvertsADay && GameManager.Ads.CheckRewardedAdIsLoaded();

    static MergeModel Model => MergeModel.Instance;

    DRMergeGenerateBubble? Offer => Prop.Board.Tables.BubbleHolding(Prop.PropId);

    string TimeKey => $"BubbleBreakTime_{Prop.SerialId}";

    public void Burst()
    {
        if (IsWhole) End(() => Prop.Board.ReplaceProp(Prop, PropIds.FirstCoin));
    }

    /// <summary>False, and nothing is spent, where the coins don't reach or the bubble has gone.</summary>
    public bool Buy()
    {
        var price = Price;
        if (!IsWhole || price < 1 || !GameManager.PlayerData.UseItem(TotalItemData.Coin, price, isPlayCoinAudio: true)) return false;
        End(() => { });
        GameManager.Firebase.RecordMessageByEvent("Merge_Spend_Coin_For_Pop", ("num", price));
        return true;
    }

    public void EndAdvert(bool isEarned)
    {
        TimePause = false;
        if (!isEarned) return;
        Model.BubbleBreakNextAdsReadyTime = Dates.Now + AdvertRest;
        if (!IsWhole) return;
        Model.ShowAdsGetBubbleTime++;
        End(() => { });
        GameManager.Firebase.RecordMessageByEvent("Merge_Watch_Pop_Ads");
    }

    /// <summary>Its time isn't needed any more.</summary>
    public void Forget() => Stage.Current.Settings.Delete(TimeKey);

    protected internal override void Update()
    {
        if (!TimePause && Dates.Now > breakTime && Prop.MovementState == PropMovementState.Static) Burst();
    }

    protected override void OnInitialize()
    {
        var settings = Stage.Current.Settings;
        if (!StoredDate.TryRead(settings.GetString(TimeKey), out breakTime) || !breakTime.IfWithin(Life).IsSet())
        {
            breakTime = Dates.Now + Life;
            settings.SetString(TimeKey, StoredDate.Write(breakTime));
        }
        if (Dates.Now > breakTime) breakTime = Dates.Now + LastLook; // the player shall see it go
    }

    void End(Action then) => Prop.Board.Do(() =>
    {
        Forget();
        Open();
        then();
    });
}
