/*
 * Explains the quest in three pictures built from its own floe, climbers and gold, with the same
 * texts as the guide in GlacierQuestMenu.
 */
using Velmora.Game.Activities;

namespace Velmora.Game.Glacier;

public sealed class GlacierQuestPlayGuideMenu() : PicturedRules("GlacierQuest.Title", Skin.Violet,
    new(OnFloe(Climber(2, -96), Climber(5, 96), Climber(1, 0, isSelf: true)), "GlacierQuest.Guide1"),
    new(OnFloe(Frozen()), "GlacierQuest.Guide2"),
    new(OnFloe(new Sprite("Glacier[Gold]", 270, 195) { Y = 90 }), "GlacierQuest.Guide3"))
{
    // The floe is the first child, so the things are drawn on top of it.
    static Node OnFloe(params Node[] things) => new() { Y = -62, Children = [new Sprite("Glacier[Floe]", 345, 225) { Y = 10 }, .. things] };

    static GlacierQuestHeadIcon Climber(int head, float x, bool isSelf = false) => new(head, isSelf) { X = x, Scale = 1.15f };

    static GlacierQuestHeadIcon Frozen()
    {
        var climber = Climber(1, 0, isSelf: true);
        climber.Freeze();
        return climber;
    }
}
