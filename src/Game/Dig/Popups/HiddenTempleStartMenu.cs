/*
 * Opens a run of the dig, or only previews it when the user data is true. OnInit picks the mode
 * and shows one of two buttons that share a place. Start hides the window and hands out the
 * pickaxes; when the rewards are done, LeadOn either points at the map's entrance or goes straight
 * to the digging. The popup itself stays open through all this, with hasStarted and entranceCopy
 * telling how far it has come.
 */
using Velmora.Game.Map;

namespace Velmora.Game.Dig;

/// <summary>
/// A run begins: its first pickaxes fly to the entrance, and the screen opens; the first time the player is shown the way there.
/// With the user data true it is a preview, for who hasn't reached the dig's level.
/// </summary>
public sealed class HiddenTempleStartMenu : TemplePopup
{
    readonly RichText pickaxeNumText;
    readonly RichTextLocalize words;
    readonly CandyButton startButton, previewButton;
    readonly Spotlight guide;
    /// <summary>
    /// The copy exists only while the player is being pointed at the entrance; OnUpdate and OnClose
    /// take its presence as that state.
    /// </summary>
    HiddenTempleEntrance? entrance, entranceCopy;
    bool isPreviewMenu, hasStarted;

    public HiddenTempleStartMenu() : base("Dig.Title", TemplePlan.Monkey, height: 1240)
    {
        pickaxeNumText = AddExhibit("ThingsLarge[pick]");
        AddClock();
        words = AddWords("Dig.Start");
        startButton = AddButton("Start", "Common.Start", Start);
        previewButton = Window.Add(new LockedButton(startButton.Width, startButton.Height, DigPlayerData.UnlockLevel)
        {
            Anchor = startButton.Anchor, Position = startButton.Position,
        });
        Window.Add(new RulesButton(96)
        {
            Name = "Info", Anchor = Anchors.TopLeft, Position = new(44, -40), Clicked = HiddenTempleHowToPlayMenu.Open,
        });
        guide = Add(new Spotlight { GuideImage = { Darkness = 0.7f } });
    }

    /// <summary>
    /// The form can be opened again after a reset, so whatever Start hid or an earlier mode chose
    /// is set anew here.
    /// </summary>
    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        (isPreviewMenu, hasStarted) = (userData is true, false);
        (Window.Active, Dark.Alpha) = (true, 1);
        (startButton.Active, previewButton.Active) = (!isPreviewMenu, isPreviewMenu);
        startButton.Text = HiddenTempleManager.PlayerData.IsFirstRun ? "Common.Claim" : "Common.Start"; // first the way in is shown
        pickaxeNumText.Text = isPreviewMenu ? "" : $"x{HiddenTempleManager.StartingPickaxes}";
        words.SetTerm(isPreviewMenu ? "Dig.Preview" : "Dig.Start");
        words.SetParameterValue("level", $"{DigPlayerData.UnlockLevel}");
        GameManager.Firebase.RecordMessageByEvent(isPreviewMenu ? "LostTemple_Unlock_Show" : "LostTemple_Start_Show");
        base.OnInit(group, completeAction, userData);
    }

    /// <summary>The entrance may move, with the window's size.</summary>
    public override void OnUpdate(float elapseSeconds, float realElapseSeconds)
    {
        // The base runs first, so the copy is placed after this frame's own update.
        base.OnUpdate(elapseSeconds, realElapseSeconds);
        if (entranceCopy != null) CoverEntrance();
    }

    public override void OnReset()
    {
        this.KillTweens();
        // The guide points at the copy, so it is cleared before the copy is destroyed.
        guide.Clear();
        entranceCopy?.Destroy();
        entranceCopy = null;
        base.OnReset();
    }

    /// <summary>
    /// Closing a start menu counts as starting, so the pickaxes are handed out either way. While
    /// they fly, Start returns at once and closing does nothing; once the copy stands, closing
    /// hides the popup.
    /// </summary>
    public override void OnClose()
    {
        if (isPreviewMenu || entranceCopy != null) HideSelf();
        else Start();
    }

    void Start()
    {
        // The button, the close button and Escape all lead here, and the pickaxes must be given
        // only once per opening.
        if (hasStarted) return;
        hasStarted = true;
        (Window.Active, Dark.Alpha) = (false, 0);
        RewardManager.Instance.AddNeedGetReward(TotalItemData.Pickaxe, HiddenTempleManager.StartingPickaxes, saveData: false);
        RewardManager.Instance.ShowNeedGetRewards(RewardPanelType.None, autoGetReward: true, () => Tween.Delay(0.6f, LeadOn, this));
    }

    void LeadOn()
    {
        // The delay may outlast the popup, and a closed one must not open the dig's screen.
        if (!Active) return;
        var isFirstRun = HiddenTempleManager.PlayerData.IsFirstRun;
        // Set before either path below, so the flag is there even when no entrance can be shown.
        if (isFirstRun) GameManager.DataNode.SetData(HiddenTempleMainMenu.FirstTimeOpenKey, true);
        entrance = MapTopPanelManager.Current?.Entrance<HiddenTempleEntrance>();
        if (isFirstRun && entrance is { ActiveInTree: true }) PointAtEntrance();
        else GoDigging();
    }

    /// <summary>The real entrance lies below this popup: a copy of it takes the tap.</summary>
    void PointAtEntrance()
    {
        // LeadOn has checked that the entrance is there. The copy belongs to this popup, and
        // OnReset destroys it.
        entranceCopy = Add((HiddenTempleEntrance)entrance!.Clone());
        entranceCopy.Interactable = true; // the map rests below
        (entranceCopy.EntranceBtn.Name, entranceCopy.EntranceBtn.Clicked) = ("EntranceCopy", GoDigging);
        CoverEntrance();
        guide.Show(new("Dig.GuideEntrance", entranceCopy) { Arrow = PromptBoxShowDirection.Left }, withArrow: true);
    }

    /// <summary>
    /// Needs both the copy and the map's panel. The copy doesn't hang below the panel's left root,
    /// so it takes that root's scale directly.
    /// </summary>
    void CoverEntrance() =>
        (entranceCopy!.CanvasPosition, entranceCopy.Scale) = (entrance!.CanvasPosition, MapTopPanelManager.Current!.LeftRootScale);
}
