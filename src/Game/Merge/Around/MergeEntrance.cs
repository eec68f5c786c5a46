namespace Velmora.Game.Merge;

/// <summary>
/// The way to the board, with the time left and the boxes that wait. Before it unlocks it is grey, and tells what is to come.
/// </summary>
public sealed class MergeEntrance : MergeMapButton, IItemFlyReceiver
{
    public MergeEntrance() : base("TotalItemAtlas[MergeEnergyBox]", Skin.Green) => UIType = UIFormType.LeftUI;

    public override bool IsOnMap => Manager.CheckEntranceCanShow();

    public override bool HasTokens => Manager.CheckActivityHasStarted() && MergeModel.Instance.MergeEnergyBoxLevelCollectNum > 0;

    public override TokenTurn TokenTurn => TokenTurn.Merge;

    public ReceiverType ReceiverType => ReceiverType.MergeEnergyBox;

    public Node GetReceiverSceneObject => this;

    public override void OnButtonClick()
    {
        if (Manager.Activity is not { } activity) return;
        if (IsLocked) activity.Look.Show(nameof(MergeStartMenu));
        else MergeSteps.Enter(activity);
    }

    /// <summary>The boxes of won levels are the player's from the moment they start to fly.</summary>
    public override void FlyReward() => FlyTokens(
        EngineUtility.GetSpriteKey(Manager.GetMergeEnergyBoxName), MergeModel.Instance.MergeEnergyBoxLevelCollectNum,
        Manager.CollectLevelBoxes, Refresh);

    public void OnFlyEnd(TotalItemData type)
    {
        Bounce();
        Refresh();
    }

    public Vector2 GetItemTargetPos(TotalItemData type) => WorldPosition;

    protected override void Show(MergeActivityBase activity)
    {
        (Title, EntranceBtn.Icon, EntranceBtn.Skin) = (activity.Look.NameOnMap, activity.Look.Emblem, activity.Look.ButtonSkin);
        var boxes = activity.HasStarted ? MergeManager.PlayerData.MergeEnergyBoxNum : 0;
        SetWarningSign(boxes > 0, boxes);
        ShowTime(activity.EndTime, OnCountdownOver, isDeadline: true);
        if (activity.HasStarted)
        {
            OnUnlocked();
            PrepareScreen(activity.Theme, PartsOfBoard(activity));
            return;
        }
        OnLocked();
        ShowLocked(MergeManager.PlayerData.ActivityUnlockLevel);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        RewardManager.Instance.RegisterItemFlyReceiver(this);
    }

    protected override void OnDisable()
    {
        RewardManager.Instance.UnregisterItemFlyReceiver(this);
        base.OnDisable();
    }

    static IEnumerable<Node> PartsOfBoard(MergeActivityBase activity)
    {
        var look = activity.Look;
        string[] place = [look.Scene, look.Cloth, look.Strip, look.StripFoot];
        var things = activity.Tables.Props.Concat(activity.Tables.Attachments).Select(row => look.Picture(row.AssetName));
        return place.Where(Pictures.Has).Concat(things).Select(key => new Sprite(key));
    }

    /// <summary>Who is at the board isn't interrupted: closing it leads to the end.</summary>
    void OnCountdownOver()
    {
        Refresh();
        MapSteps.OnceMapIsFree(Manager.ActivityEndProcess);
    }
}
