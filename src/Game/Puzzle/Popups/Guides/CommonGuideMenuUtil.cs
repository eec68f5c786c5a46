/*
 * Opens the finger guide for a prop's button with the words that fit the prop. The finish action
 * goes along twice: in the ButtonGuide, to run after the press, and as showFailAction, for when
 * the form can't be shown.
 */
namespace Velmora.Game.Puzzle;

public enum GuideType { Skill_AddOneStep, Skill_Back, Skill_ChangePos, Skill_Absorb, Skill_Grab }

/// <summary>The guides to the props of a level.</summary>
public static class CommonGuideMenuUtil
{
    /// <summary>The player goes on by pressing the prop's button.</summary>
    public static void ShowSkillGuide(GuideType type, DelayButton button, IEnumerable<Node> concerned, Action? guideFinishAction) =>
        GameManager.UI.ShowUIForm(nameof(CommonGuideMenuByFinger), showFailAction: guideFinishAction, userData: new ButtonGuide(TermOf(type), button, concerned, guideFinishAction));

    /// <summary>
    /// Skill_Grab has no arm of its own and takes the last one, as would any type added without an
    /// arm.
    /// </summary>
    static string TermOf(GuideType type) => type switch
    {
        GuideType.Skill_AddOneStep => "Common.Tap to expand your rack with extra Slot",
        GuideType.Skill_Back => "Common.Tap to undo the last tile in the rack",
        GuideType.Skill_ChangePos => "Common.Tap to shuffle all tiles on the board",
        GuideType.Skill_Absorb => "Common.Tap to use the magnet to make an auto-match",
        _ => "Common.Tap to move 3 surface tiles away",
    };
}
