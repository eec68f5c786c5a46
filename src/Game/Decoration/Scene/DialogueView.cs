namespace Velmora.Game.Decoration;

/// <summary>
/// Where the scene moves for a dialogue, and on which side people speak, so that neither they nor their words lie over what has just
/// been restored.
/// </summary>
/// <param name="Side">-1 where reading begins, 1 where it ends.</param>
public readonly record struct DialogueView(Vector2 Shift, int Side)
{
    /// <summary>How much closer the scene comes.</summary>
    public const float Zoom = 1.2f;

    /// <summary>With nothing new to see.</summary>
    public static readonly DialogueView Plain = new(Vector2.Zero, -1);

    /// <summary>Of a speaker's hat over the window's lower edge.</summary>
    const float HatHeight = 1190;

    /// <summary>The middles of what is free above the hats and beside the speaker, from the window's.</summary>
    const float Above = 400, Beside = 300;

    /// <param name="place">Of the restored object in the scene, with X in the direction of reading.</param>
    /// <param name="window">What is seen of the scene at its own size.</param>
    public static DialogueView Of(Vector2 place, float height, Vector2 window)
    {
        var reach = Vector2.Max(Vector2.Zero, (new Vector2(Stage.CanvasWidth, SceneFrame.Height) * Zoom - window) / 2);
        place *= Zoom;
        var up = Math.Clamp(Above - place.Y, 0, reach.Y);
        if (place.Y + up - height * Zoom / 2 >= HatHeight - window.Y / 2) return new(new(0, up), -1);
        var side = place.X < 0 ? 1 : -1;
        return new(new(Math.Clamp(-side * Beside - place.X, -reach.X, reach.X), up), side);
    }
}
