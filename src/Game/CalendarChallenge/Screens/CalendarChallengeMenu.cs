/*
 * Shows the challenge calendar month by month and lets the player pick a day. OnInit takes one of
 * three ways in: Celebrate after a win, TurnTo for a lost day, or GoOn to the nearest open day.
 * Celebrate runs on through OpenChest and back to GoOn, and keeps Interactable false meanwhile, so
 * that Escape and the midnight check wait. ShowMonth redraws the wall, title, slider and day
 * panel. The chosen day lives in playBtn.Day, which must be set before ShowMonth, because that
 * marks it on the sheet.
 */
using Velmora.Game.Activities;
using static Velmora.Game.CalendarChallenge.CalendarChallengeFeature;
using static Velmora.Game.CalendarChallenge.CalendarChallengeManager;

namespace Velmora.Game.CalendarChallenge;

/// <summary>
/// The wall calendar. After a win it first lets the day's piece fly into the great one, and opens the chest that is reached.
/// </summary>
public sealed class CalendarChallengeMenu : PopupMenuForm, ICustomOnEscapeBtnClicked
{
    const string Left = "Calendar[Left]", Right = "Calendar[Right]";

    readonly Node sheet;
    readonly RichText monthText;
    readonly CandyButton prevBtn, nextBtn;
    readonly CalendarChallengeDayPanel days;
    readonly CalendarSliderManager progress;
    readonly DayPlayButton playBtn;
    readonly Sprite puzzle;
    readonly CalendarWall wall;
    /// <summary>
    /// month is what the sheet shows; shownToday is the date on which it was last drawn, which
    /// OnUpdate compares with Today to notice midnight.
    /// </summary>
    DateTime month, shownToday;

    public CalendarChallengeMenu()
    {
        // Made ahead of the list because the slider needs it, yet listed after the sheet and the
        // play button so that it lies over them.
        var promptBox = new ItemPromptBox();
        Children =
        [
            new Backdrop(),
            wall = new CalendarWall(),
            new CoinBarManager { Position = new(-370, 890) },
            new CloseButton { Name = "Close", Position = new(476, 884), Clicked = HideSelf },
            new Ribbon(680, 130, Skin.Pink, "Calendar.Title") { Y = 770, Tail = 60 },
            progress = new CalendarSliderManager(promptBox) { Y = 555 },
            sheet = new Sprite("Calendar[Sheet]")
            {
                Y = -140,
                Children =
                [
                    monthText = new RichText(Skin.Pink.Text, 70) { Y = 408, Size = new(620, 90), Wrap = false },
                    prevBtn = Arrow("PreviousMonth", -1),
                    nextBtn = Arrow("NextMonth", 1),
                    days = new CalendarChallengeDayPanel(Select) { Y = 300 },
                ],
            },
            playBtn = new DayPlayButton { Y = -805 },
            puzzle = new Sprite("Calendar[Great]", 150, 150) { Active = false },
            promptBox,
            new Veil { While = () => !Interactable },
        ];
    }

    protected override Node Body => sheet;

