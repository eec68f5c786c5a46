using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>What makes a face somebody's own. Lengths are those of a human face, around its middle.</summary>
sealed record Face(SKColor Iris)
{
    /// <summary>Half the height of an eye, and how far it is from the middle.</summary>
    public float EyeSize { get; init; } = 12;

    public float EyesApart { get; init; } = 20;

    /// <summary>Where the eyes look, as a share of their size.</summary>
    public SKPoint Gaze { get; init; }

    public bool HasLashes { get; init; }

    public bool IsWinking { get; init; }

    public bool IsAsleep { get; init; }

    public SKColor Brows { get; init; } = Hex("3A2038");

    /// <summary>0 for none.</summary>
    public float BrowWidth { get; init; } = 4;

    /// <summary>In degrees: a strict look below 0, a tender one above.</summary>
    public float BrowTilt { get; init; } = 8;

    /// <summary>Half its width; 0 where a beak speaks.</summary>
    public float Smile { get; init; } = 11;

    /// <summary>How far the mouth is open.</summary>
    public float Laugh { get; init; }

    /// <summary>In degrees: one corner of the mouth knows more than the other.</summary>
    public float Smirk { get; init; }

    public float MouthY { get; init; } = 22;

    public SKColor Cheeks { get; init; } = Hex("FF5C78", 105);

    /// <summary>The same face while it feels so. Whoever has no brows gets them for it.</summary>
    public Face Feeling(Mood mood) => mood switch
    {
        Mood.Calm => this with { Laugh = 0 },
        Mood.Worried => this with { IsWinking = false, Laugh = 0, Smirk = 0, BrowTilt = 24, BrowWidth = MathF.Max(BrowWidth, 4) },
        Mood.Surprised => this with { IsWinking = false, Laugh = 0, Smirk = 0, BrowTilt = 6, BrowWidth = MathF.Max(BrowWidth, 4), EyeSize = EyeSize * 1.16f },
        Mood.Grumpy => this with { IsWinking = false, Laugh = 0, Smirk = 6, BrowTilt = -24, BrowWidth = MathF.Max(BrowWidth, 4.5f) },
        Mood.Tender => this with { Laugh = 0, Smirk = 0, Smile = Smile * 0.8f, BrowTilt = 17 },
        _ => this,
    };
}

/// <summary>What a face says about the moment. Mostly it is somebody's own.</summary>
enum Mood
{
    Own, Calm, Worried, Surprised, Grumpy, Tender,
}

/// <summary>The one recipe for all faces, human or not.</summary>
static class Faces
{
    static readonly SKColor Dark = Hex("32163C");

    /// <summary>Of whoever is drawn on this thread.</summary>
    [field: ThreadStatic]
    public static Mood Mood { get; private set; }

    public static void InMood(Mood mood, Action draw)
    {
        Mood = mood;
        try { draw(); }
        finally { Mood = Mood.Own; }
    }

    /// <summary>A human head without its hair.</summary>
    /// <param name="jaw">How much wider the chin is.</param>
    /// <param name="makeUp">What is painted on the skin, below the eyes.</param>
    public static void Head(this SKCanvas canvas, SKColor skin, Face face, float jaw = 0, Action? makeUp = null)
    {
        foreach (var side in (int[])[-1, 1])
        {
            canvas.SoftOval(side * 46, 6, 9, 11, skin, 4);
            canvas.Oval(side * 47, 7, 4, 6, Hex("C8385C", 70), blur: 1.5f);
        }
        var (cheek, chin, corner) = (22 + jaw / 2, 14 + jaw, 28 + jaw);
        canvas.Soft($"M-47-4Q-48-46 0-46Q48-46 47-4Q46 {cheek} {corner} 33Q{chin} 41 0 41Q{-chin} 41 {-corner} 33Q-46 {cheek}-47-4Z", skin, 9);
        canvas.Glow(-8, -4, 44, Hex("FFE2B8", 120));
        makeUp?.Invoke();
        using var place = canvas.At(0, 3);
        canvas.Features(face);
        canvas.Oval(0.5f, 15, 5, 3.6f, skin.Mix(Hex("A02850"), 0.36f));
        canvas.Oval(-0.5f, 13.6f, 3.6f, 2.2f, skin.Mix(White, 0.35f), blur: 0.8f);
    }

    /// <summary>Parted above the forehead, and shining.</summary>
    public static void PartedHair(this SKCanvas canvas, SKColor hair)
    {
        canvas.Soft("M-49 6Q-56-48 0-52Q56-48 49 6Q44-8 38-16Q6-16-13-34Q-22-16-38-14Q-46-8-49 6Z", hair, 8);
        canvas.Gloss("M-37-26Q-26-42-9-44M14-41Q32-37 39-24", 5);
    }

