using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Art;

/// <summary>
/// The story areas as pictures: "Area3_Land", and the emblem "Area3_Round". What stands on the land is in its <see cref="AreaPlan"/>.
/// </summary>
static class AreaPainters
{
    const float EmblemSize = 544;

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
            ScenePictures.Add($"Area{id}_Round", EmblemSize, EmblemSize, canvas => Emblem(canvas, id));
        }
    }

    /// <summary>What the area is known for, before its horizon.</summary>
    static void Emblem(SKCanvas canvas, int id)
    {
        const float radius = 125;
        canvas.Scale(EmblemSize / 320);
        canvas.Oval(0, 8, 144, 144, Shadow.WithAlpha(110), blur: 8);
        canvas.Disc(0, 4, 146, Skin.Yellow.Rim);
        canvas.Disc(0, 0, 143, Skin.Yellow.Top, Skin.Yellow.Bottom);
        canvas.Disc(0, 0, radius + 4, Skin.Yellow.Rim);
        using var clip = canvas.Inside(Outlines.Around(0, 0, radius * 2, radius * 2), radius);
        using (canvas.At(-250, -310, scale: 0.46f)) AreaPlan.Of(id).DrawLand(canvas);
        canvas.Stand(StoryAreas.All[id - 1].Emblem, 0, 92, 196);
    }
}