    /// <summary>
    /// With no open day left the comparison is between null and a date, which is false, so the
    /// guide is not due then.
    /// </summary>
    bool IsSwitchGuideDue => !Calendar.HasShownCalendarSwitchGuide && Calendar.GetNearestUncompletedLevel() < MonthOf(Today);

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        base.OnInit(group, completeAction, userData);
        // Read and cleared at once, so a lost day is turned to a single time. It is cleared after
        // a win as well, though the win decides where to go.
        var lost = Calendar.LastFailDate;
        Calendar.LastFailDate = null;
        Interactable = playBtn.Active = true;
        if (Calendar.LastWinDate is { } won) Celebrate(won);
        else if (lost is { } retry) TurnTo(retry);
        else GoOn(from: Today);
    }

    public override void OnReset()
    {
        // The celebration and the delays are bound to this menu, the fill to the bar. Left
        // running, they would open a chest or turn the page after the menu has closed.
        foreach (var node in (Node[])[this, puzzle, progress.Bar]) node.KillTweens();
        puzzle.Active = false;
        base.OnReset();
    }

    /// <summary>The map waits for it after the guide that has led here.</summary>
    public override void OnHide(Action? hideSuccessAction = null, object? userData = null)
    {
        base.OnHide(hideSuccessAction, userData);
        MapSteps.End(ProcessType.ShowCalendarChallengeGuide);
    }

    public override void OnLanguageChanged()
    {
        // The month title is put together in code from two terms, so it has to be built again in
        // the new language.
        ShowMonth(month);
        base.OnLanguageChanged();
    }

    public void OnEscapeBtnClicked()
    {
        if (Interactable) HideSelf();
    }

    /// <summary>At midnight the new day opens, once a celebration is over.</summary>
    protected override void OnUpdate()
    {
        if (Interactable && shownToday != Today) GoOn(from: Today);
    }

    /// <summary>
    /// months is -1 or 1 and gives both the step and the side: -1 places the arrow at x = -400.
    /// Using an arrow also counts as having seen the guide, since the player has found the way
    /// alone.
    /// </summary>
    CandyButton Arrow(string name, int months) => new(104, 104, Skin.Yellow)
    {
        Name = name, Position = new(months * 400, 410),
        Clicked = () =>
        {
            Calendar.HasShownCalendarSwitchGuide = true;
            ShowMonth(month.AddMonths(months));
        },
    };

    void ShowMonth(DateTime shown)
    {
        // The invariant culture keeps the term key in English, such as "Calendar.March", whatever
        // the device speaks; the translated name then goes into the title. For fonts read from the
        // right the arrows swap their pictures, but not their places or what they do.
        wall.Month = month = MonthOf(shown);
        shownToday = Today;
        var name = GameManager.Localization.GetString(
            $"Calendar.{month.ToString("MMMM", System.Globalization.CultureInfo.InvariantCulture)}");
        monthText.Text = GameManager.Localization.GetString("Calendar.Month of year", name, $"{month.Year}");
        (prevBtn.Usable, nextBtn.Usable) = (month > Calendar.LastDay, month < MonthOf(Today));
        (prevBtn.Icon, nextBtn.Icon) = FontBook.Current.IsReadFromRight ? (Right, Left) : (Left, Right);
        progress.Init(month, Calendar.GetChallengeProgressByMonth(month));
        days.Init(month);
        // Marked again once the new month is laid out, so that the panel agrees with the play
        // button.
        days.Select(playBtn.Day);
    }

    void Select(DateTime day)
    {
        playBtn.Day = day.Date;
        days.Select(day.Date);
    }

    void TurnTo(DateTime day)
    {
        playBtn.Day = day.Date;
        ShowMonth(day);
    }

    /// <summary>To the nearest open day. The first time that lies in the last month, the player is shown how to get there.</summary>
    void GoOn(DateTime from)
    {
        Interactable = playBtn.Active = true;
        // Without a guide to give, the calendar turns to the nearest open day, or stays at from
        // when there is none. With the guide due it stays on the current month, so that the finger
        // can point at the arrow leading back.
        var nearest = Calendar.GetNearestUncompletedLevel();
        if (!IsSwitchGuideDue || MonthOf(from) != MonthOf(Today))
        {
            TurnTo(nearest ?? from);
            return;
        }
        // Not null here: IsSwitchGuideDue was true, and a null would have made it false.
        playBtn.Day = nearest!.Value;
        ShowMonth(Today);
        Tween.Delay(0.4f, () =>
        {
            // Asked again because the player may have used an arrow during the delay, which
            // settles the guide.
            if (!IsSwitchGuideDue) return;
            Calendar.HasShownCalendarSwitchGuide = true;
            CommonGuideMenuByFinger.Show(new Guide("Calendar.Now you can keep playing the old months' levels", prevBtn));
        }, this);
    }

    void Celebrate(DateTime won)
    {
        Interactable = playBtn.Active = false; // it comes back with the next day and its price
        TurnTo(won);
        var finished = Calendar.GetChallengeProgressByMonth(won);
        // TurnTo has just drawn the full count. The bar is set back by one day so that FillTo can
        // show the gain when the piece lands.
        progress.Init(month, finished - 1);
        (puzzle.Active, puzzle.Scale, puzzle.Rotation) = (true, 0, 0);
        // The piece is a child of the menu and the day button lies two levels deeper, so the
        // offsets of its parents are added up. TurnTo must have laid out the won month first, or
        // there would be no such button.
        puzzle.Position = sheet.Position + days.Position + days.ButtonOf(won.Date)!.Position;
        Tween.Sequence(this)
            .Interval(0.3f)
            .Append(puzzle.ScaleTo(1.2f, 0.3f).SetEase(Ease.OutBack))
            .Append(puzzle.MoveTo(progress.Position + progress.LargePuzzle.Position, 0.8f).SetEase(Ease.InCubic))
            .Join(puzzle.RotateTo(360, 0.8f).SetEase(Ease.InCubic))
            .Call(() =>
            {
                puzzle.Active = false;
                progress.LargePuzzle.PunchScale(-0.2f, 0.4f);
                RewardEffects.Hit(this, puzzle.Position);
                GameManager.Sound.PlayAudio("SFX_itemget");
                // Moves the bar alone, in 0.4 s. The number and the chests change in OpenChest,
                // after the 0.7 s pause has let the fill finish.
                progress.FillTo(finished);
            })
            .Interval(0.7f)
            .Call(() => OpenChest(won, finished));
    }

    void OpenChest(DateTime won, int finished)
    {
        // Writes the new number and shows a chest just reached as emptied. It also rebuilds the
        // chest nodes, so the chest's place is read after it.
        progress.Init(month, finished);
        if (Calendar.SendRewards() is not { } chest)
        {
            Tween.Delay(0.4f, () => GoOn(won), this);
            return;
        }
        var place = progress.WorldPlaceOf(chest);
        RewardPanels.Instance.Add(RewardPanelType.CalendarRewardPanel, () => new CalendarRewardPanel(new(won, chest), place));
        RewardManager.Instance.ShowNeedGetRewards(RewardPanelType.CalendarRewardPanel, autoGetReward: false, () =>
        {
            // If the menu has left the screen while the rewards were shown, it merely gives up its
            // lock and starts no guide or page turn.
            if (ActiveInTree) GoOn(won);
            else Interactable = true;
        });
    }
}
