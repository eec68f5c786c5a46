/*
 * Shows which pass was bought and leads back to the route. OnInit picks crown and texts from the
 * model and restores the layout, as the same form can be shown again. Leave hides the rest, flies
 * the crown to the main menu's header and then tells that menu to unlock.
 */
using Velmora.Game.Activities;

namespace Velmora.Game.TilePass;

/// <summary>Celebrates a bought pass. At the tap its crown jumps to its place above the route, where the locks spring open.</summary>
public sealed class TilePassVIPUnlockMenu : PopInPopup
{
    const float CrownY = 233;

    readonly Sprite crown, rays;
    readonly RichTextLocalize name, promise;
    readonly Node[] parts;

    public TilePassVIPUnlockMenu()
    {
        parts =
        [
            crown = new Sprite { Size = new(540, 468) },
            new Ribbon(720, 150, Skin.Pink, "Common.Congratulations!") { Y = 680 },
            name = new RichTextLocalize("", TextLooks.Gold, 112) { Y = -150, Size = new(940, 150) },
            promise = new RichTextLocalize("", Skin.Violet.Text, 60) { Y = -350, Size = new(860, 220) },
            new RichTextLocalize("Common.Tap to continue", TextLooks.Gold, 54) { Y = -780, Size = new(900, 80) },
        ];
        // The rays lie behind the parts and are left out of the array, so they are not among the
        // Parts given to the base.
        Children = [Dark, rays = new Sprite("Sign[Rays]", 1200, 1200) { Y = CrownY }, .. parts];
    }

    protected override IReadOnlyList<Node> Parts => parts;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        (crown.Key, name.Term, promise.Term) = TilePassModel.Instance.IsSuperVIP
            ? ("TilePass[SuperCrown]", "TilePass.Super pass", "TilePass.Super unlocked")
            : ("TilePass[Crown]", "TilePass.Golden pass", "TilePass.Golden unlocked");
        // Undoes the last Leave, which moved the crown away and switched off the other children.
        crown.Position = new(0, CrownY);
        foreach (var child in Children) child.Active = true;
        GameManager.Sound.PlayAudio("SFX_Champion_Level_Up_TilePass");
        base.OnInit(group, completeAction, userData);
    }

    /// <summary>
    /// Scaled by the frame's time, so the rays turn by 12 a second whatever the frame rate.
    /// </summary>
    protected override void OnUpdate() => rays.Rotation -= Stage.Current.Clock.DeltaTime * 12;

    protected override void Leave()
    {
        IsAnimFinish = false;
        EngineUtility.SetChildActive(this, false, crown);
        var menu = GameManager.UI.GetUIForm<TilePassMainMenu>();
        // Without a main menu the crown jumps on the spot. Otherwise the header's canvas position
        // is converted into this form's own space.
        var home = menu == null ? crown.Position : FromCanvas(menu.VipHead.CanvasPosition);
        // Jump and scaling end together: the crown swells until 0.15 and then shrinks for 0.25,
        // which closes at the jump's 0.4.
        Tween.Sequence(this)
            .Insert(0, crown.JumpTo(home, 290, 0.4f))
            .Insert(0, crown.ScaleTo(1.1f, 0.15f))
            .Insert(0.15f, crown.ScaleTo(0.25f, 0.25f))
            .OnComplete(() =>
            {
                HideSelf();
                // Called after this popup is hidden, so the locks open in full view.
                menu?.OnPassUnlocked();
            });
    }
}
