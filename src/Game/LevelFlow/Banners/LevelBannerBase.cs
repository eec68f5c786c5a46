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

/// <summary>How the duel stands.</summary>
public sealed class LevelBanner_PK : LevelBannerBase
{
    public LevelBanner_PK(int own, int rival) : base(Skin.Red) => Children =
    [
        new Sprite($"HeadPortrait_{GameManager.PlayerData.HeadPortrait}", 150, 150) { Position = new(-390, 10) },
        new RichText(Skin.Blue.Text, 72, $"{own}") { Position = new(-230, 48) },
        new Sprite("TotalItemAtlas[PkItem]", 110, 110) { Y = 52 },
        new RichText(Skin.Red.Text, 72, $"{rival}") { Position = new(230, 48) },
        new ProgressBar(580, 56, Skin.Blue) { Y = -40, Share = own + rival == 0 ? 0.5f : (float)own / (own + rival) },
        new Sprite("Things[bust-in-silhouette]", 140, 140) { Position = new(390, 10) },
    ];
}
