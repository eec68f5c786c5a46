namespace Velmora.Game.LevelFlow;

public enum GuideType { Skill_AddOneStep, Skill_Back, Skill_ChangePos, Skill_Absorb, Skill_Grab }

/// <summary>The guides to the props of a level.</summary>
public static class CommonGuideMenuUtil
{
    /// <summary>The words stand above the rack.</summary>
    const float WordsAbove = 480;

    /// <summary>The player goes on by pressing the prop's button.</summary>
    /// <param name="concerned">What the prop acts on.</param>
    public static void ShowSkillGuide(GuideType type, DelayButton button, IEnumerable<Node> concerned, Action? guideFinishAction) =>
        CommonGuideMenuByFinger.Show(new Guide(TermOf(type), button)
        {
            Concerned = concerned, TipPlace = new(0, button.CanvasPosition.Y + WordsAbove), Ended = guideFinishAction,
        });

    static string TermOf(GuideType type) => type switch
    {
        GuideType.Skill_AddOneStep => "Common.Tap to expand your rack with extra Slot",
        GuideType.Skill_Back => "Common.Tap to undo the last tile in the rack",
        GuideType.Skill_ChangePos => "Common.Tap to shuffle all tiles on the board",
        GuideType.Skill_Absorb => "Common.Tap to use the magnet to make an auto-match",
        _ => "Common.Tap to move 3 surface tiles away",
    };
}
