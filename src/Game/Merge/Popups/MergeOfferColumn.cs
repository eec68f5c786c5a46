using Velmora.Game.Shop;

namespace Velmora.Game.Merge;

/// <summary>
/// One offer: what it holds and what it costs. Until it is the current one, its button is grey, and a padlock hangs on it. What is free
/// is taken at the left, what has a price at the right: the offers move up, and no price shall come under a finger that takes a gift.
/// </summary>
sealed class MergeOfferColumn : Card
{
    const float ButtonX = 256, PrizesX = 140;

    readonly MergeOffers offers;
    readonly CandyButton button;
    readonly Skin skin;
    readonly DelayButton padlock;
    readonly Puppet shackle;

    public MergeOfferColumn(MergeOffers offers, DRMergeOffer offer)
        : base(820, 256, offer.Id % MergeOffers.GroupSize == 0 ? Skin.Yellow : null)
    {
        (this.offers, Offer) = (offers, offer);
        Name = $"Offer{offer.Id}";
        var side = offer.ProductID == 0 ? -1 : 1;
        Slots = [.. offer.Rewards.Select(reward => Slot(reward, offer.Rewards.Count))];
        Children =
        [
            new Row { X = -side * PrizesX, Spacing = -26, Children = [.. Slots] },
            button = MakeButton(),
            padlock = new DelayButton
            {
                X = side * ButtonX, Size = new(270, 150), BtnAnimType = BtnAnimType.None, Clicked = Refuse,
                Children =
                [
                    shackle = new Puppet { Position = new(108, 76), Children = [new Sprite("Sign[Lock]", 96, 96)], Motions = Motions },
                ],
            },
        ];
        Lit = offers.Current == offer;
        (skin, padlock.Active, button.X) = (button.Skin, !Lit, side * ButtonX);
        if (!Lit) button.Skin = Skin.Grey;
    }

    public DRMergeOffer Offer { get; }

    public IReadOnlyList<ItemSlot> Slots { get; }

    static Dictionary<string, Motion> Motions => new() { ["shake_lock"] = Recipes.Call(), ["active_lock"] = Recipes.Unlock() };

    public void Unlock()
    {
        if (Lit) return;
        (Lit, padlock.TakesTaps) = (true, false);
        GameManager.Sound.PlayAudio(nameof(SoundType.SFX_goldenpass_presentlocked));
        button.Skin = skin;
        shackle.Play("active_lock", onComplete: () => padlock.Active = false);
    }

    static ItemSlot Slot(ItemData reward, int count)
    {
        var slot = new PromptItemSlot(count switch { 1 => 250, 2 => 230, _ => 184 });
        slot.OnInit(reward.type, reward.num);
        return slot;
    }

    CandyButton MakeButton()
    {
        if (Offer.ProductID == 0) return new(260, 136, Skin.Yellow, "Common.Free") { Clicked = TakeFree };
        var buy = new CommonBuyButton(260, 136) { Tapped = () => offers.RecordPressed(Offer) };
        buy.Init(offers.OrderFor(Offer), null, null);
        return buy;
    }

    void TakeFree()
    {
        if (offers.Current != Offer) return;
        offers.RecordPressed(Offer);
        offers.Take(Offer);
    }

    void Refuse()
    {
        shackle.Play("shake_lock");
        GameManager.UI.ShowWeakHint("Endless.Claim previous offer to unlock");
    }
}
