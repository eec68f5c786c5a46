namespace Velmora.Game.Merge;

/// <summary>A popup in a theme's colours, with the way to the rules. The back key does what its close button does.</summary>
public abstract class MergePopup : PopupMenuForm, ICustomOnEscapeBtnClicked
{
    protected MergePopup(MergeLook look, string title, float height, bool hidesFoot = false)
    {
        Look = look;
        Children =
        [
            new Backdrop { HidesFoot = hidesFoot },
            Window = new PopupWindow(940, height, look.Term(title), look.Velvet) { Closed = OnClose },
        ];
        Window.Add(new RulesButton(92)
        {
            Anchor = Anchors.TopLeft, Position = new(64, -50), Clicked = () => look.Show(nameof(MergeHowToPlayMenu)),
        });
    }

    protected MergeLook Look { get; }

    protected PopupWindow Window { get; }

    /// <summary>What closing it leads to, this once.</summary>
    protected Action? Next { get; private set; }

    protected static MergeActivityBase Activity => MergeManager.Instance.Activity!;

    /// <param name="userData">An action: it announces a new period, and closing it leads on to that.</param>
    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        Next = userData as Action;
        base.OnInit(group, completeAction, userData);
    }

    public override void OnClose()
    {
        if (Next != null) LeadTo(Next);
        else HideSelf();
    }

    public virtual void OnEscapeBtnClicked() => OnClose();

    protected RichTextLocalize Paragraph(string term, float y, float height = 190) =>
        new(Look.Term(term), TextLooks.Reading, 48) { Y = y, Size = new(780, height), Reading = true };

    protected void Hold(params Node[] content)
    {
        foreach (var node in content) Window.Add(node);
    }

    /// <summary>The theme's place at the head of the paper, with something in its middle.</summary>
    protected Sprite Banner(params Node[] content) => new(Look.Banner)
    {
        Anchor = Anchors.Top, Y = -310, Children = [new Sprite("Sign[Glow]", 420, 380), .. content],
    };

    /// <summary>Goes, and hands the map's step over to what follows.</summary>
    protected void LeadTo(Action next)
    {
        StepAside();
        next();
    }

    /// <summary>After the period's end; the board may be open behind the popup.</summary>
    protected void ReturnToBoard() => LeadTo(() =>
    {
        if (Look.OpenBoard == null) MergeSteps.ShowInEnd(Look.BoardName);
    });

    protected void AskInEnd(string form) => LeadTo(() => MergeSteps.ShowInEnd(Look.NameOf(form)));
}
