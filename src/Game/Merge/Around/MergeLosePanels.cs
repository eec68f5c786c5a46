using Velmora.Game.LevelFlow;

namespace Velmora.Game.Merge;

/// <summary>Who gives the level up gets none of its boxes.</summary>
public class MergeLosePanel : BaseGameFailPanel
{
    public override GameFailPanelPriorityType PriorityType => GameFailPanelPriorityType.MergeLosePanel;

    public override FailHost ShownIn => FailHost.Quit;

    public override bool IsShowFailPanel => MergeManager.Instance.CheckLevelWinCanGetTarget() && !LevelExit.CostsNothing;

    public override IEnumerable<Stake> Stakes => Stake.Missed(Activity.BoxesAtStake, Activity.Look.Box, Activity.Look.Title);

    protected static MergeActivityBase Activity => MergeManager.Instance.Activity!;

    public override void ShowFailPanel()
    {
        Add(new Sprite("Sign[Glow]", 420, 420) { Y = PictureY - 20 });
        PopIn(Add(new Sprite(Activity.Look.Box, 280, 280) { Y = PictureY }));
        PopIn(Add(MakeMark()), delay: 0.1f);
        Add(Caption(Activity.Look.Term("Merge.Lose")));
    }

    protected virtual Node MakeMark() =>
        new SymbolPicture(Symbol.Cross, Skin.Red, 150) { Position = new(110, PictureY - 70), Tint = Skin.Red.Bottom };
}

/// <summary>The same in the offer to continue, where it counts the boxes.</summary>
public sealed class MergeLevelLoseMenu : MergeLosePanel
{
    public override GameFailPanelPriorityType PriorityType => GameFailPanelPriorityType.MergeLevelLosePanel;

    public override FailHost ShownIn => FailHost.Offer;

    protected override Node MakeMark() =>
        new RichText(TextLooks.Gold, 110, $"x{Activity.BoxesAtStake}") { Position = new(120, PictureY - 80) };
}
