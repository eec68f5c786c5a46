namespace Velmora.Game.Duel;

/// <summary>The reel once more, large, where the sun sets. The face on which it stops drops into the red kart.</summary>
sealed class RivalSearch : Node
{
    const float Large = 1.75f, SecondsToLook = 0.5f;

    static readonly Vector2 Above = new(0, 520), DriversSeat = new(325, 232);

    readonly PortraitReel reel = new(160) { IsSilent = true };

    public RivalSearch()
    {
        Active = false;
        Children = [new Sprite("Sign[Glow]", 330, 330), new Shape(178, 178, Skin.Yellow.Top, Skin.Yellow.Lip) { Radius = 89 }, reel];
    }

    public void Spin()
    {
        (Active, Position, Scale) = (true, Above, 0);
        this.ScaleTo(Large, 0.3f).SetEase(Ease.OutBack);
        reel.Spin();
    }

    public void Land(int portrait) => reel.Land(portrait);

    public void TakeSeat(Action seated) => Tween.Sequence(this)
        .Interval(SecondsToLook)
        .Append(this.JumpTo(DriversSeat, 80, 0.35f)).Join(this.ScaleTo(0.9f, 0.35f))
        .OnComplete(Stop + seated);

    public void Stop()
    {
        this.KillTweens();
        reel.Stop();
        Active = false;
    }
}
