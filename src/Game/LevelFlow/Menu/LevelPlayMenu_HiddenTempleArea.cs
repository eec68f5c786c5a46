/*
 * Draws the pickaxe streak as a row of numbered steps, at most one of them lit at rest. Each step
 * exists twice in the same place, grey below and yellow above, so lighting one only changes an
 * alpha. The constructor lights the stage, and if the streak has dropped since, RunBack moves the
 * light down to step 1.
 */
namespace Velmora.Game.LevelFlow;

/// <summary>
/// The streak of the dig game: each win in a row brings a pickaxe more. After a loss its light runs back to the first step.
/// </summary>
sealed class LevelPlayMenu_HiddenTempleArea : Node
{
    const float Fade = 0.12f, BarWidth = 500;

    readonly RichText count;
    readonly Node[] lights;

    public LevelPlayMenu_HiddenTempleArea(Vector2 size, LevelPlayType type, PickaxeStreak streak)
    {
        // A retry starts from the stage that the attempt lost; its distance to the present stage
        // is what RunBack plays.
        var stage = type == LevelPlayType.Retry ? LevelAttempt.Current.LostStreak : streak.Stage;
        // With 5 stages the pitch is 100, and each step is 92 wide with a gap of 8.
        var pitch = BarWidth / streak.LastStage;
        var places = EngineUtility.GetAveragePosition(new(115, -40), new(pitch, 0), streak.LastStage);
        lights = [.. places.Select((place, i) => Step(place, i, Skin.Yellow))];
        Children =
        [
            new Well(size.X, size.Y),
            new RichTextLocalize("Level.Pickaxe streak", Skin.Ivory.Text, 50) { Y = size.Y / 2 - 52, Size = new(540, 70) },
            new Sprite("Sign[Glow]", 250, 250) { Position = new(-240, -56) },
            new Sprite("TotalItemAtlas[Pickaxe]", 144, 144) { Position = new(-240, -56) }, // a tag may hang beside it
            count = new RichText(TextLooks.Gold, 84, $"{stage}") { Name = "Streak", Position = new(-186, -92) },
            .. places.Select((place, i) => Step(place, i, Skin.Grey)),
            .. lights,
            new RulesButton(84) { Name = "Tip", Position = size / 2 - new Vector2(56), Clicked = streak.Explain },
        ];
        // Stages count from 1 and lights from 0: stage 3 lights index 2, and stage 0 none.
        for (var i = 0; i < lights.Length; i++) lights[i].Alpha = i + 1 == stage ? 1 : 0;
        // A stage beyond the row starts from the last step instead of reaching past the array.
        if (stage > streak.Stage) RunBack(Math.Min(stage, lights.Length) - 1);

        ButtonFace Step(Vector2 place, int index, Skin skin) => new(pitch - 8, 120, skin, $"{index + 1}") { Position = place, Radius = 28 };
    }

    void RunBack(int from)
    {
        var run = Tween.Sequence(this).Insert(Fade + 0.1f, lights[from].FadeTo(0, Fade));
        for (var i = from - 1; i >= 0; i--)
        {
            // Each step takes 0.24 s, half to light up and half to fade. From index 2, that light
            // goes out between 0.22 and 0.34 s, index 1 starts at 0.34, and index 0 at 0.58, where
            // the count turns to 1 and the light stays.
            var start = 2 * Fade * (from - i) + 0.1f;
            run.Insert(start, lights[i].FadeTo(1, Fade));
            if (i > 0) run.Insert(start + Fade, lights[i].FadeTo(0, Fade));
            else run.CallAt(start, () => count.Text = "1");
        }
    }
}
