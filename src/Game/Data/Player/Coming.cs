namespace Velmora.Game;

/// <summary>What the player's data asks of services that aren't there yet. Each line goes when its service arrives.</summary>
static class Coming
{
    public static bool IsWeakDevice => false;

    public static bool IsHaveAsset(string name) => true;
}
