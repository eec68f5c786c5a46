/*
 * Offers the props that the running level reports as usable now, one card for each. OnInit
 * rebuilds the cards from the open DavoZuzadPanel on each opening, and Choice builds a single card
 * around the level's own GetSkillAction. A tap hides the popup and hands the prop to that action,
 * so the popup itself knows nothing of what a prop does.
 */
namespace Velmora.Game.Puzzle;

/// <summary>Up to three props that help right now: the one that the player picks goes to work at once.</summary>
public sealed class DaliyWatchAdsPanel : LevelPopup
{
    readonly Node choices;

    public DaliyWatchAdsPanel() => Children =
    [
        new Backdrop(),
        new PopupWindow(900, 700, "Game.Free help") { Closed = HideSelf, Children = [choices = new Node { Y = -20 }] },
    ];

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        // Cards of an earlier opening would otherwise stay under the new ones. Without a level, or
        // with one whose PanelData is null, the row stays empty.
        choices.DestroyChildren();
        if (GameManager.UI.GetUIForm<DavoZuzadPanel>() is { PanelData: not null } level)
        {
            var props = level.GetCanUseSkills();
            // The 264 is 18 more than a card's width of 246.
            var places = EngineUtility.GetAveragePosition(Vector2.Zero, new(264, 0), props.Count);
            for (var i = 0; i < props.Count; i++) choices.Add(Choice(props[i], places[i], level.GetSkillAction));
        }
        base.OnInit(group, completeAction, userData);
    }

    public override void OnShow(Action<UIForm>? showSuccessAction = null, object? userData = null)
    {
        GameManager.Sound.PlayAudio(nameof(SoundType.SFX_shopBuySuccess));
        base.OnShow(showSuccessAction, userData);
    }

    DelayButton Choice(TotalItemData prop, Vector2 place, Action<TotalItemData> use)
    {
        var pack = PropPack.Of(prop);
        return new()
        {
            Name = prop.TotalItemType.ToString(), Position = place, Size = new(246, 440),
            Clicked = () =>
            {
                // The popup starts to close before the prop acts on the board beneath it.
                HideSelf();
                use(prop);
            },
            Children =
            [
                new Card(246, 440) { Lit = true },
                new ObjectShaker { Y = 90, Size = new(170, 170), AngleShake = 7, ShakeBetweenTime = 2, PlayOnAwake = true, Children = [new Sprite(EngineUtility.GetSpriteKey(prop.TotalItemType.ToString()), 170, 170)] },
                new RichTextLocalize(pack.Name, Skin.Violet.Text, 46) { Y = -40, Size = new(222, 84) },
                new RichTextLocalize(pack.Text, TextLooks.Reading, 32) { Y = -144, Size = new(216, 118), Reading = true },
            ],
        };
    }
}
