using System.Globalization;
using Velmora.Game.LevelFlow;

namespace Velmora.Game.Map;

/// <summary>An activity's button on the map, as the map's steps use it.</summary>
public interface IMapEntrance
{
    bool IsOnScreen { get; }

    /// <summary>Something waits behind the button to be shown.</summary>
    bool HasReward { get; }

    /// <summary>Sends what the last level brought on its way to the button.</summary>
    void FlyReward();

    /// <summary>The activity has changed.</summary>
    void Refresh();

    void ShowGuide();

    void ShowBarPopupAnim();
}

/// <summary>The map's front: until its bars and buttons arrive, the way into the next level.</summary>
public sealed class MapTopPanelManager : CenterForm
{
    readonly CandyButton level;
    readonly TextPromptBox unlockPromptBox;

    public MapTopPanelManager() => Children =
    [
        level = new CandyButton(480, 160) { Name = "LevelButton", Anchor = Anchors.Bottom, Y = 220, Clicked = LevelPlayMenu.Open },
        new PlayerBars(),
        unlockPromptBox = new TextPromptBox(),
    ];

    public override bool IsGuide => true;

    public override bool IsAutoRelease => false;

    // the activities that have a button; each arrives with its feature

    public IMapEntrance? piggyBankEntrance => null;
    public IMapEntrance? personRankEntrance => null;
    public IMapEntrance? climbBeanstalkEntrance => null;
    public IMapEntrance? kitchenEntrance => null;
    public IMapEntrance? calendarChallengeEntranceBtn => null;
    public IMapEntrance? goldCollectionEntrance => null;
    public IMapEntrance? tilePassEntrance => null;
    public IMapEntrance? balloonRiseEntrance => null;
    public IMapEntrance? cardSetEntrance => null;
    public IMapEntrance? hiddenTempleEntrance => null;
    public IMapEntrance? mergeEntrance => null;
    public IMapEntrance? harvestKitchenEntrance => null;
    public IMapEntrance? PkGameEntrance => null;

    public override void OnShow(Action<UIForm>? showSuccessAction = null, object? userData = null)
    {
        WriteLevel();
        base.OnShow(showSuccessAction, userData);
    }

    /// <summary>While the map's steps run, its buttons wait.</summary>
    public override void OnPause()
    {
        Interactable = false;
        base.OnPause();
    }

    public override void OnResume()
    {
        Interactable = true;
        base.OnResume();
    }

    public override void OnLanguageChanged()
    {
        WriteLevel();
        base.OnLanguageChanged();
    }

    void WriteLevel() => level.Text = GameManager.Localization.GetString("Common.Level", $"{GameManager.PlayerData.NowLevel}");

    public void UpdateHelpBtn() { }

    /// <summary>Says beside a locked button which level opens it.</summary>
    /// <param name="side">Where the button stands; the bubble stands towards the middle.</param>
    /// <param name="place">On the canvas.</param>
    public void ShowUnlockPromptBox(int unlockLevel, UIFormType side, Vector2 place)
    {
        unlockPromptBox.SetText("Theme.Unlock at Level {0}", unlockLevel.ToString(CultureInfo.InvariantCulture));
        unlockPromptBox.ShowPromptBox(side == UIFormType.LeftUI ? PromptBoxShowDirection.Right : PromptBoxShowDirection.Left, place, autoHideTime: 2);
    }

    public void HideUnlockPromptBox() => unlockPromptBox.HidePromptBox();

    /// <summary>The player has reached another level.</summary>
    public void ShowLevelBtnAnim() => level.Face.PunchScale(0.15f, 0.4f);
}
