/*
 * Shows the time a bubble has left, touching the label only when the whole second changes.
 */
namespace Velmora.Game.Merge;

/// <summary>The time that a bubble has left, and a sign while an advert could open it.</summary>
sealed class BubbleClock : Node
{
    readonly BubbleLogic bubble;
    readonly Badge time;
    readonly Sprite advertSign;
    /// <summary>
    /// Lower than any count shown, so the first count is never taken for an old one.
    /// </summary>
    int shownSeconds = -1;

    public BubbleClock(BubbleLogic bubble)
    {
        this.bubble = bubble;
        Children =
        [
            time = new Badge("", 42, Skin.Blue), advertSign = new Sprite("Things[clapper-board]", 50, 50) { Position = new(-52, 4) },
        ];
        OnUpdate();
    }

    protected override void OnUpdate()
    {
        var seconds = Math.Max(0, (int)bubble.TimeLeft.TotalSeconds);
        if (seconds == shownSeconds || bubble.TimePause) return;
        shownSeconds = seconds;
        // 125 seconds read 02:05.
        time.Text = $"{seconds / 60:00}:{seconds % 60:00}";
        advertSign.Active = bubble.CanBreakByAds;
        // Moves the time aside to make room for the sign.
        time.X = advertSign.Active ? 21 : 0;
    }
}
