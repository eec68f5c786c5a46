/*
 * Shows a popup with one card for each prop that the running level can use, and applies the one
 * picked. OnInit builds the cards from the open DavoZuzadPanel, OnShow hides the popup again if
 * there are none, and OnRelease destroys them. The level panel supplies both the list of props and
 * the action that a card runs, so this popup holds no rules about props itself.
 */
using Velmora.Game.LevelFlow;
using Velmora.Game.Puzzle;
using Velmora.Game.Shop;

namespace Velmora.Game.Ads;

/// <summary>
/// Up to three props that help right now: the one that the player picks goes to work at once. It is earned, so only a pick closes it.
/// </summary>
public sealed class DaliyWatchAdsPanel : LevelPopup, ICustomOnEscapeBtnClicked
{
    const float CardWidth = 246, CardHeight = 440, ArrowY = 290;

    /// <summary>Who has picked a prop before is left to look for so long, before arrows point at them.</summary>
    const float SecondsToLook = 8;

    readonly Node choices;

    public DaliyWatchAdsPanel() => Children =
    [
        new Backdrop(),
        new PopupWindow(900, 800, "Game.Free help") { Children = [choices = new Node { Y = -90 }] },
    ];

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        // The form can be initialised again, so cards of an earlier opening must go first.
        choices.DestroyChildren();
        // Without a level panel, or before it has its data, no cards are made and OnShow closes
        // the popup.
        if (GameManager.UI.GetUIForm<DavoZuzadPanel>() is { PanelData: not null } level)
        {
            var props = level.GetCanUseSkills();
            // A step of 264 leaves a gap of 18 between cards 246 wide.
            var places = EngineUtility.GetAveragePosition(Vector2.Zero, new(264, 0), props.Count);
            for (var i = 0; i < props.Count; i++) choices.Add(Choice(props[i], i, level.GetSkillAction)).Position = places[i];
        }
        base.OnInit(group, completeAction, userData);
    }

    public override void OnShow(Action<UIForm>? showSuccessAction = null, object? userData = null)
    {
        GameManager.Sound.PlayAudio(nameof(SoundType.SFX_shopBuySuccess));
        base.OnShow(showSuccessAction, userData);
        // With no card to pick and Escape doing nothing, the player would be stuck here. It comes
        // after base.OnShow, so the popup is hidden only once it has been shown.
        if (choices.Children.Count == 0) HideSelf();
    }

    public override void OnRelease()
    {
        choices.DestroyChildren();
        base.OnRelease();
    }

    /// <summary>
    /// Empty so that Escape can't throw away help that was earned.
    /// </summary>
    public void OnEscapeBtnClicked() { }

    static Sprite ShakingIcon(TotalItemData prop, int place)
    {
        var icon = new Sprite(prop.PictureKey(), 170, 170) { Y = 90 };
        // The delays of 0.1, 0.2 and 0.3 seconds make the icons shake one after another, and the
        // loop has no end.
        Tween.Sequence(icon).Append(icon.PunchRotation(8, 0.8f, swings: 8)).Interval(2).SetLoops(-1).SetDelay(0.1f * (place + 1));
        return icon;
    }

    static DelayShowObject BouncingArrow()
    {
        var arrow = new GuideArrow { Active = true, Y = ArrowY, Rotation = 180, Scale = 0.7f };
        var bounce = Tween.Sequence(arrow);
        // Two bounces take 0.8 seconds; with the pause below the arrow repeats every 3.4 seconds.
        for (var i = 0; i < 2; i++) bounce.Append(arrow.MoveYTo(ArrowY - 20, 0.2f)).Append(arrow.MoveYTo(ArrowY, 0.2f));
        bounce.Interval(2.6f).SetLoops(-1);
        // Read when the card is built, so the first pick changes the delay only for later
        // openings.
        return new(PlayerBehaviorModel.Instance.HasShownDailyWatchAdsGuide() ? SecondsToLook : 0) { Children = [arrow] };
    }

    DelayButton Choice(TotalItemData prop, int place, Action<TotalItemData> use)
    {
        var pack = PropPack.Of(prop);
        return new()
        {
            Name = prop.TotalItemType.ToString(), Size = new(CardWidth, CardHeight),
            Clicked = () =>
            {
                PlayerBehaviorModel.Instance.RecordDailyWatchAdsGuide();
                // Hidden before the prop is used, so that the popup is already closing when the
                // prop goes to work on the level.
                HideSelf();
                use(prop);
            },
            Children =
            [
                new Card(CardWidth, CardHeight) { Lit = true },
                ShakingIcon(prop, place),
                new RichTextLocalize(pack.Name, Skin.Violet.Text, 46) { Y = -40, Size = new(222, 84) },
                new RichTextLocalize(pack.Text, TextLooks.Reading, 32) { Y = -144, Size = new(216, 118), Reading = true },
                BouncingArrow(),
            ],
        };
    }
}
