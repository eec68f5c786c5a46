using Velmora.Game.Ads;

namespace Velmora.Tests;

/// <summary>Starts the game in the morning, wins so many levels in the course of the day, and closes it in the evening.</summary>
/// <param name="rhythm">1 plays every day, 4 every fourth.</param>
sealed class Regular(int winsADay, int rhythm)
{
    static readonly DateTime FirstMorning = new(2026, 12, 26, 8, 0, 0);
    static readonly TimeSpan DayLength = TimeSpan.FromHours(15);

    /// <summary>People play in a few sittings, and think longer over a level than a bot does.</summary>
    const int Sittings = 3;
    static readonly TimeSpan Thinking = TimeSpan.FromMinutes(1.5), Pause = TimeSpan.FromHours(4);

    /// <summary>Seconds of play without a new level or a rest on the map, after which there is no way on.</summary>
    const float Patience = 1800;

    readonly Diary diary = new($"months-{winsADay}-a-day" + (rhythm > 1 ? $"-every-{rhythm}-days" : ""));

    public Diary Play(int days)
    {
        var folder = Directory.CreateTempSubdirectory("velmora-months-").FullName;
        for (var day = 0; day < days; day += rhythm)
        {
            var options = new StageOptions { Data = folder, Now = FirstMorning.AddDays(day), Seed = winsADay * 1000 + day };
            using var player = new Wanderer(options, Habits.Thrifty);
            player.Driver.Stage.Clock.Stride = Trial.Stride;
            AdvertTheatre.Open();
            diary.OpenDay(player);
            PlayDay(player, evening: options.Now.Value + DayLength);
            diary.CloseDay(player);
        }
        Directory.Delete(folder, recursive: true);
        return diary;
    }

    void PlayDay(Wanderer player, DateTime evening)
    {
        var (clock, level) = (player.Driver.Stage.Clock, GameManager.PlayerData.NowLevel);
        var (first, goal, attempts, pauses, since) = (level, level + winsADay, 0, 0, 0.0);
        while (!player.IsIdle || player.WantsToPlay)
        {
            player.WantsToPlay = level < goal && clock.Now < evening;
            player.Step();
            diary.Watch(player);
            if (player.Boards.Attempts != attempts) (attempts, since) = (player.Boards.Attempts, clock.Time);
            if (GameManager.Scene.SceneType == SceneType.Map && GameManager.PlayerData.NowLevel != level)
            {
                level = GameManager.PlayerData.NowLevel;
                var isSittingOver = Sittings * (level - first) / winsADay > pauses && level < goal;
                clock.Skip(isSittingOver ? Pause : Thinking);
                if (isSittingOver) pauses++;
            }
            if (clock.Time < since + Patience) continue;
            diary.Faults.Add($"No way on: {Trial.Whereabouts(player)}");
            return;
        }
    }
}
