namespace Velmora.Engine;

public enum TextAlign { Center, Left, Right }

/// <summary>How a text is set, whatever it looks like.</summary>
public sealed record TextFormat
{
    public float Size { get; init; } = 50;

    /// <summary>Decides the font, and the direction where the text leaves it open. Null is the game's language.</summary>
    public string? Language { get; init; }

    /// <summary>A calmer font for stories, hints and explanations.</summary>
    public bool Reading { get; init; }

    public TextAlign Align { get; init; }

    /// <summary>Extra room between letters, as a part of the size.</summary>
    public float LetterSpacing { get; init; }

    /// <summary>1 is the font's own distance between lines.</summary>
    public float LineSpacing { get; init; } = 1;

    /// <summary>The box the text must stay in; 0 is no limit.</summary>
    public float Width { get; init; }

    public float Height { get; init; }

    /// <summary>May a line go on in the next one? If not, long text only shrinks.</summary>
    public bool Wrap { get; init; } = true;
}
