namespace Velmora.Game.Puzzle;

/// <summary>Words, ribbons and rockets: what celebrates a good move.</summary>
public sealed partial class DavoZuzadPanel
{
    /// <summary>Shares of the level after which confetti rains.</summary>
    static readonly float[] PlayEffectStages = [0.3f, 0.6f, 0.9f];

    static readonly Dictionary<string, (string Term, Skin Skin)> PraiseWords = new()
    {
        ["great"] = ("Puzzle.Great!", Skin.Blue),
        ["Awesome"] = ("Puzzle.Awesome!", Skin.Pink),
        ["Perfect"] = ("Puzzle.Perfect!", Skin.Violet),
        ["Amazing"] = ("Puzzle.Amazing!", Skin.Green),
        ["Execllent"] = ("Puzzle.Excellent!", Skin.Yellow),
    };

    /// <summary>Up and away: it stands where new tiles have just come to light.</summary>
    static readonly Motion Thumb = new Motion(0.75f)
        .Grow("", (0, 0), (0.16f, 1.2f), (0.25f, 1))
        .MoveY("", (0, 0), (0.75f, 130))
        .Fade("", (0, 1), (0.4f, 1), (0.75f, 0));

    /// <summary>Over matches that follow each other this closely a scale of seven chords rises.</summary>
    const float LongestGapInARow = 4;

    const int ChordsInARow = 7;

    const float ChordVolume = 0.6f;

    int triggerStage, matchesInARow;
    double matchedAt;

    void RingChord()
    {
        var now = Stage.Current.Clock.Time;
        matchesInARow = now - matchedAt < LongestGapInARow ? matchesInARow + 1 : 0;
        matchedAt = now;
        if (matchesInARow == 0) return;
        var parameters = PlaySoundParams.Create();
        parameters.volumeInSoundGroup = ChordVolume;
        GameManager.Sound.PlayAudio($"SFX_Comb_{(matchesInARow - 1) % ChordsInARow + 1}", parameters);
    }

    /// <summary>The words stay, each drawn once: they are needed again and again, and always in the middle of a quick play.</summary>
    void ShowPraise(string word)
    {
        // no tile may hide behind a word: it fills the room above the bar, or, smaller, that above the tiles which wait there
        (praise.Y, praise.Scale) = play.HoldingRow.Count == 0 ? (650, 1) : (792, 0.75f);
        foreach (var other in praise.Children) other.Active = false;
        var shown = (Puppet?)praise.Find(word) ?? praise.Add(MakePraise(word));
        shown.Active = true;
        shown.Play("praise", onComplete: () => shown.Active = false);
        GameManager.Sound.PlayAudio($"SFX_Level_Encourage_{word}_Vocals");
    }

    static Puppet MakePraise(string word)
    {
        var (term, skin) = PraiseWords[word];
        return new Puppet
        {
            Name = word,
            Children = [new RichTextLocalize(term, skin.Text with { Outline = 0.24f }, 150) { Size = new(960, 220) }],
            Motions = new Dictionary<string, Motion> { ["praise"] = Recipes.Praise() },
        };
    }

    /// <summary>A tap that opened the way to a match.</summary>
    void ShowThumbEffect(Vector2 place)
    {
        var thumb = effects.Add(new Puppet
        {
            Position = place, BlocksTaps = false,
            Children = [new Sprite("Things[thumbs-up]", 120, 120)],
            Motions = new Dictionary<string, Motion> { ["idle"] = Thumb },
        });
        thumb.Play("idle", onComplete: thumb.Destroy);
        PuzzleEffects.Play("Thumb", effects, place);
    }

    /// <summary>One rain of confetti for each stage that was passed; several at once rain once.</summary>
    void ShowProgress()
    {
        if (triggerStage >= PlayEffectStages.Length || play.IsGameWin || play.ClearedShare < PlayEffectStages[triggerStage]) return;
        triggerStage = PlayEffectStages.Count(stage => stage <= play.ClearedShare);
        PuzzleEffects.Play("Ribbon", effects, new(0, 900));
    }

    void FlyRocket(Vector2 from, TileItem target, float delay)
    {
        var rocket = effects.Add(new Sprite("Things[rocket]", 110, 110) { Active = false });
        var (start, end) = (effects.FromCanvas(from), effects.FromCanvas(target.CanvasPosition));
        rocket.Position = start;
        var aim = target.Marks.Add(new Sprite("Tile[Chosen]", target.Width, target.Height) { Scale = 2, Alpha = 0 });
        aim.ScaleTo(1, 0.15f).SetEase(Ease.OutBack).SetDelay(delay * 0.4f);
        aim.FadeTo(1, 0.1f).SetDelay(delay * 0.4f);
        target.LetTapsThrough();
        target.SiblingIndex = int.MaxValue;
        target.SetDark(false);
        var side = start.X < 0 ? -1 : 1;
        var before = start;
        Tween.Delay(delay, () =>
        {
            rocket.Active = true;
            effects.Add(new Trail(rocket, 34, new(0xFF, 0xC2, 0x3E)), 0);
            GameManager.Sound.PlayAudio("SFX_Booster_Rocket_Appear");
            // up and out, then down on the target
            rocket.CurveTo(end, PuzzleTimes.FireworkFlight, start + new Vector2(260 * side, 420), end + new Vector2(-220 * side, 380))
                .SetEase(Ease.InOutSine)
                .OnStep(() =>
                {
                    var heading = rocket.Position - before;
                    before = rocket.Position;
                    // the picture points to the upper right
                    if (heading != Vector2.Zero) rocket.Rotation = MathF.Atan2(heading.Y, heading.X) * 180 / MathF.PI - 45;
                }).OnComplete(() =>
                {
                    rocket.Destroy();
                    aim.Destroy();
                    GameManager.Sound.PlayAudio(nameof(SoundType.SFX_Prop_Bomb));
                    if (!target.IsDestroyed) target.Shake(8, PuzzleTimes.FireworkShake);
                });
        }, rocket);
    }
}
