using Velmora.Game.BalloonRace;
using Velmora.Game.Beanstalk;
using Velmora.Game.CalendarChallenge;
using Velmora.Game.Cards;
using Velmora.Game.Dig;
using Velmora.Game.Duel;
using Velmora.Game.EndlessChest;
using Velmora.Game.FrogJump;
using Velmora.Game.Glacier;
using Velmora.Game.GoldCollection;
using Velmora.Game.Kitchen;
using Velmora.Game.League;
using Velmora.Game.LoginGift;
using Velmora.Game.Map;
using Velmora.Game.Merge;
using Velmora.Game.Objectives;
using Velmora.Game.TilePass;
using Velmora.Game.Turntable;

namespace Velmora.Tests;

/// <summary>A feature with an entrance on the map, and what it promises the player.</summary>
/// <param name="Level">It opens with this one.</param>
/// <param name="Rhythm">It begins anew after so many days.</param>
/// <param name="RunsOn">A day of January 2027 on which it runs.</param>
/// <param name="StepWord">Its steps on the map have this in their names.</param>
/// <param name="Greeting">Comes by itself when its entrance has opened.</param>
/// <param name="Farewell">Tells that a round is over, where the entrance stays for the next one.</param>
sealed record Pastime(
    string Room, int Level, int Rhythm, int RunsOn, Type Entrance, Type Screen, string StepWord, Type? Greeting = null, Type? Farewell = null)
{
    /// <summary>The rhythm of what each player gets one run of.</summary>
    public const int Once = 0;

    public static readonly Pastime[] All =
    [
        new("Turntable", 8, 1, 1, typeof(TurntableEntrance), typeof(NormalTurntable), "Turntable"),
        new("FrogJump", 12, 1, 1, typeof(FrogJumpEntranceBtn), typeof(FrogJumpMenu), "Frog"),
        new("LoginGift", 18, 1, 1, typeof(LoginGiftButton), typeof(LoginGiftPanel), "DaliyGift", typeof(LoginGiftPanel)),
        new("Merge", 21, 14, 1, typeof(MergeEntrance), typeof(MergeMainMenuBase), "Merge", typeof(MergeStartMenu), typeof(MergeEndMenu)),
        new("HarvestKitchen", 21, Once, 16, typeof(HarvestKitchenEntrance), typeof(HarvestKitchenMainMenu), "HarvestKitchen",
            typeof(HarvestKitchenWelcomeMenu)),
        new("Objectives", 24, 1, 1, typeof(ObjectiveEntrance), typeof(ObjectivePanel), "Objective"),
        new("League", 25, 4, 1, typeof(PersonRankEntrance), typeof(PersonRankMenu), "PersonRank",
            typeof(PersonRankWelcomeMenu), typeof(PersonRankFinishedMenu)),
        new("Cards", 30, 63, 1, typeof(CardSetEntrance), typeof(CardSetMainMenu), "Card", typeof(CardSetStartPanel)),
        new("TilePass", 32, 28, 1, typeof(TilePassEntrance), typeof(TilePassMainMenu), "TilePass",
            typeof(TilePassStartMenu), typeof(TilePassEndMenu)),
        new("Duel", 34, 7, 16, typeof(PkGameEntrance), typeof(PkGameStartPanel), "PkGame", typeof(PkGameStartPanel)),
        new("Kitchen", 35, 30, 8, typeof(KitchenEntrance), typeof(KitchenMainMenu), "CheckKitchen", typeof(KitchenWelcomeMenu)),
        new("GoldCollection", 41, 14, 10, typeof(GoldCollectionEntrance), typeof(GoldCollectionMenu), "GoldCollection",
            typeof(GoldCollectionStartPanel)),
        new("BalloonRace", 48, 14, 3, typeof(BalloonRiseEntrance), typeof(BalloonRiseMainMenu), "BalloonRise", typeof(BalloonRiseStartMenu)),
        new("Glacier", 48, 7, 21, typeof(GlacierQuestEntrance), typeof(GlacierQuestMenu), "Glacier", typeof(GlacierQuestStartMenu)),
        new("EndlessChest", 49, 28, 18, typeof(EndlessChestEntrance), typeof(EndlessChestPanel), "EndlessChest", typeof(EndlessChestPanel)),
        new("Dig", 55, 28, 15, typeof(HiddenTempleEntrance), typeof(HiddenTempleMainMenu), "HiddenTemple", typeof(HiddenTempleStartMenu)),
        new("Beanstalk", 55, 14, 22, typeof(ClimbBeanstalkEntrance), typeof(ClimbBeanstalkMenu), "Beanstalk",
            typeof(ClimbBeanstalkWelcomeMenu)),
        new("CalendarChallenge", 68, 1, 1, typeof(CalendarChallengeEntranceBtn), typeof(CalendarChallengeMenu), "CalendarChallenge"),
    ];

    /// <summary>The rooms that give and sell without an entrance of their own.</summary>
    public static readonly string[] OtherRooms = ["LevelFlow", "Puzzle", "Map", "Decoration", "Shop"];

    public bool IsDaily => Rhythm == 1;

    /// <summary>Whose moment it is: the room of the screen in front, or on the map that of the step whose turn it is.</summary>
    public static string RoomInCharge
    {
        get
        {
            var room = Sight.Front is { } front ? Trial.RoomOf(front) : "Map";
            if (room != "Map" || GameManager.Process.CurrentProcessName is not { } step) return room;
            return Array.Find(All, pastime => step.Contains(pastime.StepWord))?.Room ?? room;
        }
    }

    /// <summary>Its entrance stands on the map, without a padlock.</summary>
    public bool IsOpen => MapTopPanelManager.Current?.Entrances.Single(Entrance.IsInstanceOfType) is { Active: true } entrance
        && !entrance.Descendants().Any(node => node is Sprite { Active: true, Key: "Sign[Lock]" });

    /// <summary>Comes back to the map a few times: of the activities that take turns, one begins at each arrival.</summary>
    public void AwaitOpening(StageDriver driver)
    {
        for (var arrival = 1; arrival < 3 && !IsOpen; arrival++)
        {
            MapTrials.BeginReturn();
            driver.PassMapSteps();
        }
    }

    public bool IsPlayedOn(UIForm? form) => Screen.IsInstanceOfType(form);
}
