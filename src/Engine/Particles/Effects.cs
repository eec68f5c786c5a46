namespace Velmora.Engine;

/// <summary>
/// Effects by name, pooled: played anywhere in the tree, also between two siblings, and taken back when they have ended
/// or their time is up.
/// </summary>
public sealed class Effects
{
    readonly Dictionary<string, ParticleStyle[]> styles = [];
    readonly Dictionary<string, Stack<ParticleEffect>> resting = [];

    public static Effects Instance => Stage.Current.Single<Effects>();

    public void Add(string name, params ParticleStyle[] effect) => styles[name] = effect;

    public bool Has(string name) => styles.ContainsKey(name);

    /// <summary>Null for an unknown name, which is logged once.</summary>
    /// <param name="seconds">After which it stops making new particles; 0: by its own styles.</param>
    /// <param name="siblingIndex">Before which sibling it is drawn.</param>
    public ParticleEffect? Play(
        string name, Node parent, Vector2 position, float seconds = 0, int siblingIndex = int.MaxValue, SKColor[]? colors = null)
    {
        if (!styles.TryGetValue(name, out var style))
        {
            Stage.Current.ReportMissing("effect", name);
            return null;
        }
        if (!resting.TryGetValue(name, out var pool)) resting[name] = pool = [];
        while (pool.TryPeek(out var gone) && gone.IsDestroyed) pool.Pop();
        var effect = pool.Count > 0 ? pool.Pop() : new ParticleEffect(style) { Name = name };
        effect.Position = position;
        effect.Colors = colors;
        effect.Ended = () =>
        {
            effect.KillTweens();
            effect.Detach();
            pool.Push(effect);
        };
        parent.Add(effect, siblingIndex);
        if (seconds > 0) Tween.Delay(seconds, effect.Stop, effect);
        return effect;
    }
}
