/*
 * Lays out what the level brought in one row and animates its numbers. The constructor gathers the
 * guests' tokens and puts the coins last, a place that ShowCoinTextAnim relies on. AppendShow adds
 * the fade-in and, at a first try, the badge and the tripling to the page's sequence; those two
 * run as tweens of their own, so FinishShow has to complete them apart from it.
 */
using Velmora.Game.Puzzle;

namespace Velmora.Game.LevelFlow;

/// <summary>The row of what a level brought: the activities' tokens, then the coins. At a first try "x3" leaps onto the counts.</summary>
sealed class GameWellDonePanel_RewardsArea : Node
{
    const float Pitch = 300, RowWidth = 1030;

    readonly List<Entry> entries;
    /// <summary>
    /// Null unless the level was won at the first try; AppendShow takes that as the sign that
    /// nothing is to be tripled.
    /// </summary>
    readonly Node? firstTry;

    public GameWellDonePanel_RewardsArea(LevelResult win)
    {
        Alpha = 0;
        entries =
        [
            .. LevelGuests.Ask(guest => guest.TokenOf(win.Hardness))
                .OrderBy(token => token.Kind)
                .Select(token => new Entry(token.Picture, token.Count, token.FirstTryCount)),
        ];
        if (win.CoinNum > 0) entries.Add(new("TotalItemAtlas[Coin]", win.CoinNum, LevelPayout.CoinsOf(win)));
        // Up to three entries stand 300 apart. Four get 1030 / 4 = 257.5 and keep their full size;
        // five get 206 and shrink to 206 / 255, about 0.81. An empty row counts as one.
        var pitch = MathF.Min(Pitch, RowWidth / Math.Max(entries.Count, 1));
        var places = EngineUtility.GetAveragePosition(Vector2.Zero, new(pitch, 0), entries.Count);
        for (var i = 0; i < entries.Count; i++) (Add(entries[i]).Position, entries[i].Scale) = (places[i], MathF.Min(1, pitch / 255));
        if (win.IsFirstTry) firstTry = Add(FirstTryBadge(), index: 0);
    }

    public void AppendShow(Sequence show)
    {
        show.Append(this.FadeTo(1, 0.2f));
        if (firstTry == null) return;
        // The spin takes 0.8 seconds, but the tripling sets in after 0.2, while the badge is still
        // turning.
        show.Call(SpinBadge).Interval(0.2f);
        show.Call(() => entries.ForEach(entry => entry.Triple())).Interval(Entry.TripleSeconds);
        show.Call(() => GameManager.Sound.PlayAudio("SFX_Level_FirstTry_Triple"));
    }

    public void FinishShow()
    {
        firstTry?.KillTweens(complete: true);
        foreach (var entry in entries) entry.KillTweens(complete: true);
    }

    /// <summary>
    /// Needs a coin entry in the row; the advert is offered only when coins were won.
    /// </summary>
    public void ShowCoinTextAnim(int from, int to)
    {
        GameManager.Sound.PlayAudio("SFX_AddCoin");
        entries[^1].CountUp(from, to);
    }

    static Node FirstTryBadge() => new()
    {
        Y = 206, Alpha = 0,
        Children =
        [
            new Plaque(460, 108),
            new Sprite("Things[1st-place-medal]", 128, 128) { Position = new(-215, 4) },
            new RichTextLocalize("Common.FirstTry", TextLooks.Gold, 50) { X = 22, Y = 2, Size = new(320, 64) },
        ],
    };

    /// <summary>Twice around its upright axis.</summary>
    void SpinBadge()
    {
        GameManager.Sound.PlayAudio("SFX_Level_FirstTry_Turnover");
        firstTry!.FadeTo(1, 0.3f);
        // The width follows the cosine through two full turns, so it closes four times and ends at
        // 1; without the absolute value the badge would show mirrored in between.
        Tween.Value(0, 2 * MathF.Tau, 0.8f, angle => firstTry!.ScaleX = MathF.Abs(MathF.Cos(angle)), firstTry).SetEase(Ease.OutQuart);
    }

    sealed class Entry : KitPart
    {
        /// <summary>
        /// The length of Triple's three appended steps, 0.3 + 0.2 + 0.4. AppendShow waits this long
        /// so that its sound falls on the landing; change them together.
        /// </summary>
        public const float TripleSeconds = 0.9f;

        readonly RichText count;
        /// <summary>
        /// The number before tripling; above zero for coins, so CountUp can divide by it.
        /// </summary>
        readonly int basic;
        readonly int? tripled;
        Badge? badge;

        public Entry(string picture, int number, int? tripled)
        {
            (Size, basic, this.tripled) = (new(236, 240), number, tripled);
            Children = [new Sprite(picture, 150, 150) { Y = 30 }, count = new RichText(Skin.Violet.Text, 70, $"{number}") { Y = -72 }];
        }

        protected override object LookKey => typeof(Entry);

        public void Triple()
        {
            if (tripled is not { } number) return;
            var times = Add(new RichText(Skin.Pink.Text, 84, $"x{LevelPayout.FirstTryTimes}") { Alpha = 0 });
            Tween.Sequence(this)
                .Append(times.MoveTo(112, 70, 0.3f)).Join(times.FadeTo(1, 0.15f)).Join(times.ScaleTo(1.3f, 0.2f))
                .Append(times.ScaleTo(new Vector2(1.05f, 0.95f), 0.2f).SetEase(Ease.OutQuart))
                .Append(times.JumpTo(count.Position, 60, 0.4f).SetEase(Ease.InQuad))
                .Join(times.ScaleTo(new Vector2(0.95f, 1.05f), 0.2f).SetEase(Ease.InQuart))
                .OnComplete(() =>
                {
                    times.Destroy();
                    (count.Text, count.Look) = ($"{number}", TextLooks.Gold);
                    count.PunchScale(0.5f, 0.3f, 1);
                    badge = Add(new Badge($"x{LevelPayout.FirstTryTimes}", 64, Skin.Pink) { Position = new(100, 108) });
                    Celebration.Play("CountSparks", this, count.Position);
                });
        }

        public void CountUp(int from, int to) => Tween.Sequence(this)
            .Append(Tween.Value(from, to, 0.7f, number => count.Text = $"{MathF.Round(number)}").SetEase(Ease.Linear))
            .Call(() =>
            {
                // 20 coins tripled to 60 and doubled by an advert count up to 120, so x3 becomes
                // x6. Without a first try there is no badge to change.
                if (badge != null) badge.Text = $"x{to / basic}";
                Celebration.Play("CountSparks", this, count.Position);
            })
            .Append(count.ScaleTo(1.5f, 0.2f).SetEase(Ease.InOutSine))
            .Append(count.ScaleTo(1, 0.2f).SetEase(Ease.OutBack));

        protected override void Paint(SKCanvas canvas)
        {
            canvas.BoxShadow(Box, 48, 8, 8);
            canvas.Box(Box, 48, Palette.Colors("3A1A70 5B34A0"));
            canvas.Glow(0, -28, 105, Palette.LampLight.WithAlpha(120));
            canvas.BoxLine(Box, 48, 6, Palette.GoldThread);
        }
    }
}
