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
            finger = new GuideHand(130) { Position = new(52, 8), Active = false }, // beside the word
        ];
    }

    /// <summary>The first use needs no advert.</summary>
    public static bool IsFree => GameManager.PlayerData.NeedShowDaliyWatchAdsGuide;

    /// <summary>Only the very first free offer is pointed at: whoever left it then knows it.</summary>
    public void SetActive(bool isActive)
    {
        if (Active == isActive) return;
        this.KillTweens();
        var isNews = isActive && IsFree && !PlayerBehaviorModel.Instance.HasPointedAtFreeHelp();
        PlayFingerAnim(isNews);
        if (isNews) PlayerBehaviorModel.Instance.RecordPointedAtFreeHelp();
        Active = isActive;
        free.Active = IsFree;
        if (!isActive) return;
        Scale = 0;
        this.ScaleTo(1, 0.4f).SetEase(Ease.OutBack);
    }

    /// <summary>A finger taps for a while, and goes.</summary>
    public void PlayFingerAnim(bool isPlay)
    {
        if (isPlay && finger.Active) return;
        finger.KillTweens();
        finger.Active = isPlay && !SystemInfoManager.IsSuperLowMemorySize;
        if (!finger.Active) return;
        finger.Tap();
        finger.FadeTo(0, 0.5f).SetDelay(FingerSeconds).OnComplete(() => PlayFingerAnim(false));
    }
}
