/*
 * Lays out a month as a grid of day buttons and reports a click on an open day through the
 * callback. Init rebuilds everything for a month, and Select then raises one day and lowers the
 * rest. A new grid has no day raised, so Select has to follow each Init that should show a choice.
 */
using static Velmora.Game.CalendarChallenge.CalendarChallengeFeature;

namespace Velmora.Game.CalendarChallenge;

/// <summary>The days of a month as puzzle pieces, in weeks from Monday on. The chosen one stands out, tilted.</summary>
public sealed class CalendarChallengeDayPanel(Action<DateTime> chosen) : Node
{
    const int Week = 7;
    const float Pitch = 130, GridHeight = 750;

    DateTime month;

    /// <summary>The place of the node is the middle of the row of weekdays.</summary>
    public void Init(DateTime shownMonth)
    {
        // Must be the first of the month, since the weekday and all the dates are counted from it.
        month = shownMonth;
        DestroyChildren();
        var names = GameManager.Localization.GetString("Calendar.Weekdays").Split(' ');
        foreach (var (column, name) in names.Index())
        {
            var ink = TextLook.Plain(column < 5 ? Palette.Bronze : Skin.Pink.Lip);
            Add(new RichText(ink, 38, name) { X = (column - 3) * Pitch, Size = new(Pitch - 10, 50), Wrap = false });
        }
        // Counts the empty places before day 1, with Monday as 0. A month of 31 days that starts
        // on a Sunday has 6, so 37 places need 6 rows of 125 each.
        var (first, count) = (((int)month.DayOfWeek + Week - 1) % Week, DateTime.DaysInMonth(month.Year, month.Month));
        var rowHeight = GridHeight / MathF.Ceiling((first + count) / (float)Week);
        for (var day = 0; day < count; day++)
        {
            var (row, column) = Math.DivRem(first + day, Week);
            Add(new Day(month.AddDays(day), chosen) { Position = new((column - 3) * Pitch, -34 - (row + 0.5f) * rowHeight) });
        }
    }

    /// <summary>Null in another month.</summary>
    public Node? ButtonOf(DateTime date) => Children.OfType<Day>().FirstOrDefault(day => day.Date == date);

    public void Select(DateTime date)
    {
        // Raising a day changes the order of the children, so the loop runs over a copy.
        foreach (var day in Children.OfType<Day>().ToList()) day.Raise(day.Date == date);
    }

    sealed class Day : DelayButton
    {
        readonly Sprite piece;
        readonly bool isOpen;

        public Day(DateTime date, Action<DateTime> chosen)
        {
            var (today, isDone) = (CalendarChallengeManager.Today, Calendar.CheckFinishDay(date));
            Date = date;
            Name = $"Day{date.Day}";
            Size = new(Pitch - 6);
            DelayTime = 0;
            BtnAnimType = BtnAnimType.None;
            isOpen = !isDone && date <= today;
            if (isOpen) Clicked = () => chosen(date);
            piece = Add(new Sprite($"Calendar[{(isDone ? "Done" : date > today ? "Future" : date == today ? "Today" : "Open")}]"));
            if (isDone) return;
            var look = !isOpen ? TextLook.Plain(Palette.Hex("C9774F")) : date == today ? Skin.Violet.Text : Skin.Blue.Text;
            Add(new RichText(look, 46, $"{date.Day}"));
        }

        public DateTime Date { get; }

        public void Raise(bool isChosen)
        {
            // A finished or future day stays flat even when it is chosen.
            var isRaised = isChosen && isOpen;
            // Last among its siblings, the enlarged piece is drawn over its neighbours.
            if (isRaised) SiblingIndex = Parent!.Children.Count - 1;
            piece.KillTweens();
            piece.ScaleTo(isRaised ? 1.3f : 1, 0.3f).SetEase(Ease.OutBack);
            piece.RotateTo(isRaised ? -30 : 0, 0.3f);
        }
    }
}
