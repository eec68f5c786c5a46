namespace Velmora.Game.Decoration;

/// <summary>A remark over the head of whoever makes it. It pops up where it hides least, and goes by itself.</summary>
public sealed class DecorationBGDialogBubble : Node
{
    const float TextWidth = 540, Padding = 36, ShownSeconds = 2.5f;

    /// <summary>It stays between the two columns of the map's buttons.</summary>
    const float FarthestEdge = 400;

    readonly Paper paper;
    readonly RichTextLocalize talkText;

    public DecorationBGDialogBubble()
    {
        Name = "DialogBubble";
        (Active, BlocksTaps, KeepsSides) = (false, false, true);
        Children = [paper = new Paper { Children = [talkText = new RichTextLocalize("", TextLooks.Reading, 42) { Reading = true }] }];
    }

    public string Term => talkText.Term;

    /// <param name="keepFree">What should stay in sight, on the canvas.</param>
    public void ShowTalk(string term, SKRect speaker, IReadOnlyList<SKRect> keepFree)
    {
        this.KillTweens();
        Active = true;
        talkText.Term = term;
        var width = MathF.Min(talkText.PreferredSize.X + 4, TextWidth);
        talkText.Size = new(width, talkText.HeightAt(width));
        paper.Size = new(MathF.Max(width + Padding * 2, 180), talkText.Height + Padding * 1.5f);

        var (tip, middle) = Places(speaker)
            .MinBy(place => keepFree.Sum(box => ScenePlaces.Overlap(box, ScenePlaces.Box(place.Middle, paper.Size))));
        CanvasPosition = tip;
        paper.Position = middle - tip;
        paper.Tip = new(-paper.X, paper.Y);

        Scale = 0;
        Tween.Sequence(this)
            .Append(this.ScaleTo(1, 0.5f).SetEase(Ease.OutQuart))
            .Insert(ShownSeconds, this.ScaleTo(0, 0.4f).SetEase(Ease.InQuart))
            .OnComplete(Hide);
    }

    public void Hide() => Active = false;

    /// <summary>Above the head if that is as good as any other place; else to a side, or below the feet.</summary>
    IEnumerable<(Vector2 Tip, Vector2 Middle)> Places(SKRect speaker)
    {
        var limit = FarthestEdge - paper.Width / 2;
        var lean = MathF.Max(0, paper.Width / 2 - 70);
        foreach (var up in new[] { 1, -1 })
        {
            var tip = new Vector2(speaker.MidX, speaker.MidY + up * speaker.Height / 2);
            var y = tip.Y + up * (BubbleArt.TailLength + paper.Height / 2);
            if (up < 0 && y - paper.Height / 2 < -Stage.CanvasHeight * 0.35f) continue; // the play button begins here
            foreach (var aside in new[] { 0, -lean, lean }) yield return (tip, new(Math.Clamp(tip.X + aside, -limit, limit), y));
        }
    }

    sealed class Paper : KitPart
    {
        SKPoint tip;

        public SKPoint Tip { get => tip; set => Change(ref tip, value); }

        protected override float Reach => 60;

        protected override void Paint(SKCanvas canvas) => canvas.Bubble(Box, tip);
    }
}
