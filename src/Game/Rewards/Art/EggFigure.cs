/*
 * Draws an egg in a nest and the hammer that strikes it. EggFigure keeps the egg in the node
 * shell, which Kind fills with a whole shell and Break with light and the lower remains;
 * PaintShell paints both in the colours of kind. That node rocks with "Whole", while the nest
 * stands apart and stays still. HammerFigure only moves, so for the two to match, Break has to be
 * called StrikesAt seconds after the hammer's clip starts.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Rewards;

/// <summary>A painted egg in its nest, in one of three colours. It rocks until it is broken; then light rises from what is left.</summary>
public sealed class EggFigure : Puppet
{
    /// <summary>
    /// The lowest point of Outline, on which the egg rocks; both have to change together.
    /// </summary>
    const float Ground = 210;
    const string Outline = "M0-270C104-270 190-80 190 36C190 146 110 210 0 210C-110 210-190 146-190 36C-190-80-104-270 0-270Z";

    static readonly Skin[] Dyes = [Skin.Blue, Skin.Pink, Skin.Yellow];

    readonly Node shell;
    int kind;

    public EggFigure()
    {
        Name = "Egg";
        // The rocking ends at 0.76, and the egg rests for the remaining 0.74 seconds.
        var rock = new Motion(1.5f).Turn("Whole", (0, 0), (0.14f, 6), (0.3f, -6), (0.46f, 4), (0.62f, -2), (0.76f, 0));
        Motions = new Dictionary<string, Motion> { ["idle1"] = rock, ["idle2"] = rock, ["idle5"] = rock };
        Children =
        [
            FigurePart.Shadow(Ground + 30, 230),
            BoxArt.Whole(Ground, shell = new Node()),
            new FigurePart("Nest", "egg", new(-270, 110, 270, 280), new(0, Ground), PaintNest),
        ];
        // Paints the first shell through the setter, so it has to follow the creation of shell
        // above.
        Kind = 0;
    }

    /// <summary>0 to 2.</summary>
    public int Kind
    {
        get => kind;
        set
        {
            // A value out of range goes to the nearest end: -1 gives 0 and 7 gives 2. Even an
            // unchanged value rebuilds the shell, which makes a broken egg whole again.
            kind = Math.Clamp(value, 0, Dyes.Length - 1);
            shell.DestroyChildren();
            shell.Add(new FigurePart("Shell", kind, new(-210, -290, 210, 230), new(0, 0), PaintShell));
        }
    }

    public void Break()
    {
        Show("idle1", 0);
        shell.DestroyChildren();
        shell.Add(FigurePart.Light()).FadeTo(0.9f, 0.15f);
        shell.Add(new FigurePart("Rest", kind, new(-210, -30, 210, 230), new(0, 0), canvas =>
        {
            // A jagged mask for the lower part. The whole shell is painted through it, so the
            // remains keep the pattern of the egg just broken.
            using var rest = Svg("M-210 30L-150-4L-104 46L-52-10L0 44L56-14L108 42L156 0L210 36V230H-210Z");
            using var clip = canvas.Inside(rest);
            PaintShell(canvas);
        }));
        RewardEffects.Shatter(this, new(0, 90), Dyes[kind].Top, Dyes[kind].Bottom, White);
        // The rocking has no event of its own, unlike Burst, so listeners are told here, once the
        // remains are in place.
        Heard?.Invoke(Openings.Opened);
    }

    void PaintShell(SKCanvas canvas)
    {
        // The stripes take the next dye, and the last wraps round to the first: kind 2 is yellow
        // with blue.
        var (dye, trim) = (Dyes[kind], Dyes[(kind + 1) % Dyes.Length]);
        using var egg = Svg(Outline);
        using var zigzag = Svg("M-200-10L-150-50L-100-4L-50-44L0 2L50-44L100-4L150-50L200-10");
        using var bow = Svg("M-200 84Q0 150 200 84M-160-150Q0-100 160-150");
        canvas.ShapeLine(egg, 16, dye.Rim);
        canvas.Shape(egg, dye.Top.Lighter(0.3f), dye.Top, dye.Bottom);
        using var clip = canvas.Inside(egg);
        canvas.ShapeLine(bow, 44, White);
        canvas.ShapeLine(bow, 28, trim.Bottom);
        canvas.ShapeLine(zigzag, 22, White);
        for (var i = -2; i <= 2; i++) canvas.GoldStar(i * 70, 60 - i * i * 6, 20);
        canvas.Oval(170, 90, 70, 220, dye.Rim.WithAlpha(70), blur: 26);
        using (canvas.At(-74, -176, turn: 32)) canvas.Oval(0, 0, 20, 56, White.WithAlpha(190), blur: 4);
    }

    static void PaintNest(SKCanvas canvas)
    {
        using var nest = Svg("M-232 146Q0 206 232 146Q226 254 0 258Q-226 254-232 146Z");
        canvas.ShapeLine(nest, 16, ChestLook.Wood.Rim);
        canvas.Shape(nest, ChestLook.Wood.Top, ChestLook.Wood.Lip);
        for (var i = 0; i < 26; i++)
        {
            var x = -196 + i * 15.6f;
            // Three rows 23 apart, bent upwards at the ends: the first straw, at -196, lies at 186
            // - 29.6 = 156.4.
            var y = 186 + i % 3 * 23 - x * x / 1300;
            canvas.Straight(
                x - 30,
                y + (i % 2 * 2 - 1) * 8,
                x + 30,
                y - (i % 2 * 2 - 1) * 8,
                6,
                i % 3 == 1 ? ChestLook.Wood.Rim.WithAlpha(150) : Hex("FFE2A0"));
        }
    }
}

/// <summary>The hammer that breaks an egg at its origin: it winds up, and strikes after half a second.</summary>
public sealed class HammerFigure : Puppet
{
    /// <summary>
    /// Serves as a key of the swing, so it has to stay between its neighbours at 0.34 and 0.66.
    /// </summary>
    public const float StrikesAt = 0.5f;

    public HammerFigure()
    {
        Name = "Hammer";
        Motions = new Dictionary<string, Motion>
        {
            ["idle"] = new Motion(0.9f)
                .Turn("Arm", (0, -10), (0.34f, -48), (StrikesAt, 62), (0.66f, 40))
                .Fade("Arm", (0, 0), (0.1f, 1), (0.66f, 1), (0.9f, 0)),
        };
        // Turns about the lower end of the handle, with the middle of the head 290 above it.
        // Unseen until the clip fades it in.
        Children = [new FigurePart("Arm", "hammer", new(190, -330, 530, 90), new(360, 50), Paint) { Alpha = 0 }];
    }

    static void Paint(SKCanvas canvas)
    {
        canvas.Box(new(336, -220, 384, 76), 22, ChestLook.Wood.Rim);
        canvas.Box(new(343, -220, 377, 69), 16, ChestLook.Wood.Top, ChestLook.Wood.Bottom);
        canvas.Box(Around(360, -240, 250, 140), 30, Skin.Red.Rim);
        canvas.Box(Around(360, -240, 236, 126), 24, Skin.Red.Top, Skin.Red.Bottom);
        foreach (var x in (int[])[246, 474])
        {
            canvas.Box(Around(x, -240, 62, 160), 22, ChestLook.GoldEdge);
            canvas.Box(Around(x, -240, 50, 148), 17, ChestLook.Gold);
        }
        canvas.GoldStar(360, -240, 40);
    }
}
