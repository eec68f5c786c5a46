/*
 * Remembers which guides were shown; it overrides no refresh hook, so it defines no reset of its
 * own.
 */
namespace Velmora.Game.Data;

public sealed class PlayerGuideData : PlayerDataBase
{
    public bool HasShownGamePlayGuide;
    public bool HasShownHelpFirstGuide;
    public bool HasShownHelpSecondGuide;
    public bool HasShownObjectiveGuide;
    public bool HasShownEarnMoreStarGuide;
    public bool HasShownDailyWatchAdsGuide;
}
