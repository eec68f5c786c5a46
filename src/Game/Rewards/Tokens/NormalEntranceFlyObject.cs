/*
 * Builds one token and plays its flight as a coroutine, with the scaling running as tweens beside
 * the waits. The token must have a parent before the flight starts, because the jump's goal is
 * converted into that parent's space. Whoever runs the flight destroys the token afterwards.
 */
using System.Collections;

namespace Velmora.Game.Rewards;

/// <summary>A token: it appears beside an entrance, gathers itself, and hops onto it.</summary>
public sealed class NormalEntranceFlyObject : Node
{
    /// <summary>
    /// Both match the scaling sequence below: 0.13 + 0.1 + 0.1 + 0.1 + 0.15 makes Gathering, and
    /// the last two parts, 0.1 + 0.2, make Hop. Change them together.
    /// </summary>
    const float Gathering = 0.58f, Hop = 0.3f, HopHeight = 110;

    public NormalEntranceFlyObject(string spriteKey, int num)
    {
        Name = "Token";
        Children = [new Sprite("Reward[Halo]", 230, 230), new Sprite(spriteKey, 124, 124)];
        if (num > 1) Add(new RichText(TextLooks.Gold, 58, $"+{num}") { Position = new(40, -52) });
    }

    /// <param name="start">From the entrance, on whichever side is nearer to the middle.</param>
    /// <param name="narrows">It shrinks as it lands.</param>
    public IEnumerator ShowFlyToTargetAnim(Node entrance, Vector2 start, Vector2 end, bool narrows = false)
    {
        // The sign of start.X doesn't matter: for an entrance at X 300, both 120 and -120 put the
        // token at 180; for one at -300, at -180.
        var inwards = entrance.CanvasPosition.X > 0 ? -1 : 1;
        CanvasPosition = entrance.CanvasPosition + new Vector2(inwards * Math.Abs(start.X), start.Y);
        Alpha = 0;
        this.FadeTo(1, 0.4f);
        Tween.Sequence(this)
            .Append(this.ScaleTo(new Vector2(1.07f, 0.93f), 0.13f))
            .Append(this.ScaleTo(new Vector2(0.93f, 1.07f), 0.1f))
            .Append(this.ScaleTo(1, 0.1f))
            .Interval(0.1f)
            .Append(this.ScaleTo(new Vector2(1.1f, 0.9f), 0.15f).SetEase(Ease.InQuad))
            .Append(this.ScaleTo(new Vector2(0.9f, 1.1f), 0.1f).SetEase(Ease.OutQuad))
            .Append(this.ScaleTo(narrows ? 0.4f : 0.9f, 0.2f).SetEase(Ease.OutQuad));
        yield return Wait.Seconds(Gathering);
        if (!entrance.ActiveInTree) yield break;
        // The goal is read only now, so an entrance that moved while the token gathered is still
        // met.
        this.JumpTo(Parent!.FromCanvas(entrance.CanvasPosition + end), HopHeight, Hop).SetEase(Ease.InOutQuad);
        yield return Wait.Seconds(Hop);
        GameManager.Sound.PlayAudio(nameof(SoundType.SFX_itemget));
        if (entrance.ActiveInTree) RewardEffects.Hit(entrance, Vector2.Zero);
    }
}
