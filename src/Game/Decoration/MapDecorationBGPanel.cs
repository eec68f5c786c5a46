namespace Velmora.Game.Decoration;

/// <summary>
/// The map's world: the area that the player works on, behind the map's buttons and the decorating screen.
/// It follows the chosen area, comes closer for a dialogue, and lets somebody make a remark when nothing has happened for a minute.
/// </summary>
public sealed class MapDecorationBGPanel : SceneForm
{
    const float IdleSeconds = 60, Zoom = 1.2f, ZoomSeconds = 0.6f;

    /// <summary>Comes with the game, and stands in for an area that isn't there.</summary>
    const int FirstArea = 1;

    /// <summary>What they show belongs to the game that was played when they opened: they don't outlast it.</summary>
    static readonly string[] FormsOfAMoment =
        [nameof(StoryPanel), nameof(DecorationAreaCompleteMenu), nameof(DecorationViewFinishedAreaPanel), nameof(BuyBGPanel)];

    readonly Node decorationAreaRoot;
    readonly DecorationBGDialogBubble dialogBubble;
    readonly Chatter chatter = new();
    float accumulatedTime;
    int awaitedArea;
    DecorationObject? newest;

    public MapDecorationBGPanel()
    {
        UIType = UIFormType.GeneralUI;
        Children = [decorationAreaRoot = new Node { Name = "AreaRoot" }, dialogBubble = new DecorationBGDialogBubble(ScenePlaces.MapRoom)];
    }

    public override bool IsAutoRelease => false;

    /// <summary>The scene on screen; null only if not even the first area could be made.</summary>
    public DecorationArea? Area { get; private set; }

    /// <summary>Nothing lies over the scene: what lives in it may move.</summary>
    public bool IsWatched { get; private set; }

    static DecorationModel Model => DecorationModel.Instance;

    static bool IsMapOnTop =>
        GameManager.UI.GetUIGroup(UIFormType.CenterUI)?.CurrentUIForm is null or { UIFormName: "MapTopPanelManager" }
        && !GameManager.UI.IsHasFormInGroup(nameof(UIFormType.PopupUI));

    static bool FindWatched() =>
        !GameManager.UI.IsHasFormInGroup(nameof(UIFormType.PopupUI))
        && GameManager.UI.GetUIGroup(UIFormType.CenterUI)?.CurrentUIForm
            is null or DecorationOperationPanel or DecorationViewFinishedAreaPanel or { UIFormName: "MapTopPanelManager" };

