/*
 * Builds the tweens that move, turn, scale, colour or fill a node. Each movement gives Start a
 * function that reads the node's state when the tween begins and returns a setter, which then
 * writes the node's property for a given share of the way. Start hands the tween to the current
 * stage, so there must be one. Punches and shakes add a fading offset to the remembered state
 * instead of to the last value, so errors don't add up.
 */
namespace Velmora.Engine;

/// <summary>The movements of a node. Each starts from where the node is when it begins, and dies with the node.</summary>
public static class NodeTweens
{
    public static Tween MoveTo(this Node node, Vector2 position, float seconds) =>
        Start(node, seconds, () => Between(node.Position, position, value => node.Position = value));

    public static Tween MoveTo(this Node node, float x, float y, float seconds) => node.MoveTo(new Vector2(x, y), seconds);

    public static Tween MoveXTo(this Node node, float x, float seconds) =>
        Start(node, seconds, () => Between(node.X, x, value => node.X = value));

    public static Tween MoveYTo(this Node node, float y, float seconds) =>
        Start(node, seconds, () => Between(node.Y, y, value => node.Y = value));

    public static Tween MoveToCanvas(this Node node, Vector2 place, float seconds) =>
        Start(node, seconds, () => Between(node.CanvasPosition, place, value => node.CanvasPosition = value));

    public static Tween ScaleTo(this Node node, float scale, float seconds) => node.ScaleTo(new Vector2(scale), seconds);

    public static Tween ScaleTo(this Node node, Vector2 scale, float seconds) =>
        Start(node, seconds, () => Between(node.ScaleXY, scale, value => node.ScaleXY = value));

    /// <summary>As far as the number says: 720 turns twice.</summary>
    public static Tween RotateTo(this Node node, float degrees, float seconds) =>
        Start(node, seconds, () => Between(node.Rotation, degrees, value => node.Rotation = value));

    public static Tween FadeTo(this Node node, float alpha, float seconds) =>
        Start(node, seconds, () => Between(node.Alpha, alpha, value => node.Alpha = value));

    public static Tween TintTo(this Painted node, SKColor color, float seconds) => Start(node, seconds, () =>
    {
        var from = node.Tint;
        return share =>
            node.Tint = new(
                Mix(from.Red, color.Red, share),
                Mix(from.Green, color.Green, share),
                Mix(from.Blue, color.Blue, share),
                Mix(from.Alpha, color.Alpha, share));
    });

    public static Tween FillTo(this Sprite node, float amount, float seconds) =>
        Start(node, seconds, () => Between(node.FillAmount, amount, value => node.FillAmount = value));

    /// <summary>In arcs to a place, as a ball.</summary>
    public static Tween JumpTo(this Node node, Vector2 position, float height, float seconds, int jumps = 1) => Start(node, seconds, () =>
    {
        var from = node.Position;
        return share =>
        {
            // Runs from 0 to 1 once per jump. With two jumps, share 0.25 gives arc 0.5, where 4 *
            // arc * (1 - arc) is 1 and the node is lifted by the full height.
            var arc = share * jumps % 1;
            node.Position = Vector2.Lerp(from, position, share) + new Vector2(0, share >= 1 ? 0 : height * 4 * arc * (1 - arc));
        };
    }).SetEase(Ease.Linear);

    /// <summary>Springs away and swings back to where it was.</summary>
    public static Tween PunchScale(this Node node, float amount, float seconds, int swings = 4) => Start(node, seconds, () =>
    {
        var from = node.ScaleXY;
        // The swing is a factor on the scale found at the start. With amount 0.2 and four swings,
        // share 0.125 gives 0.2 * 1 * 0.875 = 0.175, so a node of scale 2 stands at 2.35.
        return share => node.ScaleXY = from * (1 + Swing(amount, share, swings));
    }).SetEase(Ease.Linear);

    public static Tween PunchPosition(this Node node, Vector2 way, float seconds, int swings = 4) => Start(node, seconds, () =>
    {
        var from = node.Position;
        return share => node.Position = from + way * Swing(1, share, swings);
    }).SetEase(Ease.Linear);

