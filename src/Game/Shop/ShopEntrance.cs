namespace Velmora.Game.Shop;

/// <summary>An offer's button on the map. A purchase may bring it or take it away at any time.</summary>
public abstract class ShopEntrance : EntranceUIForm
{
    protected ShopEntrance(string title, string goods, StickerCut cut, Skin skin) : base(title, "", skin) => ShowGoods(goods, cut, skin);

    public override EntranceRank Rank => EntranceRank.Sale;

    protected override CommonEventType[] CommonNews => [CommonEventType.IsRemovePopupAds, CommonEventType.RefreshPiggyBank];

    public sealed override void Refresh()
    {
        Active = IsOnMap;
        if (Active) ShowOffer();
    }

    /// <summary>Only asked while it is on the map.</summary>
    protected abstract void ShowOffer();

    /// <summary>While steps of the map wait, a pack would come between them.</summary>
    protected static void OpenPack(string form)
    {
        if (GameManager.Process.Count == 0) GameManager.UI.ShowUIForm(form);
    }

    protected void Hide() => Active = false;
}
