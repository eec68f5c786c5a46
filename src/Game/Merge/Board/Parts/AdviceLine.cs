namespace Velmora.Game.Merge;

/// <summary>At the foot of a board: how it is played, and what the thing is good for that the player has chosen.</summary>
public sealed class AdviceLine : RichTextLocalize
{
    const string Usual = "Merge.Bottom";
    const double SecondsToRead = 4;

    readonly MergeMainMenuBase menu;
    PropLogic? chosenBefore;
    double readUntil;

    public AdviceLine(MergeMainMenuBase menu) : base(Usual, menu.Look.Skin.Text, 40) => (this.menu, Size) = (menu, new(900, 56));

    /// <summary>About something that can't be chosen: for a while, or until something else is.</summary>
    public void Explain(string term) =>
        (Term, chosenBefore, readUntil) = (term, menu.Board.Input.SelectedProp, Stage.Current.Clock.UnscaledTime + SecondsToRead);

    protected override void OnUpdate()
    {
        var chosen = menu.Board.Input.SelectedProp;
        if (chosen == chosenBefore && Stage.Current.Clock.UnscaledTime < readUntil) return;
        readUntil = 0;
        var advice = chosen?.Advice ?? Usual;
        if (Term != advice) Term = advice;
    }
}
