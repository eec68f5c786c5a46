/*
 * Warns on a timed level with one of two layouts made in the constructor: a large clock when the
 * time is over, or the rack with a small clock when it is not. ShowFailPanel takes the seconds and
 * the cause from LevelAttempt.Current and switches between them.
 */
using System.Globalization;
using Velmora.Game.Puzzle;

namespace Velmora.Game.LevelFlow;

/// <summary>A timed level is lost, by its clock or by a full rack: either way a continue gives the time back.</summary>
public sealed class TimeLimitLosePanel : BaseGameFailPanel
{
    readonly Node noTimeFail, noTileFail;
    readonly RackPicture rack;
    readonly RichText[] added;
    readonly RichTextLocalize infoText;
    bool isOverTime;

    public TimeLimitLosePanel()
    {
        added = [new RichText(TextLooks.Gold, 110) { X = 120, Y = 60 }, new RichText(TextLooks.Gold, 64) { X = -150, Y = 128 }];
        Children =
        [
            noTimeFail = new Node { Children = [new ClockFace(210) { X = -120, Y = 60 }, added[0]] },
            noTileFail = new Node
            {
                KeepsSides = true, Children = [rack = new RackPicture { Y = 12 }, new ClockFace(96) { X = -262, Y = 130 }, added[1]],
            },
            infoText = new RichTextLocalize("", TextLooks.Reading, 44) { Y = -160, Size = new(730, 130), Reading = true },
        ];
    }

    /// <summary>
    /// Makes FailPages.Open drop the general warning and the other ordinary pages, so the full rack
    /// isn't shown twice.
    /// </summary>
    public override bool IsSpecialPanel => true;

    /// <summary>
    /// Without an open level panel the comparison with true gives false, and the page doesn't
    /// apply.
    /// </summary>
    public override bool IsShowFailPanel => GameManager.UI.GetUIForm<DavoZuzadPanel>()?.IsTimeLimitLevel == true;

    public override GameFailPanelPriorityType PriorityType => GameFailPanelPriorityType.TimeLimitLosePanel;

    public override FailHost ShownIn => FailHost.Offer;

    /// <summary>
    /// Depends on ShowFailPanel having set isOverTime; FailPages calls that before it invokes
    /// PageShown.
    /// </summary>
    public override string Title => isOverTime ? "Calendar.Time Is Up!" : "Shop.No More Space!";

    public override void ShowFailPanel()
    {
        (var addedSeconds, isOverTime) = LevelAttempt.Current.Time;
        var seconds = addedSeconds.ToString(CultureInfo.InvariantCulture);
        (noTimeFail.Active, noTileFail.Active) = (isOverTime, !isOverTime);
        foreach (var text in added) text.Text = $"+{seconds}";
        infoText.SetParameterValue("0", seconds, localize: false);
        infoText.Term = isOverTime
            ? "Calendar.Add {0} seconds to the timer and continue playing!"
            : "Calendar.Undo the last 3 tiles in the rack and add {0} seconds to the timer!";
        // The rack is filled only when it is visible. Its tiles stand still if TakenOut is 0.
        if (!isOverTime) rack.Show(NormalLosePanel.TakenOut);
    }
}
