/*
 * Remembers which guides the player has seen, one flag in GuideData for each. The Record methods
 * take no value and can only set a flag, so nothing here makes a guide appear again.
 */
namespace Velmora.Game.Data;

// the guides that were shown
partial class PlayerBehaviorModel
{
    public bool HasShownGamePlayGuide() => Data.GuideData.HasShownGamePlayGuide;
    public void RecordGamePlayGuide() => Store(ref Data.GuideData.HasShownGamePlayGuide, true);

    /// <summary>
    /// The first and second help guides don't check each other, so their order is up to the caller.
    /// </summary>
    public bool HasShownHelpFirstGuide() => Data.GuideData.HasShownHelpFirstGuide;
    public void RecordHelpFirstGuide() => Store(ref Data.GuideData.HasShownHelpFirstGuide, true);

    public bool HasShownHelpSecondGuide() => Data.GuideData.HasShownHelpSecondGuide;
    public void RecordHelpSecondGuide() => Store(ref Data.GuideData.HasShownHelpSecondGuide, true);

    public bool HasShownObjectiveGuide() => Data.GuideData.HasShownObjectiveGuide;
    public void RecordObjectiveGuide() => Store(ref Data.GuideData.HasShownObjectiveGuide, true);

    public bool HasShownEarnMoreStarGuide() => Data.GuideData.HasShownEarnMoreStarGuide;
    public void RecordEarnMoreStarGuide() => Store(ref Data.GuideData.HasShownEarnMoreStarGuide, true);

    public bool HasShownDailyWatchAdsGuide() => Data.GuideData.HasShownDailyWatchAdsGuide;
    public void RecordDailyWatchAdsGuide() => Store(ref Data.GuideData.HasShownDailyWatchAdsGuide, true);
}
