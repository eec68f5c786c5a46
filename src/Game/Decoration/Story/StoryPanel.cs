/*
 * Plays the lines of one story moment. OnInit loads them and shows the first speaker, OnShowInit
 * slides the parts in and starts the first line after a delay, and each tap runs Next, which
 * completes the typing, goes on a line or finishes. The place in the story is storyIndex, while
 * the tween fields and isFinishing decide what a tap may do. Finish plays the way out and hides
 * the form at its end; OnRelease tidies up if the form goes sooner.
 */
namespace Velmora.Game.Decoration;

/// <summary>
/// A moment of the story, line by line: who speaks, and words that type themselves. It counts as heard once it has opened.
/// </summary>
public sealed class StoryPanel : CenterForm, ICustomOnEscapeBtnClicked
{
    /// <summary>
    /// FirstLineDelay is the 0.5 s slide plus the 0.2 s fade of the page in OnShowInit, so typing
    /// begins when the page is fully there. Change them together.
    /// </summary>
    const float FirstLineDelay = 0.7f, OffScreen = 600, SpeakerX = -328, DotPitch = 40;
    const float LettersPerSecond = 20, SignsPerSecond = 10;
    const float SpeakerY = 624, SwimmingY = 698;

    /// <summary>On the reef everybody floats a little.</summary>
    const int ReefArea = 26;

    /// <summary>Everybody has a colour of theirs, and nobody talks to somebody of the same.</summary>
    static readonly (Skin Skin, string Names)[] NameSkins =
    [
        (Skin.Blue, "Orla"), (Skin.Green, "Bruno"), (Skin.Yellow, "Zuri Leila Presto Otto"), (Skin.Violet, "Noor Uma Hana Ravi Margot"),
        (Skin.Red, "Jasper Hugo Ines Pepe"), (Skin.Pink, "Tilda Agatha Rosa"),
    ];

    readonly Node top, bottom, page, speaker, trimmings, dots;
    readonly Sprite avatarImage;
    readonly Ribbon nameRibbon;
    readonly RichTextLocalize contentText;
    readonly DelayButton nextBtn, nextArea;
    List<HelpData> lines = [];
    int storyIndex;
    /// <summary>
    /// A non-null entry also marks that the scene was zoomed in, which OnRelease needs to know.
    /// </summary>
    Tween? entry, typing, firstLine;
    /// <summary>
    /// Set by Finish and cleared by the next OnInit. While it is set, taps do nothing and OnRelease
    /// doesn't zoom out a second time.
    /// </summary>
    bool isFinishing;

    public StoryPanel() => Children =
    [
        nextArea = new DelayButton { Stretch = true, BtnAnimType = BtnAnimType.None, Clicked = Next },
        bottom = new Shape(1100, 1000, Palette.Ink.Clear(), Palette.Ink.WithAlpha(230)) { Anchor = Anchors.Bottom, Pivot = Anchors.Bottom },
        speaker = new Node
        {
            Anchor = Anchors.Bottom,
            Children =
            [
                avatarImage = new Sprite { Name = "Avator_Image", Size = new(640, 640), Pivot = Anchors.Bottom, Position = new(130, -66) },
            ],
        },
        page = new PopupWindow(1000, 480)
        {
            Anchor = Anchors.Bottom, Y = 400, TakesTaps = false,
            Children =
            [
                contentText = new RichTextLocalize("", TextLooks.Reading, 56)
                {
                    Name = "Content_Text", Reading = true, Size = new(870, 250), Y = 6,
                },
            ],
        },
        trimmings = new Node
        {
            Anchor = Anchors.Bottom, Y = 400,
            Children =
            [
                nameRibbon = new Ribbon(400, 110, Skin.Pink) { Position = new(-220, 232), Tail = 50 },
                dots = new Node { Position = new(-420, -166) },
                nextBtn = new SymbolButton(Symbol.Next, Skin.Green, 150) { Name = "Next_Btn", Position = new(404, -196), Clicked = Next },
            ],
        },
        top = new Node
        {
            Anchor = Anchors.Top,
            Children =
            [
                // not where the page below has its cross: a finger on its way there would skip what nobody has read
                new CandyButton(240, 104, Skin.Violet, "Common.Skip") { Name = "Skip_Btn", Position = new(-396, -98), Clicked = Finish },
            ],
        },
    ];

