using Velmora.Game.Merge;
using static Velmora.Game.Merge.GuideTriggerType;
using static Velmora.Tests.MergeGame;
using static Velmora.Tests.MergeRulesGame;

namespace Velmora.Tests;

/// <summary>A whole period on the real screens, by taps and drags alone.</summary>
public sealed class MergeFortnightTests : IDisposable
{
    readonly MergeGame game = new(isStarted: false);
    readonly HashSet<GuideTriggerType> taught = [];

    StageDriver Driver => game.Driver;

    static bool IsCelebrating => Menu!.Children.OfType<NewPropMergedBoard>().Single().Active;

    public void Dispose() => game.Dispose();

    [Fact]
    public void FromTheFirstBoxToThePotOfGoldAndTheNextPeriod()
    {
        game.Run(ProcessType.ActivityStartProcess, MergeManager.Instance.ActivityStartProcess);
        game.Press("StartMerge");
        Driver.Advance(1);
        game.TapAnywhere();
        MergeManager.PlayerData.AddMergeEnergyBoxNum(300);
        for (var move = 0; move < 2000 && Model.GetFinalRewardTime == 0; move++) Move();
        game.CollectRewards();
        Assert.Equal(1, Model.GetFinalRewardTime);
        Assert.DoesNotContain(Board.Grid.Props, prop => prop.IsPetrified);
        Assert.Empty(new[] { Guide_TapBox, Guide_DragMerge, Guide_TapMaxReward }.Except(taught));
        Assert.Equal((11, 1), (LevelGame.Reports("Merge_Task_Unlock"), LevelGame.Reports("Merge_Final_Box_Claim")));

        game.Press("CloseBoard");
        Driver.Stage.Clock.Skip(TimeSpan.FromDays(14));
        Driver.Advance(2);
        game.Press("LastChance");
        MergeManager.PlayerData.SubtractMergeEnergyBoxNum(Boxes - 3);
        MergeManager.PlayerData.AddStorePropId(20103);
        for (var box = 0; box < 3; box++) game.Press("Supply");
        game.Press("CloseBoard");
        game.Press("ClaimBoard");
        game.CollectRewards();
        Driver.Advance(2);
        Assert.Equal(54, Activity.PeriodId);
        Assert.True(Activity.HasStarted && Shows<MergeStartMenu>());
        Assert.Equal((2, 1), (LevelGame.Reports("Merge_Open_Activity_Interface"), LevelGame.Reports("Merge_Final_Box_Claim_Times")));
    }

    /// <summary>Does what Orla says; else merges, collects, or opens a box.</summary>
    void Move()
    {
        var hints = new MergeHints(Board);
        if (RewardManager.Instance.IsShowing) game.CollectRewards();
        else if (IsCelebrating) game.TapAnywhere();
        else if (Menu!.Guides.CurGuide is { } guide) Follow(guide, hints);
        else if (hints.Pairs.MaxBy(pair => pair.Target.IsImmovable) is { } pair) Merge(pair);
        else if (hints.Taps.FirstOrDefault() is { } tap) Use(tap.Prop);
        else if (Board.Grid.FirstEmptySquare == null) MakeRoom();
        else Driver.Tap(Menu.Storage.Active ? Menu.Storage : Menu.Supply);
        Driver.Advance(0.45f);
    }

    void Follow(MergeGuide guide, MergeHints hints)
    {
        taught.Add(guide.Type);
        Driver.Advance(0.7f);
        if (guide is DragGuide) Drag(hints.Pairs.MaxBy(pair => pair.Target.IsImmovable)!);
        else if (guide is ItemGuide) Driver.Tap(Place(guide.TargetProp!.Square));
        else Driver.Tap((guide.Type == Guide_TapBox ? Menu!.Supply : (Node)Menu!.Storage).CanvasPosition);
        Driver.Advance(0.2f);
    }

    /// <summary>Beside a packed thing, where that is possible.</summary>
    void Merge(MergeHint pair)
    {
        var beside = Board.Grid.Squares.FirstOrDefault(square =>
            square.IsFree && Board.Grid.GetSquaresWithinCross(square).Any(next => next.FilledProp is { IsPetrified: true }));
        if (beside != null && !pair.Target.IsImmovable)
        {
            Driver.Drag(Place(pair.Target.Square), Place(beside), 0.05f);
            Driver.Advance(0.2f);
        }
        Drag(pair);
    }

    void MakeRoom()
    {
        var prop = Board.Grid.Props.First(prop => prop.IsSilenced || prop is RewardProp { IsAvailable: true });
        Use(prop);
        if (!prop.IsSilenced) return;
        Driver.Advance(0.5f);
        game.Press("Pop");
        game.Press("ConfirmPop");
    }

    void Use(PropLogic prop) => Driver.Tap(Place(prop.Square));

    void Drag(MergeHint pair) => Driver.Drag(Place(pair.Moved.Square), Place(pair.Target.Square), 0.05f);

    static Vector2 Place(Square square) => PlaceOf(square.Row, square.Col);
}
