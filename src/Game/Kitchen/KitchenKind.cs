using Velmora.Game.LevelFlow;
using static Velmora.Game.Art.Palette;
using static Velmora.Game.Frame.Constant.GameConfig;

namespace Velmora.Game.Kitchen;

/// <summary>The forms that each kitchen has one of.</summary>
public enum KitchenPage { Welcome, Explain, Main, GetMore, Game, GameContinue, GameLose, GameWin, End }

/// <summary>How the two kitchens differ in their names, numbers and looks.</summary>
/// <param name="Name">What its forms, terms, pictures and data nodes begin with.</param>
public sealed record KitchenKind(string Name)
{
    public static readonly KitchenKind Diner = new("Kitchen")
    {
        Ticket = TotalItemData.KitchenChefHat, Token = TokenKind.KitchenChefHat, Step = ProcessType.CheckKitchen,
        UnlockLevel = UnlockKitchenLevel, RemindsEvery = 2, Pack = ProductNameType.Kitchenmatch_Package,
        Music = nameof(SoundType.SFX_Kitchen_Match_Level_BGM), Host = "People[Hugo]",
        Velvet = new(Hex("FF7F86"), Hex("B81F3E"), Skin.Red),
    };

    public static readonly KitchenKind Harvest = new("HarvestKitchen")
    {
        Ticket = TotalItemData.KitchenBasket, Token = TokenKind.HarvestKitchenChefHat, Step = ProcessType.CheckHarvestKitchen,
        UnlockLevel = UnlockHarvestKitchenLevel, RemindsEvery = 5, Pack = ProductNameType.Harvest_Kitchen_Package,
        Music = nameof(SoundType.SFX_Kitchen_Match_Level_Harvest_BGM), Host = "People[Bruno]",
        Velvet = new(Hex("F7A93E"), Hex("B4521A"), Skin.Yellow),
    };

    /// <summary>Won in ordinary levels, and spent on the kitchen's.</summary>
    public required TotalItemData Ticket { get; init; }

    public required TokenKind Token { get; init; }

    /// <summary>The step on the map under which it shows its pages.</summary>
    public required ProcessType Step { get; init; }

    public required int UnlockLevel { get; init; }

    /// <summary>The hub opens by itself when the tickets pay for a multiple of so many levels.</summary>
    public required int RemindsEvery { get; init; }

    public required ProductNameType Pack { get; init; }

    public required string Music { get; init; }

    /// <summary>The picture of its cook.</summary>
    public required string Host { get; init; }

    public required Velvet Velvet { get; init; }

    public Skin Skin => Velvet.Ribbon;

    public bool IsHarvest => Ticket == TotalItemData.KitchenBasket;

    /// <summary>Stands for the guests of a level, beside the praise that they leave once all are served.</summary>
    public string GuestPicture => $"People[{Name}3]";

    public string TicketPicture => Ticket.PictureKey();

    public string Form(KitchenPage page) => $"{Name}{page}Menu";

    /// <summary>Its own words for something: "Title".</summary>
    public string Term(string subject) => $"{Name}.{subject}";

    /// <summary>A part of its place: "Belt".</summary>
    public string Part(string part) => $"{Name}Common[{part}]";

    /// <summary>A food alone.</summary>
    public string Icon(int food) => $"{Name}Icon[{food}]";

    /// <summary>A food on its plate or mat.</summary>
    public string Tile(int food) => $"{Name}Tile[{food}]";

    /// <summary>The harvest answers with the hand more often than the diner does.</summary>
    public void Vibrate(EVibatorType type)
    {
        if (IsHarvest) EngineUtility.PlayerVibrator(type);
    }
}
