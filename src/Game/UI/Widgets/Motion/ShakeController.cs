namespace Velmora.Game.UI;

/// <summary>Shakes the whole screen, as for a heavy hit: weak at first, strongest in the middle.</summary>
public static class ShakeController
{
    /// <param name="speed">Jolts a second.</param>
    /// <param name="strength">1 moves the picture by a fortieth of its width.</param>
    public static void StartShake(float speed = 30, float strength = 1, float duration = 0.5f)
    {
        var (root, random) = (Stage.Current.Root, Stage.Current.Random);
        var reach = strength * 0.025f * Stage.CanvasWidth;
        var (jolt, place) = (-1, Vector2.Zero);
        root.KillTweens();
        Tween.Value(0, 1, duration, share =>
        {
            if ((int)(share * duration * speed) != jolt)
            {
                jolt = (int)(share * duration * speed);
                place = new(random.Float(-reach, reach), random.Float(-reach, reach));
            }
            root.Position = place * MathF.Sin(share * MathF.PI);
        }, root).SetEase(Ease.Linear).OnKill(() => root.Position = Vector2.Zero);
    }
}
