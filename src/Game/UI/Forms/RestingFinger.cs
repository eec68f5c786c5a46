namespace Velmora.Game.UI;

static class RestingFinger
{
    /// <summary>A board that comes by itself lies where the next level's button is expected: that tap opens no box and digs nowhere.</summary>
    public static void KeepFromHurriedFinger(this Node board) => board.TakeTapsOnceRested(within: 1.5f, secondsOfRest: 1, atMost: 4);

    /// <summary>It came by itself where the player is tapping: taps count for it once the finger has rested.</summary>
    /// <param name="within">So long they don't count in any case.</param>
    public static void TakeTapsOnceRested(
        this Node part, float within, float secondsOfRest, Action? noticed = null, float atMost = float.PositiveInfinity)
    {
        part.Interactable = false;
        var shownAt = Stage.Current.Clock.Time;
        Wait(within);

        void Wait(float seconds)
        {
            var wait = Tween.Delay(seconds, Look, part);
            wait.OnKill(() => part.Interactable |= !wait.IsComplete); // its page has closed, and may come again
        }

        void Look()
        {
            var rested = (float)(Stage.Current.Clock.Time - Stage.Current.Input.Pointer.PressedTime);
            if (rested < secondsOfRest && Stage.Current.Clock.Time - shownAt < atMost)
            {
                Wait(secondsOfRest - rested);
                return;
            }
            part.Interactable = true;
            noticed?.Invoke();
        }
    }
}
