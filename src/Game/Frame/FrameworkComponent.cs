namespace Velmora.Game.Frame;

/// <summary>A service of the game, found through <see cref="GameManager"/>.</summary>
public abstract class FrameworkComponent : Node
{
    protected FrameworkComponent() => GameManager.RegisterComponent(this);

    /// <summary>Services with a higher priority advance first; equal ones in the order they were made.</summary>
    public virtual int Priority => 0;

    /// <summary>Once a frame, with scaled and unscaled seconds.</summary>
    public virtual void Update(float elapseSeconds, float realElapseSeconds) { }

    /// <summary>The game ends.</summary>
    public virtual void Shutdown() { }
}
