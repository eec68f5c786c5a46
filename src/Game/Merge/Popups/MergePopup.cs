namespace Velmora.Game.Merge;

/// <summary>A popup in a theme's colours, with the way to the rules. The back key does what its close button does.</summary>
public abstract class MergePopup : PopupMenuForm, ICustomOnEscapeBtnClicked
{
    protected MergePopup(MergeLook look, string title, float height)
    {
        Look = look;
        Children = [new Backdrop(), Window = new PopupWindow(940, height, title, look.Velvet) { Closed = OnClose }];
        Window.Add(new CandyButton(92, 92, Skin.Blue, "?")
        {
            Anchor = Anchors.TopLeft, Position = new(64, -50), Clicked = () => look.Show(nameof(MergeHowToPlayMenu)),
        });
    }

    protected MergeLook Look { get; }

    protected PopupWindow Window { get; }

    protected static MergeActivityBase Activity => MergeManager.Instance.Activity!;

    public override void OnClose() => HideSelf();

    public void OnEscapeBtnClicked() => OnClose();

    protected static RichTextLocalize Paragraph(string term, float y) =>
        new(term, TextLooks.Reading, 48) { Y = y, Size = new(780, 190), Reading = true };

    protected void Hold(params Node[] content)
    {
        foreach (var node in content) Window.Add(node);
    }

    /// <summary>The theme's place at the head of the paper, with something in its middle.</summary>
    protected Sprite Banner(params Node[] content) => new(Look.Banner)
    {
        Anchor = Anchors.Top, Y = -310, Children = [new Sprite("Sign[Glow]", 420, 380), .. content],
    };

    /// <summary>Puts the popup away and leads to the board, which may be open behind it.</summary>
    protected void ReturnToBoard()
    {
        HideSelf();
        if (Look.OpenBoard == null) GameManager.UI.ShowUIForm(Look.BoardName, null, MergeSteps.FinishEnd);
    }
}
