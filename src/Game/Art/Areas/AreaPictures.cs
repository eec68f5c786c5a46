using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Art;

/// <summary>
/// The places of the story as tools/places has drawn them: "Area3_Land", the cards "Area3_Before" and "Area3_After", the emblem
/// "Area3_Round", the backgrounds "BG_1003" and "BGSmall[1003]". What stands on the land is in its <see cref="AreaPlan"/>.
/// The levels' backgrounds, "BG_7" and "BGSmall[7]", come from the same workshop.
/// </summary>
static class AreaPictures
{
    public const string Folder = "pictures/Places";

    /// <summary>A story background's id is this and its area.</summary>
    public const int BackgroundIds = 1000;

    /// <summary>So many are won with levels.</summary>
    public const int LevelBackgrounds = 100;

    /// <summary>The id of the one behind the puzzles of the calendar.</summary>
    const int CalendarBackground = 900001;

    public static readonly Vector2 Card = new(832, 540), Emblem = new(430, 430), SmallBackground = new(280, 360), Icon = new(96, 96);

    /// <summary>
    /// A card's width is no whole number of its file's pixels, so their last column is darker: it lies outside the rounded edge.
    /// </summary>
    const float HalfDrawnColumn = 0.75f;

    /// <summary>Of somebody who looks on, from the middle of their feet, y down.</summary>
    public static readonly SKRect Person = new(-100, -230, 100, 30);

    /// <summary>At the end of the beanstalk, from the middle of its foot, y down.</summary>
    public static readonly SKRect SkyCastle = new(-270, -660, 270, 40);

    /// <summary>Somebody in a place's light. They breathe all the time, and colouring them anew in each frame would cost more than that.</summary>
    public static string PersonKey(string name, SKColor light)
    {
        var key = $"Person_{name}_{light}";
        if (!Pictures.Has(key)) Pictures.Add(key, Person.Width, Person.Height, Paint);
        return key;

        void Paint(SKCanvas canvas)
        {
            using var lit = light == SKColors.White ? null : SKColorFilter.CreateBlendMode(light, SKBlendMode.Modulate);
            Draw(canvas, $"Person_{name}", Around(0, 0, Person.Width, Person.Height), lit);
        }
    }

    public static void Register()
    {
        var land = new Vector2(Stage.CanvasWidth, SceneFrame.Height);
        for (var id = 1; id <= AreaPlan.Count; id++)
        {
            var area = $"Area{id}";
            Add($"{area}_Land", land);
            Add($"{area}_Before", Card, radius: 24);
            Add($"{area}_After", Card, radius: 24);
            AddBackground(BackgroundIds + id, $"{area}_Background");
            Pictures.Add($"{area}_Round", 544, 544, canvas => Ring(canvas, $"{area}_Round"));
        }
        Add("Area_Next", Card, radius: 24);
        for (var id = 1; id <= LevelBackgrounds; id++) AddBackground(id, $"Background{id}");
        AddBackground(CalendarBackground, "BackgroundCalendar");

        void AddBackground(int id, string file)
        {
            Pictures.Add($"BG_{id}", land.X, land.Y, canvas =>
            {
                var box = Around(0, 0, land.X, land.Y);
                if (!Draw(canvas, file, box)) Draw(canvas, $"{file}Small", box); // better than the dark
            });
            Add($"BGSmall[{id}]", SmallBackground, $"{file}Small", radius: 26);
        }
    }

    /// <summary>A picture by the name of its file, or by another key.</summary>
    public static void Add(string key, Vector2 size, string? file = null, float radius = 0) => Pictures.Add(key, size.X, size.Y, canvas =>
    {
        var box = Around(0, 0, size.X, size.Y);
        using var clip = radius > 0 ? canvas.Inside(box, radius) : null;
        if (radius > 0) box.Right += HalfDrawnColumn;
        Draw(canvas, file ?? key, box);
    });

    /// <summary>What the place is known for, in a golden ring.</summary>
    static void Ring(SKCanvas canvas, string file)
    {
        const float radius = 213;
        canvas.Oval(0, 14, 245, 245, Shadow.WithAlpha(110), blur: 14);
        canvas.Disc(0, 7, 248, Skin.Yellow.Rim);
        canvas.Disc(0, 0, 243, Skin.Yellow.Top, Skin.Yellow.Bottom);
        canvas.Disc(0, 0, radius + 7, Skin.Yellow.Rim);
        using var clip = canvas.Inside(Around(0, 0, radius * 2, radius * 2), radius);
        Draw(canvas, file, Around(0, 0, Emblem.X, Emblem.Y));
    }

    /// <summary>False when it is missing or damaged.</summary>
    public static bool Draw(SKCanvas canvas, string name, SKRect box, SKColorFilter? filter = null)
    {
        var file = FileOf(name);
        using var smooth = new SKPaint { IsAntialias = true, ColorFilter = filter };
        if (PictureFiles.Current.Draw(canvas, file, box, smooth)) return true;
        if (!Stage.Current.Assets.Has(file)) Stage.Current.ReportMissing("picture file", file); // a damaged one is named already
        return false;
    }

    public static string FileOf(string name) => $"{Folder}/{name}.webp";
}
