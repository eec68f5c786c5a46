/*
 * Plays a show once: a broom sweeps in five strokes while a second sequence drops stardust where
 * it is, then the caller's action runs, the broom leaves and the node destroys itself.
 */
namespace Velmora.Game.Decoration;

/// <summary>Orla's broom: it sweeps the whole land from the front to the back, and leaves stardust.</summary>
public sealed class BroomSweep : Node
{
    const float StrokeSeconds = 0.52f, Front = -598, Back = 150, Reach = 330;
    const int Strokes = 5;

    public void Play(Action swept)
    {
        var broom = Add(new Sprite("Decoration[Broom]") { Pivot = new(0.25f, 0.2f), Position = new(-Reach * 2, Front) });
        var sweeping = Tween.Sequence(this);
        for (var stroke = 0; stroke < Strokes; stroke++)
        {
            var side = stroke % 2 == 0 ? 1 : -1;
            // Dividing by Strokes - 1 puts the last stroke exactly at Back: y is -598, -411, -224,
            // -37 and 150.
            var y = float.Lerp(Front, Back, stroke / (Strokes - 1f));
            if (stroke % 2 == 0) sweeping.Call(() => GameManager.Sound.PlayAudio(nameof(SoundType.SFX_sweeping_broom)));
            sweeping.Append(broom.MoveTo(side * Reach, y, StrokeSeconds).SetEase(Ease.InOutSine))
                .Join(broom.RotateTo(45 + side * 32, StrokeSeconds).SetEase(Ease.InOutSine));
        }
        // 2.6 s of strokes / 0.09 gives 28 whole loops, or 2.52 s, so the dust ends just before
        // the sweep does.
        Tween.Sequence(this).Interval(0.09f).Call(() => Add(StoryEffects.Stardust(broom.Position), 0))
            .SetLoops((int)(Strokes * StrokeSeconds / 0.09f));
        sweeping.Call(swept)
            .Call(() => GameManager.Sound.PlayAudio(nameof(SoundType.SFX_DecorateFinished)))
            .Append(broom.MoveTo(Stage.CanvasWidth, Stage.CanvasHeight / 2, 0.5f).SetEase(Ease.InQuad))
            .Call(() => broom.Active = false)
            .Interval(1)
            .OnComplete(Destroy);
    }
}
