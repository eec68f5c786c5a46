namespace Velmora.Game.Decoration;

/// <summary>
/// The background that a won level has unlocked; it is given its id. Used at once, it appears behind the board as the old one dissolves.
/// </summary>
public sealed class GetBGPanel : NewThemePanel
{
    int bgID;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        bgID = userData as int? ?? throw new ArgumentException("A new background needs its id.");
        Picture.Key = ThemeRules.SmallPicture(bgID);
        Present("Decoration.New background", showsCard: true);
        Bounce(Card);
        base.OnInit(group, completeAction, userData);
    }

    protected override void Use()
    {
        GameManager.Firebase.RecordMessageByEvent("Level_BG_Use", ("Level", GameManager.PlayerData.NowLevel));
        Alpha = 0;
        GameManager.Event.FireNow(this, CommonEventArgs.Create(CommonEventType.UseBGSmall, bgID));
        GameManager.PlayerData.BGImageIndex = bgID;
        GameManager.PlayerData.RemoveShowBGRedPoint(bgID);
        GameManager.Sound.PlayAudio(nameof(SoundType.SFX_UseBG));
        Tween.Delay(MapMainBGPanel.DissolveSeconds, () =>
        {
            HideSelf();
            GameManager.UI.HideUIForm("DavoZuzadPanel");
        }, this);
    }

    protected override void Collect()
    {
        GameManager.Firebase.RecordMessageByEvent("Level_BG_Collect", ("Level", GameManager.PlayerData.NowLevel));
        FlyTo(null);
    }
}
