/*
 * Celebrates the newest area and collects a rating for it. OnInit sets the emblem, the chapter's
 * name and an empty rating; OnShow then starts one tween sequence that brings in the hoop, the
 * fireworks and, half a second in, the stars and the hint. The rating stays in starNum until a tap
 * on the backdrop or the escape button closes the menu. Closing accepts the completion, calls up
 * the map's panel and then passes the rating to the model.
 */
namespace Velmora.Game.Decoration;

/// <summary>
/// A place is awake: its emblem in an embroidery hoop, under fireworks. The player may rate it; a tap leads on to its chest.
/// </summary>
public sealed class DecorationAreaCompleteMenu : PopupMenuForm, ICustomOnEscapeBtnClicked
{
    const float FireworksFrom = 0.3f, FireworksUntil = 3, FireworkPause = 0.3f, RatingFrom = 0.5f, EncoreAt = 1.5f;

    static readonly string[] RatingTerms =
        ["Settings.I hate it", "Settings.I don t like it", "Settings.It's ok", "Settings.I like it!", "Settings.I love it!"];

    readonly Node fireworks, hoop, banner, starRoot, tapToContinue;
    readonly Sprite rays, emblem;
    readonly Ribbon areaName;
    readonly RichTextLocalize starText;
    /// <summary>
    /// Filled by StarButton while the constructor builds the buttons; the star for a rating lies at
    /// rating - 1.
    /// </summary>
    readonly Sprite[] stars = new Sprite[5];
    /// <summary>
    /// From 1 to 5, or 0 if the player closes the menu without rating.
    /// </summary>
    int starNum;

    public DecorationAreaCompleteMenu() => Children =
    [
        new Backdrop { Name = "bgButton", Color = Palette.Shadow.WithAlpha(215), Clicked = OnCloseBtnClicked },
        rays = new Sprite("Sign[Rays]", 1300, 1300) { Y = 190 },
        fireworks = new Node(),
        hoop = new Sprite("Decoration[Hoop]") { Y = 190, Children = [emblem = new Sprite { Size = new(540, 540) }] },
        banner = new Node
        {
            Children =
            [
                new RichTextLocalize("Common.Well done!", TextLooks.Gold, 124) { Y = 730, Size = new(960, 170) },
                areaName = new Ribbon(720, 140, Skin.Pink) { Y = -170 },
            ],
        },
        starRoot = new Node
        {
            Children =
            [
                new RichTextLocalize("Decoration.How did you like it", Skin.Violet.Text, 54) { Y = -360, Size = new(940, 80) },
                .. Enumerable.Range(1, stars.Length).Select(StarButton),
                starText = new RichTextLocalize("", TextLooks.Gold, 56) { Y = -630, Size = new(940, 80) },
            ],
        },
        tapToContinue = new RichTextLocalize("Common.Tap to continue", Skin.Violet.Text, 52) { Y = -810, Size = new(940, 80) },
    ];

    protected override Node? Body => null;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        emblem.Key = $"Area{StoryProgress.NewestArea}_Round";
        areaName.Text = $"Story.Chapter{StoryProgress.NewestArea}";
        Rate(0);
        base.OnInit(group, completeAction, userData);
    }

    public void OnEscapeBtnClicked() => OnCloseBtnClicked();

    public override void OnShow(Action<UIForm>? showSuccessAction = null, object? userData = null)
    {
        base.OnShow(showSuccessAction, userData);
        Celebrate();
    }

    public override void OnReset()
    {
        // The sequence belongs to the menu and the endless turn to the rays, so each has to be
        // stopped at its own owner.
        this.KillTweens();
        rays.KillTweens();
        fireworks.DestroyChildren();
        base.OnReset();
    }

    void Celebrate()
    {
        // Without this a second show would run beside the first, and leftover fireworks would
        // count in the choice of side in Fire.
        OnReset();
        GameManager.Sound.PlayAudio(nameof(SoundType.SFX_DecorationAreaFinished));
        rays.Active = starRoot.Active = tapToContinue.Active = false;
        hoop.Scale = 0.3f;
        hoop.Rotation = 40;
        hoop.Alpha = 0;
        banner.Alpha = 0;
        // One turn takes 40 seconds. The ease is linear because any other would make the rays slow
        // down or jerk where one loop meets the next.
        rays.RotateTo(rays.Rotation - 360, 40).SetEase(Ease.Linear).SetLoops(-1);
        var show = Tween.Sequence(this)
            .Append(hoop.ScaleTo(1, 0.5f).SetEase(Ease.OutBack))
            .Join(hoop.RotateTo(0, 0.5f).SetEase(Ease.OutBack))
            .Join(hoop.FadeTo(1, 0.3f))
            .Join(banner.FadeTo(1, 0.3f))
            .CallAt(RatingFrom, () => rays.Active = starRoot.Active = tapToContinue.Active = true)
            .Insert(EncoreAt, hoop.PunchRotation(5, 0.7f));
        // The rockets are entries of the same sequence, so stopping it in OnReset also calls off
        // those that haven't been fired.
        for (var time = FireworksFrom; time < FireworksUntil; time += FireworkPause) show.CallAt(time, Fire);
    }

    void Fire()
    {
        var random = Stage.Current.Random;
        // The number of fireworks present picks the side: with none, x lies between -420 and -240;
        // with one, between 240 and 420.
        var side = fireworks.Children.Count % 2 == 0 ? -1 : 1;
        fireworks.Add(StoryEffects.Firework(new(side * random.Float(240, 420), random.Float(380, 820))));
    }

    /// <summary>
    /// Ratings run from 1, centred on 3: rating 1 stands at x = -320, rating 3 at 0 and rating 5 at
    /// 320.
    /// </summary>
    Node StarButton(int rating) => new DelayButton
    {
        Name = $"Star{rating}", Size = new(150, 150), Position = new((rating - 3) * 160, -495), Clicked = () => Rate(rating),
        Children = [new Sprite("Sign[StarEmpty]", 140, 140), stars[rating - 1] = new Sprite("Sign[Star]", 140, 140)],
    };

    /// <summary>
    /// A rating of 4 lights stars 0 to 3 and shows the term at index 3. A rating of 0 lights none
    /// and must skip the lookup, whose index would be -1.
    /// </summary>
    void Rate(int rating)
    {
        starNum = rating;
        for (var i = 0; i < stars.Length; i++) stars[i].Active = i < rating;
        starText.Active = rating > 0;
        if (rating > 0) starText.Term = RatingTerms[rating - 1];
    }

    void OnCloseBtnClicked()
    {
        var ui = GameManager.UI;
        StoryProgress.AcceptCompletion();
        ui.HideUIForm(nameof(DecorationOperationPanel));
        // ShowChest is given for both outcomes, so the area is completed even if the map's panel
        // doesn't open.
        ui.ShowUIForm("MapTopPanelManager", _ => ShowChest(), ShowChest);
        HideSelf();

        void ShowChest() => DecorationModel.Instance.CompleteNowArea(starNum);
    }
}
