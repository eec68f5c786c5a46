/*
 * Keeps a flag for each of five props, all false at first; other types start without an entry, so
 * indexing them throws.
 */
namespace Velmora.Game.Data;

/// <summary>Which props the player may use in levels.</summary>
public sealed class SkillLockData : PlayerDataBase
{
    public Dictionary<TotalItemType, bool> IsSkillUnlocks = new()
    {
        [TotalItemType.Prop_Back] = false,
        [TotalItemType.Prop_Absorb] = false,
        [TotalItemType.Prop_Grab] = false,
        [TotalItemType.Prop_ChangePos] = false,
        [TotalItemType.Prop_AddOneStep] = false,
    };
}
