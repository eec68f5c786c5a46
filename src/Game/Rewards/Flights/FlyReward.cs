using System.Collections;

namespace Velmora.Game.Rewards;

/// <summary>
/// The icon of one kind of item in a show, with its amount: it pops up, waits, and flies to whoever holds that item. It grants
/// nothing; it only tells the receiver when to count.
/// </summary>
public abstract class FlyReward : Node
{
    protected const float IconSize = 270;

    protected readonly Node body;
    protected readonly Sprite rewardBgEffect, rewardImage;
    protected readonly RichText numText;
    bool hasAppeared;

    protected FlyReward()
    {
        Name = GetType().Name;
        Active = false;
        Children =
        [
            body = new Node
            {
                Children =
                [
                    rewardBgEffect = new Sprite("Reward[Halo]", 440, 440) { Y = 42 },
                    rewardImage = new Sprite { Y = 42, Size = new(IconSize, IconSize) },
                    numText = new RichText(TextLooks.Gold, 100) { Y = -140 },
                ],
            },
        ];
    }

    public TotalItemData RewardType { get; private set; } = TotalItemData.None;

    /// <summary>Minutes for what is counted in time.</summary>
    public int RewardNum
    {
        get;
        set
        {
            field = value;
            RefreshAmountText();
        }
    }

    public bool AutoGetReward { get; private set; }

    /// <summary>It is part of a feature's screen: an area lets it fly, but neither places nor destroys it.</summary>
    public virtual bool IsLocked => false;

    /// <summary>Higher ones stand and fly first.</summary>
    public virtual int SortPriority => 5;

    public bool IsCardPack => RewardType.TotalItemType is >= TotalItemType.CardPack1 and <= TotalItemType.CardPack5;

    public virtual void OnInit(TotalItemData rewardType, int rewardNum, int rewardTypeCount, bool autoGetReward)
    {
        (RewardType, AutoGetReward) = (rewardType, autoGetReward);
        RewardNum = rewardNum;
        rewardImage.Key = rewardType.PictureKey(rewardNum);
        body.Scale = RewardLayout.ScaleOf(rewardTypeCount);
    }

    /// <summary>Becomes visible as it is. False: it has been seen already, and may have flown.</summary>
    public bool Appear()
    {
        if (hasAppeared) return false;
        return Active = hasAppeared = true;
    }

    /// <summary>Pops up, once.</summary>
    public virtual void OnShow()
    {
        const float Step = 0.15f;
        if (!Appear() || !body.Active) return;
        var size = body.Scale;
        body.Scale = 0.4f * size;
        Tween.Sequence(body)
            .Append(body.ScaleTo(1.1f * size, Step))
            .Append(body.ScaleTo(0.95f * size, Step).SetEase(Ease.InQuad))
            .Append(body.ScaleTo(size, Step));
        RewardEffects.Pop(this, new(0, 30));
    }

    public void DoubleNumberText()
    {
        var doubled = RewardNum * 2;
        Tween.Sequence(numText).Interval(0.2f).Append(numText.ScaleTo(1.6f, 0.2f)).Call(() =>
        {
            RewardNum = doubled;
            RewardEffects.Pop(body, numText.Position);
        }).Append(numText.ScaleTo(1, 0.3f).SetEase(Ease.OutBack));
    }

    /// <summary>Another screen's icon takes over where this one has arrived, and as large.</summary>
    public void HandOver(Sprite icon)
    {
        (icon.Key, icon.CanvasPosition) = (rewardImage.Key, rewardImage.CanvasPosition);
        icon.Scale = rewardImage.Width / icon.Width * body.Scale;
        Active = false;
    }

    public void HideAmount() => numText.FadeTo(0, 0.15f);

    /// <summary>The flight; the reward has arrived when these steps end.</summary>
    /// <param name="targetPos">In world units.</param>
    public abstract IEnumerator ShowGetRewardAnim(Vector2 targetPos);

    protected virtual void RefreshAmountText() => numText.SetItemText(RewardNum, RewardType, tight: false);

    /// <summary>Only the picture travels.</summary>
    protected void Undress()
    {
        rewardBgEffect.FadeTo(0, 0.15f);
        HideAmount();
    }

    /// <summary>The flight of most things: a step back, then a dive into the receiver.</summary>
    protected IEnumerator Dive(Vector2 targetPos, float stepBack = 0.2f, float endScale = 0.5f)
    {
        Undress();
        var target = targetPos * WorldUnit;
        Tween.Sequence(this)
            .Append(this.MoveToCanvas(AwayFrom(target, this, stepBack), 0.2f).SetEase(Ease.OutSine))
            .Append(this.MoveToCanvas(target, 0.36f).SetEase(Ease.InCubic))
            .Join(this.ScaleTo(endScale * Scale, 0.34f).SetEase(Ease.InCubic));
        yield return Wait.Seconds(0.56f);
        Land();
    }

    protected void Land()
    {
        Active = false;
        FlyTargets.Arrive(RewardType);
    }

    /// <summary>The place on the canvas that lies so many world units further from the target than the node.</summary>
    protected static Vector2 AwayFrom(Vector2 target, Node node, float distance)
    {
        var way = node.CanvasPosition - target;
        return node.CanvasPosition + (way.Length() < 0.01f ? Vector2.Zero : Vector2.Normalize(way) * distance * WorldUnit);
    }
}
