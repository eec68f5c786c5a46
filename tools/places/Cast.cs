using static Velmora.Game.Art.Outlines;

namespace Velmora.Places;

/// <summary>The people and animals of the story, by name.</summary>
static class Cast
{
    /// <summary>Who looks on in the places, whole, with their feet on the ground.</summary>
    public static readonly Dictionary<string, Action<SKCanvas>> Onlookers = new()
    {
        ["Orla"] = Friends.Orla,
        ["Bruno"] = Friends.Bruno,
        ["Zuri"] = Friends.Zuri,
        ["Noor"] = Friends.Noor,
        ["Jasper"] = Creatures.Jasper,
        ["Agatha"] = Creatures.Agatha,
        ["Tilda"] = Creatures.Tilda,
        ["Uma"] = Creatures.Uma,
        ["Hugo"] = Guests.Hugo,
        ["Hana"] = Guests.Hana,
        ["Leila"] = Guests.Leila,
        ["Ines"] = Guests.Ines,
        ["Ravi"] = Guests.Ravi,
        ["Rosa"] = Guests.Rosa,
    };

    public static readonly Dictionary<string, Bust> Speakers = new()
    {
        ["Orla"] = new(Friends.Orla),
        ["Bruno"] = new(Friends.Bruno) { Hem = 24, Size = 0.96f },
        ["Zuri"] = new(Friends.Zuri) { Size = 1.04f },
        ["Noor"] = new(Friends.Noor) { Hem = 22, Size = 0.98f },
        ["Jasper"] = new(Creatures.Jasper) { X = -6 },
        ["Agatha"] = new(Creatures.Agatha) { X = -10, Size = 1.16f },
        ["Tilda"] = new(Creatures.Tilda) { Width = 104 },
        ["Uma"] = new(Creatures.Uma) { Size = 1.06f },
        ["Hugo"] = new(Guests.Hugo),
        ["Hana"] = new(Guests.Hana) { Size = 1.15f },
        ["Leila"] = new(Guests.Leila) { X = -6, Size = 1.1f },
        ["Ines"] = new(Guests.Ines) { Size = 1.12f },
        ["Ravi"] = new(Guests.Ravi) { Size = 1.06f },
        ["Rosa"] = new(Guests.Rosa) { Size = 1.05f },
        ["Presto"] = new(Callers.Presto) { X = -13 },
        ["Pepe"] = new(Callers.Pepe) { X = -7, Size = 1.05f },
        ["Otto"] = new(Callers.Otto) { Size = 0.98f },
        ["Margot"] = new(Callers.Margot) { Size = 0.94f },
        ["Constable"] = new(Callers.Constable) { Size = 1.05f },
        ["Thief"] = new(Callers.Thief) { Size = 1.05f },
    };

    /// <summary>Whom and what the card collection, tiles and landscapes show. They are called as the ready-made pictures beside which they stand.</summary>
    public static readonly Dictionary<string, Figure> Collected = new()
    {
        ["santa-claus"] = new(WinterFolk.Santa),
        ["santa-face"] = Head(WinterFolk.SantasHead, chin: 76) with { X = -4, Size = 1.24f },
        ["mrs-claus"] = new(WinterFolk.MrsClaus),
        ["elf"] = new(WinterFolk.Elf) { Size = 0.89f },
        ["baby-angel"] = new(WinterFolk.Angel) { Size = 0.96f },
        ["skier"] = new(WinterFolk.Skier) { Size = 0.9f },
        ["snowboarder"] = new(WinterFolk.Snowboarder) { Size = 0.88f },
        ["clown-face"] = new(Masqueraders.Clown) { Size = 0.95f },
        ["detective"] = new(Masqueraders.Detective),
        ["ninja"] = new(Masqueraders.Ninja),
        ["superhero"] = new(Masqueraders.Superhero),
        ["woman-dancing"] = new(Masqueraders.Dancer),
        ["person-surfing"] = new(Masqueraders.Surfer),
        ["princess"] = new(Storybook.Princess) { Size = 0.95f },
        ["prince"] = new(Storybook.Prince) { Size = 0.97f },
        ["mermaid"] = new(Storybook.Mermaid) { X = -11, Size = 0.98f },
        ["fairy"] = new(Storybook.Fairy) { Size = 0.95f },
        ["genie"] = new(Storybook.Genie) { Size = 0.9f },
        ["mage"] = new(Storybook.Mage) { Size = 0.92f },
        ["troll"] = new(Spooks.Troll) { Size = 0.95f },
        ["zombie"] = new(Spooks.Zombie) { X = -22 },
        ["vampire"] = new(Spooks.Vampire),
        ["vampire-face"] = Head(Spooks.VampiresHead, chin: 60) with { Size = 1.62f },
        ["canoe"] = new(Seafarers.Canoe),
        ["speedboat"] = new(Seafarers.Speedboat),
        ["ferry"] = new(Seafarers.Ferry),
        ["ship"] = new(Seafarers.Steamer),
        ["passenger-ship"] = new(Seafarers.Liner),
        ["sailboat"] = new(Seafarers.Sailboat),
        ["wind-face"] = new(Outdoors.Wind),
        ["rainbow"] = new(Outdoors.Rainbow),
        ["tornado"] = new(Outdoors.Whirlwind),
        ["mountain"] = new(Outdoors.GreenMountain),
        ["snow-capped-mountain"] = new(Outdoors.SnowyMountain),
    };

