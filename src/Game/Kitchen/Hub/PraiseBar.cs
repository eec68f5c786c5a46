/*
 * Shows praise as a bar with an icon, and animates new praise on its way in. Receive only flies a
 * token to the icon and leaves the number alone; the hub then calls FillTo, which counts on from
 * the value last shown. That remembered value links the calls, so Show has to set the starting
 * point before a fill.
 */
using System.Collections;

namespace Velmora.Game.Kitchen;

/// <summary>The praise of the current stage against its target.</summary>
public sealed class PraiseBar : Node
{
    const int PlusOnes = 5;

    readonly ProgressBar bar;
    readonly Sprite icon;
    int shown;

    public PraiseBar(float width)
    {
        Size = new(width, 110);
        Children =
        [
            bar = new ProgressBar(width - 50, 66) { X = 25 },
            icon = new Sprite("KitchenCommon[Praise]", 104, 104) { X = -width / 2 + 44 },
        ];
    }

    public void Show(int praise, int target) => Show(shown = praise, target, praise);

    /// <summary>
    /// Stops at the target: from 80, praise of 130 against 100 runs to 100. The end is remembered
    /// at once, not when the tween is done.
    /// </summary>
    public Tween FillTo(int praise, int target)
    {
        var from = shown;
        shown = Math.Min(praise, target);
        // The small addition keeps a float just under a whole number, such as 29.9999, from being
        // cut to 29.
        return Tween.Value(from, shown, 0.5f, value => Show((int)(value + 0.01f), target, value), this).SetEase(Ease.InOutCubic);
    }

    public void Celebrate()
    {
        KitchenEffects.Fill(bar);
        GameManager.Sound.PlayAudio("SFX_goldenpass_missioncomplete");
    }

    /// <summary>What the last level brought appears in the middle of the screen, and dives into the bar.</summary>
    public IEnumerator Receive(int gain, KitchenKind kind, Node air)
    {
        var amount = new RichText(TextLooks.Gold, 120, $"x {gain}") { Y = -170 };
        var token = air.Add(new Sprite("KitchenCommon[Praise]", 240, 240) { Y = 150, Scale = 0, Children = [amount] });
        token.ScaleTo(1, 0.3f).SetEase(Ease.OutBack, 3);
        yield return Wait.Seconds(0.7f);
        amount.Active = false;
        if (!kind.IsHarvest) GameManager.Sound.PlayAudio("SFX_Collection_OilDrum_Appear");
        var seconds = kind.IsHarvest ? 0.3f : 0.5f;
        token.ScaleTo(0.45f, seconds).SetEase(Ease.InQuart);
        // Takes as long as the scaling, so the token lands at 108, close to the icon's 104.
        yield return token.MoveToCanvas(icon.CanvasPosition, seconds).SetEase(Ease.InQuart);
        token.Destroy();
        icon.PunchScale(0.33f, 0.3f, swings: 1);
        RewardEffects.Hit(this, icon.Position);
        kind.Vibrate(EVibatorType.VeryShort);
        for (var i = 0; i < PlusOnes && !kind.IsHarvest; i++) PlusOne(i);
    }

    void PlusOne(int turn)
    {
        var text = Add(new RichText(TextLooks.Gold, 64, "+1")
        {
            Position = icon.Position + new Vector2(turn % 4 * 30 - 45, 40), Alpha = 0,
        });
        // Each text lasts 0.37 seconds, so the fifth, which shares the first one's column, starts
        // at 0.4 when that is gone.
        Tween.Sequence(text).Interval(0.1f * turn).Append(text.FadeTo(1, 0.02f))
            .Append(text.MoveYTo(120, 0.35f)).Join(text.ScaleTo(0.5f, 0.35f)).Join(text.FadeTo(0, 0.35f).SetEase(Ease.InQuad))
            .OnComplete(text.Destroy);
    }

    void Show(int number, int target, float praise) => (bar.Text, bar.Share) = ($"{number}/{target}", MathF.Min(praise / target, 1));
}
