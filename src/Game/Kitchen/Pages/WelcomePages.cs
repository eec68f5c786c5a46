/*
 * The constructor builds the window once, with two buttons on one spot, and each OnInit then picks
 * the button that shows and starts the clock. The green one leads to the main page; the clock
 * running out closes the page just as the window's own close does. The two sealed menus differ
 * only in the manager they pass in.
 */
namespace Velmora.Game.Kitchen;

/// <summary>Introduces a kitchen, and leads into it or says which level opens it.</summary>
public abstract class WelcomePage : KitchenPopup
{
    readonly ClockBar clockBar;
    readonly CandyButton greenButton, greyButton;

    protected WelcomePage(KitchenManagerBase manager) : base(manager)
    {
        var window = Window(1180, Kind.Term("Title"));
        window.Closed = OnClose;
        Children = [new Backdrop(), window];
        window.Add(new KitchenVignette(Kind, "help") { Y = 250 });
        window.Add(new RulesButton(96)
        {
            Position = new(-350, 405), Clicked = () => Open(KitchenPage.Explain),
        });
        clockBar = window.Add(new ClockBar(64) { Y = 20 });
        window.Add(Words(Kind.Term("Welcome"), -150, 220));
        greenButton = window.Add(new CandyButton(600, 180, Skin.Green, "Common.Start")
        {
            Name = "Start", Y = -410, Clicked = () => HandOver(KitchenPage.Main),
        });
        // Same size and height as the green button, so the two would overlap if both were active.
        greyButton = window.Add(new LockedButton(600, 180, Kind.UnlockLevel) { Y = -410 });
    }

    protected override bool HoldsMapStep => true;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        greenButton.Active = Manager.CheckActivityIsUnlock();
        // Derived from the green button, so exactly one of the pair is active after this line.
        greyButton.Active = !greenButton.Active;
        // Set before the countdown starts, so that its end finds a handler.
        clockBar.CountdownOver = OnClose;
        clockBar.StartCountdown(Manager.EndTime);
        base.OnInit(group, completeAction, userData);
    }

    public override void OnReset()
    {
        clockBar.OnReset();
        base.OnReset();
    }
}

public sealed class KitchenWelcomeMenu() : WelcomePage(KitchenManager.Instance);

public sealed class HarvestKitchenWelcomeMenu() : WelcomePage(HarvestKitchenManager.Instance);
