namespace Velmora.Game.Duel;

/// <summary>All faces on a reel in a round window: it speeds up, and clicks home on one of them.</summary>
sealed class PortraitReel : Clip
{
    public const float SecondsToLand = 3;

    const float Pitch = 170, Round = Pitch * Strangers.Portraits, Acceleration = 800, MaxSpeed = 1000, SecondsOfBraking = 1.2f;

    readonly Sprite[] faces;
    float way, speed;
    bool isSpinning;

    public PortraitReel(float size)
    {
        (Size, Radius, Active) = (new(size, size), size / 2, false);
        faces = [.. Enumerable.Range(0, Strangers.Portraits).Select(portrait => new Sprite($"HeadPortrait_{portrait}", size, size))];
        Children = [new Shape(size, size, Palette.Ink), .. faces];
    }

    /// <summary>Of two that turn together, one clicks.</summary>
    public bool IsSilent { get; init; }

    public void Spin()
    {
        Active = true;
        isSpinning = true;
        speed = 0;
        way = 0;
        TurnTo(0);
    }

    public void Land(int portrait) => Tween.Delay(SecondsToLand - SecondsOfBraking, () =>
    {
        isSpinning = false;
        var goal = (MathF.Ceiling((way - portrait * Pitch) / Round + 0.2f) * Strangers.Portraits + portrait) * Pitch;
        Tween.Value(way, goal, SecondsOfBraking, TurnTo, this).SetEase(Ease.OutQuad);
    }, this);

    public void Stop()
    {
        this.KillTweens();
        Active = isSpinning = false;
    }

    protected override void OnUpdate()
    {
        if (!isSpinning) return;
        var seconds = Stage.Current.Clock.DeltaTime;
        speed = MathF.Min(speed + seconds * Acceleration, MaxSpeed);
        TurnTo(way + speed * seconds);
    }

    void TurnTo(float newWay)
    {
        if (!IsSilent && (int)(newWay / Pitch) != (int)(way / Pitch)) GameManager.Sound.PlayAudio("FPX_Champion_Stage_1");
        way = newWay;
        for (var i = 0; i < faces.Length; i++)
        {
            faces[i].Y = MathF.IEEERemainder(i * Pitch - way, Round);
            faces[i].Active = MathF.Abs(faces[i].Y) < Pitch;
        }
    }
}
