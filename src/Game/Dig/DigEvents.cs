namespace Velmora.Game.Dig;

/// <summary>News of the dig, heard in the next frame. Who hears it asks the manager how things stand.</summary>
public abstract class DigEventArgs<T> : GameEventArgs<T> where T : DigEventArgs<T>, new()
{
    public static void Fire() => GameManager.Event.Fire(null, Acquire());

    public override void Clear() { }
}

public sealed class HiddenTempleStartEventArgs : DigEventArgs<HiddenTempleStartEventArgs>;

public sealed class HiddenTempleEndEventArgs : DigEventArgs<HiddenTempleEndEventArgs>;

public sealed class ChestClaimEventArgs : DigEventArgs<ChestClaimEventArgs>;

public sealed class PickaxeNumChangeEventArgs : DigEventArgs<PickaxeNumChangeEventArgs>;