    public static Tween PunchRotation(this Node node, float degrees, float seconds, int swings = 4) => Start(node, seconds, () =>
    {
        var from = node.Rotation;
        return share => node.Rotation = from + Swing(degrees, share, swings);
    }).SetEase(Ease.Linear);

    /// <summary>Trembles, less and less, around its place.</summary>
    public static Tween Shake(this Node node, float strength, float seconds) => Start(node, seconds, () =>
    {
        var from = node.Position;
        var random = Stage.Current.Random;
        // The factor 1 - share brings the node back to its place at the end. Each step draws two
        // numbers from the stage's random source, so a shake also changes what later draws from it
        // give.
        return share => node.Position = from + new Vector2(random.Float(-1, 1), random.Float(-1, 1)) * strength * (1 - share);
    }).SetEase(Ease.Linear);

    /// <summary>Along a smooth curve: the points are the ends and, between them, the handles of a Bézier curve (one or two).</summary>
    public static Tween CurveTo(this Node node, Vector2 position, float seconds, params Vector2[] handles) => Start(node, seconds, () =>
    {
        var from = node.Position;
        // A single handle serves as both, and handles after the second are ignored. With none,
        // both are the start: the way is straight, but at share 0.5 only an eighth of it is done.
        Vector2 first = handles.Length > 0 ? handles[0] : from, second = handles.Length > 1 ? handles[1] : first;
        return share => node.Position = Curve(from, first, second, position, share);
    });

    /// <summary>Through all points, in a smooth line.</summary>
    public static Tween FollowPath(this Node node, IReadOnlyList<Vector2> points, float seconds) => Start(node, seconds, () =>
    {
        // The points are copied when the tween begins, so later changes to the list have no
        // effect. There must be at least one, or the clamp of leg below gets an upper bound of -1
        // and throws.
        Vector2[] way = [node.Position, .. points];
        return share =>
        {
            // Each leg takes the same share, however long it is. With three points there are three
            // legs, and share 0.5 gives place 1.5: halfway along the second.
            var place = share * (way.Length - 1);
            // At share 1 place equals the number of legs; staying on the last leg leaves a
            // remainder of 1, which is its end.
            var leg = Math.Clamp((int)place, 0, way.Length - 2);
            Vector2 Point(int index) => way[Math.Clamp(index, 0, way.Length - 1)];
            Vector2 a = Point(leg), b = Point(leg + 1);
            // The handles at a point follow the line between its two neighbours, so legs join
            // without a corner. At either end the missing neighbour is the end point itself.
            node.Position = Curve(a, a + (b - Point(leg - 1)) / 6, b - (Point(leg + 2) - a) / 6, b, place - leg);
        };
    });

    /// <summary>Ends all movements of this node, at once or at their goals.</summary>
    public static void KillTweens(this Node node, bool complete = false) => Stage.Current.KillTweens(node, complete);

    public static bool IsMoving(this Node node) => Stage.Current.HasTweens(node);

    static Tween Start(Node node, float seconds, Func<Action<float>> begin) => Stage.Current.Begin(new Tween(node, seconds, begin));

    /// <summary>
    /// The share isn't clamped, so an ease that overshoots carries the value past its goal: from 0
    /// to 100, share 1.1 sets 110.
    /// </summary>
    static Action<float> Between(float from, float to, Action<float> set) => share => set(from + (to - from) * share);

    static Action<float> Between(Vector2 from, Vector2 to, Action<Vector2> set) => share => set(from + (to - from) * share);

    /// <summary>
    /// Clamped because a share above 1 can leave the range of a byte: from 200 to 255 at 1.1 is
    /// 260.5, which becomes 255.
    /// </summary>
    static byte Mix(byte from, byte to, float share) => (byte)Math.Clamp(from + (to - from) * share, 0, 255);

    /// <summary>
    /// Zero at share 0 and at share 1, so a punch ends where it began. Swings counts half waves: 4
    /// means twice out and twice to the other side.
    /// </summary>
    static float Swing(float amount, float share, int swings) => amount * MathF.Sin(share * swings * MathF.PI) * (1 - share);

    static Vector2 Curve(Vector2 a, Vector2 b, Vector2 c, Vector2 d, float t)
    {
        var u = 1 - t;
        return u * u * u * a + 3 * u * u * t * b + 3 * u * t * t * c + t * t * t * d;
    }
}
