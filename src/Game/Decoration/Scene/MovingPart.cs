namespace Velmora.Game.Decoration;

/// <summary>A small part of a place that moves by itself, as long as somebody watches.</summary>
public sealed class MovingPart : Sprite
{
    /// <summary>Twenty steps a second are enough for what goes on in the background.</summary>
    const int FramesOfAStep = 3;

    /// <summary>What is wider and higher, as a mill's sails, costs as much as all others together: it takes every second step.</summary>
    const float Large = 240;

    readonly PlaceMotion motion;
    readonly Vector2 rest, pivot;

    MovingPart(AreaPicture picture, PlaceMotion motion, Vector2 origin) : base(picture.Key, picture.Size.X, picture.Size.Y)
    {
        (this.motion, Breathes) = (motion, true);
        rest = picture.Position - origin;
        pivot = new Vector2(motion.Pivot.X - Stage.CanvasWidth / 2, Stage.CanvasHeight / 2 - motion.Pivot.Y) - origin;
        if (motion.Kind is MotionKind.Turn or MotionKind.Sway or MotionKind.Breathe)
        {
            Pivot = (pivot - rest) / picture.Size + Anchors.Center;
            rest = pivot;
        }
        Position = rest;
        Pose(0);
    }

    /// <param name="origin">The middle of the node that it is added to, on the place's canvas.</param>
    public static Sprite Show(AreaPicture picture, Vector2 origin = default) => picture.Motion is { } motion
        ? new MovingPart(picture, motion, origin)
        : new Sprite(picture.Key, picture.Size.X, picture.Size.Y) { Position = picture.Position - origin };

    /// <summary>Whether something that lives in a place takes a step in this frame. Weak devices go without.</summary>
    public static bool IsTimeToMove(Node one)
    {
        if (Stage.Current.Clock.Frame % FramesOfAStep != 0 || SystemInfoManager.IsLowPerformanceMachine()) return false;
        for (var node = one.Parent; node != null; node = node.Parent)
            if (node is MapDecorationBGPanel map) return map.IsWatched;
        return false;
    }

    protected override void OnUpdate()
    {
        if (!IsTimeToMove(this) || (Width > Large && Height > Large && Stage.Current.Clock.Frame % (2 * FramesOfAStep) != 0)) return;
        Pose(Stage.Current.Clock.Time);
    }

    void Pose(double time)
    {
        var share = (float)((time / motion.Seconds + motion.Start) % 1);
        var (swing, cosine) = MathF.SinCos(share * MathF.Tau);
        var there = (1 - cosine) / 2 * motion.Amount; // and back
        switch (motion.Kind)
        {
            case MotionKind.Turn: Rotation = -share * motion.Amount; break;
            case MotionKind.Sway: Rotation = swing * motion.Amount; break;
            case MotionKind.Bob: Y = rest.Y + there; break;
            case MotionKind.Breathe: Scale = 1 + there; break;
            case MotionKind.Flicker: Alpha = 1 - motion.Amount * (0.5f + 0.3f * swing + 0.2f * MathF.Sin(share * MathF.Tau * 3 + 1)); break;
            case MotionKind.Orbit: Position = pivot + Vector2.Transform(rest - pivot, Matrix3x2.CreateRotation(-share * MathF.Tau)); break;
            case MotionKind.Rise: (Y, Alpha, Scale) = (rest.Y + share * motion.Amount, MathF.Min(share * 6, 1) * (1 - share), 1 + share * 0.5f); break;
        }
    }
}
