/*
 * Registers a maker for each seasonal menu under its plain name and once per year, so that a
 * season's form name from the schedule table opens the right class. Most classes below only hand a
 * SeasonalPack and its products to a layout base. SeasonPackMenu later finds its dates by the name
 * the form was opened with, so the names registered here must match the table's.
 */
using static Velmora.Game.Data.ProductNameType;

namespace Velmora.Game.Shop;

/// <summary>The seasons, each a layout with its products. Their looks are in <see cref="PackLook"/>, their dates in a table.</summary>
static class SeasonMenus
{
    /// <summary>
    /// Named takes the class name unless given another, so renaming a class renames its form;
    /// Christmas alone is given one.
    /// </summary>
    static readonly (string Name, Func<UIForm> Make)[] All =
    [
        Named<SummerTwoColumnPackMenu>(), Named<FireworksPackMenu>(), Named<HarvestTwoColumnPackMenu>(), Named<TravelingPackMenu>(),
        Named<HalloweenPackMenu>(), Named<CinemaPackMenu>(), Named<ThanksgivingPackMenu>(), Named<BlackFridayPackThreeColumnMenu>(),
        Named<ChristmasPackMenu>("XmasPackMenu"), Named<AnimalPackMenu>(), Named<SweetMomentsPackThreeColumnPackMenu>(),
        Named<ValentinePackMenu>(), Named<StPatrickPackMenu>(), Named<EasterPackMenu>(), Named<ChildrenPackMenu>(), Named<BeachPackMenu>(),
    ];

    /// <summary>Each year's season has a name of its own: "XmasPackMenu2026".</summary>
    public static void AddTo(FormCatalog forms)
    {
        foreach (var (name, make) in All)
        {
            // The plain name stays valid beside the dated ones, and all share one maker. Both end
            // years are included, so a span of three years gives each menu four names.
            forms.Add(name, make);
            for (var year = DTSeasonPackSchedule.FirstNamedYear; year <= DTSeasonPackSchedule.LastYear; year++)
                forms.Add($"{name}{year}", make);
        }
    }

    /// <summary>
    /// Nothing is built at registration: each call of the maker returns a new menu.
    /// </summary>
    static (string, Func<UIForm>) Named<T>(string? name = null) where T : UIForm, new() => (name ?? typeof(T).Name, () => new T());
}

/// <summary>
/// The second set is from the Father line, not Island, so the products' prefixes don't tell the
/// season.
/// </summary>
public sealed class SummerTwoColumnPackMenu() : TwoColumnPackMenuBase(
    SeasonalPack.Summer,
    new(Island_Package_Small, Island_Package_Middle, Island_Package_Big),
    new(Father_Package_Small_line, Father_Package_Middle_line, Father_Package_Big_line));

public sealed class HarvestTwoColumnPackMenu() : TwoColumnPackMenuBase(
    SeasonalPack.Harvest,
    new(Harvest_Package_Small, Harvest_Package_Middle, Harvest_Package_Big),
    new(Harvest_Package_Small_line, Harvest_Package_Middle_line, Harvest_Package_Big_line));

public sealed class HalloweenPackMenu() : TwoColumnPackMenuBase(
    SeasonalPack.Halloween,
    new(Halloween_Package_Small, Halloween_Package_Middle, Halloween_Package_Big),
    new(Halloween_Package_Small_line, Halloween_Package_Middle_line, Halloween_Package_Big_line));

public sealed class ThanksgivingPackMenu() : TwoColumnPackMenuBase(
    SeasonalPack.Thanksgiving,
    new(Thanksgiving_Package_Small, Thanksgiving_Package_Middle, Thanksgiving_Package_Big),
    new(Thanksgiving_Package_Small_line, Thanksgiving_Package_Middle_line, Thanksgiving_Package_Big_line));

/// <summary>
/// This layout takes a third set, the Card products, in the same order of small, middle, big.
/// </summary>
public sealed class AnimalPackMenu() : TwoColumnCardPackMenuBase(
    SeasonalPack.Animal,
    new(Animal_Package_Small, Animal_Package_Middle, Animal_Package_Big),
    new(Animal_Package_Small_line, Animal_Package_Middle_line, Animal_Package_Big_line),
    new(Animal_Card_Package_Small, Animal_Card_Package_Middle, Animal_Card_Package_Big));

