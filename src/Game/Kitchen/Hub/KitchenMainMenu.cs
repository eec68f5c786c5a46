/*
 * Gives the shared hub the diner's own host, prize row and rail of stages. The base class drives
 * it: OnInit shows the stage, then the opening routine either introduces the host or greets the
 * player and pays out. Each paid stage comes back through ShowPaid, which runs after the manager
 * has moved on to the next one. The current stage is asked of the manager each time, so none is
 * kept here.
 */
using System.Collections;

namespace Velmora.Game.Kitchen;

/// <summary>Hugo's shop front: he stands in the window, and the ten stages hang below it as order slips.</summary>
public sealed class KitchenMainMenu : KitchenHub
{
    const float GreetingSeconds = 1.7f, SillY = -85;
    const string Sigh = "SFX_Story_Child_Sigh", Laugh = "SFX_Story_Child_fighter_laugh_1";

    readonly HostFigure host;
    readonly Sprite phone;
    readonly Row prizes;
    readonly OrderRail rail;
    readonly CandyButton okButton;

    public KitchenMainMenu() : base(KitchenManager.Instance, praiseWidth: 660)
    {
        Praise.Position = new(-170, -205);
        Speech.Position = new(220, 215);
        Furnish(
        [
            KitchenEffects.Air(Kind, SillY),
            host = new HostFigure(Kind) { Position = new(-250, SillY + 25) },
            phone = new Sprite("Things[telephone-receiver]", 170, 170) { X = -400, Rotation = -30, Active = false },
            new Sprite("KitchenCommon[Sill]") { Y = SillY },
        ],
        Praise, prizes = new Row { Position = new(350, -200), Spacing = 20 }, rail = new OrderRail(Manager.Tasks) { Y = -470 });
        // Hangs on the form itself, because the introduction hides the controls while this button
        // is needed.
        okButton = Add(new CandyButton(400, 160, Skin.Green, "Common.OK") { Name = "OK", Y = -800, Active = false });
    }

    protected override bool IsOver => !Manager.CheckActivityHasStarted();

    /// <summary>
    /// Without a current stage the largest number makes every slip count as paid.
    /// </summary>
    int CurrentId => Manager.GetCurrentTaskDatas()?.ID ?? int.MaxValue;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        base.OnInit(group, completeAction, userData);
        phone.Active = okButton.Active = false;
        host.Pose("idle");
        rail.Show(CurrentId, seconds: 0);
    }

    protected override void ShowStage(int praise)
    {
        base.ShowStage(praise);
        prizes.DestroyChildren();
        if (Manager.GetCurrentTaskDatas() is not { } task) return;
        foreach (var (item, count) in task.RewardsList.Zip(task.RewardsNumList)) prizes.Add(new ItemSlot(140)).OnInit(item, count);
        prizes.Scale = 0;
        prizes.ScaleTo(1, 0.25f).SetEase(Ease.OutBack);
    }

    protected override void Greet(HubEntry entry, float delay)
    {
        // A win is cheerful, a loss is not, and opening from the map leaves it to chance. The mood
        // also picks the sound and the small talk, whose numbers start at 1 or at 3.
        var isCheerful = entry == HubEntry.Win || entry == HubEntry.Map && Random.Chance(0.5);
        var (pose, term) = entry switch
        {
            HubEntry.Win => ("good", Manager.IsStageDue ? $"Kitchen.NewTask{Random.Next(1, 3)}" : "Kitchen.WinOpen"),
            HubEntry.Loss => ("worry", "Kitchen.FailOpen"),
            _ => (isCheerful ? "idle" : "help", SmallTalk()),
        };
        host.Pose(pose);
        Speech.Greet(term, delay, GreetingSeconds, SmallTalk, () => GameManager.Sound.PlayAudio(isCheerful ? Laugh : Sigh));

        string SmallTalk() => $"Kitchen.NormalOpen{Random.Next(1, 3) + (isCheerful ? 0 : 2)}";
    }

    /// <summary>The phone rings, the orders pile up, and Hugo asks for a hand.</summary>
    protected override IEnumerator IntroduceHost()
    {
        // Hidden controls also keep the escape button and the end of the run from closing the hub
        // meanwhile.
        HasControls = false;
        Speech.Say("Kitchen.FirstEnter1");
        yield return Wait.Seconds(1.9f);
        host.Pose("help");
        yield return Wait.Seconds(0.5f);
        (phone.Active, phone.Y) = (true, SillY);
        yield return phone.MoveYTo(290, 0.6f).SetEase(Ease.OutBack);
        phone.PunchRotation(14, 1.2f, swings: 12);
        yield return SayNext("Kitchen.FirstEnter2");
        yield return Wait.Seconds(2.8f);
        yield return SayNext("Kitchen.FirstEnter3");
        (Interactable, okButton.Active, okButton.Clicked) = (true, true, () => (Interactable, okButton.Active) = (false, false));
        // The click hides the button, which ends this wait, and blocks input again until the hub's
        // opening routine allows it.
        yield return Wait.Until(() => !okButton.Active);

        Speech.Hush();
        // The scale returns to 1 once the phone is hidden, or a later introduction would raise it
        // at size zero.
        phone.ScaleTo(0, 0.3f).OnComplete(() => (phone.Active, phone.Scale) = (false, 1));
        yield return Praise.JumpTo(Praise.Position, 100, 0.5f);
        ShowStage(0);
        KitchenEffects.Fill(Praise);
        yield return Wait.Seconds(0.4f);
        HasControls = true;
    }

    protected override IEnumerator ShowPaid(DTKitchenTaskDatas task)
    {
        yield return Wait.Seconds(0.3f);
        prizes.DestroyChildren();
        yield return ShowRewards<RewardPanel>(RewardPanelType.DefaultRewardPanel);
        // The bar restarts at 0 against the new target, and the hub then fills it with what is
        // left: 130 praise against 100 leaves 30.
        ShowStage(0);
        // Must come before the rail is refreshed, while the slip still shows the prizes that the
        // stamp fades out.
        yield return rail.Stamp(task.ID);
        rail.Show(CurrentId, seconds: 0.5f);
        if (IsOver) Speech.Say("Kitchen.Complete");
    }

    IEnumerator SayNext(string term)
    {
        yield return Speech.Hush();
        Speech.Say(term);
    }
}
