using Velmora.Game.Map;

namespace Velmora.Game.Cards;

/// <summary>The card collection.</summary>
sealed class CardsFeature : Feature
{
    public override DeveloperSection DeveloperRows => new("Cards",
    [
        .. new[]
        {
            TotalItemData.CardPack1, TotalItemData.CardPack2, TotalItemData.CardPack3, TotalItemData.CardPack4, TotalItemData.CardPack5,
        }
            .Select((pack, i) => new DeveloperButton($"Card pack {i + 1}", () => OpenPack(pack))),
        new NumberChooser(set => $"Complete CardSet{set}", 1, 1, CompleteCardSet),
    ]);

    static void OpenPack(TotalItemData pack)
    {
        RewardManager.Instance.AddNeedGetReward(pack, 1);
        RewardManager.Instance.ShowNeedGetRewards(RewardPanelType.DefaultRewardPanel, true, () => { });
    }

    static void CompleteCardSet(int set)
    {
        var cards = CardModel.Instance;
        if (!cards.CardSetDict.TryGetValue(set, out var row))
        {
            Log.Warning($"There is no card set {set} in this season.");
            return;
        }
        cards.NewCardDict[set] = [.. row.CardDict.Keys];
        cards.CollectCardDict[set] = [.. row.CardDict.Keys];
        cards.SaveToLocal();
        GameManager.UI.GetUIForm<MapTopPanelManager>()?.cardSetEntrance?.Refresh();
    }
}
