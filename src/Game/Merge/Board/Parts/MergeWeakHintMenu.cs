namespace Velmora.Game.Merge;

/// <summary>A word over the board that comes and goes by itself. It takes no taps, so it never holds up a drag.</summary>
sealed class MergeWeakHintMenu : Plaque
{
    readonly RichTextLocalize text;

    public MergeWeakHintMenu() : base(820, 130)
    {
        (Active, BlocksTaps) = (false, false);
        text = Add(new RichTextLocalize("", Skin.Violet.Text, 54) { Size = new(760, 100) });
    }

    public void Show(string term)
    {
        text.SetTerm(term);
        this.KillTweens();
        (Active, Alpha) = (true, 0);
        Tween.Sequence(this).Append(this.FadeTo(1, 0.3f)).Interval(0.5f).Append(this.FadeTo(0, 0.3f)).Call(() => Active = false);
    }
}
