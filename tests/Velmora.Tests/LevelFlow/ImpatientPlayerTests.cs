using Velmora.Game.LevelFlow;
using Velmora.Game.Puzzle;

namespace Velmora.Tests;

/// <summary>Taps anywhere and presses Escape, from the menu over a win or a loss back to the map. VELMORA_ROUNDS makes it longer.</summary>
public class ImpatientPlayerTests
{
    static PlayerDataComponent Player => GameManager.PlayerData;

    [Fact]
    public void NobodyIsStrandedAndNothingIsPaidChargedOrCountedTwice()
    {
        var rounds = int.Parse(Environment.GetEnvironmentVariable("VELMORA_ROUNDS") ?? "8");
        using var game = new LevelGame(level: 6);
        var random = new Rng(7);
        foreach (var prop in game.Props) Player.RecordSkillUnlock(prop.TotalItemType);
        Player.RecordShowLoginGiftByToday();
        for (var round = 0; round < rounds; round++)
        {
            // levels on which nothing else pays or is introduced, some with a present; no coins, so that nothing can be bought
            var level = Player.NowLevel = random.Pick<int>([12, 14, 15, 16, 17]);
            Player.UseItem(TotalItemData.Coin, Player.CoinNum);
            Player.AddItemNum(TotalItemData.Life, 5 - Player.LifeNum);
            var (stars, losses, wins) = (Player.StarNum, LevelExit.LossesOf(level), random.Chance(0.5));
            LevelPlayMenu.Open();

            var (tries, lost) = Flail(game, random, wins);

            var won = Player.NowLevel - level;
            var coins = won * ((losses + lost == 0 ? 45 : 15) + (level == 17 ? 200 : 0));
            Assert.Equal((round, won + lost, losses + lost, 5 - lost), (round, tries, LevelExit.LossesOf(level), Player.LifeNum));
            Assert.Equal((round, coins, stars + won), (round, Player.CoinNum, Player.StarNum));
        }
        Expect.NoErrors(game.Driver);
    }

    /// <summary>Answers how many tries were begun, and how many of them weren't won.</summary>
    static (int Tries, int Lost) Flail(LevelGame game, Rng random, bool wins)
    {
        var level = Player.NowLevel;
        HashSet<DavoZuzadPanelData> tries = [];
        for (var step = 0; step < 3000; step++)
        {
            game.Driver.Advance(random.Pick<float>([0.02f, 0.02f, 0.06f, 0.3f]));
            if (LevelGame.IsOnMap && !GameManager.UI.HasUIForm(nameof(LevelPlayMenu)))
                return (tries.Count, tries.Count - (Player.NowLevel - level));
            if (GameManager.UI.GetUIForm<DavoZuzadPanel>() is { PanelData: { } data } panel && tries.Add(data))
            {
                // the last life isn't risked: its shop would give new ones
                if (wins || tries.Count > 3) panel.CheckWin(isForce: true);
                else panel.CheckLose(isForce: true);
            }
            var buttons = GameManager.UI.GetUIGroup(UIFormType.PopupUI)!.Descendants()
                .Where(node => node.ActiveInTree && node.Name is "Play" or "Close" or "Quit" or "Home" or "Resume" or "Stay").ToList();
            if (random.Chance(0.25) && GameManager.Procedure.CurrentProcedure is ProcedureGame) game.Driver.Escape();
            else if (buttons.Count > 0 && random.Chance(0.6)) game.Driver.Tap(random.Pick(buttons).CanvasPosition);
            else if (!LevelGame.IsOnMap) game.Driver.Tap(new Vector2(random.Float(-300, 300), random.Float(200, 600)));
        }
        throw new DriverException("The player never came back to the map.");
    }
}
