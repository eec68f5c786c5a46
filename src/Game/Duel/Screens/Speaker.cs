namespace Velmora.Game.Duel;

/// <summary>Somebody at the side who pops up and says a sentence: Zuri, or the rival.</summary>
sealed class Speaker : Node
{
    const float Beat = 0.15f;

    readonly Sprite head;
    readonly SpeechBubble bubble;

    /// <param name="side">-1: the head is on the left.</param>
    public Speaker(string picture, float size, int side) => Children =
    [
        head = new Sprite(picture, size, size) { X = side * 370 },
        bubble = new SpeechBubble("", 680, side < 0 ? BubbleTail.BottomLeft : BubbleTail.BottomRight)
        {
            Position = new(side * -110, 60), Active = false,
        },
    ];

    public string Picture { set => head.Key = value; }

    public void Say(string term)
    {
        this.KillTweens();
        head.Scale = 0.6f;
        bubble.Text = term;
        bubble.Active = true;
        bubble.Alpha = 0;
        bubble.Rotation = 30;
        Tween.Sequence(this)
            .Append(head.ScaleTo(1, Beat).SetEase(Ease.OutBack))
            .Append(bubble.RotateTo(0, Beat).SetEase(Ease.OutBack))
            .Join(bubble.FadeTo(1, 0.1f));
    }

    public void FallSilent()
    {
        this.KillTweens(complete: true);
        bubble.Active = false;
    }
}
