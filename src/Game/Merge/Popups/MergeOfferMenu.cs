/*
 * Shows up to three coming offers and keeps them in step with what is taken. OnInit sizes the
 * window, builds the columns and subscribes to the completion event. OnTaken shrinks the columns
 * whose offers are no longer coming, then has Arrange move up the rest, or closes the popup when
 * none is left. OnReset must undo the subscription and stop the clock and the tweens.
 */
using Velmora.Game.Activities;

namespace Velmora.Game.Merge;

/// <summary>
/// The current offer and the next two. A taken one shrinks away, and the others move up. Where a period opens with it, it also says
/// what begins.
/// </summary>
public sealed class MergeOfferMenu : MergePopup
{
    const int Shown = 3;
    const float UsualHeight = 1472, StoryHeight = 130, ClockY = 232, FirstY = 26, Pitch = 272;

    readonly ClockBar clock;
    readonly Node columns, story, start;

    public MergeOfferMenu(MergeLook look) : base(look, "Merge.Offers", UsualHeight, hidesFoot: true)
    {
        Hold(
            Banner(new Sprite(look.Box, 260, 260) { Y = 10 }),
            clock = new ClockBar(56),
            story = new RichTextLocalize(look.Term("Merge.Start"), TextLooks.Reading, 46)
            {
                Size = new(800, StoryHeight - 10), Reading = true,
            },
            columns = new Node());
        start = Add(new CandyButton(520, 150, Skin.Green, "Common.Start") { Name = "StartMerge", Y = -856, Clicked = OnClose });
    }

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        base.OnInit(group, completeAction, userData);
        story.Active = start.Active = Next != null;
        // With a story the window grows from 1472 to 1602 and rises by 65, so its lower edge stays
        // put above the start button, which isn't part of the window. Inside, the clock goes up by
        // 65 and the columns down by 65, which leaves the gap for the text.
        var room = story.Active ? StoryHeight : 0;
        (Window.Height, Window.Y) = (UsualHeight + room, room / 2);
        (clock.Y, story.Y, columns.Y) = (ClockY + room / 2, ClockY - 22 - room / 4, -room / 2);
        Window.Ribbon!.Text = story.Active ? Look.Term("Merge.Offers") : "Merge.Offers"; // the board alone bears the theme's name
        clock.CountTo(Activity);
        // Arrange keeps any column whose offer it finds, so those of an earlier showing must go
        // first.
        columns.DestroyChildren();
        Arrange();
        GameManager.Event.Subscribe(MergeOfferCompleteEventArgs.EventId, OnTaken);
    }

    public override void OnReset()
    {
        GameManager.Event.Unsubscribe(MergeOfferCompleteEventArgs.EventId, OnTaken);
        clock.OnReset();
        // Also meant for the delay that OnTaken starts on columns: Arrange or OnClose must not run
        // after the reset.
        columns.KillTweens();
        base.OnReset();
    }

    void OnTaken(object? sender, GameEventArgs args)
    {
        var coming = Activity.Offers.Coming.ToList();
        // Interactable doubles as a mark: a column already shrinking is passed over, so a second
        // event doesn't show its prizes again.
        foreach (var column in columns.Children.OfType<MergeOfferColumn>()
            .Where(column => column.Interactable && !coming.Contains(column.Offer)))
        {
            foreach (var (i, slot) in column.Slots.Index()) RewardGetTip.Show(this, slot.Items[0], slot.CanvasPosition, i * 0.05f);
            column.Interactable = false;
            column.ScaleTo(0, 0.3f).SetDelay(0.2f).OnComplete(column.Destroy);
        }
        GameManager.Sound.PlayAudio(nameof(SoundType.SFX_DecorationObjectFinished));
        // The shrinking ends after 0.2 + 0.3 = 0.5 s, so the others set off at 0.4 s, just before.
        // After the last offer the popup stays for 1 s, then closes.
        Tween.Delay(coming.Count > 0 ? 0.4f : 1, coming.Count > 0 ? Arrange : OnClose, columns);
    }

    /// <summary>Brings every coming offer to its place; new ones grow there.</summary>
    void Arrange()
    {
        foreach (var (i, offer) in Activity.Offers.Coming.Take(Shown).Index())
        {
            // Gives 26, -246 and -518 for the three places.
            var y = FirstY - i * Pitch;
            if (columns.Children.OfType<MergeOfferColumn>().FirstOrDefault(column => column.Offer == offer) is { } known)
            {
                known.MoveYTo(y, 0.3f);
                // Only the first place can be bought from; Unlock does nothing if the column is
                // lit already.
                if (i == 0) known.Unlock();
                continue;
            }
            var added = columns.Add(new MergeOfferColumn(Activity.Offers, offer) { Y = y, Scale = 0 });
            added.ScaleTo(1, 0.3f).SetDelay(i * 0.05f).SetEase(Ease.OutBack);
        }
    }
}
