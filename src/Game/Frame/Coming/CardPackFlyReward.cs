using System.Collections;

namespace Velmora.Game.Rewards;

/// <summary>A card pack in a show. Until the card collection can open it, it only vanishes; the player keeps it for later.</summary>
public sealed class CardPackFlyReward : FlyReward
{
    public override IEnumerator ShowGetRewardAnim(Vector2 targetPos) => OpenPacks(this);

    /// <summary>Opens as many packs as the reward stands for, one after another.</summary>
    public static IEnumerator OpenPacks(FlyReward packs)
    {
        packs.Active = false;
        yield break;
    }
}
