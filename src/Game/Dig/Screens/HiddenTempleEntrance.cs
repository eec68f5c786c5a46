/*
 * Keeps the dig's button on the map in step with the save. Refresh does most of this: it settles
 * locked or unlocked first, then visibility, countdown and badges, and it runs again when flying
 * items arrive and when the countdown ends. Pickaxes won in a level wait in a count of their own
 * until FlyReward sends them here and banks them. From OnInit until OnRelease the button is
 * registered as a target for flying items.
 */
using Velmora.Game.Activities;

namespace Velmora.Game.Dig;

/// <summary>The dig on the map. Its badge counts waiting chests, else pickaxes; those of a won level fly into it.</summary>
public sealed class HiddenTempleEntrance : EntranceUIForm, IItemFlyReceiver
{
    readonly Badge pickaxeBadge;
    readonly Sprite chestMark;

    public HiddenTempleEntrance() : base("Dig.OnMap", "Dig[Entrance]", Skin.Violet)
    {
        UIType = UIFormType.LeftUI;
        pickaxeBadge = Add(new Badge("", 50, Skin.Blue) { Name = "PickaxeBadge", Position = new(52, 54) });
        chestMark = Add(new Sprite(DigPainters.Chest(TemplePlan.LastStage), 58, 58) { Position = new(46, 2), Active = false });
    }

    public override EntranceRank Rank => EntranceRank.Passing;

    public override bool IsOnMap => Manager.CheckEntranceCanShow();

    public override bool HasTokens => Saved.PickaxeLevelCollectNum > 0;

    public override TokenTurn TokenTurn => TokenTurn.Dig;

    /// <summary>
    /// A hidden button takes no pickaxes.
    /// </summary>
    public ReceiverType ReceiverType => Active ? ReceiverType.Pickaxe : ReceiverType.None;

    public Node GetReceiverSceneObject => this;

    protected override int[] News =>
    [
        HiddenTempleStartEventArgs.EventId, HiddenTempleEndEventArgs.EventId, PickaxeNumChangeEventArgs.EventId,
        ChestClaimEventArgs.EventId,
    ];

    static HiddenTempleManager Manager => HiddenTempleManager.Instance;

    static DigPlayerData Saved => HiddenTempleManager.PlayerData;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        base.OnInit(group, completeAction, userData);
        RewardManager.Instance.RegisterItemFlyReceiver(this);
    }

    public override void OnRelease()
    {
        RewardManager.Instance.UnregisterItemFlyReceiver(this);
        base.OnRelease();
    }

    /// <summary>
    /// While locked it leads to the start menu; otherwise it opens the dig, unless that screen is
    /// already there.
    /// </summary>
    public override void OnButtonClick()
    {
        if (IsLocked) GameManager.UI.ShowUIForm(nameof(HiddenTempleStartMenu), userData: true);
        else if (!GameManager.UI.HasUIForm(nameof(HiddenTempleMainMenu))) DigSteps.OpenScreen();
    }

    public override void OnLocked()
    {
        ShowLocked(DigPlayerData.UnlockLevel);
        pickaxeBadge.Text = "";
        base.OnLocked();
    }

    public override void Refresh()
    {
        // The lock is settled first, because the step that prepares the screen asks for it.
        if (GameManager.PlayerData.NowLevel < DigPlayerData.UnlockLevel) OnLocked();
        else OnUnlocked();
        Active = IsOnMap;
        if (!Active) return;
        if (!IsLocked) PrepareScreen(Saved.CurrentStage, PartsOfScreen(Saved.CurrentStage));
        // a time that is over already is for the map's steps to notice, in their order
        if (Dates.Now < HiddenTempleManager.EndTime) ShowTime(HiddenTempleManager.EndTime, OnCountdownOver, isDeadline: true);
        else ShowCaption("Dig.Over");

        var chests = Manager.GetUnclaimedChestNum();
        SetWarningSign(chests > 0, chests);
        chestMark.Active = chests > 0;
        // With 2 chests waiting and 5 pickaxes, the sign counts 2 and this stays empty; once both
        // are claimed it reads 5, provided a stage is left.
        pickaxeBadge.Text = chests == 0 && Saved.HasStageLeft && Saved.PickaxeNum > 0 ? $"{Saved.PickaxeNum}" : "";
    }

    public override void FlyReward() => FlyTokens(DigPainters.Pickaxe, Saved.PickaxeLevelCollectNum, BankPickaxes, Refresh);

    public Vector2 GetItemTargetPos(TotalItemData type) => WorldPosition;

    public void OnFlyEnd(TotalItemData type)
    {
        Refresh();
        // The refresh may just have hidden the button, which then has nothing to show.
        if (!ActiveInTree) return;
        RewardEffects.Hit(this, Vector2.Zero);
        Bounce();
    }

    static IEnumerable<Node> PartsOfScreen(int stage)
    {
        // In an iterator nothing runs until the parts are asked for; the rehearsal then comes
        // before the first part is made.
        DigRun.Rehearse();
        yield return Scenes.Show("Dig[Yard]");
        yield return new Temple(stage);
    }

    static void BankPickaxes()
    {
        // Added before the count is cleared; the other way round, zero would be banked.
        Saved.AddPickaxeNum(Saved.PickaxeLevelCollectNum);
        Saved.PickaxeLevelCollectNum = 0;
    }

    void OnCountdownOver()
    {
        Refresh();
        // The end of the run is left to the map's steps, while the refreshed button already shows
        // that the time is over.
        MapSteps.OnceMapIsFree(Manager.ActivityEndProcess);
    }
}
