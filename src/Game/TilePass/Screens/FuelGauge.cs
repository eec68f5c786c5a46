/*
 * Shows a stage's fuel as a bar with the stage number at its end. Show sets the bar at once, while
 * Fill is a coroutine that replays the gain stage by stage, calling Show before it animates. Both
 * take the amounts from SeasonPass.FuelIn, which limits fuel to what the stage can hold.
 */
using System.Collections;

namespace Velmora.Game.TilePass;

/// <summary>How much fuel the next stage has, and its number.</summary>
public sealed class FuelGauge : DelayButton
{
    const float SecondsAFill = 0.5f;

    readonly SimpleSlider slider;
    readonly RichText number;
    readonly Puppet flashes;

    public FuelGauge()
    {
        Size = new(640, 110);
        Children =
        [
            slider = new SimpleSlider(520, 70, Skin.Yellow),
            Drum = new Sprite("TotalItemAtlas[TilePassTarget]", 124, 124) { X = -270 },
            flashes = new Puppet
            {
                KeepsSides = false, // the stage's number stands at the end of the bar, whichever that is
                Motions = new Dictionary<string, Motion>
                {
                    ["active"] = new Motion(0.4f).Fade("bar", (0, 0.9f), (0.4f, 0)).Fade("rays", (0, 1), (0.4f, 0))
                        .Grow("rays", (0, 0.5f), (0.4f, 1.5f)).Grow("level", (0, 1), (0.1f, 1.25f), (0.3f, 1)),
                },
                Children =
                [
                    new Shape(440, 60, SKColors.White) { Name = "bar", Radius = 30 },
                    new Sprite("Sign[Rays]", 300, 300) { Name = "rays", X = 270 },
                    new Sprite("TilePass[Milestone]") { Name = "level", X = 270, Children = [number = new RichText(Skin.Yellow.Text, 56)] },
                ],
            },
        ];
        // Rests on the motion's last frame, where the bar and rays have faded out and the number
        // stands at full size.
        flashes.ShowEnd("active");
    }

    /// <summary>Where fuel lands.</summary>
    public Sprite Drum { get; }

    static int LastStage => SeasonPass.Stages.Count - 1;

    public void Show(int stage, int fuel)
    {
        // Without stages LastStage is -1, and there is nothing to index.
        if (LastStage < 0) return;
        // Past the end of the ladder the gauge stays on the last stage.
        stage = Math.Min(stage, LastStage);
        slider.OnReset();
        number.Text = $"{stage}";
        slider.TotalNum = SeasonPass.Stages[stage].TargetNum;
        slider.CurrentNum = SeasonPass.FuelIn(stage, fuel);
    }

    /// <summary>Fills stage after stage, from what the player saw last to what they have now.</summary>
    public IEnumerator Fill(int firstStage, int seenFuel, int fuel)
    {
        // With stages of 10 and 20, 5 fuel seen and 30 owned, the first bar goes from 5 to 10 and
        // the second from 0 to 20, each followed by a flash.
        for (var stage = firstStage; stage <= LastStage; stage++)
        {
            Show(stage, seenFuel);
            // A stage that needs no fuel counts as full, which also avoids a division by zero.
            var share = slider.TotalNum > 0 ? SeasonPass.FuelIn(stage, fuel) / slider.TotalNum : 1;
            yield return slider.DOValue(share, MathF.Abs(share - slider.Value) * SecondsAFill);
            // A bar that stays short of full ends the run, without sound or flash.
            if (share < 1) yield break;
            GameManager.Sound.PlayAudio("SFX_Goldenpass_ActiveReward");
            flashes.Play("active");
        }
    }
}
