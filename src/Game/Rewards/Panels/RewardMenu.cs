namespace Velmora.Game.Rewards;

/// <summary>An empty page, for rewards that are to stand on a screen of their own.</summary>
public sealed class RewardMenu : UIForm;
