namespace Velmora.Game.Merge;

/// <summary>Somebody with a speech bubble, who slides in above or below what the words are about.</summary>
sealed class GuideSpeaker : Node
{
    const float FigureX = 350, Clearance = 400, SlideSeconds = 0.4f, BelowWords = 96;

    readonly Sprite figure;
    readonly SpeechBubble words;
    readonly Plaque tapToContinue;

    public GuideSpeaker()
    {
        BlocksTaps = false;
        Children =
        [
            figure = new Sprite
            {
                Size = new(340), Y = -50, Children = [new Sprite("Sign[Cloud]", 370, 148) { Anchor = Anchors.Bottom, Y = -10 }],
            },
            words = new SpeechBubble("", 660) { Y = 70 },
            tapToContinue = new Plaque(560, 88)
            {
                Children = [new RichTextLocalize("Common.Tap to continue", TextLooks.Gold, 46) { Size = new(490, 64), Wrap = false }],
            },
        ];
    }

    /// <summary>The words stay until the player taps: a drag on the board would only close them.</summary>
    public bool WaitsForTap { set => tapToContinue.Active = value; }

    /// <param name="subject">In the parent's space.</param>
    public void Say(string picture, string term, Vector2 subject, float subjectHeight)
    {
        var side = subject.X >= 0 ? -1 : 1;
        var distance = subjectHeight / 2 + Clearance;
        (figure.Key, figure.X) = (picture, side * FigureX);
        (words.Text, words.X, words.Tail) = (term, side * -160, side < 0 ? BubbleTail.BottomLeft : BubbleTail.BottomRight);
        (WaitsForTap, tapToContinue.Position) = (false, new(words.X + side * -40, words.Y - words.Height / 2 - BelowWords));
        this.KillTweens();
        Position = new(side * 600, Math.Clamp(subject.Y > 0 ? subject.Y - distance : subject.Y + distance, -680, 620));
        this.MoveXTo(0, SlideSeconds).SetEase(Ease.OutCubic);
    }
}
