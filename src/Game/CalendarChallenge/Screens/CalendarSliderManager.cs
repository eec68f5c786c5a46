/*
 * Draws a month's progress as a number, a bar and a row of chests. Init must come first: it sets
 * the month that ShareOf divides by, and rebuilds the chests. FillTo then moves the bar alone, so
 * the caller follows it with another Init to bring number and chests up to date.
 */
using Velmora.Game.Activities;

namespace Velmora.Game.CalendarChallenge;

/// <summary>The month's finished days: their number on the great piece, and the bar along its four chests.</summary>
public sealed class CalendarSliderManager : Node
{
    const float BarWidth = 700, BarX = 70, BarY = -52;

    readonly RichText finishedText;
    readonly Node chests;
    readonly ItemPromptBox promptBox;
    DateTime month;

    public CalendarSliderManager(ItemPromptBox promptBox)
    {
        this.promptBox = promptBox;
        Children =
        [
            new Plaque(1000, 250) { Radius = 60 },
            Bar = new ProgressBar(BarWidth, 52, Skin.Pink) { Position = new(BarX, BarY) },
            LargePuzzle = new Sprite("Calendar[Great]", 230, 230)
            {
                X = -380, Children = [finishedText = new RichText(Skin.Yellow.Text, 84)],
            },
            chests = new Node(),
            new PressWatcher(promptBox.HidePromptBox),
        ];
    }

    public ProgressBar Bar { get; }

    public Node LargePuzzle { get; }

    public void Init(DateTime shownMonth, int finishedDays)
    {
        month = shownMonth;
        // A fill still running would overwrite the share set on the next line.
        Bar.KillTweens();
        Bar.Share = ShareOf(finishedDays);
        finishedText.Text = $"{finishedDays}";
        chests.DestroyChildren();
        // Chests are added in the order of their needs, so a child's position equals the chest's
        // index, which WorldPlaceOf relies on.
        foreach (var (index, need) in CalendarChallengeManager.GetRewardNeedDays(month).Index())
            chests.Add(MakeChest(new(month, index), need, isEmpty: finishedDays >= need));
    }

    /// <summary>
    /// In a month of 30 days, 1 day gives 0.03 + 0.97 / 30 = 0.062, 15 days give 0.515 and 30 give
    /// 1.
    /// </summary>
    public Tween FillTo(int finishedDays) => Bar.FillTo(ShareOf(finishedDays), 0.4f);

    public Vector2 WorldPlaceOf(int chest) => chests.Children[chest].WorldPosition;

    /// <summary>The first day already shows a little of the bar.</summary>
    float ShareOf(int days) => days == 0 ? 0 : 0.03f + 0.97f * days / DateTime.DaysInMonth(month.Year, month.Month);

    DelayButton MakeChest(MonthlyChest chest, int need, bool isEmpty)
    {
        // Placed by the same ShareOf as the bar, so the fill reaches a chest on its day. For 15 of
        // 30 days, x is 70 + 0.015 * 700 - 14 = 66.5.
        var button = new DelayButton
        {
            Name = $"Chest{chest.Index}", Size = new(140), Position = new(BarX + (ShareOf(need) - 0.5f) * BarWidth - 14, 40),
            Interactable = !isEmpty,
            Children =
            [
                new Sprite(chest.Picture(isEmpty), 140, 140),
                isEmpty ? new Sprite("Sign[Tick]", 68, 68) { Y = BarY - 40 } : new Badge($"{need}", 62, Skin.Violet) { Y = BarY - 40 },
            ],
        };
        // Set after construction because the handler needs the button itself, to point the prompt
        // at it.
        button.Clicked = () =>
        {
            promptBox.Init([.. CalendarChallengeManager.RewardsOf(chest.Index).Select(item => new ItemData(item.Key, item.Value))]);
            promptBox.ShowPromptBox(PromptBoxShowDirection.Down, button.CanvasPosition);
        };
        return button;
    }
}
