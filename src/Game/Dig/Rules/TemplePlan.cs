using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Dig;

/// <summary>The place of a gem in a door, from the door's middle.</summary>
public sealed record GemSocket(int GemId, float X, float Y);

/// <summary>A temple: its creature, the gems that open its door, and its stone. Behind the fifth door lies the hall of gold.</summary>
public sealed class TemplePlan
{
    public const int LastStage = 5, HallOfGold = LastStage + 1;
    public const int Monkey = 1, Elephant = 2, Parrot = 3, Turtle = 4, Dragon = 5;

    /// <summary>The colours are: lit stone, stone, shaded stone, inlay, flame, what grows there.</summary>
    public static readonly IReadOnlyList<TemplePlan> All =
    [
        new(Monkey, "monkey", "C3D39A 839E62 33482E FFD25E FFB02E 5FBF3F", new(101, -72, 42), new(102, 36, 42), new(103, 0, -72)),
        new(Elephant, "elephant", "FBDFA4 D9A35C 744220 35C9C4 FF9A2E 8DBB3A", new(201, 0, -88), new(202, 0, 45), new(203, -96, 35),
            new(204, 96, 35)),
        new(Parrot, "parrot", "9DEBC8 35A884 124B45 FF7A8C FFD04A 7FD13B", new(301, 0, -92), new(302, -108, 22), new(303, 112, 22),
            new(304, -8, 42)),
        new(Turtle, "turtle", "DDF5FF 7DB9E8 294B8C C9A2FF 6FE3FF BDEFF0", new(401, 0, -143), new(402, 0, -33), new(403, -92, -15),
            new(404, 92, -15), new(405, 0, 101)),
        new(Dragon, "dragon", "8C7AA3 4C3C62 1A1028 FF7A2A FF5A22 C2452D", new(501, 116, 46), new(502, -114, 56), new(503, 88, -76),
            new(504, -47, -78), new(505, 0, 62)),
        new(HallOfGold, "crown", "FFF2A6 F3B733 8A4A0C FF4F7B FFE27A 6CC644"),
    ];

    TemplePlan(int stage, string creature, string colors, params GemSocket[] sockets)
    {
        (Stage, Creature, Sockets) = (stage, creature, sockets);
        var dyes = Colors(colors);
        Light = dyes[0];
        Stone = dyes[1];
        Dark = dyes[2];
        Inlay = dyes[3];
        Flame = dyes[4];
        Growth = dyes[5];
    }

    public int Stage { get; }

    public string Creature { get; }

    public IReadOnlyList<GemSocket> Sockets { get; }

    public SKColor Light { get; }

    public SKColor Stone { get; }

    public SKColor Dark { get; }

    public SKColor Inlay { get; }

    public SKColor Flame { get; }

    public SKColor Growth { get; }

    public static TemplePlan Of(int stage) => All[Math.Clamp(stage, 1, HallOfGold) - 1];
}
