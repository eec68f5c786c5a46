/*
 * Plays one long journey from the level before cards unlock, through a full album and its prizes,
 * to the welcome of the next season. Every stage needs what the one before it left: the win opens
 * the season, the packs fill the album, and the full album yields the set rewards and the final
 * chest. Meet and Leave then move the clock from date to date, so their dates must ascend.
 */
using Velmora.Game.Cards;

namespace Velmora.Tests;

public sealed class CardTour() : Tour(new(2026, 12, 10, 10, 0, 0), Constant.GameConfig.UnlockCardSetLevel - 1)
{
    static CardModel Cards => CardModel.Instance;

    [Fact]
    public void FromTheWelcomePackToAFullAlbumAndTheNextSeason()
    {
        WinAndGoHome();
        Meet(CardForms.Name<CardSetStartPanel>());
        FollowTheWelcome();
        Tap("Rules", wait: 1);
        See("rules");
        Driver.Tap(Vector2.Zero);
        Driver.Advance(1);
        Tap("CloseAlbum");
        game.ComeToRest();

        foreach (var pack in CardUtil.Packs)
        {
            RewardManager.Instance.AddNeedGetReward(pack, 1);
            RewardManager.Instance.ShowNeedGetRewards(RewardPanelType.DefaultRewardPanel, autoGetReward: false, null);
            Receive("pack", wait: 1.5f);
        }
        // The welcome pack counts as well, so six is one more than the packs handed out in the
        // loop.
        Assert.Equal(6, LevelGame.Reports("Card_Package_Open"));
        while (CardUtil.TotalCollectNum < Cards.TotalCardNum) CardUtil.OpenCardPack(5);

        // Adds the price of the coin pack, so that the purchase below can't fail for lack of
        // coins.
        Player.AddItemNum(TotalItemData.Coin, CardStore.CoinNum);
        Enter<CardSetEntrance>();
        Tap("Store", wait: 1);
        See("store");
        Tap("BuyChest1");
        Receive("star-chest");
        Tap("BuyPack");
        Receive("days-pack", wait: 1);
        Assert.False(Cards.CanUseCoinForPack);
        Driver.Escape();
        Driver.Advance(1);
        See("full-album");

        Tap("Set1");
        Receive("first-set");
        Tap("Card105", wait: 1);
        See("lifted");
        Driver.Tap(Vector2.Zero);
        Driver.Advance(1);
        // The first set was claimed by hand. Each further page brings its reward, which must be
        // collected before the next turn; the loop ends when every set is claimed.
        while (Cards.CompletedCardSets.Count < Cards.CardSetDict.Count)
        {
            Tap("Right");
            Driver.AdvanceUntil(() => RewardManager.Instance.IsShowing);
            Collect();
        }
        See("last-page");
        Tap("CloseBook");
        Receive("final-chest");
        Assert.True(Cards.CompletedAll);

        // The four dates are the last day, the end, the preview and the start. The first two share
        // one form type, and so do the last two.
        Leave<CardSetEndPanel>(on: new(2027, 1, 15, 18, 0, 0));
        Leave<CardSetEndPanel>(on: new(2027, 1, 19, 10, 0, 0));
        Leave<CardSetStartPanel>(on: new(2027, 1, 23, 4, 0, 0));
        Meet<CardSetStartPanel>(on: new(2027, 1, 25, 10, 0, 0));
        FollowTheWelcome();
        Assert.Equal(AlbumTheme.SunnyVoyage, CardAlbum.Current.Theme);
        // At most six cards: the new album holds only its welcome pack, and nothing of the full
        // one.
        Assert.InRange(CardUtil.TotalCollectNum, 1, 6);
    }

    void FollowTheWelcome()
    {
        Tap("SeasonButton");
        Receive("welcome", wait: 2);
        Meet(nameof(CardSetGuideMenu));
        FollowGuideTo<CardSetEntrance>();
        See("new-album");
    }

    void Meet<T>(DateTime on) where T : UIForm
    {
        // Skips the difference between now and the wanted date, then arrives on the map afresh so
        // that the popups due on that date come up. Others are passed until a T is active.
        Driver.Stage.Clock.Skip(on - Dates.Now);
        Driver.Advance(2);
        game.ComeToRest();
        Arrive();
        game.PassPopups(() => GameManager.UI.GetAllLoadedUIForms().Any(form => form is T { ActiveInTree: true }));
        Driver.Advance(1);
        See(typeof(T).Name);
    }

    void Leave<T>(DateTime on) where T : UIForm
    {
        Meet<T>(on);
        Tap("SeasonButton");
        game.ComeToRest();
    }
}
