/*
 * Shows gold as current/total and flies coins to a target; a flight reports its landing through a
 * callback, and the bar changes only when it is told a new count.
 */
using System.Globalization;

namespace Velmora.Game.Puzzle;

/// <summary>Counts the gold that a gold level still pays.</summary>
public sealed class GameGoldBar : ResourceBar
{
    int total;

    public GameGoldBar() : base(240, "TotalItemAtlas[Coin]") => CanBuy = false;

    public void Refresh(int current, int all)
    {
        total = all;
        Text = string.Create(CultureInfo.InvariantCulture, $"{current}/{total}");
    }

    /// <summary>
    /// Reuses the total of the last Refresh, so that must run first: after Refresh(3, 12), a 4 here
    /// reads "4/12".
    /// </summary>
    public void RefreshGoldText(int current)
    {
        Refresh(current, total);
        // Ends a running punch at its final scale, so coins landing in quick succession don't pile
        // up their swelling.
        Icon.KillTweens(complete: true);
        Icon.PunchScale(0.25f, 0.25f, 2);
        PuzzleEffects.Play("SlotSpark", this, Icon.Position);
    }
}

/// <summary>A coin from a gold tile: it hops, turns, and dives into the gold bar.</summary>
sealed class GoldFlyObject : Node
{
    public const string Pool = "GoldFlyObjectPool";

    readonly Sprite coin;

    public GoldFlyObject() => Add(coin = new Sprite("TotalItemAtlas[Coin]", 110, 110));

    public void OnShow(Vector2 target, Action arrived)
    {
        (coin.Active, Scale, Rotation) = (true, 1, 0);
        var rise = Position + new Vector2(0, 67);
        // The three steps last 0.2, 0.25 and 0.3 seconds, so arrived runs after 0.75.
        Tween.Sequence(this)
            .Append(this.ScaleTo(1.4f, 0.2f))
            .Append(this.ScaleTo(1.2f, 0.25f)).Join(this.RotateTo(-100, 0.25f)).Join(this.MoveTo(rise, 0.15f))
            .Append(this.JumpTo(target, 90, 0.3f)).Join(this.ScaleTo(0.7f, 0.3f)).Join(this.RotateTo(-170, 0.3f))
            .Call(() =>
            {
                coin.Active = false;
                arrived();
            });
    }
}
