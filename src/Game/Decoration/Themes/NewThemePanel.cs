/*
 * Holds the layout, the one-answer rule and the exit that the panels for a new theme share. A
 * subclass calls Present from its OnInit and starts Bounce or an entrance of its own; a tap or the
 * back button then goes through Answer to its Use or Collect. These usually finish with FlyTo,
 * which shrinks the panel's parts, sends the card or the icon to its target and hides the panel.
 * The flag isLeaving spans that time, from the accepted answer to the next Present.
 */
namespace Velmora.Game.Decoration;

/// <summary>Presents a background or a tile skin that is the player's already: they may use it now, or put it away for later.</summary>
public abstract class NewThemePanel : PopupMenuForm, ICustomOnEscapeBtnClicked
{
    const float CardY = 139;

    readonly Backdrop blackBg;
    readonly Ribbon title;
    readonly Node collectIcon;
    bool isLeaving;

    protected NewThemePanel() => Children =
    [
        blackBg = new Backdrop { Color = Palette.DeepNight.WithAlpha(215), HidesFoot = true },
        Glow = new Sprite("Sign[Rays]", 1200, 1200) { Y = CardY },
        title = new Ribbon(800, 150, Skin.Pink) { Y = 660 },
        collectIcon = new ButtonFace(190, 180, Skin.Violet)
        {
            Icon = "Things[artist-palette]", Anchor = Anchors.Bottom, Position = new(390, 170),
        },
        Buttons = new Node
        {
            Y = -470,
            Children =
            [
                new CandyButton(560, 170, Skin.Green, "Decoration.Use") { Name = "Use_Btn", Y = -45, Clicked = () => Answer(Use) },
                new CandyButton(480, 150, Skin.Blue, "Common.Collect")
                {
                    Name = "Collect_Btn", Y = -265, Clicked = OnEscapeBtnClicked, // where the finger taps on
                },
            ],
        },
        Card = new Shape(490, 620, SKColors.White, Palette.GoldThread)
        {
            Radius = 58, Shadow = 14, Children = [Picture = new Sprite { Size = new(454, 584) }],
        },
        Icon = new Sprite { Size = new(420, 420) },
        new Veil { While = () => isLeaving },
    ];

    protected Node Glow { get; }

    protected Node Buttons { get; }

    /// <summary>Holds the <see cref="Picture"/> of a background.</summary>
    protected Node Card { get; }

    protected Sprite Picture { get; }

    /// <summary>The item as rewards show it.</summary>
    protected Sprite Icon { get; }

    protected override Node Body => title;

    /// <summary>
    /// The back button and the collect button share this path, so backing out counts as putting the
    /// theme away.
    /// </summary>
    public void OnEscapeBtnClicked() => Answer(Collect);

    public override void OnRelease()
    {
        // The glow turns in an endless loop, and the sequences of FlyTo belong to the panel
        // itself, so both the children and the panel are cleared.
        foreach (var part in Children.Append(this)) part.KillTweens();
        base.OnRelease();
    }

    protected abstract void Use();

    protected abstract void Collect();

    protected void Present(string titleTerm, bool showsCard)
    {
        title.Text = titleTerm;
        // Undoes what an earlier exit left behind: title and buttons at scale 0, a faded backdrop,
        // a flier switched off.
        foreach (var part in Children) (part.Active, part.Scale, part.Alpha) = (true, 1, 1);
        (Card.Active, Icon.Active, collectIcon.Active) = (showsCard, !showsCard, false);
        Card.Position = Icon.Position = new(0, CardY);
        (isLeaving, Alpha) = (false, 1);
        // One full turn lasts 40 seconds; linear easing keeps the speed even where the loop starts
        // over.
        Glow.RotateTo(Glow.Rotation - 360, 40).SetEase(Ease.Linear).SetLoops(-1);
    }

    protected void Bounce(Node part, float from = 0.7f)
    {
        // Set at once, so the part doesn't show at full size first. A caller whose part already
        // has a size passes that as the start to avoid a jump.
        part.Scale = from;
        Add(StoryEffects.Sparkle()).Y = CardY;
        Tween.Sequence(part)
            .Append(part.ScaleTo(1.1f, 0.15f))
            .Append(part.ScaleTo(0.95f, 0.15f).SetEase(Ease.InQuad))
            .Append(part.ScaleTo(1, 0.15f));
    }

    /// <summary>
    /// The card flies into a button of the map, or without one into the panel's own sign of the themes. Then the panel is gone.
    /// </summary>
    protected void FlyTo(Node? button)
    {
        // Whichever of the two is showing flies, so the card's Active state must be settled before
        // this call.
        var (flier, target) = (Card.Active ? Card : Icon, button ?? collectIcon);
        Glow.Active = false;
        // A bounce or a move still running would pull at the same scale and position as the
        // flight.
        flier.KillTweens();
        title.KillTweens(); // it may still swell
        // Only a button of the map needs the backdrop out of the way; the panel's own sign is
        // shown in front of it.
        if (button != null) blackBg.FadeTo(0, 0.2f);
        Tween.Sequence(this)
            .Append(title.ScaleTo(0, 0.2f))
            .Join(Buttons.ScaleTo(0, 0.25f))
            .Call(() => collectIcon.Active = button == null)
            .Append(flier.MoveToCanvas(target.CanvasPosition, 0.4f).SetEase(Ease.InQuad))
            .Join(flier.ScaleTo(0.2f, 0.4f).SetEase(Ease.InQuad))
            .Call(() =>
            {
                flier.Active = false;
                target.PunchScale(0.2f, 0.15f, swings: 1);
            })
            .Interval(0.15f)
            .OnComplete(HideSelf);
    }

    void Answer(Action answer)
    {
        // The flag goes up before the answer runs, so a second tap or a back press during the exit
        // does nothing.
        if (isLeaving || !Buttons.Active) return;
        isLeaving = true;
        answer();
    }
}
