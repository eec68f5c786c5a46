namespace Velmora.Game.Ads;

/// <summary>Opens the choice of props for an advert. The first time is free.</summary>
public sealed class DaliyWatchAdsTemplate : DelayButton
{
    const float FingerSeconds = 4;

    readonly Badge free;
    readonly GuideHand finger;

    public DaliyWatchAdsTemplate()
    {
        Size = new(150, 150);
        Active = false;
        Children =
        [
            new ButtonFace(150, 150, Skin.Yellow) { Radius = 46 },
            new Sprite("Things[clapper-board]", 84, 84) { Y = 16 },
            new RichTextLocalize("Game.Helper", Skin.Yellow.Text, 34) { Y = -42, Size = new(134, 42), Wrap = false },
            free = new Badge("Common.Free", 54, Skin.Green) { Y = 74 },
            // from the side, or it would cover the word
            finger = new GuideHand(130) { Position = new(-50, 20), Rotation = -100, Active = false },
        ];
    }

    /// <summary>The first use needs no advert.</summary>
    public static bool IsFree => GameManager.PlayerData.NeedShowDaliyWatchAdsGuide;

    /// <summary>Asked again after every match. While it is free it is pointed at each time.</summary>
    public void SetActive(bool isActive)
    {
        var isNew = isActive && !Active;
        (Active, free.Active) = (isActive, IsFree);
        if (!isActive || IsFree) PlayFingerAnim(isActive);
        if (!isNew) return;
        this.KillTweens();
        Scale = 0;
        this.ScaleTo(1, 0.4f).SetEase(Ease.OutBack);
    }

    /// <summary>A finger taps for a while, and goes. Where the button is hidden there is nothing to point at.</summary>
    public void PlayFingerAnim(bool isPlay)
    {
        if (isPlay && finger.Active) return;
        finger.KillTweens();
        finger.Active = isPlay && Active && !SystemInfoManager.IsSuperLowMemorySize;
        if (!finger.Active) return;
        finger.Tap();
        finger.FadeTo(0, 0.5f).SetDelay(FingerSeconds).OnComplete(() => PlayFingerAnim(false));
    }
}