    /// <summary>
    /// False before the first line begins, and again once its tween has ended or was killed.
    /// </summary>
    public bool IsTyping => typing is { IsAlive: true };

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        var moment = userData as StoryMoment ?? throw new ArgumentException("A dialogue needs its moment.");
        // The moment needs at least one line, because lines[0] is read below.
        lines = [.. GameManager.DataTable.Get<DTHelp>().GetDictByBuildSchedule(moment.ChapterID, moment.BuildSchedule).Values];
        GameManager.PlayerData.RecordShowStoryData(moment.ChapterID, moment.BuildSchedule);
        (storyIndex, isFinishing) = (0, false);
        nextBtn.Active = nextArea.Active = true;
        // Hidden until TypeLine has set the new words, so those of an earlier opening can't show.
        contentText.Active = false;
        contentText.Align = GameManager.Localization.Language == Language.Arabic ? TextAlign.Right : TextAlign.Left;
        speaker.Y = moment.ChapterID == ReefArea ? SwimmingY : SpeakerY;
        // ShowSpeaker returns early when the picture is unchanged. Clearing the key lets the same
        // face make its entrance again when the panel is reused.
        avatarImage.Key = "";
        // Relies on storyIndex being 0 by now: it sets the dots and picks the first face's
        // entrance.
        ShowSpeaker(lines[0]);
        base.OnInit(group, completeAction, userData);
    }

    public override void OnShowInit(Action<UIForm>? showInitSuccessAction = null, object? userData = null)
    {
        Zoom(CommonEventType.DecorationScaleUp);
        top.Y = OffScreen;
        bottom.Y = -OffScreen * 2;
        page.Alpha = 0;
        speaker.X = -788;
        speaker.Alpha = 0;
        trimmings.Alpha = 0;
        ScaleTrimmings(0);
        // The bars take 0.5 s and the page 0.2 s; speaker and trimmings follow from 0.7 s on, just
        // as the first line starts typing.
        entry = Tween.Sequence(this)
            .Append(top.MoveYTo(0, 0.5f).SetEase(Ease.InOutSine))
            .Join(bottom.MoveYTo(0, 0.5f).SetEase(Ease.InOutSine))
            .Append(page.FadeTo(1, 0.2f))
            .Append(speaker.MoveXTo(SpeakerX, 0.4f).SetEase(Ease.InOutSine))
            .Join(speaker.FadeTo(1, 0.15f))
            .Join(trimmings.FadeTo(1, 0.2f).SetEase(Ease.OutSine))
            .Join(Tween.Value(0, 1, 0.6f, ScaleTrimmings, this).SetDelay(0.1f).SetEase(Ease.OutSine));
        firstLine = Tween.Delay(FirstLineDelay, TypeLine, this);
        base.OnShowInit(showInitSuccessAction, userData);
    }

    public override void OnRelease()
    {
        this.KillTweens();
        // Reached without Finish when the form is closed from elsewhere: the zoom of OnShowInit
        // still has to be taken back.
        if (entry != null && !isFinishing) Zoom(CommonEventType.DecorationScaleDown);
        entry = null;
        base.OnRelease();
    }

    public void OnEscapeBtnClicked() => Finish();

    /// <summary>
    /// Compares whole names, case included: "Otto" gives yellow, "Ott" grey. Without a match the
    /// default row has a null Skin, which becomes grey.
    /// </summary>
    internal static Skin SkinOf(string name) => NameSkins.FirstOrDefault(row => row.Names.Split(' ').Contains(name)).Skin ?? Skin.Grey;

    static void Zoom(CommonEventType way) => GameManager.Event.Fire(null, CommonEventArgs.Create(way));

    /// <summary>Each in its own place.</summary>
    void ScaleTrimmings(float scale)
    {
        foreach (var part in trimmings.Children) part.Scale = scale;
    }

    void Next()
    {
        // Before the first line begins nothing is typing yet, so without this check an early tap
        // would jump to the second line, or finish a moment of one line.
        if (isFinishing || firstLine is { IsAlive: true }) return;
        // Completing the tween shows all letters at once. A line still being typed thus takes two
        // taps, one to fill it and one to leave it.
        if (IsTyping) typing!.Kill(complete: true);
        else if (storyIndex == lines.Count - 1) Finish();
        else
        {
            // The index goes up first, because ShowSpeaker and TypeLine both work from it.
            ShowSpeaker(lines[++storyIndex]);
            TypeLine();
        }
    }

    void ShowSpeaker(HelpData line)
    {
        nameRibbon.Active = line.Name != "";
        if (line.Name != "") nameRibbon.Text = "Story." + line.Name;
        nameRibbon.Skin = SkinOf(line.Name);
        // One dot per line. At index 1 of 3 the first two are pink, the second of them is larger,
        // and the third keeps the other colour.
        EngineUtility.AddChild(dots, () => new Shape(22, 22) { Radius = 11 }, lines.Count, (i, dot) =>
        {
            (dot.X, dot.Scale) = (i * DotPitch, i == storyIndex ? 1.3f : 0.85f);
            dot.Colors = [i <= storyIndex ? Skin.Pink.Bottom : Palette.Hex("DDB884")];
        });

        var key = line.Avatar == "" ? "" : $"People[{line.Avatar}]";
        if (key == avatarImage.Key) return;
        // Brings a hop or tint that is still running to its end, so the next one starts from the
        // proper place and colour.
        avatarImage.KillTweens(complete: true);
        avatarImage.Key = key;
        // Later faces are swapped on the spot with a small hop; only the first gets the entrance
        // from black below.
        if (storyIndex > 0)
        {
            avatarImage.PunchPosition(new(0, -36), 0.35f, swings: 2);
            return;
        }
        // The face slides in black and gains its colours from 0.7 s to 1.1 s, the same span as the
        // speaker's slide.
        avatarImage.Tint = SKColors.Black;
        avatarImage.TintTo(SKColors.White, 0.4f).SetDelay(FirstLineDelay);
    }

    void TypeLine()
    {
        var line = lines[storyIndex];
        if (line.SoundEffect != "") GameManager.Sound.PlayAudio(line.SoundEffect);
        contentText.Active = true;
        contentText.Term = "Story." + line.Dialogue;
        contentText.VisibleLetters = 0;
        // Read after Term is set, since the count has to be that of the new words.
        var letters = contentText.LetterCount;
        var pace = GameManager.Localization.RecentLanguageIsEastAsianLanguage() ? SignsPerSecond : LettersPerSecond;
        // The time follows the length: 50 letters at 20 a second take 2.5 s, and so do 25 signs at
        // 10. The cast rounds down, so a letter appears once the count has reached it.
        typing = Tween.Value(0, letters, letters / pace, shown => contentText.VisibleLetters = (int)shown, this).SetEase(Ease.Linear);
    }

    void Finish()
    {
        // Skip, the escape button and the last tap all lead here. The check keeps it to one zoom
        // out and one HideSelf.
        if (isFinishing) return;
        isFinishing = true;
        nextBtn.Active = nextArea.Active = false;
        // Stops a way in that is still running, which would pull the same parts against the way
        // out, and a first line that has yet to start.
        entry?.Kill();
        firstLine?.Kill();
        Zoom(CommonEventType.DecorationScaleDown);
        // The trimmings shrink from the scale they have reached, read from dots, so an early skip
        // causes no jump. HideSelf waits for the whole sequence.
        Tween.Sequence(this)
            .Append(trimmings.FadeTo(0, 0.2f).SetEase(Ease.OutCubic))
            .Join(Tween.Value(dots.Scale, 0, 0.2f, ScaleTrimmings, this).SetEase(Ease.InCubic))
            .Insert(0.1f, speaker.MoveXTo(-828, 0.3f))
            .Insert(0.2f, speaker.FadeTo(0, 0.2f))
            .Append(page.FadeTo(0, 0.15f))
            .Append(bottom.MoveYTo(-OffScreen * 2, 0.4f))
            .Join(top.MoveYTo(OffScreen, 0.4f))
            .OnComplete(HideSelf);
    }
}
