using static Velmora.Game.Art.Outlines;

namespace Velmora.Game.Art;

/// <summary>The backgrounds that players collect: "BG_7" for the whole window, "BGSmall[7]" for lists and rewards.</summary>
static class BackgroundPainters
{
    const int CalendarId = 900001;
    const float SmallWidth = 280, SmallHeight = 360;

    public static void Register()
    {
        for (var i = 0; i < LevelScenes.Count; i++)
        {
            var place = i;
            Add(place + 1, () => LevelScenes.All[place]);
        }
        Add(CalendarId, () => LevelScenes.Calendar);
    }

    /// <summary>Both drawings get the whole scene's canvas; the small picture shows its lower part.</summary>
    public static void Add(int id, Action<SKCanvas> large, Action<SKCanvas> small)
    {
        ScenePictures.Add($"BG_{id}", Stage.CanvasWidth, SceneFrame.Height, canvas =>
        {
            canvas.Translate(-Stage.CanvasWidth / 2, -Stage.CanvasHeight / 2);
            large(canvas);
        });
        ScenePictures.Add($"BGSmall[{id}]", SmallWidth, SmallHeight, canvas =>
        {
            const float scale = SmallWidth / Stage.CanvasWidth, hiddenSky = 330;
            using var clip = canvas.Inside(Around(0, 0, SmallWidth, SmallHeight), 26);
            using var place = canvas.At(-SmallWidth / 2, -SmallHeight / 2 - hiddenSky * scale, scale: scale);
            small(canvas);
        });
    }

    static void Add(int id, Func<SceneFamily> scene)
    {
        Add(id, Draw, Draw);

        void Draw(SKCanvas canvas) => BackgroundArt.Draw(canvas, scene(), seed: id);
    }
}
