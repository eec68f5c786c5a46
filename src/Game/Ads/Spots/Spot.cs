/*
 * Lists the plays that adverts can show, as plain data with one condition each. Programme picks
 * from All by Entrance and Level; Performance takes the backcloth, skin and texts of the chosen
 * spot and runs through its beats, and Cast makes puppets of the hero and the props. The Wheel and
 * Merge helpers fill in what the plays of one feature have in common. Beats reach the props by
 * place, so the order in Props decides what a beat means: in Join the left and right ones become
 * the top one, and in Strike the left one hits the right one.
 */
using Velmora.Game.Duel;
using Velmora.Game.Merge;
using Velmora.Game.Turntable;
using static Velmora.Game.Ads.Beats;
using static Velmora.Game.Frame.Constant.GameConfig;

namespace Velmora.Game.Ads;

/// <summary>A little play about one of the game's own features: a hero, three props, three beats. Every one suits children.</summary>
/// <param name="Entrance">The feature's button on the map.</param>
/// <param name="Level">Where a player meets the feature.</param>
/// <param name="Props">The pictures on the left, on the right and above the hero.</param>
public sealed record Spot(
    string Name, string Entrance, int Level, string Backcloth, Skin Skin, string Hero, string[] Props, Beat[] Beats)
{
    /// <summary>
    /// The first entry matters: when a filter leaves nothing, Programme falls back to the spots
    /// that share its Entrance, so a wheel spot has to stay in front. Elsewhere the order is free.
    /// Spots with the same Entrance count as one feature, so the six merge plays together are no
    /// likelier than the single Kitchen one at equal distance from the player's level. Programme
    /// reads the Level of only the first spot in such a group, so all of a group need the same one.
    /// </summary>
    public static readonly IReadOnlyList<Spot> All =
    [
        // for a dozen levels there is little else to praise, so the first two features have more than one play
        Wheel("Wheel", "Fairground", Skin.Pink, Large("unicorn"), Thing("wrapped-gift"), Item("Coin3"), [Dance, Whirl, Juggle]),
        Wheel("WheelAgatha", "BG_11", Skin.Yellow, "People[WholeAgatha]", Thing("ear-of-corn"), Thing("ear-of-corn"), [Hop, Whirl, Prize]),
        Wheel("WheelPresto", "BG_21", Skin.Blue, "People[WholePresto]", Thing("envelope"), Item("Coin3"), [Skate, Fan, Whirl]),
        Wheel("WheelBruno", "BG_94", Skin.Green, "People[WholeBrunoSurprised]", Item("Coin3"), Thing("wrapped-gift"), [Whirl, Leap, Dance]),
        new("Pass", "TilePassEntrance", UnlockTilePassLevel, "BG_53", Skin.Violet, "People[WholeOrla]",
            [Item("Chest2"), Item("Chest4"), Thing("crown")], [Fan, Dance, Prize]),
        new("PiggyBank", "PiggyBankEntrance", UnlockRemoveAdsButtonLevel, "BG_16", Skin.Pink, "Shop[PigWithCoins]",
            [Item("Coin"), Item("Coin"), Item("Coin3")], [Feed, Hop, Prize]) { Holds = () => !PiggyBankModel.Instance.IsPiggyBankFull },
        new("Cards", "CardSetEntrance", UnlockCardSetLevel, "BG_31", Skin.Blue, "People[WholeMargot]",
            [Item("CardPack2"), Item("CardPack3"), Item("CardPack5")], [Juggle, Fan, Prize])
        {
            Holds = () => CardModel.Instance.IsInCardActivity,
        },
        new("Kitchen", "KitchenEntrance", UnlockKitchenLevel, "BG_74", Skin.Red, "People[WholeHugo]",
            [Thing("hamburger"), Thing("doughnut"), Thing("cooking")], [Whirl, Juggle, Dance]),
        new("Harvest", "HarvestKitchenEntrance", UnlockHarvestKitchenLevel, "BG_11", Skin.Yellow, "People[WholeBruno]",
            [Thing("carrot"), Thing("ear-of-corn"), Thing("pie")], [Hop, Join, Feed]),
        new("Dig", "HiddenTempleEntrance", 55, "BG_40", Skin.Yellow, "People[WholeJasper]",
            [Item("Pickaxe"), Thing("rock"), Thing("gem-stone")], [Strike, Prize, Hop]),
        new("Duel", "PkGameEntrance", 34, "DuelTrack", Skin.Red, "Duel[Racer]",
            [Item("PkItem"), Item("PkItem"), Item("Coin3")], [Skate, Fan, Prize])
        {
            Holds = () => PkGameModel.Instance.IsCanOpenByTime, // a result may wait for days
        },
        new("Balloon", "BalloonRiseEntrance", UnlockBalloonRiseLevel, "BG_51", Skin.Blue, "People[WholeNoor]",
            [Thing("balloon"), Thing("balloon"), Item("Chest3")], [Soar, Dance, Prize]),
        new("Glacier", "GlacierQuestEntrance", UnlockGlacierQuestLevel, "BG_26", Skin.Blue, "People[WholePepe]",
            [Thing("ice"), Thing("snowflake"), Item("Chest5")], [Skate, Leap, Prize]),
        new("Frog", "FrogJumpEntranceBtn", UnlockFrogJumpLevel, "BG_61", Skin.Green, "Pond[Frog]",
            [Thing("lotus"), Thing("lotus"), Thing("wrapped-gift")], [Hop, Leap, Prize]),
        new("FrogTurtle", "FrogJumpEntranceBtn", UnlockFrogJumpLevel, "BG_61", Skin.Blue, "People[Turtle]",
            [Thing("lotus"), "Pond[Frog]", Thing("wrapped-gift")], [Dance, Hop, Juggle]),
        new("Goals", "ObjectiveEntrance", Constant.Objective.UnlockLevel, "BG_1", Skin.Green, "People[WholeUma]",
            [Thing("memo"), Thing("pencil"), Item("Coin3")], [Hop, Juggle, Prize]),
        new("League", "PersonRankEntrance", UnlockPersonRankGameLevel, "BG_66", Skin.Yellow, "People[Tiger]",
            [Thing("sports-medal"), Thing("1st-place-medal"), Thing("trophy")], [Leap, Dance, Prize]),
        Merge(MergeTheme.DigTreasure, "BG_66", Skin.Yellow, Large("mammoth"), "bone", "t-rex"),
        Merge(MergeTheme.Halloween, "BG_15", Skin.Violet, Large("ghost"), "candy", "jack-o-lantern"),
        Merge(MergeTheme.Christmas, "MergeScene_ChristmasTree", Skin.Red, Large("deer"), "bell", "christmas-tree"),
        Merge(MergeTheme.LoveGiftBattle, "BG_21", Skin.Pink, Large("teddy-bear"), "rose", "bouquet"),
        Merge(MergeTheme.StPatricks, "BG_96", Skin.Green, Large("ewe"), "shamrock", "four-leaf-clover"),
        Merge(MergeTheme.Cinderella, "BG_51", Skin.Blue, "Figures[princess]", "ribbon", "dress"),
    ];

    /// <summary>What it says is true for this player now, if the feature's button is on their map.</summary>
    public Func<bool> Holds { get; private init; } = () => true;

    /// <summary>
    /// A text key built from Words, such as Advert.Duel.Title; a new spot needs texts under both
    /// this key and that of Sentence.
    /// </summary>
    public string Headline => $"Advert.{Words}.Title";

    /// <summary>
    /// Performance localizes this key for the text below the stage.
    /// </summary>
    public string Sentence => $"Advert.{Words}.Text";

    /// <summary>
    /// Starts as the spot's name, and an object initializer may replace it afterwards. The merge
    /// spots do: MergeHalloween and MergeChristmas keep separate names but both read
    /// Advert.Merge.Title.
    /// </summary>
    string Words { get; init; } = Name;

    /// <summary>
    /// The wheel itself is the third prop, at the top, so Whirl spins it and Prize makes it shine.
    /// Below the harvest kitchen's unlock level the spot holds in any case; from that level on it
    /// holds only while a free spin waits. The condition is worked out at each call, so it follows
    /// the player's progress although the list is built once.
    /// </summary>
    static Spot Wheel(string name, string backcloth, Skin skin, string hero, string left, string right, Beat[] beats) => new(
        name, "TurntableEntrance", UnlockNormalTurntableLevel, backcloth, skin, hero, [left, right, "Theatre[Wheel]"], beats)
    {
        Holds = () => LuckyWheel.HasFreeSpin || GameManager.PlayerData.NowLevel < UnlockHarvestKitchenLevel,
    };

    /// <summary>The merge game is another place in each of its themes, and shows what is merged there.</summary>
    static Spot Merge(MergeTheme theme, string backcloth, Skin skin, string hero, string thing, string made) => new(
        $"Merge{theme}", "MergeEntrance", 21, backcloth, skin, hero, [Thing(thing), Thing(thing), Thing(made)], [Dance, Join, Hop])
    {
        Holds = () => MergeManager.Instance.Theme == theme, Words = "Merge",
    };

    /// <summary>
    /// Used for heroes, which Cast draws at 480 against 210 for props.
    /// </summary>
    static string Large(string name) => $"ThingsLarge[{name}]";

    /// <summary>
    /// Used for props; Thing("carrot") gives the key Things[carrot].
    /// </summary>
    static string Thing(string name) => $"Things[{name}]";

    static string Item(string name) => $"TotalItemAtlas[{name}]";
}
