using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Decoration;

/// <summary>
/// What the story adds to the areas' own pictures: people, what they look over, adornments, and a background for each place.
/// </summary>
static class DecorationPainters
{
    const float PersonSize = 168, CoverWidth = 180, CoverHeight = 80, ChapterWidth = 832, ChapterHeight = 540;

    public static string FestiveKey(int area) => $"Area{area}_Festive";

    public static string CoverKey(int area) => $"Area{area}_Cover";

    public static string PersonKey(string picture)
    {
        var key = $"Person_{picture}";
        if (!Pictures.Has(key))
            Pictures.Add(key, PersonSize, PersonSize, canvas => canvas.Thing(picture, 0, 0, PersonSize, shadow: 4), margin: 12);
        return key;
    }

    public static void Register()
    {
        foreach (var thing in StoryObjects.Names) // on the buttons that restore them
            Pictures.Add($"Decoration[{thing}]", 120, 120, canvas => canvas.Thing(thing, 0, 0, 114, shadow: 4), margin: 10);
        Pictures.Add("Decoration[Broom]", 420, 420, canvas => canvas.Thing("broom", 0, 0, 410, shadow: 12), margin: 30);
        Pictures.Add("Decoration[Chest]", 150, 150, canvas => canvas.Chest(0, 0, 146, Skin.Pink), margin: 16);
        Pictures.Add("Decoration[Hoop]", 760, 760, canvas => canvas.Hoop(radius: 350), margin: 70);
        for (var number = 1; number <= AreaPlan.Count; number++)
        {
            var id = number;
            Pictures.Add(CoverKey(id), CoverWidth, CoverHeight, canvas => Cover(canvas, StoryAreas.All[id - 1].Family), margin: 40);
            Pictures.Add(FestiveKey(id), Stage.CanvasWidth, Stage.CanvasHeight, canvas =>
            {
                canvas.Translate(-Stage.CanvasWidth / 2, -Stage.CanvasHeight / 2);
                canvas.Festive(StoryAreas.All[id - 1]);
            });
            ScenePictures.Add($"Area{id}_Before", ChapterWidth, ChapterHeight, canvas => Chapter(canvas, id, isAwake: false));
            ScenePictures.Add($"Area{id}_After", ChapterWidth, ChapterHeight, canvas => Chapter(canvas, id, isAwake: true));
            BackgroundPainters.Add(
                ThemeRules.StoryIds + id, canvas => Background(canvas, id), small: canvas => Whole(canvas, id, isAwake: true));
        }
    }

    static void Whole(SKCanvas canvas, int id, bool isAwake)
    {
        var plan = AreaPlan.Of(id);
        plan.DrawLand(canvas);
        if (isAwake) canvas.Festive(StoryAreas.All[id - 1]);
        foreach (var piece in plan.Pieces) piece.Draw(canvas, wornOut: !isAwake && piece.PositionId > 0);
    }

    /// <summary>The middle of the place, where its largest things stand.</summary>
    static void Chapter(SKCanvas canvas, int id, bool isAwake)
    {
        const float scale = ChapterWidth / Stage.CanvasWidth, hiddenSky = 510;
        using var clip = canvas.Inside(Around(0, 0, ChapterWidth, ChapterHeight), 24);
        using var place = canvas.At(-ChapterWidth / 2, -ChapterHeight / 2 - hiddenSky * scale, scale: scale);
        Whole(canvas, id, isAwake);
    }

    /// <summary>The place has sunk to the foot of the picture, and haze lies where the board does.</summary>
    static void Background(SKCanvas canvas, int id)
    {
        const float sunk = 230;
        var haze = StoryAreas.All[id - 1].Family.Haze;
        using (var soft = new SKPaint { ImageFilter = SKImageFilter.CreateBlur(2, 2, SKShaderTileMode.Clamp) })
        {
            AreaPlan.Of(id).DrawLand(canvas); // for the top, which the sunk picture leaves free
            canvas.SaveLayer(soft);
            canvas.Translate(0, sunk);
            Whole(canvas, id, isAwake: true);
            canvas.Restore();
        }
        var veil = haze.WithAlpha(105);
        canvas.Box(new(0, -100, 1080, 1560), 0, veil.Clear(), veil, veil, veil, veil, veil.Clear());
    }

    static void Cover(SKCanvas canvas, SceneFamily family)
    {
        const float foot = 30;
        if (family.IsRoom)
        {
            canvas.Table(0, foot, CoverWidth, 56, family.Accent);
            return;
        }
        canvas.Oval(0, foot, 96, 14, Shadow.WithAlpha(80), blur: 7);
        if (family.HasGrass)
        {
            foreach (var x in new[] { -52, 52, 0 }) canvas.Bush(x, foot + (x == 0 ? 6 : 0), 92, family.Leaves, family.Accent);
            return;
        }
        for (var i = -2; i <= 2; i++)
        {
            var board = Around(i * 35, foot - 32 + Math.Abs(i) * 2, 35, 68 - Math.Abs(i) * 4);
            canvas.Box(board, 11, Hex("7A4322"));
            canvas.Box(board.Inset(3), 8, Colors("F7CF96 D08C48"));
        }
        canvas.Box(Around(0, foot - 26, 184, 15), 7, family.Accent.Lighter(0.3f), family.Accent.Darker(0.15f));
    }
}