    /// <summary>The area as it stands now.</summary>
    public static DecorationArea MakeView() => new(StoryProgress.OperatingArea);

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        GameManager.Event.Subscribe(ChangeDecorationAreaEventArgs.EventId, OnAreaChanged);
        GameManager.Event.Subscribe(DownloadSuccessEventArgs.EventId, OnAreaChanged);
        GameManager.Event.Subscribe(CommonEventArgs.EventId, OnCommonEvent);
        Stage.Current.Input.AnyPress += OnAnyPress;
        ShowOperatingArea();
        base.OnInit(group, completeAction, userData);
    }

    public override void OnRelease()
    {
        GameManager.Event.Unsubscribe(ChangeDecorationAreaEventArgs.EventId, OnAreaChanged);
        GameManager.Event.Unsubscribe(DownloadSuccessEventArgs.EventId, OnAreaChanged);
        GameManager.Event.Unsubscribe(CommonEventArgs.EventId, OnCommonEvent);
        Stage.Current.Input.AnyPress -= OnAnyPress;
        decorationAreaRoot.KillTweens();
        decorationAreaRoot.Scale = 1;
        ForgetArea(); // another game may come from the cloud before the map is back
        base.OnRelease();
    }

    public override void OnUpdate(float elapseSeconds, float realElapseSeconds)
    {
        base.OnUpdate(elapseSeconds, realElapseSeconds);
        IsWatched = FindWatched();
        accumulatedTime = IsMapOnTop ? accumulatedTime + elapseSeconds : 0;
        if (accumulatedTime <= IdleSeconds) return;
        accumulatedTime = 0;
        if (Area is { Characters.Count: > 0 }) Remark(Stage.Current.Random.Pick(Area.Characters));
    }

    /// <summary>Shows that an object is restored. Then everybody cheers, and the action runs; without a scene it runs at once.</summary>
    public void FirstTimeDecorate(int position, Action restored)
    {
        if (Area?.Objects.ElementAtOrDefault(position) is not { } target)
        {
            restored();
            return;
        }
        var item = Model.GetTargetDecorationItem(Area.AreaId, position)!;
        GameManager.Event.Fire(this, StarNumRefreshEventArgs.Create());
        newest = target;
        target.ShowUpgradeAnim(() =>
        {
            restored();
            Cheer(item);
        });
    }

    public void HideDialogBubble() => dialogBubble.Hide();

    void ShowOperatingArea()
    {
        if (awaitedArea > 0 && GameManager.Download.IsHaveAssetByAreaId(awaitedArea)) EndStandIn();
        var wanted = StoryProgress.OperatingArea;
        if (Area?.AreaId == wanted) return;
        if (!GameManager.Download.IsHaveAssetByAreaId(wanted)) awaitedArea = wanted;
        else if (TryShow(wanted)) return;
        Model.SetTempDecoratingOperatingAreaID(FirstArea);
        if (Area?.AreaId != FirstArea) TryShow(FirstArea);
    }

    void EndStandIn()
    {
        awaitedArea = 0;
        var isVisiting = GameManager.UI.HasUIForm(nameof(DecorationViewFinishedAreaPanel));
        if (Model.TempDecoratingOperatingAreaID == FirstArea && !isVisiting) Model.ClearTempDecoratingOperatingAreaID();
    }

    bool TryShow(int areaId)
    {
        ReleaseArea();
        try
        {
            Area = decorationAreaRoot.Add(new DecorationArea(areaId));
        }
        catch (Exception exception)
        {
            Log.Error($"Area {areaId} can't be shown", exception);
            return false;
        }
        foreach (var character in Area.Characters) character.Clicked = () => Answer(character);
        return true;
    }

    void ReleaseArea()
    {
        dialogBubble.Hide();
        Area?.Destroy();
        (Area, newest) = (null, null);
    }

    /// <summary>Also what stood in for it.</summary>
    void ForgetArea()
    {
        ReleaseArea();
        awaitedArea = 0;
        if (Model.TempDecoratingOperatingAreaID > 0) Model.ClearTempDecoratingOperatingAreaID();
    }

    void Cheer(DecorateItem item)
    {
        Area!.PlayCharacterAction();
        var speaker = Area.Characters.FirstOrDefault(one => one.CharacterIndex == item.PlayDialogueCharacterIndex);
        if (speaker != null && item.PlayDialogueTerm != "") Say(speaker, item.PlayDialogueTerm);
        if (chatter.NextCheer(item) is not "" and var cheer) GameManager.Sound.PlayAudio(cheer);
    }

    void Answer(ClickToPlayDialog character)
    {
        // a tap too many on a dialogue that is leaving: the remark would be gone before it can be read
        if (!GameManager.UI.HasUIForm(nameof(StoryPanel))) Remark(character);
    }

    void Remark(ClickToPlayDialog speaker)
    {
        var remark = chatter.NextRemark(Area!.AreaId, speaker.CharacterIndex);
        if (remark.SoundEffect != "") GameManager.Sound.PlayAudio(remark.SoundEffect);
        speaker.Hop();
        Say(speaker, remark.Dialogue);
    }

    /// <summary>The decorating screen has a bubble of its own, before its buttons.</summary>
    void Say(ClickToPlayDialog speaker, string term)
    {
        List<SKRect> keepFree = [.. Area!.Characters.Where(one => one != speaker).Select(one => one.Box)];
        if (newest != null) keepFree.Add(ScenePlaces.Box(newest.Position, newest.Size));
        if (GameManager.UI.GetUIForm<DecorationOperationPanel>() is { Active: true } panel)
            panel.PlayDialogBubble(term, speaker.Box, keepFree);
        else dialogBubble.ShowTalk(term, speaker.Box, keepFree);
    }

    void OnAnyPress(Pointer pointer) => accumulatedTime = 0;

    void OnAreaChanged(object? sender, GameEventArgs args) => ShowOperatingArea();

    void OnCommonEvent(object? sender, GameEventArgs args)
    {
        if (args is not CommonEventArgs common) return;
        if (common.Type == CommonEventType.DecorationScaleUp) SetStage(isForDialogue: true);
        else if (common.Type == CommonEventType.DecorationScaleDown) SetStage(isForDialogue: false);
        else if (common.Type == CommonEventType.RefreshUIBySyncData) ShowRestoredGame();
    }

    void SetStage(bool isForDialogue)
    {
        dialogBubble.Hide();
        decorationAreaRoot.KillTweens();
        decorationAreaRoot.ScaleTo(isForDialogue ? Zoom : 1, ZoomSeconds);
        foreach (var character in Area?.Characters ?? []) character.SetAway(isForDialogue);
    }

    void ShowRestoredGame()
    {
        foreach (var name in FormsOfAMoment) GameManager.UI.HideUIForm(name);
        if (Model.inAreaCompleteAnim) DecorationSteps.GiveUp();
        ForgetArea();
        ShowOperatingArea();
    }
}
