/*
 * Paints a clock face and lays the hand over it as a part of its own, so the hand can turn while
 * the face stays still. The hand moves in one of two ways: somebody calls Tick for each quarter
 * turn, or RunsByItself starts an endless loop whenever the clock is enabled. Disabling the clock
 * stops the hand's tweens, and OnReset also turns it back to zero.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.UI;

/// <summary>A small alarm clock whose hand can turn.</summary>
public sealed class ClockFace : KitPart
{
    readonly Hand hand;
    /// <summary>
    /// Where the last Tick sent the hand, which may still be on its way. Counting from here rather
    /// than from its rotation keeps overlapping ticks at whole quarters: -90, -180, -270.
    /// </summary>
    float angle;

    public ClockFace(float size = 44)
    {
        hand = Add(new Hand());
        Size = new(size, size);
    }

    /// <summary>The hand goes round by itself for as long as the clock is shown.</summary>
    public bool RunsByItself { get; init; }

    /// <summary>A quarter turn.</summary>
    public void Tick(float seconds = 0.2f) => hand.RotateTo(angle -= 90, seconds);

    public void OnReset()
    {
        // Comes first, or a running tween would turn the hand away from zero again.
        hand.KillTweens();
        hand.Rotation = angle = 0;
    }

    protected override object LookKey => typeof(ClockFace);

    protected override void Paint(SKCanvas canvas)
    {
        // Everything below is drawn as if the clock were 100 high; at a height of 44 the scale is
        // 0.44.
        using var scale = canvas.At(0, 0, scale: Height / 100);
        foreach (var side in new[] { -1, 1 })
        {
            canvas.Straight(side * 24, 34, side * 32, 46, 9, Skin.Red.Rim);
            canvas.Disc(side * 27, -37, 17, Skin.Red.Rim);
            canvas.Disc(side * 27, -38, 13, Skin.Red.Top, Skin.Red.Bottom);
        }
        canvas.Disc(0, 4, 42, Skin.Red.Rim);
        canvas.Disc(0, 3, 38, Skin.Red.Top, Skin.Red.Bottom);
        canvas.Disc(0, 4, 29, White, Hex("E6F3FF"));
        for (var hour = 0; hour < 4; hour++)
        {
            var (from, to) = (OnCircle(0, 4, 21, hour * 90), OnCircle(0, 4, 24, hour * 90));
            canvas.Straight(from.X, from.Y, to.X, to.Y, 5, Ink.WithAlpha(120));
        }
    }

    protected override void Arrange()
    {
        hand.Size = Size;
        // Puts the pivot on the middle of the dial, which is painted 4 of 100 units below the
        // centre.
        hand.Y = -Height * 0.04f;
    }

    protected override void OnEnable()
    {
        if (RunsByItself) Run(GoRound());
    }

    protected override void OnDisable() => hand.KillTweens();

    System.Collections.IEnumerator GoRound()
    {
        // Each later turn starts from where the hand stands and takes one second.
        yield return Wait.Seconds(1);
        while (true) yield return hand.RotateTo(hand.Rotation - 90, 1).SetEase(Ease.InOutSine);
    }

    sealed class Hand : KitPart
    {
        protected override object LookKey => typeof(Hand);

        protected override void Paint(SKCanvas canvas)
        {
            using var scale = canvas.At(0, 0, scale: Height / 100);
            canvas.Straight(0, 0, 0, -19, 8, Ink);
            canvas.Disc(0, 0, 6, Ink);
        }
    }
}
