/*
 * Shows a background or a tile skin won along with other rewards, starting from the picture that
 * flew in. OnInit takes the item from the reward, resets the panel with Present, lets the reward
 * hand over to Icon, and then bounces it or spins it into the card. Use and Collect run later,
 * through the base class's buttons, and the way out depends on whether the map's top panel is up.
 */
using Velmora.Game.Map;

namespace Velmora.Game.Decoration;

/// <summary>
/// A background or a tile skin that came with other rewards. It takes over from the reward that flew in, which it is given.
/// </summary>
public sealed class GetBGOrTileItemPanel : NewThemePanel
{
    const float SpinDegrees = 1800, SpinSeconds = 1;

    TotalItemData item = TotalItemData.None;

    bool IsBackground => item.TotalItemType == TotalItemType.Item_BgID;

    int BackgroundId => item.RefID != 0 ? item.RefID : item.ID;

    static MapTopPanelManager? Hud => GameManager.UI.GetUIForm<MapTopPanelManager>() is { ActiveInTree: true } hud ? hud : null;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        var reward = userData as FlyReward ?? throw new ArgumentException("The panel needs the reward that flew in.");
        item = reward.RewardType;
        // A background without a RefID has no icon to start from, so its card is shown at once.
        var hasIcon = !IsBackground || item.RefID != 0;
        if (IsBackground) Picture.Key = ThemeRules.SmallPicture(BackgroundId);
        Present(IsBackground ? "Decoration.New background" : "Decoration.New tiles", showsCard: !hasIcon);
        var home = Icon.Position;
        reward.HandOver(Icon);
        Icon.MoveTo(home, 0.3f);
        if (hasIcon && IsBackground) TurnIntoCard();
        else if (hasIcon) Bounce(Icon, Icon.Scale);
        else Bounce(Card);
        base.OnInit(group, completeAction, userData);
    }

    protected override void Use()
    {
        if (IsBackground) GameManager.PlayerData.BGImageIndex = BackgroundId;
        else GameManager.PlayerData.TileImageIndex = item.RefID;
        GameManager.Sound.PlayAudio(nameof(SoundType.SFX_UseBG));
        if (Hud is { } hud) FlyTo(hud.GetLevelBtnTrans());
        else HideSelf();
    }

    protected override void Collect() => FlyTo(Hud?.GetChangeBGBtnTrans());

    void TurnIntoCard()
    {
        // Inactive buttons also make Answer refuse, the back button included, so the panel can't
        // be left in mid-spin.
        Glow.Active = Buttons.Active = false;
        Tween.Sequence(this)
            .Append(Spin(Icon).SetEase(Ease.InQuart))
            .Call(() =>
            {
                (Icon.Active, Card.Active, Glow.Active) = (false, true, true);
                Add(StoryEffects.Sparkle()).Position = Card.Position;
            })
            .Append(Spin(Card).SetEase(Ease.OutQuart))
            .Call(() => Buttons.Active = true);
    }

    /// <summary>Around the upright axis, as a coin on a table. It ends in full size.</summary>
    static Tween Spin(Node part)
    {
        // Read when the sequence is built, not when the spin starts: the card still has the 1 from
        // Present. At a share of 0.05 the part has turned 90 degrees and is edge-on; after five
        // full turns the cosine is 1 again.
        var size = part.ScaleY;
        return Tween.Value(0, 1, SpinSeconds, share =>
        {
            part.ScaleY = float.Lerp(size, 1, share);
            part.ScaleX = part.ScaleY * MathF.Abs(MathF.Cos(float.DegreesToRadians(SpinDegrees * share)));
        }, part);
    }
}
