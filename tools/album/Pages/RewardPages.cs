/*
 * Stages reward scenes for the album, each as a page whose delegate sets the scene. Many pages go
 * through Give, which reaches the map, queues the first prizes of one shared list and has
 * RewardManager show them in the chosen panel. The program then lets the page's Seconds pass and
 * takes the picture, so the same scene with different Seconds can show a chest closed and then
 * open. BreakEgg adds a tap after Give, while ShowFigures lays bare figures on a sheet without
 * going to the map.
 */
using static Velmora.Game.Data.TotalItemData;

namespace Velmora.Album.Pages;

/// <summary>Prizes: in their panels, and on their way home.</summary>
public sealed class RewardPages : AlbumPages
{
    /// <summary>
    /// The order matters, since Give takes prizes from the front and TaskReward picks them by
    /// index. Three kinds are Coin, Star and Prop_Back; twelve end with CardPack3; fourteen are the
    /// whole list. Inserting or moving an entry changes what many pages show.
    /// </summary>
    static readonly ItemData[] Prizes =
    [
        new(Coin, 250), new(Star, 3), new(Prop_Back, 2), new(InfiniteLifeTime, 30), new(Prop_Absorb, 1), new(FireworkBoost, 3),
        new(Life, 5),
        new(Prop_ChangePos, 1), new(Prop_Grab, 2), new(InfiniteMagnifierBoost, 90), new(Pickaxe, 4), new(CardPack3, 1), new(RemoveAds, 1),
        new(Pk, 6),
    ];

    /// <summary>
    /// Each read builds new Page objects, but a scene runs only when its delegate is called.
    /// Seconds counts from the end of that delegate, so time that passes inside it, as in BreakEgg,
    /// comes on top.
    /// </summary>
    public override IEnumerable<Page> Pages =>
    [
        new("reward-one", driver => Give(driver, RewardPanelType.DefaultRewardPanel, 1)),
        new("reward-three", driver => Give(driver, RewardPanelType.DefaultRewardPanel, 3)) { Seconds = 1.5f },
        new("reward-twelve", driver => Give(driver, RewardPanelType.DefaultRewardPanel, 12)) { Seconds = 3.5f },
        new("reward-arc", driver => Give(driver, RewardPanelType.DefaultRewardPanel, 14)) { Seconds = 4 },
        new("reward-homecoming", driver => Give(driver, RewardPanelType.None, 2, isAuto: true)) { Seconds = 0.95f },
        new("reward-chest-closed", driver => Give(driver, RewardPanelType.ChestRewardPanel, 3)) { Seconds = 0.45f },
        new("reward-chest", driver => Give(driver, RewardPanelType.ChestRewardPanel, 3)) { Seconds = 2 },
        new("reward-chest-twelve", driver => Give(driver, RewardPanelType.ChestRewardPanel, 12)) { Seconds = 3 },
        new("reward-flight", driver =>
        {
            MapPages.ReachAt(driver, level: 128);
            // CardPack3 is left out before twelve are taken, so RemoveAds moves up to the twelfth
            // place and only Pk stays behind. Filtering after Take would leave eleven.
            RewardManager.Instance.AddNeedGetReward(Prizes.Where(prize => prize.type != CardPack3).Take(12));
            RewardManager.Instance.ShowNeedGetRewards(RewardPanelType.ChestRewardPanel, autoGetReward: true, null);
        }) { Seconds = 2.9f },
        new("reward-background", driver =>
        {
            MapPages.ReachAt(driver);
            // Types and amounts are two lists matched by position: 1 of the Item_BgID item and 3
            // of Gasoline. Neither is in Prizes, so Give can't set up this scene.
            RewardManager.Instance.AddNeedGetReward([new(7, 0, (int)TotalItemType.Item_BgID), Gasoline], [1, 3]);
            RewardManager.Instance.ShowNeedGetRewards(RewardPanelType.DefaultRewardPanel, autoGetReward: false, null);
        }),
        new("reward-gift-closed", driver => Give(driver, RewardPanelType.GiftRewardPanel, 2)) { Seconds = 0.92f },
        new("reward-gift", driver => Give(driver, RewardPanelType.GiftRewardPanel, 2)) { Seconds = 2.5f },
        new("reward-piggy-whole", driver => Give(driver, RewardPanelType.RoyalChestRewardPanel, 1)) { Seconds = 0.95f },
        new("reward-piggy", driver => Give(driver, RewardPanelType.RoyalChestRewardPanel, 1)) { Seconds = 3 },
        new("reward-parcel", driver => Give(driver, RewardPanelType.NewPlayerPackageRewardPanel, 6)) { Seconds = 1.6f },
        new("reward-area-closed", driver => Give(driver, RewardPanelType.DecorationChestRewardPanel, 4)) { Seconds = 1.4f },
        new("reward-area", driver => Give(driver, RewardPanelType.DecorationChestRewardPanel, 4)) { Seconds = 3.2f },
        new("reward-beanstalk-closed", driver => Give(driver, RewardPanelType.ClimbBeanstalkChestRewardPanel, 3)) { Seconds = 0.95f },
        new("reward-egg-hammer", driver => BreakEgg(driver, 1)) { Seconds = 0.52f },
        new("reward-egg", driver => BreakEgg(driver, 2)) { Seconds = 1.8f },
        new("reward-crate", driver => Give(driver, RewardPanelType.HarvestKitchenChestRewardPanel, 4)) { Seconds = 2.2f },
        new("reward-dish", driver => Give(driver, RewardPanelType.HarvestKitchenNewDishRewardPanel, 4, created: () =>
            ((HarvestKitchenNewDishRewardPanel)Panel).SetDish("Things[shallow-pan-of-food]", "Paella"))) { Seconds = 2.2f },
        new("reward-jackpot", driver => Give(driver, RewardPanelType.JackpotRewardPanel, 6)) { Seconds = 2.4f },
        new("reward-league-cup", driver => Give(driver, RewardPanelType.PersonRankRewardPanel, 3)) { Seconds = 2 },
        new("reward-league-chest", driver => Give(driver, RewardPanelType.PersonRankRewardPanel2, 3)) { Seconds = 2 },
        new("reward-task-chest", driver => Give(driver, RewardPanelType.MapTaskChestRewardPanel, 2)) { Seconds = 2 },
        new("reward-pinata-whole", driver => Give(driver, RewardPanelType.PinataRewardPanel, 4)) { Seconds = 0.5f },
        new("reward-pinata", driver => Give(driver, RewardPanelType.PinataRewardPanel, 4)) { Seconds = 1.9f },
        new("reward-spare-flights", driver =>
        {
            MapPages.ReachAt(driver);
            var page = driver.Stage.Root.Add(new RewardMenu());
            // Index numbers the two rewards 0 and 1, which puts them at -170 and 170, either side
            // of the middle. They are driven by hand, without RewardManager: added to the menu,
            // then OnInit, then OnShow.
            foreach (var (i, reward) in ((FlyReward[])[new IncreaseLifeLimitFlyReward(), new RoyalPassTeamFlyReward()]).Index())
            {
                page.Add(reward).X = 340 * i - 170;
                reward.OnInit(Prop_Back, 3, rewardTypeCount: 2, autoGetReward: true);
                reward.OnShow();
            }
        }),
        new("reward-figures", ShowFigures),
    ];

