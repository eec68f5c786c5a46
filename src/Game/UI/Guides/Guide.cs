namespace Velmora.Game.UI;

/// <summary>One step of teaching: a sentence, the thing it is about, and what follows.</summary>
/// <param name="Term">Empty: the pointer alone shows the way.</param>
/// <param name="Target">Stands above the dark while the guide shows.</param>
public sealed record Guide(string Term, Node? Target)
{
    /// <summary>What the player is to press; it acts as ever. By default the target itself, or the first button in it.</summary>
    public DelayButton? Button { get; init; } = Target as DelayButton ?? Target?.Find<DelayButton>();

    /// <summary>Shown as clearly as the target, below it.</summary>
    public IEnumerable<Node> Concerned { get; init; } = [];

    /// <summary>Where the words stand on the canvas. By default beside the target, where there is room.</summary>
    public Vector2? TipPlace { get; init; }

    /// <summary>Where an arrow points. By default down onto the target, or up where it stands high.</summary>
    public PromptBoxShowDirection? Arrow { get; init; }

    public bool HasOkButton { get; init; }

    /// <summary>False: nothing is darkened, and every tap goes through.</summary>
    public bool Dims { get; init; } = true;

    /// <summary>The first touch ends the guide, wherever it lands.</summary>
    public bool AutoHide { get; init; }

    /// <summary>The player pressed the button, which has acted.</summary>
    public Action? Followed { get; init; }

    public Action? Skipped { get; init; }

    /// <summary>Runs once and last, however the guide ends, and also when it can't be shown.</summary>
    public Action? Ended { get; init; }
}
