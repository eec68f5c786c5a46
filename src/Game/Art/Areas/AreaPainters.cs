using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Art;

/// <summary>
/// The story areas as pictures: "Area3_Land", and the small ones of a whole area, "Area3_Before", "Area3_After" and the round
/// "Area3_Round". What stands on the land is in its <see cref="AreaPlan"/>.
/// </summary>
static class AreaPainters
{
    const float PreviewWidth = 540, PreviewHeight = 720;

    public static void Register()
    {
        for (var number = 1; number <= AreaPlan.Count; number++)
        {
            var id = number;
            ScenePictures.Add($"Area{id}_Land", Stage.CanvasWidth, SceneFrame.Height, canvas =>
            {
                canvas.Translate(-Stage.CanvasWidth / 2, -Stage.CanvasHeight / 2);
                AreaPlan.Of(id).DrawLand(canvas);
            });
            ScenePictures.Add($"Area{id}_Before", PreviewWidth, PreviewHeight, canvas => Preview(canvas, id, wornOut: true));
            ScenePictures.Add($"Area{id}_After", PreviewWidth, PreviewHeight, canvas => Preview(canvas, id, wornOut: false));
            ScenePictures.Add($"Area{id}_Round", 320, 320, canvas => Emblem(canvas, id));
        }
    }

    /// <summary>From the far ridge down to the front; the empty sky is left out.</summary>
    static void Preview(SKCanvas canvas, int id, bool wornOut)
    {
        const float scale = PreviewWidth / Stage.CanvasWidth, hiddenSky = 290;
        using var place = canvas.At(-PreviewWidth / 2, -PreviewHeight / 2 - hiddenSky * scale, scale: scale);
        AreaPlan.Of(id).Draw(canvas, _ => wornOut);
    }

    /// <summary>What the area is known for, before its horizon.</summary>
    static void Emblem(SKCanvas canvas, int id)
    {
        const float radius = 125;
        canvas.Oval(0, 8, 144, 144, Shadow.WithAlpha(110), blur: 8);
        canvas.Disc(0, 4, 146, Skin.Yellow.Rim);
        canvas.Disc(0, 0, 143, Skin.Yellow.Top, Skin.Yellow.Bottom);
        canvas.Disc(0, 0, radius + 4, Skin.Yellow.Rim);
        using var clip = canvas.Inside(Outlines.Around(0, 0, radius * 2, radius * 2), radius);
        using (canvas.At(-250, -310, scale: 0.46f)) AreaPlan.Of(id).DrawLand(canvas);
        canvas.Stand(StoryAreas.All[id - 1].Emblem, 0, 92, 196);
    }
}
