namespace Velmora.Game.Merge;

/// <summary>Coins and lives have no place on the board's screen: their bars come while something flies to them, and go again.</summary>
sealed class MergeCoinBar : CoinBarManager
{
    public MergeCoinBar() : base(opensShop: false) => (Alpha, BlocksTaps) = (0, false);

    public override void Show() => this.Appear();

    public override void OnCoinFlyEnd()
    {
        base.OnCoinFlyEnd();
        this.FadeAway();
    }
}

sealed class MergeLifeBar : LifeBar
{
    public MergeLifeBar() : base(opensShop: false) => (Alpha, BlocksTaps) = (0, false);

    public override void Show() => this.Appear();

    public override void OnLifeFlyEnd()
    {
        base.OnLifeFlyEnd();
        this.FadeAway();
    }
}

file static class PassingBar
{
    const float SecondsToStay = 1.2f;

    public static void Appear(this Node bar)
    {
        bar.KillTweens(complete: true);
        bar.Alpha = 1;
    }

    public static void FadeAway(this Node bar) => bar.FadeTo(0, 0.2f).SetDelay(SecondsToStay);
}
