/*
 * Shows one chapter in the list and plays its two great moments, being finished and being
 * unlocked. InitializePanel binds the panel to a list and an area, and must come before anything
 * else. From then on Refresh derives the whole look from the saved progress, the downloads and the
 * list's FinishingArea. The animations call Refresh too, then hide or hold back parts of the new
 * state until their moment comes. Taps go back to the list, which downloads, visits or opens the
 * chapter.
 */
using System.Globalization;

namespace Velmora.Game.Decoration;

/// <summary>One chapter, as a patch of the quilt: grey and loose while it is locked, sewn to the next one once it is finished.</summary>
public sealed class DecorationPanel : Node
{
    /// <summary>
    /// The list waits this long before it scrolls on. The animation must fit in: the thread
    /// tightens after 1.2 seconds and the punch ends at 1.6.
    /// </summary>
    public const float FinishSeconds = 2.1f;

    const float PictureY = 62, ButtonX = 282, FootY = -280, WipeSeconds = 1;

    static readonly Skin[] Cloths = [Skin.Pink, Skin.Blue, Skin.Yellow, Skin.Green, Skin.Red, Skin.Violet];
    static readonly TextLook Story = TextLook.Plain(new(152, 63, 43)), LockedStory = TextLook.Plain(new(128, 128, 128));

    readonly Node body, finishedRoot, progressRoot, arrow;
    readonly QuiltPatch patch;
    readonly QuiltSeam seam;
    readonly Sprite picture, oldPicture, padlock, wipeLight;
    readonly Ribbon title;
    readonly Badge number;
    readonly RichTextLocalize description;
    readonly RichText finishDate, progress;
    readonly CandyButton button;
    readonly ProgressBar downloadBar;
    DecorationViewPanel? browser;
    int area;

    public DecorationPanel()
    {
        Node[] cloth =
        [
            patch = new QuiltPatch(),
            new Node
            {
                Y = PictureY, KeepsSides = true,
                Children =
                [
                    picture = new Sprite(),
                    oldPicture = new Sprite { FillMethod = FillMethod.RightToLeft },
                    wipeLight = new Sprite("Sign[Glow]", 220, 760),
                ],
            },
            title = new Ribbon(600, 104) { Y = 322, Tail = 54 },
            number = new Badge(height: 92, skin: Skin.Violet) { Position = new(-420, 318) },
            description = new RichTextLocalize("", Story, 34) { Reading = true, Position = new(-130, FootY), Size = new(530, 124) },
            button = new CandyButton(250, 108) { Name = "ChapterButton", Position = new(ButtonX, FootY), Clicked = OnButtonClick },
            downloadBar = new ProgressBar(600, 64) { Y = -150 },
            finishedRoot = new Plaque(300, 70)
            {
                Position = new(-250, -160), Radius = 35,
                Children =
                [
                    new Sprite("Sign[Tick]", 62, 62) { X = -114 },
                    finishDate = new RichText(Skin.Violet.Text, 34) { Name = "FinishDate", X = 26, Size = new(210, 48), Wrap = false },
                ],
            },
            progressRoot = new Plaque(220, 70)
            {
                Position = new(-290, -160), Radius = 35,
                Children =
                [
                    new Sprite("Things[hammer-and-wrench]", 62, 62) { X = -70 },
                    progress = new RichText(Skin.Violet.Text, 40) { Name = "Restored", X = 26, Size = new(130, 52), Wrap = false },
                ],
            },
        ];
        // The seam lies outside the body, so it stays in place when the body is punched. Padlock
        // and arrow are kept out of the Still because they move by themselves.
        Children =
        [
            seam = new QuiltSeam { Y = 400 },
            body = new Node
            {
                Children =
                [
                    new Still { Size = new(1000, 820), Children = [.. cloth] }, // as one picture it scrolls lightly
                    padlock = new Sprite("Sign[Lock]", 210, 210),
                    arrow = new Node { X = ButtonX, Children = [new GuideArrow { Rotation = 180, Active = true }] },
                ],
            },
        ];
    }

    static DecorationModel Model => DecorationModel.Instance;

    bool IsLocked => area > StoryProgress.NewestArea;

    /// <summary>
    /// A chapter whose reward is taken still counts as unfinished while the list names it as
    /// FinishingArea, so it can appear in its old look before the animation.
    /// </summary>
    bool IsFinished => Model.GetTargetAreaGetReward(area) && browser?.FinishingArea != area;

    bool IsMissing => !IsLocked && !GameManager.Download.IsHaveAssetByAreaId(area);

    public void InitializePanel(DecorationViewPanel list, int areaId)
    {
        (browser, area) = (list, areaId);
        // The panel may have shown another chapter in the middle of an animation, so all that
        // tweens change is stopped and set back. The panel itself is among the parts because the
        // delayed halves of both animations are tied to it. This comes before Refresh, which
        // leaves a moving padlock or arrow alone.
        Name = $"Chapter{area}";
        foreach (var part in new[] { this, body, padlock, oldPicture, wipeLight, arrow }) part.KillTweens();
        (body.Scale, body.Rotation) = (1, 0);
        (padlock.Position, padlock.Rotation, padlock.Alpha) = (new(0, PictureY), 0, 1);
        oldPicture.Active = wipeLight.Active = false;
        Refresh();
    }

    public void Refresh()
    {
        // ShowState has to run first: ShowButton only narrows the visibility that it gave to the
        // two plaques.
        ShowState();
        // A falling padlock is left to its tweens; news of a download would otherwise hide it in
        // mid-air.
        if (!padlock.IsMoving()) padlock.Active = IsLocked;
        ShowButton();
    }

