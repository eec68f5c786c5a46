namespace Velmora.Game.Map;

/// <summary>A cell of a grid of choices, as large as the toggle that it holds.</summary>
public sealed class UICommonController : Node
{
    public UICommonController(Toggle toggle) => (Toggle, Size) = (Add(toggle), toggle.Size);

    public Toggle Toggle { get; }
}
