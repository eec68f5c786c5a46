/*
 * Holds the look of each pack: title, pictures, background, skin and falling particles, from which
 * PackPoster and the season's button on the map are drawn. Seasonal packs are found through Of,
 * while Picnic and Ceremony are fields of their own. Short picture names become full keys when
 * HeroKey, LeftKey or RightKey is read. Each skin is derived from one hex colour by Dye when the
 * static fields are set up.
 */
using static Velmora.Engine.ParticleShape;

namespace Velmora.Game.Shop;

/// <summary>What makes a poster its pack's own.</summary>
/// <param name="Hero">Breaks over the top edge and is the pack's button on the map. As those beside it a ready-made picture, or the key of another.</param>
/// <param name="Scene">The number of the background behind it.</param>
public sealed record PackLook(
    string Title, string Hero, string Left, string Right, int Scene, Skin Skin, ParticleShape Fall, string FallColors)
{
    /// <summary>
    /// No SeasonalPack leads here, so Of can't return it. Scene 1 is painted from the picture BG_1.
    /// </summary>
    public static readonly PackLook Picnic =
        new("Pack.Picnic", "basket", "sandwich", "watermelon", 1, Dye("E8503E"), Leaf, "FFFFFF FFE45C B8F08A");

    /// <summary>
    /// The medal's key has a bracket and is used as it stands, while the trophy becomes
    /// Things[trophy].
    /// </summary>
    public static readonly PackLook Ceremony =
        new("Pack.Ceremony", "Shop[Medal]", "trophy", "bouquet", 53, Dye("E8A010"), Confetti, "FFE45C FFFFFF FF8AC8");

    /// <summary>
    /// Of has no fallback, so a SeasonalPack without an entry here throws KeyNotFoundException when
    /// its look is asked for. An entry without SceneLift keeps 330; Halloween's 30 moves its
    /// background up far less.
    /// </summary>
    static readonly Dictionary<SeasonalPack, PackLook> Seasonal = new()
    {
        [SeasonalPack.Summer] = new(
            "Pack.Summer", "umbrella-on-ground", "watermelon", "ring-buoy", 7, Dye("14AEDC"), Spark, "FFFFFF FFF3A0"),
        [SeasonalPack.Fireworks] = new(
            "Pack.Fireworks", "Shop[Firework]", "red-paper-lantern", "balloon", 60, Dye("5A55E8"), Spark, "FFE45C FF8AC8"),
        [SeasonalPack.Harvest] = new(
            "Pack.Harvest", "Shop[Sheaf]", "red-apple", "ear-of-corn", 94, Dye("D98A1E"), Leaf, "FF8A3E E8503E FFC23E"),
        [SeasonalPack.Traveling] =
            new("Pack.Traveling", "luggage", "airplane", "globe-showing-americas", 97, Dye("3D84F0"), Dot, "FFFFFF DDF0FF"),
        [SeasonalPack.Halloween] = new("Pack.Halloween", "Shop[Pumpkin]", "ghost", "bat", 15, Dye("F2701A"), Dot, "FFF3A0 B8FF8A")
        {
            SceneLift = 30,
        },
        [SeasonalPack.Cinema] = new("Pack.Cinema", "popcorn", "film-projector", "cup-with-straw", 73, Dye("B82848"), Star, "FFE45C FFF8DC")
        {
            SceneLift = 110,
        },
        [SeasonalPack.Thanksgiving] = new("Pack.Thanksgiving", "People[Turkey]", "pie", "maple-leaf", 91, Dye("A8562E"), Leaf, "FFC23E C48AE8"),
        [SeasonalPack.BlackFriday] =
            new("Pack.BlackFriday", "shopping-bags", "wrapped-gift", "shopping-cart", 76, Dye("40345E"), Star, "FFE45C FF6FC8"),
        [SeasonalPack.Christmas] = new(
            "Pack.Christmas", "christmas-tree", "snowman", "wrapped-gift", 90, Dye("DC2E3E"), Flake, "FFFFFF E4F2FF"),
        [SeasonalPack.Animal] = new("Pack.Animal", "People[Tiger]", "panda", "parrot", 61, Dye("12A08A"), Leaf, "6FCF4E 2E9A58"),
        [SeasonalPack.SweetMoments] =
            new("Pack.SweetMoments", "birthday-cake", "cupcake", "candy", 16, Dye("F56AB4"), Confetti, "FFFFFF 8FE8FF FFE45C"),
        [SeasonalPack.Valentine] = new(
            "Pack.Valentine", "heart-with-ribbon", "love-letter", "bouquet", 27, Dye("E83672"), Leaf, "FFA8CC FFD6E6"),
        [SeasonalPack.StPatrick] = new(
            "Pack.StPatrick", "four-leaf-clover", "top-hat", "Figures[rainbow]", 96, Dye("34A038"), Spark, "FFE45C B8F08A"),
        [SeasonalPack.Easter] = new(
            "Pack.Easter", "People[Rabbit]", "nest-with-eggs", "hatching-chick", 2, Dye("A070F0"), Dot, "FFD6E6 FFF3A0 BDEBFF")
        {
            SceneLift = 250,
        },
        [SeasonalPack.Children] =
            new("Pack.Children", "teddy-bear", "kite", "balloon", 98, Dye("F0A818"), Confetti, "FF6F9E 5FB0FF 8AE05A FFE45C"),
        [SeasonalPack.Beach] = new("Pack.Beach", "tropical-drink", "spiral-shell", "crab", 83, Dye("F5705A"), Ring, "FFFFFF D8FFFB"),
    };

    /// <summary>Brings the background's horizon, or a room's furniture, up to where the goods leave it in sight.</summary>
    public float SceneLift { get; private init; } = 330;

    /// <summary>
    /// PackPoster draws the hero at 480 and the side pictures at 200, and only the hero comes from
    /// the large folder: popcorn becomes ThingsLarge[popcorn].
    /// </summary>
    public string HeroKey => KeyOf(Hero, "ThingsLarge");

    public string LeftKey => KeyOf(Left, "Things");

    public string RightKey => KeyOf(Right, "Things");

    public static PackLook Of(SeasonalPack pack) => Seasonal[pack];

    /// <summary>
    /// The bracket alone tells a full key from a short name: Figures[rainbow] passes through, pie
    /// in Things gives Things[pie]. Whether the picture exists isn't checked here.
    /// </summary>
    static string KeyOf(string picture, string folder) => picture.Contains('[') ? picture : $"{folder}[{picture}]";

    /// <summary>
    /// The rim is computed first because the text look uses it too. Skin takes its shades by
    /// position, so their order here decides which part gets which.
    /// </summary>
    static Skin Dye(string rgb)
    {
        var color = Palette.Hex(rgb);
        var rim = color.Mix(Palette.Shadow, 0.58f);
        return new(color.Lighter(0.35f), color, rim, color.Darker(0.2f), TextLook.Outlined(SKColors.White, color.Lighter(0.85f), rim));
    }
}
