/*
 * Shows one of two pictures of what leaving costs: the pickaxes, if the first streak reported by
 * the guests has a stage above 0, or else the life and the extra stars. ShowFailPanel chooses, and
 * each branch adds its own parts and caption. The page doesn't apply where LevelExit says that
 * leaving costs nothing.
 */
namespace Velmora.Game.LevelFlow;

/// <summary>What every level costs: the life, on a hard one the extra stars, and during the dig game the pickaxes of the streak.</summary>
public sealed class StarAndPickaxeLosePanel : BaseGameFailPanel
{
    public override GameFailPanelPriorityType PriorityType => GameFailPanelPriorityType.StarAndPickaxeLosePanel;

    public override bool IsShowFailPanel => !LevelExit.CostsNothing;

    public override void ShowFailPanel()
    {
        Add(new Sprite("Sign[Glow]", 420, 420) { Y = PictureY - 20 });
        if (LevelGuests.Ask(guest => guest.PickaxeStreak).FirstOrDefault() is { Stage: > 0 } streak) ShowPickaxes(streak.Stage);
        else ShowLifeAndStars(DTLevelUtil.GetLevelHard(GameManager.PlayerData.RealLevel(0)));
    }

    void ShowPickaxes(int stage)
    {
        // Stage 1 is a lone pickaxe, crossed out in the middle. Stage 3 moves it to the right with
        // a 3 on it, while the flame on the left says +3 and pops up first, as only the pickaxe is
        // delayed.
        var isStreak = stage > 1;
        var pickaxe = Add(new Sprite("TotalItemAtlas[Pickaxe]", 270, 270) { Position = new(isStreak ? 140 : 0, PictureY) });
        Add(Caption(isStreak ? "Lose.Pickaxe streak" : "Lose.Pickaxe"));
        PopIn(pickaxe, delay: isStreak ? 0.15f : 0);
        if (!isStreak)
        {
            CrossOut();
            return;
        }
        pickaxe.Add(new RichText(TextLooks.Gold, 96, $"{stage}") { Position = new(90, -90) });
        var flame = Add(new Sprite("Things[fire]", 230, 230) { Position = new(-150, PictureY) });
        flame.Add(new RichText(Skin.Red.Text, 90, $"+{stage}") { Y = -55 });
        PopIn(flame);
    }

    void ShowLifeAndStars(int hardness)
    {
        // If no life is at stake, another picture stands here without the -1. On harder levels the
        // caption speaks of the stars either way.
        var hasCostLife = LevelAttempt.Current.CostLife;
        var life = Add(new Sprite(hasCostLife ? "ThingsLarge[broken-heart]" : "TotalItemAtlas[InfiniteLife]", 280, 280)
        {
            Position = new(hardness != LevelHardness.Normal ? -205 : 0, PictureY),
        });
        if (hasCostLife) life.Add(new RichText(Skin.Red.Text, 96, "-1") { Position = new(95, -90) });
        PopIn(life);
        Add(Caption(hardness switch
        {
            LevelHardness.Normal => hasCostLife ? "Game.You will lose a life!" : "Lose.Level",
            LevelHardness.Hard => "FirstTry.You'll lose double stars",
            _ => "FirstTry.You'll lose triple stars",
        }));
        // PopIn overwrites Scale with 0, so the final 0.48 has to go through its parameter.
        if (hardness != LevelHardness.Normal)
            PopIn(Add(new StarGroup(LevelHardness.Multiplier(hardness)) { Position = new(155, PictureY) }), delay: 0.12f, scale: 0.48f);
    }
}
