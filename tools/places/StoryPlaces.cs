/*
 * Turns the number of a place into a new object of its class. The position in the list is the
 * number, and Workshop uses such numbers in file names and row ids.
 */
namespace Velmora.Places;

/// <summary>
/// A place inserted in the middle renumbers all that follow, so their pictures and rows would have
/// to be made again. One added at the end leaves the others as they are.
/// </summary>
static class StoryPlaces
{
    /// <summary>In the order of the story.</summary>
    static readonly Func<Place>[] Makers =
    [
        () => new GardenHouse(), () => new HoneyFarm(), () => new SunnyPier(), () => new FoxWoods(),
        () => new MapleLane(), () => new SnowyInn(), () => new CandyMill(), () => new OasisBazaar(),
        () => new CoralCourt(), () => new BlossomShrine(), () => new LavenderHill(), () => new CrystalMine(),
        () => new CloudHarbour(), () => new NightMarket(), () => new ParrotJungle(), () => new GrandLibrary(),
        () => new OldKitchen(), () => new ToyWorkshop(), () => new VetsMeadow(), () => new LighthouseBay(),
        () => new StarCamp(), () => new CiderYard(), () => new SkiVillage(), () => new BonbonFair(),
        () => new CanyonRail(), () => new PearlReef(), () => new TeaGarden(), () => new GrapeTerrace(),
        () => new WizardTower(), () => new BalloonPort(), () => new JazzCorner(), () => new TempleTrail(),
        () => new MusicHall(), () => new BeautySalon(), () => new StrawberryField(), () => new SandcastleCove(),
        () => new OwlSchool(), () => new PumpkinFair(), () => new IcePalace(), () => new BakerySquare(),
        () => new PharaohDig(), () => new SunkenShip(), () => new KoiPalace(), () => new SunsetStables(),
        () => new DragonGate(), () => new RainbowFair(), () => new HarbourLights(),
    ];

    /// <summary>
    /// Valid numbers run from 1 to this; 0 or a number above it makes Of throw.
    /// </summary>
    public static int Count => Makers.Length;

    /// <summary>Places count from 1.</summary>
    public static Place Of(int number) => Makers[number - 1]();
}
