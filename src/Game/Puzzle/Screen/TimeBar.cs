namespace Velmora.Game.Puzzle;

/// <summary>The countdown of a timed level. Without a limit it is not there.</summary>
public sealed class TimeBar : UIForm
{
    /// <summary>From here on it hurries the player.</summary>
    const float LastSeconds = 10;

    const float RefreshInterval = 0.2f;

    /// <summary>A full refill takes this long.</summary>
    const float RefillSeconds = 0.5f;

    readonly ProgressBar fill;
    readonly Shape redFlash;
    readonly ClockFace clock;
    float totalTime, remainingTime, refillTo, timer, pointerTimer;
    bool isStart;
    int? tickingSound;

    public TimeBar()
    {
        UIType = UIFormType.ChildUI;
        Stretch = false;
        Size = new(430, 84);
        Alpha = 0;
        Children =
        [
            fill = new ProgressBar(430, 76, Skin.Yellow),
            redFlash = new Shape(430, 76, Palette.Hex("FF3B55", 110)) { Radius = 38, Active = false },
            clock = new ClockFace(116) { X = -206, Y = 4 },
        ];
    }

    /// <summary>Runs when the time is up, and again until the clock is stopped.</summary>
    public Action? CountDownOver { get; set; }

    /// <summary>Runs when the player turns to something else while the time runs.</summary>
    public Action? LostFocus { get; set; }

    /// <summary>While this says so the clock stands, whoever has started it meanwhile.</summary>
    public Func<bool>? IsHeld { get; set; }

    public bool HasLimit => totalTime > 0;

    public bool IsTimeOver => HasLimit && remainingTime <= 0;

    /// <summary>All that was used: a continue gives the whole time back.</summary>
    public int ContinueAddTime => (int)totalTime - (int)MathF.Max(remainingTime, 0);

    /// <summary>Where the guide's clock flies, on the canvas.</summary>
    public Vector2 ClockPlace => clock.CanvasPosition;

    static bool HasFocus => Stage.Current.HasFocus;

    bool IsStarted => isStart && IsHeld?.Invoke() != true;

    public void Begin(int seconds)
    {
        totalTime = remainingTime = seconds;
        GameManager.Event.Subscribe(CommonEventArgs.EventId, OnStartClock);
        Stage.Current.FocusChanged += OnFocus;
        UpdateClock();
        ScaleX = 0.2f;
        this.FadeTo(1, 0.2f);
        this.ScaleTo(1, 0.5f).SetEase(Ease.OutBack);
        StartClock();
    }

    public void PauseClock()
    {
        isStart = false;
        Hurry(false);
    }

    /// <summary>Gives the whole time back and runs on.</summary>
    public void RefreshCountdown()
    {
        refillTo = totalTime;
        StartClock();
    }

    public override void OnUpdate(float elapseSeconds, float realElapseSeconds)
    {
        base.OnUpdate(elapseSeconds, realElapseSeconds);
        if (!HasLimit) return;
        if (!IsStarted || !HasFocus) Hurry(false);
        else if (refillTo > 0) Refill(elapseSeconds);
        else Run(elapseSeconds);
    }

    public override void OnRelease()
    {
        GameManager.Event.Unsubscribe(CommonEventArgs.EventId, OnStartClock);
        Stage.Current.FocusChanged -= OnFocus;
        PauseClock();
        this.KillTweens();
        clock.OnReset();
        totalTime = remainingTime = refillTo = Alpha = 0;
        base.OnRelease();
    }

    void StartClock()
    {
        if (!HasLimit) return;
        isStart = true;
        timer = 0;
    }

    void Run(float seconds)
    {
        remainingTime -= seconds;
        Hurry(remainingTime < LastSeconds);
        pointerTimer += seconds;
        if (pointerTimer >= 1)
        {
            pointerTimer = 0;
            clock.Tick();
        }
        timer += seconds;
        if (timer < RefreshInterval) return;
        timer -= RefreshInterval;
        UpdateClock();
        if (IsTimeOver) EngineUtility.InvokeSafely(CountDownOver);
    }

    void Refill(float seconds)
    {
        remainingTime = MathF.Min(MathF.Max(remainingTime, 0) + totalTime * seconds / RefillSeconds, refillTo);
        UpdateClock();
        if (remainingTime >= refillTo) refillTo = 0;
    }

    void UpdateClock()
    {
        fill.Share = remainingTime / totalTime;
        fill.Text = TextOf(remainingTime);
    }

    /// <summary>Minutes and seconds.</summary>
    public static string TextOf(float seconds) => CountdownTimer.Write(TimeSpan.FromSeconds((int)MathF.Max(seconds, 0)));

    /// <summary>The clock rattles and ticks, and the bar glows red.</summary>
    void Hurry(bool isOn)
    {
        if (redFlash.Active == isOn) return;
        redFlash.Active = isOn;
        redFlash.KillTweens();
        clock.KillTweens();
        (clock.Scale, clock.Rotation) = (1, 0);
        if (tickingSound is { } playing) GameManager.Sound.StopSound(playing);
        tickingSound = null;
        if (!isOn) return;
        redFlash.Alpha = 0;
        redFlash.FadeTo(1, 0.5f).SetLoops(-1, yoyo: true);
        clock.ScaleTo(1.2f, 0.2f);
        clock.PunchRotation(15, 1, 6).SetLoops(-1);
        tickingSound = GameManager.Sound.PlayAudio(nameof(SoundType.FPX_Clock_Ticking), priority: 10, loop: true);
    }

    void OnStartClock(object? sender, GameEventArgs args)
    {
        if (args is not CommonEventArgs common) return;
        if (common.Type is CommonEventType.ShopBuyGetRewardComplete or CommonEventType.ContinueLevelTime) StartClock();
        else if (common.Type == CommonEventType.PauseLevelTime) PauseClock();
    }

    void OnFocus(bool hasFocus)
    {
        if (hasFocus || !IsStarted) return;
        Hurry(false);
        LostFocus?.Invoke();
    }
}
