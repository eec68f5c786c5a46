namespace Velmora.Game.LevelFlow;

/// <summary>The player's lives, shown over a menu while some fly in: the bar of the screen below lies in the dark.</summary>
sealed class ArrivingLives : LifeBar
{
    const float SecondsToRead = 1.5f;

    public ArrivingLives() : base(opensShop: false) => (Name, Alpha) = (nameof(ArrivingLives), 0);

    public override void Show() => Alpha = 1;

    public override void OnLifeFlyEnd()
    {
        base.OnLifeFlyEnd();
        Tween.Delay(SecondsToRead, () => Alpha = 0, this);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        this.KillTweens();
        Alpha = 0;
    }
}