    /// <summary>A light wipes the old picture away, and the thread is drawn tight.</summary>
    public void PlayLastChapterFinishAnim()
    {
        // The key is kept before Refresh swaps in the new picture. The old one then lies over it
        // and shrinks. The list must have cleared FinishingArea by now, or Refresh would still
        // show the old state.
        var before = picture.Key;
        Refresh();
        GameManager.Sound.PlayAudio(nameof(SoundType.SFX_DecorateFinished));
        (oldPicture.Key, oldPicture.Active, oldPicture.FillAmount) = (before, true, 1);
        (wipeLight.Active, wipeLight.X) = (true, -picture.Width / 2);
        seam.IsJoined = finishedRoot.Active = false;
        // Both tweens are linear and take the same second, so the light stays on the edge of the
        // vanishing picture.
        oldPicture.FillTo(0, WipeSeconds).SetEase(Ease.Linear);
        wipeLight.MoveXTo(picture.Width / 2, WipeSeconds).SetEase(Ease.Linear).OnComplete(() => wipeLight.Active = false);
        Tween.Delay(WipeSeconds + 0.2f, () =>
        {
            seam.IsJoined = finishedRoot.Active = true;
            body.PunchScale(0.1f, 0.4f, swings: 2);
            Add(StoryEffects.Sparkle());
        }, this);
    }

    /// <summary>The padlock rattles and falls, and colour comes into the patch.</summary>
    public void PlayRecentChapterUnlockAnim()
    {
        // The list unlocks the area in StoryProgress first. The patch stays grey while the padlock
        // rattles, and the Refresh after 0.6 seconds brings the colours.
        GameManager.Sound.PlayAudio(nameof(SoundType.SFX_Help_Chapter_Unlock));
        padlock.PunchRotation(22, 0.55f, swings: 6);
        Tween.Delay(0.6f, () =>
        {
            padlock.JumpTo(new(160, -200), 200, 0.5f);
            padlock.RotateTo(-70, 0.5f);
            padlock.FadeTo(0, 0.5f).SetEase(Ease.InQuad);
            Add(StoryEffects.Sparkle());
            Refresh();
        }, this);
    }

    void ShowState()
    {
        // The six cloths repeat: area 1 is pink, area 6 violet and area 7 pink again.
        var cloth = IsLocked ? Skin.Grey : Cloths[(area - 1) % Cloths.Length];
        patch.Show(cloth, isSewnOn: !IsLocked);
        seam.IsJoined = IsFinished;
        title.Skin = cloth;
        title.Text = $"Story.Chapter{area}";
        number.Text = area.ToString(CultureInfo.InvariantCulture);
        number.Skin = IsLocked ? Skin.Grey : Skin.Violet;
        picture.Key = IsFinished ? $"Area{area}_After" : $"Area{area}_Before";
        picture.Gray = IsLocked ? 1 : 0;
        description.Term = IsFinished ? $"Story.Chapter{area}.Des_After" : $"Story.Chapter{area}.Des_Before";
        description.Look = IsLocked ? LockedStory : Story;
        finishedRoot.Active = IsFinished;
        progressRoot.Active = !IsFinished && !IsLocked;
        progress.Text = $"{Model.GetTargetAreaFinishedDecorationCount(area)}/{Model.GetTargetAreaMaxDecorationCount(area)}";
        // Only a finished chapter has a date to show. The reward time is in seconds since 1970 in
        // UTC, turned to local time by the game's clock and written as a short date of the game's
        // language.
        if (!IsFinished) return;
        var time = Stage.Current.Clock.ToLocal(DateTime.UnixEpoch.AddSeconds(Model.GetTargetAreaGetRewardTime(area)));
        finishDate.Text = time.ToString("d", GameManager.Localization.GetCultureInfoFromLanguage(GameManager.Localization.Language));
    }

    void ShowButton()
    {
        // Null both for a chapter that is already here and for one that nobody is fetching, so a
        // value means that the bar is needed.
        var progress = IsMissing ? ChapterDownloads.ProgressOf(area) : null;
        var isFetching = progress != null;
        button.Text = IsLocked ? "Common.Locked" : IsMissing ? "Decoration.Download" : IsFinished ? "Decoration.View" : "Common.Go";
        button.Icon = IsLocked ? "Sign[Lock]" : "";
        button.Skin = IsFinished ? Skin.Blue : Skin.Green;
        button.Usable = !IsLocked && !isFetching;
        downloadBar.Active = isFetching;
        // The cast cuts off the fraction: 0.456 reads 45%, and 100% appears only once the share
        // reaches 1.
        if (progress is { } share) (downloadBar.Share, downloadBar.Text) = (share, $"{(int)(share * 100)}%");
        finishedRoot.Active &= !isFetching;
        progressRoot.Active &= !isFetching;

        // The arrow points to the newest chapter while the player still works in another one or
        // has yet to download it.
        var isNew = area != StoryProgress.OperatingArea || IsMissing;
        arrow.Active = area == StoryProgress.NewestArea && isNew && !IsFinished && !isFetching;
        // Refresh comes often during downloads; an arrow that already bobs keeps its loop and
        // doesn't jump back to the start.
        if (!arrow.Active || arrow.IsMoving()) return;
        arrow.Y = FootY + 145;
        arrow.MoveYTo(arrow.Y + 60, 1).SetEase(Ease.InOutSine).SetLoops(-1, yoyo: true);
    }

    void OnButtonClick()
    {
        // The order matches the button's text, so a finished chapter that is missing is downloaded
        // before it can be visited. A locked one doesn't get here, as its button isn't usable.
        if (browser!.InAnim) return;
        if (IsMissing) browser.Downloads.Fetch(area);
        else if (IsFinished) browser.Visit(area);
        else browser.GoDecorate(area);
    }
}