    static void ShowFigures(StageDriver driver)
    {
        // MapPages.ReachAt isn't called for this page, so it loads the texts itself before it
        // builds a figure.
        LoadTexts(driver);
        driver.Stage.Root.Add(new Node
        {
            Stretch = true,
            Children =
            [
                new FestiveSky(),
                .. Row(700, 340, [1, 2, 3], Crate), .. Row(380, 340, [4, 5], Crate),
                .. Row(-20, 340, [0, 1, 2], kind => new EggFigure { Kind = kind, Scale = 0.6f }),
                .. Row(-400, 200, [1, 2, 3, 4], TaskReward),
                .. Row(-620, 100, [.. Enumerable.Range(0, 10)], frame => new Sprite($"RewardCoin[{frame}]")),
            ],
        });
    }

    /// <summary>
    /// Looked up anew at each use, so read it inside a created callback, once RewardManager has its
    /// panel. Callers cast it to the class that goes with the type they gave to Give; a mismatch
    /// throws InvalidCastException.
    /// </summary>
    static RewardPanel Panel => RewardManager.Instance.RewardPanel!;

    static Node Crate(int id) => new ChestFigure(HarvestKitchenChestRewardPanel.CrateOf(id)) { Scale = 0.6f };

    /// <summary>
    /// Numbers 1 to 3 take the one prize at that index, so 2 gives two Prop_Back; number 4 takes
    /// the first two, Coin and Star. Types and amounts come from the same slice, which keeps both
    /// lists in step.
    /// </summary>
    static Node TaskReward(int number)
    {
        var reward = new TaskFlyReward();
        var prizes = number < 4 ? Prizes[number..(number + 1)] : Prizes[..2];
        reward.Init([.. prizes.Select(prize => prize.type)], [.. prizes.Select(prize => prize.num)]);
        return reward;
    }

    /// <summary>
    /// The kind is set in the callback because it needs the created panel. The 1.2 seconds before
    /// the tap add to the page's own: reward-egg-hammer is pictured 1.2 + 0.52 = 1.72 seconds after
    /// Give returns.
    /// </summary>
    static void BreakEgg(StageDriver driver, int kind)
    {
        Give(driver, RewardPanelType.ClimbBeanstalkLevelChestRewardPanel, 3, created: () =>
            ((ClimbBeanstalkLevelChestRewardPanel)Panel).SetChestTypeAndPosition(kind, "idle1", new(0.2f, 0.4f)));
        driver.Advance(1.2f);
        driver.Tap("BreakEgg");
    }

    /// <summary>
    /// Prizes must be queued first, as the call that shows them is given none. Take stops at the
    /// end of the list, so asking for more than 14 kinds gives 14.
    /// </summary>
    static void Give(StageDriver driver, RewardPanelType type, int kinds, bool isAuto = false, Action? created = null)
    {
        MapPages.ReachAt(driver);
        RewardManager.Instance.AddNeedGetReward(Prizes.Take(kinds));
        RewardManager.Instance.ShowNeedGetRewards(type, isAuto, null, onCreatePanelSuccess: created);
    }
}
