using Velmora.Game.Cards;

namespace Velmora.Tests;

/// <summary>A player who has just reached the collection, in the season of snow.</summary>
public abstract class CardGame : MapGame
{
    protected CardGame() : base(Constant.GameConfig.UnlockCardSetLevel)
    {
        GoTo(new(2026, 12, 10, 10, 0, 0));
        Cards.ResetData();
        Driver.Advance(2); // the other entrances find their places on the new date
    }

    protected static CardModel Cards => CardModel.Instance;

    protected static CardSet Set(int id) => Cards.CardSetDict[id];

    protected static CardInfo Card(int id) => Set(id / CardInfo.IdsPerSet).CardDict[id];

    protected static void OwnAllBut(params int[] missing) => Cards.CollectCardDict =
        Cards.CardSetDict.ToDictionary(set => set.Key, set => set.Value.CardDict.Keys.Except(missing).ToHashSet());

    protected static void ForgetCards() => (Cards.CollectCardDict, Cards.NewCardDict, Cards.ExtraStarNum) = ([], [], 0);

    protected static T? Form<T>() where T : UIForm => GameManager.UI.GetUIForm(CardForms.Name<T>()) as T;

    /// <summary>What a game that is killed now would find.</summary>
    protected static CardData Saved => Cards.GetLocalModel();

    protected void GoTo(DateTime time) => Driver.Stage.Clock.Skip(time - Driver.Stage.Clock.Now);

    protected void Open<T>(object? userData = null) where T : UIForm
    {
        CardForms.Show<T>(userData);
        Driver.Advance(1);
    }
}
