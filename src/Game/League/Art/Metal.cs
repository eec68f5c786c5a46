/*
 * Holds one six-colour palette for each league as shared static instances, and derives the keys of
 * a league's pictures, hall and texts from its value or name. Current asks the model again at each
 * read, so a promotion shows at the next one. Drawing code takes the colours from here, and the
 * menus find the pictures by the same keys.
 */
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.League;

/// <summary>What a league is made of: the metal of its cup and banners, and the colours of its hall.</summary>
sealed record Metal(PersonRankLevel League, SKColor Light, SKColor Body, SKColor Shade, SKColor Edge, SKColor Wall, SKColor Cloth)
{
    public static readonly Metal Bronze = Mix(PersonRankLevel.Bronze, "FFE0BE E8995A B8622C 6A2E10 1F7A80 2FA89C");
    public static readonly Metal Silver = Mix(PersonRankLevel.Silver, "FFFFFF D2DEF0 8FA2C6 3C4A74 2C4FB0 3F8CF8");
    public static readonly Metal Gold = Mix(PersonRankLevel.Gold, "FFF9C0 FFD03A F0961A 8A4200 9A2050 EC3A55");
    public static readonly Metal Crystal = Mix(PersonRankLevel.Supreme, "FFEEFF DC9CFF 9A52EE 46148A 3A2088 F3579F");
    /// <summary>
    /// Of uses the league's value as an index, so the order must follow PersonRankLevel. Static
    /// fields are set from top to bottom: above the four metals this would collect nulls.
    /// </summary>
    public static readonly Metal[] All = [Bronze, Silver, Gold, Crystal];

    /// <summary>Of the player's league.</summary>
    public static Metal Current => Of(PersonRankModel.Instance.RankLevel);

    /// <summary>
    /// Cups count one higher than medals: league value 2 gives RankCup3, but Medal2.
    /// </summary>
    public string Cup => $"LeaderBoard[RankCup{(int)League + 1}]";
    public string Medal => $"LeaderBoard[Medal{(int)League}]";
    public string Hall => $"LeagueHall{League}";
    public string Title => $"PersonRank.{League} League";
    public string Term => $"PersonRank.{League}";
    public Skin Skin => new(Light.Mix(Body, 0.5f), Shade, Edge, Shade.Mix(Edge, 0.4f), TextLook.Outlined(White, Light, Edge));

    public static Metal Of(PersonRankLevel league) => All[Math.Clamp((int)league, 0, All.Length - 1)];

    static Metal Mix(PersonRankLevel league, string colors)
    {
        var c = Colors(colors);
        return new(league, c[0], c[1], c[2], c[3], c[4], c[5]);
    }
}