    /// <summary>Who greets from the shop's packs and the house's adverts, as large as those who speak.</summary>
    public static readonly Dictionary<string, Figure> Greeters = new()
    {
        ["Turkey"] = new(Mascots.Turkey) { Size = 0.82f },
        ["Rabbit"] = new(Mascots.Rabbit) { Size = 0.94f },
        ["Turtle"] = new(canvas => canvas.RoundTurtle(Palette.Hex("3FAE8C"), Palette.Hex("A4DC6A"))) { X = 7, Size = 0.97f },
        ["Tiger"] = new(SoftAnimalsArt.TigerAtLeisure),
        ["WholeOrla"] = new(Friends.Orla) { Size = 0.89f },
        ["WholeBruno"] = new(Friends.Bruno) { Size = 0.97f },
        ["WholeBrunoSurprised"] = new(canvas => Faces.InMood(Mood.Surprised, () => Friends.Bruno(canvas))) { Size = 0.97f },
        ["WholeNoor"] = new(Friends.Noor) { Size = 0.98f },
        ["WholeJasper"] = new(Creatures.Jasper) { X = -6 },
        ["WholeAgatha"] = new(Creatures.Agatha) { X = -10, Size = 1.1f },
        ["WholeUma"] = new(Creatures.Uma),
        ["WholeHugo"] = new(Guests.Hugo) { Size = 0.97f },
        ["WholePresto"] = new(Callers.Presto) { X = -22 },
        ["WholePepe"] = new(Callers.Pepe),
        ["WholeMargot"] = new(Callers.WholeMargot) { Size = 0.88f },
    };

    /// <summary>Their own face laughs, so that they need another for a quiet word.</summary>
    static readonly string[] laughing = ["Orla", "Zuri", "Hugo", "Ravi", "Presto"];

    /// <summary>The faces that people make in the story's dialogues, beside their own.</summary>
    public static IEnumerable<(string Name, Mood Mood)> Moods =>
        from line in File.ReadLines(Path.Combine(Assets.FindContent(), "../tools/tables/sources/story/dialogues.tsv")).Skip(1)
        let cells = line.Split('\t')
        let mood = Enum.TryParse<Mood>(cells[4], ignoreCase: true, out var known) ? known : Mood.Own
        where mood != Mood.Own && (mood != Mood.Calm || laughing.Contains(cells[3]))
        group mood by (cells[3], mood) into face
        select face.Key;

    /// <summary>Who eats in the two kitchens: their names are a kitchen's and a number.</summary>
    public static readonly Dictionary<string, Bust> Diners = Townspeople.All.Select((draw, i) => ($"Kitchen{i + 1}", new Bust(draw)))
        .Concat(Farmhands.All.Select((draw, i) => ($"HarvestKitchen{i + 1}", new Bust(draw))))
        .ToDictionary();

    /// <summary>
    /// A thin rim in plum shades of their own colours sets them off from any ground. Shadows and glows are too faint to have one.
    /// </summary>
    static SKImageFilter Rim
    {
        get
        {
            using var shade = SKColorFilter.CreateColorMatrix([0.5f, 0, 0, 0, 0, 0, 0.25f, 0, 0, 0, 0, 0, 0.5f, 0, 0, 0, 0, 0, 4, -3]);
            using var edge = SKColorFilter.CreateColorMatrix([1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 4, 0]);
            var grown = SKImageFilter.CreateBlur(1.1f, 1.1f, SKImageFilter.CreateColorFilter(shade));
            return SKImageFilter.CreateMerge(SKImageFilter.CreateColorFilter(edge, grown), null);
        }
    }

    public static void Person(this SKCanvas canvas, string name, float x, float y)
    {
        using var place = canvas.At(x, y);
        canvas.Rimmed(Onlookers[name]);
    }

    /// <summary>Somebody from the chest up, in a square of this width around (0, 0).</summary>
    public static void Portrait(this SKCanvas canvas, Bust bust, float width)
    {
        const float square = 190;
        using var place = canvas.At(0, width / 2, scale: width / square * bust.Size);
        canvas.Translate(bust.X, bust.Hem - 1);
        canvas.Rimmed(figure =>
        {
            float half = bust.Width / 2, side = -bust.Hem - 12;
            using var part = Svg($"M-150-300H150V-90H{half}V{side}Q0 {side + 24} {-half} {side}V-90H-150Z");
            using var inside = figure.Inside(part);
            bust.Draw(figure);
        });
    }

    /// <summary>A tile is too small for more.</summary>
    static Figure Head(Action<SKCanvas> draw, float chin) => new(canvas =>
    {
        using var place = canvas.At(0, -chin);
        draw(canvas);
    });

    /// <summary>Somebody from head to foot, in a square of this width around (0, 0).</summary>
    public static void Whole(this SKCanvas canvas, Figure figure, float width)
    {
        const float square = 216, foot = 0.45f;
        using var place = canvas.At(0, width * foot, scale: width / square * figure.Size);
        canvas.Translate(figure.X, 0);
        canvas.Rimmed(figure.Draw);
    }

    static void Rimmed(this SKCanvas canvas, Action<SKCanvas> draw)
    {
        using var rim = new SKPaint { ImageFilter = Rim };
        canvas.SaveLayer(rim);
        draw(canvas);
        canvas.Restore();
    }

    /// <summary>What somebody holds or wears may need more room, or lie more on one side.</summary>
    public sealed record Figure(Action<SKCanvas> Draw)
    {
        public float X { get; init; }

        public float Size { get; init; } = 1;
    }

    /// <param name="Draw">The whole figure, or as much of it as there is.</param>
    public sealed record Bust(Action<SKCanvas> Draw)
    {
        /// <summary>So far above the feet it ends.</summary>
        public float Hem { get; init; } = 40;

        /// <summary>Below the shoulders. What is further out isn't in the portrait.</summary>
        public float Width { get; init; } = 300;

        /// <summary>Tails and shells would move a face out of the middle, or leave the square.</summary>
        public float X { get; init; }

        /// <summary>Small people come closer.</summary>
        public float Size { get; init; } = 1;
    }
}
