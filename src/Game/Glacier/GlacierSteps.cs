/*
 * Takes the quest's turn on the map: offline it ends at once, an unclaimed prize goes first, and
 * otherwise the invitation appears if it is due.
 */
using static Velmora.Game.Frame.MapSteps;

namespace Velmora.Game.Glacier;

/// <summary>The glacier quest on the map: a prize that waits, then the invitation. One step lasts from form to form.</summary>
static class GlacierSteps
{
    const ProcessType Step = ProcessType.GlacierQuest;

    static GlacierQuestTaskManager Quest => GlacierQuestTaskManager.Instance;

    public static void ShowGlacierQuest()
    {
        if (!GameManager.Network.IsOnline) End(Step);
        else if (Quest.IsCanClaimedReward) ShowPrize();
        else Invite(GlacierQuestModel.Instance.NeedPopStart);
    }

    public static void ShowPrize() => Show(Step, nameof(GlacierQuestRewardSet), userData: (Action)AfterPrize);

    public static void RefreshEntrance() => Hud?.Entrance<GlacierQuestEntrance>()?.Refresh();

    static void AfterPrize()
    {
        // The reward form runs this instead of hiding itself, so it has to be put away here.
        GameManager.UI.GetUIForm<GlacierQuestRewardSet>()?.StepAside();
        Invite(isDue: true);
    }

    static void Invite(bool isDue)
    {
        // The clock comes first because CanStart needs the Wait state, which a pause that has run
        // out only gets here.
        Quest.FollowClock();
        RefreshEntrance();
        if (isDue && Quest.CanStart) Show(Step, nameof(GlacierQuestStartMenu));
        else End(Step);
    }
}
