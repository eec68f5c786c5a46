namespace Velmora.Game.Merge;

/// <summary>Runs the board's guides, one at a time and each once in a player's life, in a dark screen with a hole.</summary>
public sealed class MergeGuideMenu : Node
{
    const float FadeSeconds = 0.2f;

    readonly MergeMainMenuBase menu;
    readonly HoleMask mask;
    readonly GuideSpeaker speaker;
    readonly Node pointers, signs;
    List<MergeGuide> waiting = [];

    public MergeGuideMenu(MergeMainMenuBase menu)
    {
        this.menu = menu;
        (Stretch, Active) = (true, false);
        Children =
        [
            mask = new HoleMask { KeepsSides = true, Alpha = 0, Color = Palette.DeepNight.WithAlpha(204) },
            signs = new Node
            {
                Children =
                [
                    speaker = new GuideSpeaker(),
                    pointers = new Node { BlocksTaps = false },
                    new CandyButton(190, 96, Skin.Blue, "Common.Skip")
                    {
                        Name = "SkipGuide", Position = new(-432, 868), Clicked = Complete,
                    },
                ],
            },
        ];
    }

    public MergeGuide? CurGuide { get; private set; }

    /// <summary>Where it is noted as done. The small boards share what was learnt; the two games of their own teach anew.</summary>
    public static string KeyOf(MergeTheme theme, GuideTriggerType type) => theme is MergeTheme.LoveGiftBattle or MergeTheme.DigTreasure
        ? $"Merge.GuideIsComplete_{theme}{(int)type}"
        : $"Merge.GuideIsComplete_{(int)type}";

    public void Initialize(IEnumerable<MergeGuide> guides) => waiting = [.. guides.Where(guide => !CheckGuideIsComplete(guide.Type))];

    /// <summary>The board closes: the running guide counts as seen, and nothing follows it.</summary>
    public void Shutdown()
    {
        if (CurGuide != null) MergePlayerData.SetInt(KeyOf(CurGuide.Type), 1);
        waiting = [];
        Leave();
        mask.KillTweens();
        (Active, mask.Alpha) = (false, 0);
    }

    public bool CheckGuideIsComplete(GuideTriggerType type) => Stage.Current.Settings.GetInt(KeyOf(type)) == 1;

    /// <param name="prop">The thing that it is about.</param>
    public void TriggerGuide(GuideTriggerType type, PropLogic? prop = null)
    {
        if (waiting.Find(guide => guide.Type == type) is not { } next || next.Priority <= CurGuide?.Priority) return;
        Leave();
        (CurGuide, next.TargetProp, Active, signs.Active) = (next, prop, true, true);
        menu.Board.Input.Cancel();
        if (!next.Show(this, menu.Board)) Complete();
    }

    /// <summary>Completes the running guide, if it is this one.</summary>
    public void FinishGuide(GuideTriggerType type)
    {
        if (CurGuide?.Type == type) Complete();
    }

    /// <summary>A thing has been moved: it may be one of the two that a finger leads together.</summary>
    public void FollowMove()
    {
        if (CurGuide is not DragGuide guide) return;
        pointers.DestroyChildren();
        guide.Show(this, menu.Board);
    }

    /// <summary>A guide may let drags pass its mask everywhere, but taps only through the hole.</summary>
    public bool LetsTap(Vector2 place) => CurGuide == null || mask.IsInHole(place);

    /// <summary>Darkens all but a place of the canvas, and says the guide's words beside it.</summary>
    public void Speak(MergeGuide guide, Vector2 place, Vector2 holeSize)
    {
        mask.KillTweens();
        mask.LetsThrough = guide.DragRule == DragRule.None ? null : at => mask.IsInHole(at) || menu.Board.Covers(menu.Board.FromCanvas(at));
        mask.SetHole(place, holeSize, radius: 36);
        mask.FadeTo(1, FadeSeconds);
        speaker.Say(guide.Speaker, guide.Term, FromCanvas(place), holeSize.Y);
    }

    /// <summary>Nothing passes the mask; after a while any tap completes the guide.</summary>
    public void WaitForTap(float seconds)
    {
        mask.LetsThrough = _ => false;
        Tween.Delay(seconds, () => (mask.Missed, speaker.WaitsForTap) = (Complete, true), mask);
    }

    public void ShowArrowAnim(Vector2 tip)
    {
        var arrow = pointers.Add(new Sprite("Things[backhand-index-pointing-up]", 150, 150) { Rotation = 180 });
        arrow.CanvasPosition = tip + new Vector2(0, 70);
        arrow.MoveYTo(arrow.Y + 40, 0.4f).SetEase(Ease.InOutSine).SetLoops(-1, yoyo: true);
    }

    /// <summary>A tap where both places are the same, else a drag; again and again.</summary>
    public void ShowFingerAnim(Vector2 from, Vector2 to)
    {
        var finger = pointers.Add(new GuideHand(170));
        finger.CanvasPosition = from;
        if (from == to) finger.Tap();
        else finger.Run(Drag(finger, from, to));
    }

    protected override void OnUpdate()
    {
        if (CurGuide is { IsCompleted: true }) Complete();
    }

    static System.Collections.IEnumerator Drag(GuideHand finger, Vector2 from, Vector2 to)
    {
        while (true)
        {
            (finger.CanvasPosition, finger.Alpha) = (from, 1);
            yield return finger.Press();
            yield return finger.MoveToCanvas(to, 1).SetEase(Ease.InOutSine);
            yield return finger.FadeTo(0, 0.3f).SetDelay(0.3f);
        }
    }

    void Complete()
    {
        if (CurGuide is not { } guide) return;
        waiting.Remove(guide);
        MergePlayerData.SetInt(KeyOf(guide.Type), 1);
        Leave();
        guide.Then?.Invoke(guide.TargetProp);
    }

    /// <summary>The dark lifts slowly: a guide that follows at once finds it whole.</summary>
    void Leave()
    {
        CurGuide?.OnGuideFinish();
        (CurGuide, signs.Active) = (null, false);
        pointers.DestroyChildren();
        mask.KillTweens();
        (mask.LetsThrough, mask.Missed) = (_ => true, null);
        mask.FadeTo(0, FadeSeconds).OnComplete(() => Active = false);
    }

    string KeyOf(GuideTriggerType type) => KeyOf(menu.Look.Theme, type);
}
