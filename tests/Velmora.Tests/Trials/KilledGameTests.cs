using System.Text.Json;

namespace Velmora.Tests;

/// <summary>The game is killed in the middle of play, again and again, and goes on with what its player owns.</summary>
public class KilledGameTests
{
    const int Players = 3;

    /// <summary>VELMORA_KILLS sets how often; the ordinary run tries a few.</summary>
    [Fact]
    public async Task NothingPaidOrGrantedIsLostOrDoubled()
    {
        var kills = Trial.Length("VELMORA_KILLS", Players);
        var stories = await Task.WhenAll(Enumerable.Range(0, Players)
            .Select(player => Task.Run(() => Play((kills + Players - 1) / Players, seed: player))));

        using var driver = new StageDriver();
        GameManager.DataTable.CreateDataTable<DTLevelID>().ReadNow();
        GameManager.DataTable.CreateDataTable<DTLevelTypeID>().ReadNow();
        GameManager.DataTable.CreateDataTable<DTLevelReward>().ReadNow();
        Trial.Report("killed", stories.Select(story => $"{story[^1]}"));
        Expect.Nothing(stories.SelectMany((story, player) => story.Zip(story.Skip(1))
            .Where(step => !step.First.IsSameAs(step.Second) && !step.First.MayBecome(step.Second))
            .Select(step => $"Player {player}:\n{step.First}\nbecame\n{step.Second}")));
    }

    /// <summary>All that one player owned, change after change, over all the lives of their game.</summary>
    static async Task<List<Belongings>> Play(int kills, int seed)
    {
        var folder = Directory.CreateTempSubdirectory("velmora-killed-").FullName;
        // rich enough to buy what is for sale
        using (var store = SettingsStore.Open(folder)) store.SetString("KQ.ItemModelData", """{"ItemDict":{"Coin":200000}}""");
        var random = new Random(seed);
        List<Belongings> story = [];
        // one start more than kills: the first thing that a game tells is what it found on the disk
        for (; kills >= 0; kills--)
        {
            var now = story.LastOrDefault()?.Time ?? new(2026, 5, 4, 10, 0, 0);
            using var game = ChildProgram.Start("play", folder, now.ToString("s"), $"{random.Next()}");
            // at the moment of some payment or gift, or a little later
            for (var changes = kills == 0 ? 0 : random.Next(2, 12); changes >= 0;)
            {
                var change = await game.StandardOutput.ReadLineAsync().WaitAsync(TimeSpan.FromMinutes(1));
                story.Add(Read(change
                    ?? throw new InvalidOperationException(
                        $"The game of player {seed} ended by itself: {game.StandardError.ReadToEnd()}")));
                if (kills == 0 || story is [.., var before, var after] && !before.IsSameAs(after)) changes--;
            }
            await Task.Delay(random.Next(2) * random.Next(500));
            game.Kill();
            // the last line may have been cut short by the end
            foreach (var line in game.StandardOutput.ReadToEnd().Split('\n')[..^1]) story.Add(Read(line));
            game.WaitForExit();
            Assert.Empty(Directory.GetFiles(folder, "*.damaged*"));
        }
        Directory.Delete(folder, recursive: true);
        return story;
    }

    static Belongings Read(string line) => JsonSerializer.Deserialize<Belongings>(line)!;
}
