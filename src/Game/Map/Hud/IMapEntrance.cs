namespace Velmora.Game.Map;

/// <summary>An activity's button on the map, as the map's steps use it. An entrance answers only what concerns it.</summary>
public interface IMapEntrance
{
    bool IsOnScreen => this is Node { ActiveInTree: true };

    /// <summary>The last level brought it something: <see cref="FlyReward"/> is due.</summary>
    bool HasTokens => false;

    /// <summary>Registers what the last level brought with the <see cref="EntranceFlyObjectManager"/>.</summary>
    void FlyReward() { }

    /// <summary>The activity has changed.</summary>
    void Refresh() { }
}
