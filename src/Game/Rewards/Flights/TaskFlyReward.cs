using System.Collections;
using Velmora.Game.Cards;

namespace Velmora.Game.Rewards;

/// <summary>
/// What a task pays, as part of a feature's own screen: one item on a small ribbon, or a chest for several. A single item can be
/// handed to <see cref="RewardManager.AddRewardFlyObject"/>, and then flies from where it stands.
/// </summary>
public sealed class TaskFlyReward : FlyReward
{
    const int Coins = 9;

    readonly Shape banner;
    Vector2? home;

    public TaskFlyReward()
    {
        banner = body.Add(
            new Shape(104, 40, Skin.Red.Top, Skin.Red.Bottom) { Y = -34, Radius = 16, Stroke = 3, StrokeColor = Skin.Red.Rim },
            numText.SiblingIndex);
        (rewardBgEffect.Size, rewardBgEffect.Y, rewardImage.Y) = (new(190, 190), 10, 10);
        numText.Look = Skin.Red.Text;
        numText.FontSize = 34;
        numText.Y = -33;
        numText.Size = new(98, 40);
    }

    public IReadOnlyList<TotalItemData> RewardTypeList { get; private set; } = [];

    public IReadOnlyList<int> RewardNumList { get; private set; } = [];

    public bool IsChest => RewardTypeList.Count > 1;

    public override bool IsLocked => true;

    /// <summary>Shows a task's rewards, back at its place if it has flown.</summary>
    public void Init(IReadOnlyList<TotalItemData> rewardTypeList, IReadOnlyList<int> rewardNumList, bool autoGetReward = true)
    {
        foreach (var part in (Node[])[this, body, numText, rewardBgEffect]) part.KillTweens();
        (RewardTypeList, RewardNumList) = (rewardTypeList, rewardNumList);
        OnInit(rewardTypeList[0], rewardNumList[0], rewardTypeCount: 1, autoGetReward);
        if (IsChest) rewardImage.Key = "TotalItemAtlas[Chest3]";
        rewardImage.Size = new(IsChest ? 130 : 108);
        numText.Active = banner.Active = !IsChest;
        (Position, home, Scale, Alpha) = (home ?? Position, null, 1, 1);
        Active = true;
        body.Active = true;
        numText.Alpha = 1;
        rewardBgEffect.Alpha = 0;
    }

    /// <summary>Glows: it can be had.</summary>
    public void ShowRewardBgEffect(bool isShown = true) => rewardBgEffect.FadeTo(isShown ? 1 : 0, 0.2f);

    public void ShowRewardShowEffect() => RewardEffects.Pop(this, Vector2.Zero);

    public override IEnumerator ShowGetRewardAnim(Vector2 targetPos)
    {
        home ??= Position;
        banner.Active = false;
        if (RewardType == TotalItemData.Coin) return CoinShower.Pour(this, body, RewardNum, Coins, targetPos);
        return IsCardPack ? CardPackFlyReward.OpenPacks(this) : Dive(targetPos, endScale: 0.6f);
    }

    protected override void RefreshAmountText() => numText.SetItemText(RewardNum, RewardType); // the ribbon is short
}
