/*
 * Holds the fixed compositions of the land and picks one for an area by its kind and number.
 * AreaLand draws the lane, water, bridge and mound from it, with x from 0 to 1080 and y growing
 * downwards. The numbers of one layout belong together: moving its lane or water means checking
 * its spots and lamps too. The layouts are shared between areas, so their arrays must not be
 * written to.
 */
namespace Velmora.Game.Art;

/// <summary>A composition: the lane, the water and the spots where objects touch the ground, roomiest first.</summary>
sealed record AreaLayout(LaneStop[] Lane, SKPoint[] Spots)
{
    /// <summary>
    /// Given unmirrored, like the spots: in a mirrored area the land is drawn at 1080 - x, so what
    /// belongs at 350 goes to 730.
    /// </summary>
    public SKPoint[] Lamps { get; init; } = [];
    /// <summary>
    /// An outline as SVG path data. AreaLand reads it only for an area that needs water, so the dry
    /// layouts leave it out.
    /// </summary>
    public string Water { get; init; } = "";
    public SKPoint[] WaterSpots { get; init; } = [];

    /// <summary>The middle of the bridge, where the lane meets a river.</summary>
    public SKPoint? Bridge { get; init; }

    /// <summary>The outline of a mound that lifts the first spot above the others.</summary>
    public string Mound { get; init; } = "";
}

/// <summary>Seven outdoor compositions and one for rooms. Neighbouring areas get different ones.</summary>
static class AreaLayouts
{
    static readonly AreaLayout WindingLane = new(
        [
            new(590, 800, 34), new(560, 870, 70), new(610, 960, 104), new(555, 1080, 140),
            new(430, 1200, 175), new(470, 1340, 215), new(560, 1490, 260), new(560, 1980, 420),
        ],
        [
            new(350, 925), new(765, 960), new(815, 1545), new(820, 1250),
            new(225, 1235), new(250, 1545), new(600, 1150), new(590, 1400),
        ])
    {
        Lamps = [new(655, 1060), new(325, 1400)],
    };

    /// <summary>
    /// The third number of the stops swells to 700 at y 1290 and falls to 260 at 1470, which opens
    /// the lane into a square.
    /// </summary>
    static readonly AreaLayout VillageSquare = new(
        [
            new(540, 960, 60), new(540, 1120, 220), new(540, 1200, 600), new(540, 1290, 700),
            new(540, 1380, 560), new(540, 1470, 260), new(540, 1700, 320), new(540, 1980, 400),
        ],
        [
            new(540, 965), new(245, 1095), new(845, 1105), new(540, 1310),
            new(225, 1500), new(855, 1510), new(330, 1310), new(755, 1320),
        ])
    {
        Lamps = [new(400, 1130), new(680, 1130)],
    };

    /// <summary>
    /// The mound's crest is at (540, 880), and the first spot and the start of the lane lie just
    /// below it, so the three must move together. A change in the length of the outline also
    /// changes the grass, which is seeded with it.
    /// </summary>
    static readonly AreaLayout Hilltop = new(
        [
            new(600, 905, 40), new(690, 985, 62), new(500, 1080, 90), new(640, 1200, 130),
            new(500, 1350, 190), new(560, 1560, 280), new(560, 1980, 400),
        ],
        [
            new(525, 905), new(240, 1215), new(850, 1230), new(255, 1530),
            new(825, 1545), new(400, 1390), new(700, 1400), new(440, 1180),
        ])
    {
        Lamps = [new(385, 1290), new(620, 1085)],
        Mound = "M-100 1290C170 1260 250 890 540 880S900 1260 1180 1290V2260H-100Z",
    };

    static readonly AreaLayout LongBend = new(
        [new(300, 880, 40), new(330, 980, 80), new(440, 1130, 130), new(540, 1300, 200), new(540, 1500, 290), new(540, 1980, 420)],
        [
            new(280, 920), new(800, 950), new(815, 1280), new(225, 1285),
            new(245, 1560), new(835, 1560), new(545, 1080), new(560, 1400),
        ])
    {
        Lamps = [new(410, 1330), new(670, 1330)],
    };

