/*
 * Builds two blocks in the popup's window, a countdown and a tally, and OnInit activates one of
 * them according to whether the season is running. The countdown block takes its digits from a
 * timer, redrawn on its ticks, and the panel closes itself when that timer runs out. The tally
 * block records the final numbers as it shows them. A press is answered by the block on display,
 * not by a fresh look at the season, so OnInit has to run first.
 */
namespace Velmora.Game.Cards;

/// <summary>Counts the last hours of a season; after its end it tells what was collected, and leads to what is left to pay.</summary>
public sealed class CardSetEndPanel : SeasonPopup
{
    readonly Node countdown, end;
    readonly CountdownTimer countdownTimer;
    readonly RichText[] digits = [.. Enumerable.Range(0, 3).Select(_ => new RichText(TextLooks.Gold, 110) { Size = new(190, 130) })];
    readonly RichTextLocalize cardText, cardSetText;

    public CardSetEndPanel()
    {
        // The timer has zero alpha: it supplies the time and the ticks, while the plaques beside
        // it show them.
        countdown = window.Add(new Node { Y = -300, Children = [countdownTimer = new CountdownTimer { Alpha = 0 }], KeepsSides = true });
        foreach (var (i, number) in digits.Index())
        {
            // Plaques stand at -280, 0 and 280, and the colons halfway between them, at -140 and
            // 140.
            countdown.Add(new Plaque(230, 200) { X = (i - 1) * 280, Radius = 44, Children = [number] });
            if (i > 0) countdown.Add(new RichText(TextLooks.Reading, 100, ":") { X = (i - 1.5f) * 280 });
        }
        end = window.Add(new Well(800, 250)
        {
            Y = -295,
            Children =
            [
                new Sprite("Cards[Entrance]", 100, 100) { Position = new(-290, 58) },
                cardText = new RichTextLocalize("Card.CardsCollected", TextLooks.Reading, 56)
                {
                    Position = new(70, 58), Size = new(560, 80),
                },
                new BookFigure(album) { Position = new(-290, -58), Scale = 0.46f },
                cardSetText = new RichTextLocalize("Card.SetsCompleted", TextLooks.Reading, 56)
                {
                    Position = new(70, -58), Size = new(560, 80),
                },
            ],
        });
    }

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        (countdown.Active, end.Active) = (CardSeason.IsRunning, !CardSeason.IsRunning);
        greenButton.Text = end.Active ? "Common.Close" : "Common.Go";
        message.SetTerm(end.Active ? "Card.EndText" : "Card.CountdownText");
        countdownTimer.OnReset();
        if (end.Active) SetEnd();
        else SetCountdown();
        base.OnInit(group, completeAction, userData);
    }

    protected override void OnButtonClick()
    {
        // With the season over, unclaimed prizes go to CardSetLastRewardPanel, which settles them
        // itself. Settle is called here just when that list is empty.
        if (countdown.Active) HideSelf();
        else if (CardPrizes.GetUnclaimedRewards().Count > 0)
            HandOver(CardForms.Name<CardSetLastRewardPanel>());
        else
        {
            CardPrizes.Settle();
            HideSelf();
        }
    }

    void SetCountdown()
    {
        (countdownTimer.CountdownOver, countdownTimer.Ticked) = (HideSelf, ShowTimeLeft);
        countdownTimer.StartCountdown(Cards.CardEndTime);
        ShowTimeLeft();
    }

    void ShowTimeLeft()
    {
        // Time past the end is clamped to zero, so no minus sign reaches the plaques. Hours come
        // from TotalHours because Hours restarts at each day: 1 day, 2 hours and 5 minutes reads
        // 26:05:00, not 02:05:00.
        var left = TimeSpan.FromTicks(Math.Max(0, countdownTimer.LeftTime.Ticks));
        (digits[0].Text, digits[1].Text, digits[2].Text) = ($"{(int)left.TotalHours:D2}", $"{left.Minutes:D2}", $"{left.Seconds:D2}");
    }

    void SetEnd()
    {
        var (cards, sets) = (CardUtil.TotalCollectNum, CardUtil.CompletedCardSetNum);
        CardRecords.RecordFinishCards(cards);
        CardRecords.RecordFinishSets(sets);
        cardText.ShowNumbers(cards, Cards.TotalCardNum);
        cardSetText.ShowNumbers(sets, Cards.CardSetDict.Count);
    }
}
