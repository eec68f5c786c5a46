/*
 * Lists the decoration areas as buttons in a scrolling grid and keeps their state up to date by
 * looking again at intervals. OnInit puts the grid into the list and fills it; OnUpdate repeats
 * the same filling while the form runs. A tap only hands names to the download manager, so a
 * button turns grey at a later look, not at the tap.
 */
namespace Velmora.Game.UI;

/// <summary>For trials: every part of the game that comes by download, and whether it is here. A tap fetches it.</summary>
public sealed class DownloadAbBundleMenuManager : CenterForm
{
    const int FramesBetweenLooks = 100;

    /// <summary>
    /// One name for each area number from 1 to MaxDecorationArea; a button's place in the grid is
    /// its index here.
    /// </summary>
    readonly List<string> abList = [.. Enumerable.Range(1, Constant.GameConfig.MaxDecorationArea).Select(DecorationModel.GetAreaNameById)];
    readonly Grid buttons = new()
    {
        Columns = 3, Cell = new(320, 100), Spacing = 20, RowSpacing = 20, Anchor = Anchors.Top, Pivot = Anchors.Top,
    };
    readonly ScrollView list;

    public DownloadAbBundleMenuManager() => Children =
    [
        new Backdrop(),
        list = new ScrollView { Size = new(1060, 1560) },
        new CandyButton(480, 120, Skin.Green, "Download all")
        {
            Anchor = Anchors.Bottom, Y = 80, Clicked = () => GameManager.Download.AddMissing(abList),
        },
        new CloseButton { Anchor = Anchors.TopRight, Position = new(-80, -80), Clicked = HideSelf },
    ];

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        list.Content.Add(buttons);
        ShowAllAbBtn();
        base.OnInit(group, completeAction, userData);
    }

    public override void OnUpdate(float elapseSeconds, float realElapseSeconds)
    {
        // Asks on frames whose number divides by 100, which spares a check of all assets on every
        // frame.
        if (Stage.Current.Clock.Frame % FramesBetweenLooks == 0) ShowAllAbBtn();
        base.OnUpdate(elapseSeconds, realElapseSeconds);
    }

    void ShowAllAbBtn()
    {
        EngineUtility.AddChild(buttons, () => new CandyButton(320, 100, Skin.Blue), abList.Count, (i, button) =>
        {
            var name = abList[i];
            button.Text = name;
            button.Clicked = () => GameManager.Download.AddMissing(name);
            // Can be tapped only while the area is neither here nor on its way, so a download that
            // ends without the asset makes the button usable again.
            button.Usable = !AssetUtils.IsHaveAsset(name) && !GameManager.Download.IsDownloading(name);
        });
        // The grid has to be arranged before its height is read, or the scrolling area would get a
        // height from before the buttons were placed.
        buttons.ArrangeNow();
        list.Content.Size = new(list.Width, buttons.Height);
    }
}
