using static System.MathF;

namespace Velmora.Game.Ads;

/// <summary>
/// Poses the cast, which stands at rest, for a moment from 0 to 1. It begins and ends at rest, so any beat can follow any other.
/// </summary>
public delegate void Beat(Cast cast, float time);

/// <summary>The troupe's repertoire.</summary>
public static class Beats
{
    public static void Hop(Cast cast, float time)
    {
        Bounce(cast.Hero, Hops(time, 3), 150 * Held(time));
        Bounce(cast.Left, Hops(time, 2), 70);
        Bounce(cast.Right, Hops(time, 4), 70);
    }

    public static void Dance(Cast cast, float time)
    {
        var swing = Sin(time * Tau * 2) * Held(time);
        cast.Hero.Rotation = swing * 13;
        cast.Hero.Position += new Vector2(-swing * 50, Hops(time, 4) * 36);
        foreach (var prop in cast.Props) prop.Rotation = -swing * 20;
    }

    /// <summary>From side to side in three great arcs.</summary>
    public static void Leap(Cast cast, float time)
    {
        cast.Hero.X += -Sin(time * Tau) * 240 * Held(time);
        Bounce(cast.Hero, Hops(time, 3), 260);
        cast.Hero.Rotation = Cos(time * Tau) * 14 * Held(time);
    }

    public static void Skate(Cast cast, float time)
    {
        cast.Hero.X += Sin(time * Tau) * 250 * Held(time);
        cast.Hero.Rotation = -Cos(time * Tau) * 18 * Held(time);
        cast.Right.Rotation = Ease.InOutSine.At(time) * 360;
    }

    /// <summary>The two at the sides race upwards, and the hero after them.</summary>
    public static void Soar(Cast cast, float time)
    {
        var height = Sin(time * PI);
        var lead = Sin(time * Tau * 2) * 70;
        cast.Left.Y += height * (480 + lead);
        cast.Right.Y += height * (480 - lead);
        cast.Hero.Y += height * height * 170;
        cast.Hero.Rotation = lead / 12 * height;
    }

    /// <summary>Once around above the hero. Each prop enters and leaves on its own side, so none passes over a face.</summary>
    public static void Juggle(Cast cast, float time)
    {
        var turn = Ease.InOutSine.At(Part(time, 0.2f, 0.8f));
        for (var i = 0; i < cast.Props.Length; i++)
        {
            var angle = (turn + (7 + 4 * i) / 12f) * Tau;
            Draw(cast.Props[i], new(Cos(angle) * 320, 250 + Sin(angle) * 150), Held(time));
        }
        Bounce(cast.Hero, Hops(time, 5), 24);
    }

    public static void Fan(Cast cast, float time)
    {
        var spread = Held(time);
        Draw(cast.Left, cast.Top.Position + new Vector2(-240, -50), spread);
        Draw(cast.Right, cast.Top.Position + new Vector2(240, -50), spread);
        cast.Left.Rotation = 22 * spread;
        cast.Right.Rotation = -22 * spread;
        cast.Hero.Rotation = Sin(time * Tau) * 6;
    }

    public static void Whirl(Cast cast, float time)
    {
        cast.Top.Rotation = Ease.OutCubic.At(time) * -1080;
        cast.Top.Scale = 1 + 0.45f * Held(time);
        Bounce(cast.Hero, Hops(time, 2), 30);
    }

    /// <summary>One prop after the other flies into the hero, who grows round on them.</summary>
    public static void Feed(Cast cast, float time)
    {
        const float Flight = 0.27f, Return = 0.85f;
        for (var i = 0; i < cast.Props.Length; i++)
        {
            var (prop, way) = (cast.Props[i], Part(time, i * Flight, (i + 1) * Flight));
            if (time < Return) Draw(prop, cast.Hero.Position + new Vector2(0, 300), way, arc: 320);
            prop.Scale = time < Return ? 1 - Pow(way, 4) : Part(time, Return, 1);
        }
        cast.Hero.Scale = 1 + (0.16f * time + 0.05f * Hops(time, 4)) * Held(time);
    }

    /// <summary>Two meet, and the one above is what they become.</summary>
    public static void Join(Cast cast, float time)
    {
        const float Meeting = 0.45f, Return = 0.85f;
        var way = Ease.InCubic.At(Part(time, 0.05f, Meeting));
        foreach (var half in (ReadOnlySpan<Node>)[cast.Left, cast.Right])
        {
            if (time < Meeting) Draw(half, cast.Top.Position, way, arc: 120);
            else half.Scale = Part(time, Return, 1);
        }
        if (time < Meeting) cast.Top.Scale = 1 - Part(time, 0, 0.12f);
        else Prize(cast, Part(time, Meeting, 1));
    }

    /// <summary>The tool on the left goes to work on the thing on the right.</summary>
    public static void Strike(Cast cast, float time)
    {
        var blow = 1 - Hops(time, 4);
        Draw(cast.Left, cast.Right.Position + new Vector2(-70, 230 - 90 * blow), Held(time));
        cast.Left.Rotation = (40 - 90 * blow) * Held(time);
        cast.Right.ScaleXY = new(1 + 0.2f * blow * Held(time), 1 - 0.25f * blow * Held(time));
        cast.Hero.Rotation = -9 * blow * Held(time);
    }

    public static void Prize(Cast cast, float time)
    {
        var shine = Held(time);
        cast.Top.Scale = 1 + 0.55f * Ease.OutBack.At(shine);
        cast.Top.Rotation = Sin(time * Tau * 2) * 7 * shine;
        cast.Rays.Alpha = shine;
        Bounce(cast.Hero, Hops(time, 2), 60);
    }

    /// <summary>The last beat of every play; it stays down.</summary>
    public static void Bow(Cast cast, float time)
    {
        var breath = Sin(Part(time, 0, 0.25f) * PI);
        var depth = Ease.OutBack.At(Part(time, 0.2f, 0.55f));
        cast.Hero.ScaleXY = new(1 + 0.06f * depth, 1 + 0.08f * breath - 0.2f * depth);
        cast.Hero.Rotation = 20 * depth;
        cast.Left.Rotation = -24 * depth;
        cast.Right.Rotation = 24 * depth;
    }

    /// <summary>How much of a stretch of time has passed.</summary>
    public static float Part(float time, float from, float to) => Math.Clamp((time - from) / (to - from), 0, 1);

    /// <summary>Rises quickly to 1, holds, and falls back at the end.</summary>
    static float Held(float time) => Ease.InOutSine.At(Min(Part(time, 0, 0.2f), Part(time, 1, 0.8f)));

    static float Hops(float time, int count) => Abs(Sin(time * PI * count));

    static void Bounce(Node puppet, float share, float height)
    {
        puppet.Y += share * height;
        var stretch = 1 + share * height / 2000;
        puppet.ScaleXY = new(1 / stretch, stretch);
    }

    /// <summary>Pulls a puppet a share of the way to a place.</summary>
    static void Draw(Node puppet, Vector2 place, float share, float arc = 0) =>
        puppet.Position = Vector2.Lerp(puppet.Position, place, share) + new Vector2(0, Sin(share * PI) * arc);
}
