namespace Velmora.Game.Cards;

/// <summary>
/// The card collection. Packs from all over the game open into cards (<see cref="PackOpening"/>); nine make a set and fifteen sets
/// an album, which pay (<see cref="CardPrizes"/>); doubles turn into stars for the <see cref="CardStore"/>. Every
/// <see cref="CardSeason"/> begins with an empty <see cref="CardAlbum"/>.
/// </summary>
sealed class CardsFeature : Feature
{
    public override DeveloperSection DeveloperRows => new("Cards",
    [
        .. CardUtil.Packs.Select((pack, i) => new DeveloperButton($"Card pack {i + 1}", () => OpenPack(pack))),
        new DeveloperButton("Card stars +100", () => CardModel.Instance.ExtraStarNum += 100),
        new NumberChooser(set => $"Complete CardSet{set}", 1, 1, CompleteCardSet),
        new ScreenShake(),
    ]);

    public override IEnumerable<MapButtonForm> MakeEntrances() => [new CardSetEntrance()];

    public override void AddPictures() => CardPainters.Register();

    public override void AddForms(FormCatalog forms)
    {
        forms.AddNumbered<CardSetMainMenu>();
        forms.AddNumbered<CardSetBookMenu>();
        forms.AddNumbered<CardSetStorePanel>();
        forms.AddNumbered<CardSetRulesPanel>();
        forms.AddNumbered<CardSetStartPanel>();
        forms.AddNumbered<CardSetEndPanel>();
        forms.AddNumbered<CardSetLastRewardPanel>();
        forms.AddNumbered<ShowCardPanel>();
    }

    static void OpenPack(TotalItemData pack)
    {
        RewardManager.Instance.AddNeedGetReward(pack, 1);
        RewardManager.Instance.ShowNeedGetRewards(RewardPanelType.DefaultRewardPanel, true, () => { });
    }

    static void CompleteCardSet(int set)
    {
        if (!CardModel.Instance.CardSetDict.ContainsKey(set))
        {
            Log.Warning($"There is no card set {set} in this season.");
            return;
        }
        CardUtil.CompleteCardSet(set);
        GameManager.Event.Fire(null, CardChangeEventArgs.Create());
    }
}
