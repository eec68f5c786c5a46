namespace Velmora.Game.Art;

/// <summary>What drifts through a landscape.</summary>
enum SceneAir
{
    None, Snowfall, Leaves, Petals, Fireflies, Underwater,
}