    /// <summary>
    /// The river runs past both edges of the canvas, so the lane has to cross it. It does so at x
    /// 540, between its stops at y 1180 and 1330, and the bridge must stay on that line.
    /// </summary>
    static readonly AreaLayout Riverside = new(
        [
            new(640, 800, 34), new(600, 900, 60), new(545, 1010, 90), new(540, 1180, 150),
            new(540, 1330, 200), new(540, 1500, 270), new(540, 1980, 420),
        ],
        [
            new(320, 985), new(790, 1000), new(245, 1555), new(835, 1560),
            new(350, 1380), new(740, 1385), new(530, 1080), new(540, 1500),
        ])
    {
        Lamps = [new(440, 1090), new(640, 1090)],
        Water = "M-60 1120C200 1060 380 1180 560 1150S900 1060 1140 1130V1270C900 1210 720 1300 540 1290S180 1210-60 1270Z",
        WaterSpots = [new(245, 1205), new(850, 1195), new(130, 1225)],
        Bridge = new(540, 1250),
    };

    /// <summary>
    /// The lake comes in from the right, and the lane swings left to x 420 to pass it, so no bridge
    /// is needed.
    /// </summary>
    static readonly AreaLayout Lakeside = new(
        [
            new(590, 780, 30), new(560, 870, 70), new(610, 950, 104), new(560, 1060, 140),
            new(420, 1180, 170), new(470, 1330, 210), new(560, 1480, 260), new(560, 1980, 420),
        ],
        [
            new(360, 915), new(760, 955), new(275, 1520), new(275, 1195),
            new(815, 1550), new(505, 1165), new(480, 1390), new(620, 1500),
        ])
    {
        Lamps = [new(655, 1120), new(610, 1345)],
        Water = "M1140 1110C960 1050 730 1100 680 1190C630 1300 790 1370 900 1355C990 1340 1040 1390 1140 1380Z",
        WaterSpots = [new(850, 1220), new(745, 1285), new(900, 1310)],
    };

    /// <summary>
    /// The water fills the lower left corner, which is why the stops of the lane keep to x 600 and
    /// more.
    /// </summary>
    static readonly AreaLayout Cove = new(
        [
            new(700, 800, 34), new(680, 900, 70), new(600, 1020, 110), new(620, 1180, 150),
            new(720, 1340, 200), new(700, 1520, 260), new(620, 1980, 400),
        ],
        [
            new(350, 945), new(800, 985), new(830, 1270), new(840, 1560),
            new(230, 1195), new(470, 1215), new(600, 1390), new(560, 1590),
        ])
    {
        Lamps = [new(510, 1050), new(600, 1300)],
        Water = "M-60 1330C120 1270 330 1300 410 1400C480 1500 370 1600 430 1720C470 1800 440 1900 440 2260H-60Z",
        WaterSpots = [new(235, 1440), new(300, 1590), new(130, 1560)],
    };

    /// <summary>
    /// Rooms have no lane. The spots all lie below y 800, where AreaLand puts the floor.
    /// </summary>
    static readonly AreaLayout Indoors = new(
        [],
        [
            new(290, 905), new(790, 905), new(540, 1235), new(225, 1240),
            new(860, 1250), new(280, 1530), new(800, 1540), new(545, 1480),
        ]);

    public static AreaLayout For(StoryArea area)
    {
        AreaLayout[] dry = [WindingLane, VillageSquare, Hilltop, LongBend];
        AreaLayout[] wet = [Riverside, Lakeside, Cove];
        if (area.Family.IsRoom) return Indoors;
        // Dry area 6 gets 6 % 4 = 2, the Hilltop; as a wet one it would get 6 % 3 = 0, the
        // Riverside. Consecutive numbers leave different remainders, which keeps outdoor
        // neighbours apart. Adding to a list or reordering it gives existing areas another
        // composition.
        return area.NeedsWater ? wet[area.Number % wet.Length] : dry[area.Number % dry.Length];
    }
}
