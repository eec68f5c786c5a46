namespace Velmora.Game.Merge;

/// <summary>What the board was worth, in the themes whose end is told by other popups. It is always shown with its list.</summary>
public sealed class MergeReservedRewardMenu(MergeLook look) : MergeEndMenu(look);
