/*
 * Plays a whole period of each theme through MergeHand, from the start process to the closing list
 * of rewards. PlayUntil repeats moves until a condition holds, Look wraps a move, and Note records
 * each new sight by the name that Sighted gives it. The list of sights later proves that the end
 * was really shown, and numbers the pictures of a whole run. IsWhole decides how long is played,
 * how fast the clock strides and whether pictures are saved.
 */
using Velmora.Game.Merge;
using static Velmora.Tests.MergeGame;
using static Velmora.Tests.MergeRulesGame;

namespace Velmora.Tests;

/// <summary>
/// Each theme by hand, from its first popup to its list of rewards. The ordinary run plays a few dozen boxes; MERGE_WHOLE=1 plays on
/// to the theme's goal, and leaves a picture of every new sight in out/trials.
/// </summary>
public class WholePeriodTests
{
    const int FewBoxes = 40, MostMoves = 20_000;
    static readonly bool IsWhole = Trial.Length("MERGE_WHOLE", 0) > 0;

    [Theory]
    [InlineData(MergeTheme.Halloween, 1001)]
    [InlineData(MergeTheme.Christmas, 1002)]
    [InlineData(MergeTheme.StPatricks, 0)]
    [InlineData(MergeTheme.Cinderella, 0)]
    [InlineData(MergeTheme.LoveGiftBattle, 0)]
    [InlineData(MergeTheme.DigTreasure, 0)]
    public void APeriodIsPlayedToItsRewards(MergeTheme theme, int skin)
    {
        using var game = new MergeGame(isStarted: false, theme: theme);
        // The period is held on to, because Activity is read again at the end and must then show
        // one that hasn't started.
        var (hand, sights, period) = (new MergeHand(game), new List<string>(), Activity);
        game.Driver.Stage.Clock.Stride = IsWhole ? 1 : Trial.Stride;
        game.Run(ProcessType.ActivityStartProcess, MergeManager.Instance.ActivityStartProcess);
        var spare = IsWhole ? 2000 : FewBoxes;
        MergeRewards.Pay([new(TotalItemData.MergeEnergyBox, spare)]);

        PlayUntil(() => IsWhole ? HasReachedGoal(period) : Boxes <= 10);
        Assert.True(period.HasStarted);
        for (var moves = 0; moves < 25 && IsWhole; moves++) Look(hand.Move);
        PlayUntil(() => Sight.Front == Screen && !RewardManager.Instance.IsShowing);
        // A theme without its goal reached ends by time: fourteen days take the clock past the
        // period.
        if (!period.IsComplete) game.Driver.Stage.Clock.Skip(TimeSpan.FromDays(14));
        // On the open board the back key is pressed, to leave; anywhere else the hand answers what
        // is in front.
        PlayUntil(() => !period.HasStarted, () => (Sight.Front == Screen ? game.Escape : (Action)hand.Move)());
        PlayUntil(() => Sight.Front is not MergeEndMenu && !RewardManager.Instance.IsShowing);
        game.Driver.Advance(1);

        Assert.Equal((null, false), (Screen, Activity.HasStarted));
        Assert.Contains(sights, sight => sight is nameof(MergeEndMenu) or nameof(MergeReservedRewardMenu));
        if (!IsWhole || skin == 0) return;
        Assert.Equal(skin, GameManager.PlayerData.TileImageIndex);
        GameManager.PlayerData.AddItemNum(TotalItemData.Coin, 20_000);
        Look(game.Game.Enter);
        game.Game.Win();

        // The condition is tested before each move, so nothing is played if it holds already. The
        // limit turns an endless loop into a failure that names the sight and describes the board.
        void PlayUntil(Func<bool> isDone, Action? move = null)
        {
            for (var moves = 0; !isDone(); moves++)
            {
                Assert.True(moves < MostMoves, $"Stuck at {Sighted()}: {Screen?.Rules.Describe()}");
                Look(move ?? hand.Move);
            }
        }

        // Noted on both sides of the move, since the move may open one sight and time may have
        // brought another before it.
        void Look(Action afterwards)
        {
            Note();
            afterwards();
            Note();
        }

        void Note()
        {
            if (sights.Contains(Sighted())) return;
            sights.Add(Sighted());
            if (!IsWhole) return;
            // Gives the sight time to settle before its picture is taken.
            game.Driver.Advance(0.7f);
            var folder = Directory.CreateDirectory(Path.Combine(Assets.FindContent(), "..", "out", "trials", $"{theme}"));
            game.Driver.SavePicture(Path.Combine(folder.FullName, $"{sights.Count:000}-{sights[^1]}.png"));
        }
    }

    static bool HasReachedGoal(MergeActivityBase period) => period.Theme switch
    {
        MergeTheme.Christmas => ChristmasTree.IsComplete && Model.GetFinalRewardTime > 0,
        MergeTheme.LoveGiftBattle => period.IsComplete,
        MergeTheme.DigTreasure => MineDepth.Metres > 10_000 && Model.GetFinalRewardTime > 0,
        _ => Model.GetFinalRewardTime > 0,
    };

    /// <summary>
    /// The first match names the sight, so the order matters: a reward panel hides whatever form is
    /// below, and a lesson comes before its board. Numbers are cut into steps to keep the sights
    /// few: 5300 metres give 4000m, and merge stage 9 gives Best2.
    /// </summary>
    static string Sighted() => RewardManager.Instance.RewardPanel?.GetType().Name ?? Sight.Front switch
    {
        MergeMainMenuBase { Guides.CurGuide: { } guide } => $"{guide.Type}",
        MergeMainMenu_DigTreasure => $"{MineDepth.Metres / 2000 * 2000}m",
        MergeMainMenu_LoveGiftBattle => $"Jasper{ThiefBattle.CurStage}",
        MergeMainMenuBase => $"Best{Model.CurrentMaxMergeStage / 4}",
        MergeChristmasMenu => $"Tree{ChristmasTree.Dressed}",
        var form => $"{form?.GetType().Name}",
    };
}