    /// <summary>Hair that hides the ears from behind and ends at the chin.</summary>
    public static void Bob(this SKCanvas canvas, SKColor hair) =>
        canvas.Twice(() => canvas.Soft("M-36-34Q-63-16-58 11Q-63 33-44 41Q-26 41-29 23Z", hair, 9));

    /// <summary>Eyes, brows, cheeks and mouth on any head.</summary>
    public static void Features(this SKCanvas canvas, Face face)
    {
        face = face.Feeling(Mood);
        foreach (var side in (int[])[-1, 1])
        {
            canvas.Oval(side * (face.EyesApart + 10), 17, 9, 6, face.Cheeks, blur: 2.5f);
            using (canvas.At(side * face.EyesApart, 1))
            {
                if (face.IsAsleep) canvas.Scale(1, -1);
                if (face.IsAsleep || face.IsWinking && side > 0) canvas.Wink(face);
                else canvas.Eye(face, side);
            }
            if (face.BrowWidth == 0) continue;
            using var brow = canvas.At(side * (face.EyesApart + 1), (Mood == Mood.Surprised ? -12 : -8) - face.EyeSize, side * face.BrowTilt);
            using var arch = Svg("M-9 2Q0-4 9 2");
            canvas.ShapeLine(arch, face.BrowWidth, face.Brows);
        }
        if (face.Smile > 0) canvas.Mouth(face);
    }

    /// <summary>What a ready-made animal's face lacks beside those of people.</summary>
    public static void BrightEye(this SKCanvas canvas, float x, float y, float size)
    {
        canvas.Oval(x, y, size, size * 1.2f, White);
        canvas.Oval(x - size * 0.1f, y + size * 0.1f, size * 0.68f, size * 0.9f, Ink);
        canvas.Disc(x - size * 0.35f, y - size * 0.35f, size * 0.28f, White);
    }

    static void Eye(this SKCanvas canvas, Face face, int side)
    {
        canvas.Scale(face.EyeSize / 12);
        using var ball = Svg("M-10.5 1Q-10.5-12 0-12Q10.5-12 10.5 1Q10 12 0 12Q-10 12-10.5 1Z");
        canvas.Shape(ball, Hex("E4DCF4"), White);
        using (canvas.Inside(ball))
        using (canvas.At(face.Gaze.X * 12 - side * 0.8f, face.Gaze.Y * 12 + 0.5f))
        {
            canvas.Oval(0, 0, 8.6f, 10.6f, Dark);
            canvas.Oval(0, 3.4f, 6.9f, 6.6f, face.Iris, blur: 0.8f);
            canvas.Oval(0, 0, 4.4f, 5.6f, Dark, blur: 0.5f);
            canvas.Oval(0, 7, 4, 2.2f, face.Iris.Lighter(0.5f), blur: 0.9f);
            canvas.Oval(-3, -4.6f, 3.5f, 4, White);
            canvas.Disc(3.6f, 4, 1.8f, White);
        }
        canvas.Scale(side, 1);
        using var lid = Svg(face.HasLashes ? "M-10-4Q-7-12.5 1-12.5Q9-12 11-2L15-5M9.5-7L14-11" : "M-10-4Q-7-12.5 1-12.5Q9-12 11-3");
        canvas.ShapeLine(lid, 2.8f, Dark);
    }

    static void Wink(this SKCanvas canvas, Face face)
    {
        canvas.Scale(face.EyeSize / 12);
        using var lid = Svg("M-11 4Q0-9 11 4");
        canvas.ShapeLine(lid, 4.2f, Dark);
    }

    static void Mouth(this SKCanvas canvas, Face face)
    {
        using var place = canvas.At(0, face.MouthY, face.Smirk);
        var (half, open) = (face.Smile, face.Laugh);
        if (Mood == Mood.Surprised)
        {
            canvas.Oval(0, 4, half * 0.52f, half * 0.66f, Hex("7C1A3C"));
            canvas.Oval(0, 4 + half * 0.32f, half * 0.34f, half * 0.26f, Hex("FF7C8C"));
            return;
        }
        if (open == 0)
        {
            using var line = Svg(Mood is Mood.Worried or Mood.Grumpy
                ? $"M{-half * 0.8f} 7Q0 {7 - half * 0.8f} {half * 0.8f} 7"
                : $"M{-half}-2Q0 {half * 0.85f} {half}-2");
            canvas.ShapeLine(line, 3.4f, Hex("7C1A3C"));
            return;
        }
        using var lips = Svg($"M{-half}-3Q0 1 {half}-3Q{half} {open} 0 {open}Q{-half} {open} {-half}-3Z");
        canvas.ShapeLine(lips, 2.4f, Hex("7C1A3C"));
        canvas.Shape(lips, Hex("7C1A3C"), Hex("A82848"));
        using var inside = canvas.Inside(lips);
        canvas.Oval(0, open, half * 0.62f, open * 0.42f, Hex("FF7C8C"));
        canvas.Box(Around(0, -3, half * 1.7f, 8), 2.5f, White);
    }
}
