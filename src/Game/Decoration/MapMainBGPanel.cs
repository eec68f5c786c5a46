/*
 * Holds one sprite for the chosen background and a second, inside a melting layer, for the one it
 * replaces. OnInit fills the first and OnShow gives it full light; from then on common events
 * drive the panel: they swap the picture at once, dissolve into a won one, or dim and relight it.
 * Ids pass through KeyOf, and so through ThemeRules.Existing, before they become a sprite key. The
 * subscription lasts from OnInit to OnRelease.
 */
namespace Velmora.Game.Decoration;

/// <summary>The scene behind a level: the background that the player has chosen. A new one appears as the old one dissolves.</summary>
public sealed class MapMainBGPanel : SceneForm
{
    public const float DissolveSeconds = 2;

    static readonly SKColor Dimmed = new(77, 77, 77);

    readonly Sprite picture, oldPicture;
    readonly Melting dissolve;

    public MapMainBGPanel()
    {
        UIType = UIFormType.BgUI;
        Children =
        [
            picture = new Sprite { Name = "Background" },
            dissolve = new Melting
            {
                Active = false, Size = new(Stage.CanvasWidth, SceneFrame.Height), Children = [oldPicture = new Sprite()],
            },
        ];
    }

    /// <summary>What it will show, for drawing it ahead.</summary>
    public static Sprite MakeView() => new(KeyOf(GameManager.PlayerData.BGImageIndex));

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        GameManager.Event.Subscribe(CommonEventArgs.EventId, OnCommonEvent);
        // In a calendar level a picture that is already there stays; only a sprite without a key
        // is filled.
        if (picture.Key == "" || !ProcedureUtil.IsCalendarLevel) ShowBG(GameManager.PlayerData.BGImageIndex);
        base.OnInit(group, completeAction, userData);
    }

    public override void OnShow(Action<UIForm>? showSuccessAction = null, object? userData = null)
    {
        SetNormalBg();
        Active = true;
        base.OnShow(showSuccessAction, userData);
    }

    public override void OnHide(Action? hideSuccessAction = null, object? userData = null)
    {
        // The melting layer goes too, or a dissolve cut short would leave the old picture lying
        // over the scene at the next show.
        Active = dissolve.Active = false;
        base.OnHide(hideSuccessAction, userData);
    }

    public override void OnRelease()
    {
        GameManager.Event.Unsubscribe(CommonEventArgs.EventId, OnCommonEvent);
        base.OnRelease();
    }

    public void SetBlackBg() => picture.TintTo(Dimmed, 0.3f);

    public void SetNormalBg()
    {
        // A dimming still under way would overwrite the white tint in its next steps, so it is
        // stopped first.
        picture.KillTweens();
        picture.Tint = SKColors.White;
    }

    void OnCommonEvent(object? sender, GameEventArgs args)
    {
        if (args is not CommonEventArgs common) return;
        if (common is { Type: CommonEventType.ChangBGImageID, UserDatas: [int chosen, ..] }) ShowBG(chosen);
        else if (common is { Type: CommonEventType.UseBGSmall, UserDatas: [int won, ..] }) DissolveTo(won);
        else if (common.Type == CommonEventType.SetMainBgBlack) SetBlackBg();
        else if (common.Type == CommonEventType.SetMainBgNormal) SetNormalBg();
    }

    static string KeyOf(int id) => PlayDataUtil.GetBigBgImageName(ThemeRules.Existing(id));

    void ShowBG(int id) => picture.Key = KeyOf(id);

    /// <summary>
    /// The old key and tint are copied before anything changes: the copy melts away, and its tint
    /// is what the scene returns to. After a win that dimmed the scene to 77, the new picture
    /// stands in white for 2 seconds and then takes 0.3 seconds back to 77.
    /// </summary>
    void DissolveTo(int id)
    {
        (oldPicture.Key, oldPicture.Tint) = (picture.Key, picture.Tint);
        GameManager.PlayerData.BGImageIndex = id;
        ShowBG(id);
        SetNormalBg(); // the win has dimmed the scene, but a present is shown in full light
        dissolve.KillTweens();
        // Behind a hidden panel the picture changes without a visible dissolve.
        dissolve.Active = Active;
        dissolve.Melt(DissolveSeconds).OnComplete(() =>
        {
            dissolve.Active = false;
            picture.TintTo(oldPicture.Tint, 0.3f);
        });
    }
}
