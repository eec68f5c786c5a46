namespace Velmora.Game.Map;

/// <summary>The shop's stall in small: the map's sales hang in it, so that nobody takes them for games.</summary>
sealed class EntranceStall : Node
{
    public const float AwningHeight = 56;

    const float Overhang = 7;

    readonly Shape shelf = new(0, 0, Palette.Hex("FFF1D6", 190)) { Radius = 40 };
    readonly Sprite awning = new("Shop[Awning]") { Anchor = Anchors.Top };

    public EntranceStall() => Children = [shelf, awning];

    protected override void OnResized()
    {
        base.OnResized();
        shelf.Size = Size;
        awning.Size = new(Width + 2 * Overhang, AwningHeight);
        awning.Y = -AwningHeight / 2;
    }
}
