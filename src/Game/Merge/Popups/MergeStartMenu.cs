/*
 * Announces a period with its clock, a glimpse of the route and one of two buttons. The start
 * button goes through OnClose, which carries out Next if OnInit was given an action and otherwise
 * just hides the popup. The clock is set going in OnInit and reset in OnReset.
 */
namespace Velmora.Game.Merge;

/// <summary>Announces a period; before the game is unlocked, tells from which level on it can be played.</summary>
public class MergeStartMenu : MergePopup
{
    readonly ClockBar clock;
    readonly CandyButton start, locked;

    /// <summary>
    /// The level on the locked button is read once, here, while OnInit asks anew at each showing
    /// whether the game is unlocked. Both buttons share one place, so only one may be active.
    /// </summary>
    public MergeStartMenu(MergeLook look) : base(look, look.Title, 1240) => Hold(
        Banner(new Sprite(look.Emblem, 290, 290) { Y = -16 }),
        clock = new ClockBar(56) { Y = 116 },
        Paragraph("Merge.Start", -30),
        new Well(780, 200) { Y = -226, Children = [RouteGlimpse(look)] },
        start = new CandyButton(520, 160, Skin.Green, "Common.Start") { Name = "StartMerge", Y = -456, Clicked = OnClose },
        locked = new LockedButton(620, 160, MergeManager.PlayerData.ActivityUnlockLevel) { Y = -456 });

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        base.OnInit(group, completeAction, userData);
        start.Active = MergeManager.Instance.IsUnlocked;
        locked.Active = !start.Active;
        clock.CountTo(Activity, over: OnTimeUp);
    }

    public override void OnReset()
    {
        clock.OnReset();
        base.OnReset();
    }

    /// <summary>
    /// Running out of time counts as closing, so a waiting Next is still carried out. A derived
    /// popup may answer differently.
    /// </summary>
    protected virtual void OnTimeUp() => OnClose();

    /// <summary>The first steps of the route; the rest is a secret.</summary>
    static Row RouteGlimpse(MergeLook look) => new()
    {
        Spacing = 2,
        Children =
        [
            .. Enumerable.Range(1, 3).SelectMany(level => new Node[]
            {
                new Sprite(look.Picture($"{look.FirstRoute}_{level}"), 150, 150), new SymbolPicture(Symbol.Next, look.Skin, 50),
            }),
            new RichText(TextLooks.Gold, 120, "?") { Size = new(120, 150) },
        ],
    };
}
