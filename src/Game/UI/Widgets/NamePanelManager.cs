using System.Globalization;

namespace Velmora.Game.UI;

/// <summary>A player's name, exactly as it was typed, in any script.</summary>
public sealed class NamePanelManager : RichText
{
    public NamePanelManager(TextLook look, float fontSize) : base(look, fontSize)
    {
        HasTags = false;
        Wrap = false;
    }

    public void OnInit(string name) => Text = name;

    /// <summary>Letters are counted as a reader counts them.</summary>
    public static string CutLongName(string name, int maxLength)
    {
        var letters = new StringInfo(name);
        return letters.LengthInTextElements <= maxLength ? name : letters.SubstringByTextElements(0, maxLength) + "...";
    }
}
