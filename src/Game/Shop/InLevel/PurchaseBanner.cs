using Velmora.Game.LevelFlow;
using Velmora.Game.Puzzle;

namespace Velmora.Game.Shop;

/// <summary>
/// A small pack at the foot of an offer for coins: it brings what the offer sells, a continue or three of a helper, and more.
/// With each purchase in the same place it grows, up to its third stage.
/// </summary>
public sealed class PurchaseBanner : Node
{
    static readonly ProductNameType[] ContinuePacks =
        [ProductNameType.LevelContinueFavor1, ProductNameType.LevelContinueFavor2, ProductNameType.LevelContinueFavor3];

    static readonly ProductNameType[] PropPacks = [ProductNameType.PropFavor1, ProductNameType.PropFavor2, ProductNameType.PropFavor3];
    static readonly string[] Captions = ["Shop.Banner1", "Shop.Banner2", "Shop.Banner3"];

    readonly Ribbon caption;
    readonly ItemSlotFrame wanted;
    readonly PackageDisplayArea contents;

    public PurchaseBanner()
    {
        Size = new(940, 300);
        Children =
        [
            new GoodsTray(new(Width, 250), Skin.Pink) { Y = -25, TakesTaps = true },
            caption = new Ribbon(520, 90, Skin.Pink) { Y = 104, Tail = 44 },
            wanted = new ItemSlotFrame(140) { Position = new(-372, -40), Look = SlotLook.ToClaim },
            new Sprite("Sign[Plus]", 52, 52) { Position = new(-268, -40) },
            contents = new PackageDisplayArea(columns: 4, cell: 106) { Position = new(-30, -40) },
            BuyButton = new CommonBuyButton(256, 124) { Name = "BuyBanner", Position = new(316, -40) },
        ];
    }

    public CommonBuyButton BuyButton { get; }

    /// <summary>What the pack brings beyond its package.</summary>
    public static void Grant(ProductNameType pack, TotalItemType itemType)
    {
        if (itemType != TotalItemType.None) RewardManager.Instance.AddNeedGetReward(TotalItemData.FromInt((int)itemType), PropPack.Count);
        PurchaseModel.Instance.RecordProductByPos(itemType, pack);
        Report("LevelPurchase_Finish", pack, itemType);
    }

    /// <param name="itemType">The helper that is sold above; none for a continue.</param>
    /// <param name="bought">Closes the offer.</param>
    /// <param name="rewardsShown">Goes on with what the player came for.</param>
    public void Init(TotalItemType itemType, Action bought, Action rewardsShown)
    {
        var isContinue = itemType == TotalItemType.None;
        var stage = Math.Min(PurchaseModel.Instance.GetBuyProductCountByPos(itemType), Captions.Length - 1);
        var pack = (isContinue ? ContinuePacks : PropPacks)[stage];
        caption.Text = Captions[stage];
        (wanted.Item, wanted.Amount) = isContinue
            ? (LevelAttempt.Current.Time.IsTimeOver ? "Things[alarm-clock]" : "Shop[PlayOn]", "")
            : (TotalItemData.FromInt((int)itemType).PictureKey(), $"x{PropPack.Count}");
        contents.OnInit(Package.Of(pack));
        BuyButton.Tapped = () => Report("LevelPurchase_Start", pack, itemType);
        BuyButton.Init(ShopOrders.Banner(pack, itemType), () =>
        {
            bought();
            RewardManager.Instance.ShowNeedGetRewards(RewardPanelType.DefaultRewardPanel, true, rewardsShown);
        });
    }

    /// <summary>It stands where a level has its rack and its props.</summary>
    protected override void OnEnable()
    {
        GameManager.Ads.HideBanner(nameof(PurchaseBanner));
        GameManager.UI.GetUIForm<DavoZuzadPanel>()?.ShowBars(false);
    }

    protected override void OnDisable()
    {
        GameManager.Ads.ShowBanner(nameof(PurchaseBanner), false);
        GameManager.UI.GetUIForm<DavoZuzadPanel>()?.ShowBars(true);
    }

    static void Report(string name, ProductNameType pack, TotalItemType itemType) =>
        GameManager.Firebase.RecordMessageByEvent(name, ("Source", (int)itemType), ("PurchaseId", pack.ToString()));
}
