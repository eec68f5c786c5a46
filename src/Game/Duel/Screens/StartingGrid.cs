namespace Velmora.Game.Duel;

/// <summary>A kart with its driver: the player's is blue and comes from the left, the rival's red.</summary>
sealed class Kart : Node
{
    static readonly ParticleStyle Smoke = new()
    {
        Shape = ParticleShape.Dot, Colors = Palette.Colors("FFFFFF E8DCF8"), Burst = 14, Life = (0.4f, 0.8f), Size = (40, 90),
        Speed = (80, 300), Direction = (10, 170), Drag = 0.9f, Area = new(260, 10), EndSize = 1.6f, FadeFrom = 0.2f,
    };

    readonly Sprite driver;

    public Kart(bool isOwn)
    {
        Side = isOwn ? -1 : 1;
        Children =
        [
            driver = new Sprite("HeadPortrait_0", 170, 170) { Position = new(Side * 30, 62) },
            new Sprite(isOwn ? "Duel[KartBlue]" : "Duel[KartRed]") { FlipX = !isOwn },
        ];
    }

    /// <summary>-1 for the left.</summary>
    public int Side { get; }

    public int Portrait { set => driver.Key = $"HeadPortrait_{value}"; }

    /// <summary>Comes from beyond its side and brakes hard.</summary>
    public void SkidTo(float x)
    {
        this.KillTweens();
        (X, Rotation) = (Side * 1500, Side * -8);
        Tween.Sequence(this)
            .Append(this.MoveXTo(x, 0.6f).SetEase(Ease.OutBack, 0.8f))
            .Insert(0.3f, this.RotateTo(0, 0.4f).SetEase(Ease.OutBack, 4))
            .CallAt(0.3f, () =>
            {
                var smoke = Add(new ParticleEffect(Smoke) { Y = -100 });
                smoke.Ended = smoke.Destroy;
            });
    }
}

/// <summary>Both karts, nose to nose around "VS".</summary>
sealed class StartingGrid : Node
{
    const float Aside = 295;

    readonly Kart own = new(isOwn: true), rival = new(isOwn: false);
    readonly Sprite versus = new("Duel[Versus]", 210, 210) { Y = 90 };

    public StartingGrid()
    {
        KeepsSides = true;
        Children = [own, rival, versus];
        (own.X, rival.X) = (-Aside, Aside);
    }

    public void ShowDrivers() =>
        (own.Portrait, rival.Portrait) = (PkGameModel.Instance.Self.PlayerHeadPortrait, PkGameModel.Instance.Rival.PlayerHeadPortrait);

    public void SkidIn()
    {
        ShowDrivers();
        own.SkidTo(-Aside);
        rival.SkidTo(Aside);
        versus.Scale = 0;
        versus.ScaleTo(1, 0.4f).SetEase(Ease.OutBack, 3).SetDelay(0.3f);
    }

    /// <summary>The winner stands in front, crowned.</summary>
    public void ShowWinner(PkGameOverStatus result)
    {
        if (result == PkGameOverStatus.Deuce) return;
        var (winner, loser) = result == PkGameOverStatus.Win ? (own, rival) : (rival, own);
        versus.Active = false;
        (winner.Scale, winner.X, winner.SiblingIndex) = (1.3f, winner.Side * 170, int.MaxValue);
        (loser.Scale, loser.Position) = (0.7f, new(loser.Side * 320, 60));
        winner.Add(new Sprite("Things[crown]", 130, 130) { Position = new(winner.Side * 42, 178), Rotation = winner.Side * -10 });
        winner.Add(
            new Sprite("TotalItemAtlas[PkItem]", 170, 170) { Position = new(winner.Side * 190, 130), FlipX = winner == own }, index: 0);
    }
}