/// <summary>Brings its own music.</summary>
public sealed class ChristmasPackMenu() : TwoColumnCardPackMenuBase(
    SeasonalPack.Christmas,
    new(Christmas_Package_Small, Christmas_Package_Middle, Christmas_Package_Big),
    new(Christmas_Package_Small_line, Christmas_Package_Middle_line, Christmas_Package_Big_line),
    new(Christmas_Card_Package_Small, Christmas_Card_Package_Middle, Christmas_Card_Package_Big))
{
    public override void OnShow(Action<UIForm>? showSuccessAction = null, object? userData = null)
    {
        GameManager.Sound.PlayMusic("SFX_Merge_Xmas_Tree_Bgm");
        base.OnShow(showSuccessAction, userData);
    }

    public override void OnHide(Action? hideSuccessAction = null, object? userData = null)
    {
        // Goes back to the music named in the player's data, which needn't be what played before
        // OnShow.
        GameManager.Sound.PlayBgMusic(GameManager.PlayerData.BGMusicName);
        base.OnHide(hideSuccessAction, userData);
    }
}

/// <summary>Rockets burst over the city, one after another.</summary>
public sealed class FireworksPackMenu : ThreeColumnPackMenuBase
{
    /// <summary>
    /// Delays are seconds from the start of a round; places are relative to the poster, around its
    /// hero at Y 625.
    /// </summary>
    static readonly (float Delay, Vector2 Place, string Colors)[] Rockets =
    [
        (0.3f, new(-310, 660), "FFE45C FFF8DC"), (0.9f, new(300, 700), "FF8AC8 FFD6E6"),
        (1.5f, new(-180, 800), "74D8FF FFFFFF"), (2.2f, new(330, 580), "A6EE5A FFF8DC"),
    ];

    public FireworksPackMenu() : base(SeasonalPack.Fireworks, new(Fire_Work_Small, Fire_Work_Middle, Fire_Work_Big))
    {
        var round = Tween.Sequence(this);
        foreach (var (delay, place, colors) in Rockets)
        {
            // Index 1 puts it just in front of the scenery and behind the glow, the hero and the
            // goods. It stays inactive until its turn in the round.
            var burst = Poster.Add(new ParticleEffect(Burst(colors)) { Position = place, BlocksTaps = false, Active = false }, index: 1);
            // Switched off when done, so that the next round's Active = true is a change again.
            burst.Ended = () => burst.Active = false;
            round.CallAt(delay, () => burst.Active = true);
        }
        // The pause follows the last rocket at 2.2, so a round takes about 2.3 seconds, longer
        // than the 1.3 a spark lives at most.
        round.Interval(0.1f).SetLoops(-1);
    }

    static ParticleStyle Burst(string colors) => new()
    {
        Shape = ParticleShape.Spark, Colors = Palette.Colors(colors), Burst = 44,
        Life = (0.9f, 1.3f), Speed = (240, 420), Size = (18, 34), Drag = 2.2f, Gravity = 110,
    };
}

public sealed class SweetMomentsPackThreeColumnPackMenu()
    : ThreeColumnPackMenuBase(SeasonalPack.SweetMoments, new(Dessert_Small, Dessert_Middle, Dessert_Big));

public sealed class BlackFridayPackThreeColumnMenu() : ThreeColumnPackBuyAllMenuBase(
    SeasonalPack.BlackFriday,
    new(Blackfriday_Package_Small, Blackfriday_Package_Middle, Blackfriday_Package_Big),
    Blackfriday_Package_Getall);

public sealed class ChildrenPackMenu() : ThreeColumnPackBuyAllMenuBase(
    SeasonalPack.Children, new(Children_Package_Small, Children_Package_Middle, Children_Package_Big), Children_Package_Getall);

public sealed class CinemaPackMenu() : OnePlusOnePackMenuBase(SeasonalPack.Cinema, Film_One_Plus_One_Small, Film_One_Plus_One_Big);

/// <summary>
/// Names no products, since TwoGifts holds them. TwoGifts.IsOverdue checks for
/// SeasonalPack.Traveling, so under another season this layout's untaken gifts would count as
/// overdue at once.
/// </summary>
public sealed class TravelingPackMenu() : OnePlusTwoPackMenuBase(SeasonalPack.Traveling);

public sealed class ValentinePackMenu()
    : ChainPackMenuBase(SeasonalPack.Valentine, Valentine_Package_Stage_1, Valentine_Package_Stage_2, Valentine_Package_Stage_3);

public sealed class StPatrickPackMenu() : CommonGiftMenu(SeasonalPack.StPatrick, St_Patrick_Small, St_Patrick_Middle, St_Patrick_Big);

/// <summary>
/// Shares its layout with St Patrick and Beach, so a change to CommonGiftMenu reaches all three.
/// </summary>
public sealed class EasterPackMenu() : CommonGiftMenu(SeasonalPack.Easter, Easter_Package_Small, Easter_Package_Middle, Easter_Package_Big);

public sealed class BeachPackMenu() : CommonGiftMenu(SeasonalPack.Beach, Beach_Package_Small, Beach_Package_Middle, Beach_Package_Big);
