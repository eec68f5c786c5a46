/*
 * Simulates up to 400 particles in one fixed array, of which only the first count entries are in
 * flight. Being enabled restarts the effect and emits the bursts; each update then emits by rate,
 * moves what flies, drops what has outlived its life and reports the end. Draw leaves the
 * particles as they are: it derives size and opacity from age and hands them to the brush one by
 * one.
 */
namespace Velmora.Engine;

/// <summary>
/// Particles in flight: an effect of one or more styles that starts when it is shown and reports when the last one is gone.
/// </summary>
public sealed class ParticleEffect : Node
{
    const int Most = 400;

    readonly ParticleStyle[] styles;
    /// <summary>
    /// Fractions of a particle owed to each style, carried from frame to frame: at a Rate of 30 and
    /// frames of 0.02 s it goes 0.6, 1.2, so the second frame emits one and 0.2 stays.
    /// </summary>
    readonly float[] due;
    readonly Particle[] particles = new Particle[Most];
    int count;
    float time;

    public ParticleEffect(params ParticleStyle[] styles)
    {
        this.styles = styles;
        due = new float[styles.Length];
    }

    /// <summary>Replaces the styles' colours: a burst in the colour of what burst.</summary>
    public SKColor[]? Colors { get; set; }

    public Action? Ended { get; set; }

    /// <summary>Makes no new ones; those in flight end their way.</summary>
    public void Stop() => time = float.MaxValue;

    /// <summary>
    /// Colors has to be set before this runs, or the burst takes the styles' own.
    /// </summary>
    public void Restart()
    {
        (count, time) = (0, 0);
        Array.Clear(due);
        for (var style = 0; style < styles.Length; style++)
        {
            for (var i = 0; i < styles[style].Burst; i++) Emit(style);
        }
    }

    protected override void OnEnable() => Restart();

    protected override void OnUpdate()
    {
        var seconds = Stage.Current.Clock.DeltaTime;
        time += seconds;
        var isEmitting = false;
        for (var style = 0; style < styles.Length; style++)
        {
            if (time > styles[style].Seconds) continue;
            isEmitting = true;
            for (due[style] += styles[style].Rate * seconds; due[style] >= 1; due[style]--) Emit(style);
        }
        // Backwards, because the last particle fills the gap: it was already moved in this frame,
        // so none is moved twice or left out.
        for (var i = count - 1; i >= 0; i--)
        {
            if (!Move(ref particles[i], seconds)) particles[i] = particles[--count];
        }
        Changed();
        if (count == 0 && !isEmitting) Ended?.Invoke();
    }

    protected internal override void Draw(Brush brush)
    {
        var matrix = brush.Matrix;
        for (var i = 0; i < count; i++)
        {
            ref var particle = ref particles[i];
            var style = styles[particle.Style];
            var age = particle.Age / particle.Life;
            var size = particle.Size * (1 + (style.EndSize - 1) * age);
            // Full until FadeFrom, then in a straight line to 0: with 0.5, an age of 0.75 gives
            // 0.25 / 0.5 = 0.5.
            var alpha = age <= style.FadeFrom ? 1 : (1 - age) / (1 - style.FadeFrom);
            brush.DrawParticle(matrix, style.Shape, particle.Color, particle.Place, size, particle.Turn, alpha);
        }
    }

    void Emit(int index)
    {
        // At the limit new particles are dropped, not put off: the caller counts them as made.
        if (count == Most) return;
        var style = styles[index];
        var random = Stage.Current.Random;
        float Draw((float From, float To) range) => random.Float(range.From, range.To);
        var (sin, cos) = MathF.SinCos(Draw(style.Direction) * MathF.PI / 180);
        var colors = Colors ?? style.Colors;
        particles[count++] = new()
        {
            Style = index,
            Place = new Vector2(random.Float(-0.5f, 0.5f), random.Float(-0.5f, 0.5f)) * style.Area,
            Speed = new Vector2(cos, sin) * Draw(style.Speed),
            Life = Draw(style.Life),
            Size = Draw(style.Size),
            Turn = random.Float(0, 360),
            Spin = Draw(style.Spin),
            Color = colors[random.Next(colors.Length)],
        };
    }

    /// <summary>False at the end of its life.</summary>
    bool Move(ref Particle particle, float seconds)
    {
        var style = styles[particle.Style];
        particle.Age += seconds;
        // Held at 0, so that strong drag in a long frame can't turn the flight round.
        particle.Speed *= MathF.Max(0, 1 - style.Drag * seconds);
        particle.Speed.Y -= style.Gravity * seconds;
        particle.Place += particle.Speed * seconds;
        particle.Turn += particle.Spin * seconds;
        return particle.Age < particle.Life;
    }

    struct Particle
    {
        public int Style;
        public Vector2 Place, Speed;
        public float Life, Age, Size, Turn, Spin;
        public SKColor Color;
    }
}
