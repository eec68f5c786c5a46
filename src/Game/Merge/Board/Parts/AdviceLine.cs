namespace Velmora.Game.Merge;

/// <summary>At the foot of a board: how it is played, and what the thing is good for that the player has chosen.</summary>
public sealed class AdviceLine : RichTextLocalize
{
    const string Usual = "Merge.Bottom";

    readonly MergeMainMenuBase menu;

    public AdviceLine(MergeMainMenuBase menu) : base(Usual, menu.Look.Skin.Text, 40) => (this.menu, Size) = (menu, new(900, 56));

    protected override void OnUpdate()
    {
        if (menu.Board.Input.SelectedProp?.Advice is var advice && Term != (advice ?? Usual)) Term = advice ?? Usual;
    }
}
