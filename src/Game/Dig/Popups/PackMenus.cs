using Velmora.Game.LevelFlow;
using Velmora.Game.Shop;

namespace Velmora.Game.Dig;

/// <summary>A popup that sells the temple pack.</summary>
public abstract class TemplePackMenu(string title, int temple, float height) : TemplePopup(title, temple, height)
{
    const ProductNameType Product = ProductNameType.Temple_Package;

    protected static IReadOnlyList<ItemData> Goods => Package.Of(Product);

    protected abstract CommonBuyButton BuyButton { get; }

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        BuyButton.Init(Product, OnBought);
        base.OnInit(group, completeAction, userData);
    }

    void OnBought()
    {
        HideSelf();
        RewardManager.Instance.ShowNeedGetRewards(RewardPanelType.DefaultRewardPanel, autoGetReward: false, () =>
        {
            PickaxeNumChangeEventArgs.Fire();
            GameManager.Firebase.RecordMessageByEvent("LostTemple_Pickaxes_Purchase");
        });
    }
}

/// <summary>
/// The temple pack. Who still digs when the time is up may buy it too, and is told what it is good for then. It may come just when
/// the digging begins: its price lies above the pit.
/// </summary>
public sealed class HiddenTempleGiftPackMenu : TemplePackMenu
{
    readonly RichTextLocalize words;

    public HiddenTempleGiftPackMenu() : base("Dig.Pack", TemplePlan.Elephant, height: 1200)
    {
        Window.Y = 150;
        foreach (var (i, item) in Goods.Index())
            AddExhibit(item.type.PictureKey(item.num), (i - (Goods.Count - 1) / 2f) * 320).SetItemText(item.num, item.type);
        AddClock();
        BuyButton = Window.Add(new CommonBuyButton(540, 180) { Anchor = Anchors.Top, Y = -808 });
        words = AddWords("Dig.PackText");
        words.Y = -1002;
    }

    protected override CommonBuyButton BuyButton { get; }

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        words.SetTerm("Dig.PackText");
        base.OnInit(group, completeAction, userData);
    }

    protected override void OnTimeUp()
    {
        base.OnTimeUp();
        words.SetTerm("Dig.PackLate");
    }
}

/// <summary>The pickaxes have run out: a level earns more, and so does the pack.</summary>
public sealed class HiddenTempleAccessMenu : TemplePackMenu
{
    public HiddenTempleAccessMenu() : base("Dig.NoPickaxes", TemplePlan.Parrot, height: 1520)
    {
        AddExhibit("ThingsLarge[pick]").Text = "x0";
        AddWords("Dig.Rule1").Y = -760;
        AddButton("BeatLevel", "Common.Play", LevelPlayMenu.Open).Y = -945;
        var pack = Window.Add(new Card(770, 250, Skin.Yellow) { Anchor = Anchors.Top, Y = -1230 });
        foreach (var (i, item) in Goods.Index()) pack.Add(new PromptItemSlot(180) { X = -275 + i * 180 }).OnInit(item.type, item.num);
        BuyButton = pack.Add(new CommonBuyButton(310, 140) { X = 200, Skin = Skin.Yellow });
    }

    protected override CommonBuyButton BuyButton { get; }
}
