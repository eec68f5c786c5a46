/*
 * Builds one plate for each entry of the multiplier table and highlights the one whose index
 * equals the win streak. Each enable lights the current streak, while PersonRankLosePanel calls
 * Light itself to walk the light back.
 */
namespace Velmora.Game.League;

/// <summary>The five plates of the streak. The lit one is what the next win brings.</summary>
public sealed class PersonRankDoublePanelManager : Node
{
    readonly ButtonFace[] plates;

    public PersonRankDoublePanelManager(float pitch = 150)
    {
        // Index 2 stands at X 0: at pitch 150 the plates lie at -300, -150, 0, 150 and 300.
        plates = [.. PersonRankModel.MultipleNum.Select((multiple, i) =>
            new ButtonFace(pitch - 10, pitch * 0.66f, Skin.Violet, $"x{multiple}")
            {
                X = (i - 2) * pitch, Radius = 28, FontSize = pitch * 0.36f,
            })];
        Children = plates;
    }

    public void Light(int streak)
    {
        foreach (var (i, plate) in plates.Index())
        {
            plate.Skin = i == streak ? Skin.Green : Skin.Violet;
            // Light may come again before 0.15 seconds are over, and two scale tweens would then
            // pull at one plate.
            plate.KillTweens();
            plate.ScaleTo(i == streak ? 1.16f : 0.94f, 0.15f).SetEase(Ease.OutBack);
        }
        plates[streak].SiblingIndex = int.MaxValue;
    }

    public void LightCurrent() => Light(PersonRankModel.Instance.ContinuousWinTime);

    protected override void OnEnable() => LightCurrent();
}
