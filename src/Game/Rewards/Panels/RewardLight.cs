/*
 * Builds two decorative nodes out of child sprites, particles and text; the light is switched on
 * and off by fades that end in a change of Active, while its rays turn on each update.
 */
namespace Velmora.Game.Rewards;

/// <summary>The light behind a prize: a warm glow, rays that turn, sparks that drift up.</summary>
public sealed class RewardLight : Node
{
    const float DegreesASecond = 9;

    readonly Sprite rays;

    public RewardLight() => Children =
    [
        rays = new Sprite("Reward[Rays]", Stage.CanvasWidth, Stage.CanvasWidth),
        new ParticleEffect(RewardEffects.Drift),
    ];

    public void Show(float seconds)
    {
        // Stops a fade-out still under way, whose completion would otherwise switch the light off
        // again after it was shown.
        this.KillTweens();
        (Active, Alpha) = (true, 0);
        this.FadeTo(1, seconds);
    }

    public void Hide(float seconds)
    {
        this.KillTweens();
        // Zero or less hides at once; otherwise the node stays active until the fade ends.
        if (seconds <= 0) Active = false;
        else this.FadeTo(0, seconds).OnComplete(() => Active = false);
    }

    protected override void OnUpdate() => rays.Rotation -= DegreesASecond * Stage.Current.Clock.DeltaTime;
}

/// <summary>Golden words over a flourish of gold thread.</summary>
public sealed class RewardTitle : Node
{
    readonly RichTextLocalize words;

    public RewardTitle() => Children =
    [
        new Sprite("Reward[Flourish]") { Y = -92 },
        words = new RichTextLocalize("Common.Congratulations!", TextLooks.Gold, 112) { Size = new(940, 150), Wrap = false },
    ];

    public string Term { get => words.Term; set => words.Term = value; }
}
