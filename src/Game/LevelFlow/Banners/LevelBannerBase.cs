namespace Velmora.Game.LevelFlow;

/// <summary>A feature's strip below the menu before a level, in its colours. The banner of the adverts makes way for it.</summary>
public abstract class LevelBannerBase : Node
{
    const string Request = "LevelBanner";

    protected LevelBannerBase(Skin skin)
    {
        Size = new(1010, 250);
        Add(new ButtonFace(Width, Height, skin) { Radius = 60, Stitched = true, TakesTaps = true });
    }

    public void SlideIn()
    {
        Y = -600;
        Tween.Sequence(this).Append(this.MoveYTo(20, 0.2f)).Append(this.MoveYTo(0, 0.2f));
    }

    protected override void OnEnable() => GameManager.Ads.HideBanner(Request);

    protected override void OnDisable() => GameManager.Ads.ShowBanner(Request, clearAllRequests: false);
}
