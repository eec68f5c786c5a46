namespace Velmora.Game.Data;

public enum AlbumTheme { SunnyVoyage, AnimalFriends, SnowyDays, PumpkinNights }

/// <summary>The sky and ground, or the room, in which the cards of a set stand.</summary>
public enum CardScenery
{
    Meadow, Field, Autumn, Jungle, Savanna, Pond, Snow, Ice, SnowNight, Night, Dusk,
    Beach, Sea, Reef, Sky, Space, Kitchen, Parlour, Party, Sweets, Cellar,
}

/// <summary>What the cards show and what they are called. Seasons take turns with the albums.</summary>
public sealed class DTCardAlbumData
{
    public List<CardAlbumPage> CardAlbumPages { get; init; } = [];

    public List<CardAlbumPage> GetPages(AlbumTheme album) => CardAlbumPages.FindAll(page => page.Album == album);
}

/// <summary>One set of one album.</summary>
public sealed class CardAlbumPage
{
    public AlbumTheme Album { get; init; }
    public int CardSetID { get; init; }

    /// <summary>The term of the set's name.</summary>
    public string Name { get; init; } = "";

    public CardScenery Scenery { get; init; }

    /// <summary>Two small pictures for beside the large one: the first stands behind it, the second lies in front.</summary>
    public string Extras { get; init; } = "";

    /// <summary>The large picture of each card, by its place. The last one is also the set's cover.</summary>
    public string Pictures { get; init; } = "";

    public string[] PictureList => Pictures.Split(',');

    public static string TermOf(string picture) => $"CardName.{picture}";

    public string PictureOf(CardInfo card) => PictureList[card.CardID % CardInfo.IdsPerSet - 1];
}
