namespace Velmora.Game.Decoration;

/// <summary>The scene behind a level: the background that the player has chosen.</summary>
public sealed class MapMainBGPanel : SceneForm
{
    static readonly SKColor Dimmed = new(77, 77, 77);

    readonly Sprite picture;

    public MapMainBGPanel()
    {
        UIType = UIFormType.BgUI;
        Children = [picture = new Sprite { Name = "Background" }];
    }

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        GameManager.Event.Subscribe(CommonEventArgs.EventId, OnCommonEvent);
        Brighten();
        Show(GameManager.PlayerData.BGImageIndex);
        base.OnInit(group, completeAction, userData);
    }

    public override void OnHide(Action? hideSuccessAction = null, object? userData = null)
    {
        Active = false;
        base.OnHide(hideSuccessAction, userData);
    }

    public override void OnRelease()
    {
        GameManager.Event.Unsubscribe(CommonEventArgs.EventId, OnCommonEvent);
        base.OnRelease();
    }

    void OnCommonEvent(object? sender, GameEventArgs args)
    {
        if (args is not CommonEventArgs common) return;
        if (common.Type == CommonEventType.ChangBGImageID && common.UserDatas[0] is int id) Show(id);
        else if (common.Type == CommonEventType.SetMainBgBlack) picture.TintTo(Dimmed, 0.3f);
        else if (common.Type == CommonEventType.SetMainBgNormal) Brighten();
    }

    void Brighten()
    {
        picture.KillTweens();
        picture.Tint = SKColors.White;
    }

    void Show(int id)
    {
        var key = PlayDataUtil.GetBigBgImageName(id);
        picture.Key = Pictures.Has(key) ? key : PlayDataUtil.GetBigBgImageName(1);
    }
}
