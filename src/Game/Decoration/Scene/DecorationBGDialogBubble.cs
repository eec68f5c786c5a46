namespace Velmora.Game.Decoration;

/// <summary>A remark beside whoever makes it. It pops up where it hides nobody and no button, and goes by itself.</summary>
public sealed class DecorationBGDialogBubble : Node
{
    const float Padding = 32, LeastWidth = 180, ShownSeconds = 2.5f, WorthOfLargeLetters = 12;

    /// <summary>Where the first finds no room, a narrower one may, or one with smaller letters.</summary>
    static readonly (float TextWidth, float FontSize)[] Shapes =
        [(540, 42), (420, 42), (540, 36), (400, 36), (300, 36), (540, 32), (420, 32), (330, 32), (280, 32), (230, 32)];

    readonly SKRect room;
    readonly Paper paper;
    readonly RichTextLocalize talkText;

    /// <param name="room">What the screen's bars and buttons leave free, on the canvas.</param>
    public DecorationBGDialogBubble(SKRect room)
    {
        this.room = room;
        Name = "DialogBubble";
        (Active, BlocksTaps, KeepsSides) = (false, false, true);
        Children = [paper = new Paper { Children = [talkText = new RichTextLocalize("", TextLooks.Reading, 42) { Reading = true }] }];
    }

    public string Term => talkText.Term;

    /// <summary>Without the tail, on the canvas.</summary>
    public SKRect Box { get; private set; }

    /// <param name="keepFree">What should stay in sight, on the canvas.</param>
    public void ShowTalk(string term, SKRect speaker, IReadOnlyList<SKRect> keepFree)
    {
        this.KillTweens();
        Active = true;
        talkText.Term = term;
        var place = Arrange(speaker, keepFree);
        Box = place.Box;
        CanvasPosition = place.Tip;
        paper.Position = new Vector2(Box.MidX, Box.MidY) - place.Tip;
        paper.Tip = new(-paper.X, paper.Y);

        Scale = 0;
        Tween.Sequence(this)
            .Append(this.ScaleTo(1, 0.5f).SetEase(Ease.OutQuart))
            .Insert(ShownSeconds, this.ScaleTo(0, 0.4f).SetEase(Ease.InQuart))
            .OnComplete(Hide);
    }

    public void Hide() => Active = false;

    BubblePlaces.Place Arrange(SKRect speaker, IReadOnlyList<SKRect> keepFree)
    {
        var tried = new List<(BubblePlaces.Place Place, float TextWidth, float FontSize)>();
        foreach (var (textWidth, fontSize) in Shapes)
        {
            var place = BubblePlaces.Best(FitTo(textWidth, fontSize), speaker, keepFree, room);
            if (place.Cost < BubblePlaces.GoodEnough) return place;
            tried.Add((place, textWidth, fontSize));
        }
        var best = tried.MinBy(one => one.Place.Cost - one.FontSize * WorthOfLargeLetters);
        FitTo(best.TextWidth, best.FontSize);
        return best.Place;
    }

    Vector2 FitTo(float textWidth, float fontSize)
    {
        talkText.FontSize = fontSize;
        var width = MathF.Min(talkText.PreferredSize.X + 4, textWidth);
        talkText.Size = new(width, talkText.HeightAt(width));
        return paper.Size = new(MathF.Max(width + Padding * 2, LeastWidth), talkText.Height + Padding * 1.5f);
    }

    sealed class Paper : KitPart
    {
        SKPoint tip;

        public SKPoint Tip { get => tip; set => Change(ref tip, value); }

        protected override float Reach => 26 + BubblePlaces.LongestTail;

        protected override void Paint(SKCanvas canvas) => canvas.Bubble(Box, tip);
    }
}
