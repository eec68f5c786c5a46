/*
 * Offers the next stage and starts it. OnInit fills the card from Race.Invitation, and OnUpdate
 * fills it again if the invitation changes while the menu is open. The start button begins the
 * stage, shows the gift if there is one, and then passes the map's step on to the level menu.
 */
using Velmora.Game.Activities;
using Velmora.Game.LevelFlow;

namespace Velmora.Game.BalloonRace;

/// <summary>Invites to the next stage. The first start of a period brings an hour of endless lives.</summary>
public sealed class BalloonRiseStartMenu : PostcardPopup
{
    /// <summary>
    /// The constructor leaves pilot empty and gives lifeIcon its text; OnInit fills the one,
    /// ShowInvitation shows or hides the other.
    /// </summary>
    readonly Node pilot, lifeIcon;
    readonly Sprite chest;
    (int Stage, bool HasGift) invitation;

    public BalloonRiseStartMenu() : base("Balloon.Title", Skin.Red, "BalloonPostcard")
    {
        scene.Add(new Sprite("Sign[Cloud]", 300, 120) { Position = new(235, 125) });
        chest = scene.Add(new Sprite(BalloonArt.Chest(1), 200, 177) { Position = new(235, 210), Rotation = -6 });
        pilot = scene.Add(new Node { Position = new(10, 30), Scale = 1.45f });
        window.Add(new RulesButton(84) { Position = new(-345, 455), Clicked = ShowRules });
        (startButton.Name, startButton.Clicked) = ("StartStage", OnStartButtonClick);
        lifeIcon = window.Add(new Sprite("TotalItemAtlas[InfiniteLife]", 160, 160)
        {
            Position = new(275, -390), Rotation = -10,
            Children = [new RichText(Skin.Red.Text, 52, GiftText) { Position = new(-6, -58) }],
        });
    }

    static BalloonRiseActivityManager Race => BalloonRiseActivityManager.Instance;

    static string GiftText => EngineExtension.ItemText(BalloonRiseActivityManager.GiftMinutes, TotalItemData.InfiniteLifeTime);

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        ShowInvitation();
        // OnInit can run again on the same form, and without this the balloons would pile up.
        pilot.DestroyChildren();
        pilot.Add(RacerBalloon.OfPlayer());
        // The clock runs to the end of the event, not of a stage. After that there is nothing left
        // to start.
        clockBar.CountdownOver = OnClose;
        clockBar.StartCountdown(Race.EndTime);
        base.OnInit(group, completeAction, userData);
    }

    public override void OnClose() => HideSelf();

    protected override void OnUpdate()
    {
        // Compares stage and gift together, so a change in either redraws the card and an
        // unchanged frame costs nothing more.
        if (invitation != Race.Invitation) ShowInvitation();
    }

    static void ShowRules() => GameManager.UI.ShowUIForm(nameof(BalloonRiseRules));

    void ShowInvitation()
    {
        invitation = Race.Invitation;
        // Each stage has a text of its own: stage 2 reads Balloon.Start2.
        text.Term = $"Balloon.Start{invitation.Stage}";
        chest.Key = BalloonArt.Chest(invitation.Stage);
        lifeIcon.Active = invitation.HasGift;
    }

    /// <summary>The map's step is handed on to the menu before the level.</summary>
    void OnStartButtonClick()
    {
        // The answer says whether this start brings the gift. It must be kept, because by then the
        // stage has begun and the invitation no longer describes it.
        var hasGift = Race.StartStage();
        BalloonRaceSteps.RefreshEntrance();
        var end = StepAside();
        // The reward panel calls OfferLevel when it is done, so gift and level menu don't overlap.
        // Without a gift the menu opens at once.
        if (hasGift) RewardManager.Instance.ShowNeedGetRewards(RewardPanelType.DefaultRewardPanel, autoGetReward: false, OfferLevel);
        else OfferLevel();

        // Passes end along, so the map's step finishes with the level menu and not with this one.
        void OfferLevel() => MapSteps.Show(nameof(LevelPlayMenu), end);
    }
}
