namespace Velmora.Game;

/// <summary>What the frame asks of features that aren't there yet. Each line goes when its feature arrives.</summary>
static class ComingFeatures
{
    /// <summary>The theme of the merge game that is open.</summary>
    public static string MergeTheme => "None";

    /// <summary>The league is being played.</summary>
    public static bool IsLeaguePlaying => false;

    /// <summary>Closes all forms and opens the interface anew, after another language was chosen.</summary>
    public static void RebuildScreens() { }
}
