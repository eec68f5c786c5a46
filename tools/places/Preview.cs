/*
 * Renders places and people to PNG files for checking by eye. Draw makes five pictures of one
 * place, which differ in the ids that count as restored, and hands them through Whole to Scenery.
 * DrawCast lays people out on sheets through DrawAll. Both end in Save, which overwrites files of
 * the same name. Program opens the game's content before it calls either.
 */
using Velmora.Game.Decoration;

namespace Velmora.Places;

/// <summary>A place as the player will see it, for the eyes of who draws it.</summary>
static class Preview
{
    const string Folder = "out/places";

    /// <summary>Awake, worn, festive and half restored, and once with all of its land.</summary>
    public static void Draw(int number)
    {
        Directory.CreateDirectory(Folder);
        var place = StoryPlaces.Of(number);
        Save($"{number}-awake", canvas => Whole(canvas, place, number, _ => true));
        Save($"{number}-worn", canvas => Whole(canvas, place, number, _ => false));
        Save($"{number}-festive", canvas => Whole(canvas, place, number, _ => true, isFestive: true));
        // Odd ids are restored and even ones worn, so both states can be compared in one picture.
        Save($"{number}-half", canvas =>
        {
            Whole(canvas, place, number, id => id % 2 == 1);
            MapRoom(canvas);
        });
        Save($"{number}-tall", canvas =>
        {
            // Moves the upper end of the land to the picture's edge; the other pictures start at y
            // 0.
            canvas.Translate(0, -SceneFrame.Top);
            Whole(canvas, place, number, _ => true);
        }, SceneFrame.Height);
    }

    /// <summary>Everybody who looks on at double size, the portraits of who speaks and who eats, and whom the cards show.</summary>
    public static void DrawCast()
    {
        Directory.CreateDirectory(Folder);
        DrawAll("cast", Cast.Onlookers.Keys, new(380, 490), (canvas, name) =>
        {
            canvas.Scale(2);
            canvas.Person(name, 0, 102);
        });
        DrawAll("portraits", [.. Cast.Speakers.Values, .. Cast.Diners.Values], new(400, 400), (canvas, bust) => canvas.Portrait(bust, 380));
        DrawAll("collected", [.. Cast.Greeters.Values, .. Cast.Collected.Values], new(400, 400), (canvas, figure) => canvas.Whole(figure, 390));
        DrawAll("moods", [.. Cast.Moods], new(300, 300), (canvas, face) =>
            Faces.InMood(face.Mood, () => canvas.Portrait(Cast.Speakers[face.Name], 290)));
    }

    static void DrawAll<T>(string sheet, IReadOnlyCollection<T> people, SKSizeI size, Action<SKCanvas, T> draw)
    {
        const int inRow = 8;
        // Rounds the rows up: nine people need (9 + 7) / 8 = 2.
        using var surface = SKSurface.Create(new SKImageInfo(inRow * size.Width, (people.Count + inRow - 1) / inRow * size.Height));
        surface.Canvas.Clear(new(0xFF9CCB7E));
        foreach (var (i, person) in people.Index())
        {
            // Puts the origin in the middle of the cell: person 9 on cells of 400 stands at 600,
            // 600. It ends with each round, which also undoes a scale set by draw.
            using var place = surface.Canvas.At((i % inRow + 0.5f) * size.Width, (i / inRow + 0.5f) * size.Height);
            draw(surface.Canvas, person);
        }
        Save(sheet, surface);
    }

    static void Whole(SKCanvas canvas, Place place, int number, Func<int, bool> isRestored, bool isFestive = false)
    {
        canvas.Everything(place, isRestored, isFestive);
        canvas.People(place, number);
    }

    /// <summary>What the map's bars and buttons leave free.</summary>
    static void MapRoom(SKCanvas canvas)
    {
        var room = ScenePlaces.MapRoom;
        using var line = new SKPaint { Style = SKPaintStyle.Stroke, StrokeWidth = 4, Color = SKColors.White.WithAlpha(150) };
        // The room is measured from the middle of the screen with y upwards, so y is turned around
        // and Bottom, the larger value, becomes the upper edge.
        canvas.DrawRect(new(540 + room.Left, 960 - room.Bottom, 540 + room.Right, 960 - room.Top), line);
    }

    static void Save(string name, Action<SKCanvas> draw, float height = Stage.CanvasHeight)
    {
        using var surface = SKSurface.Create(new SKImageInfo((int)Stage.CanvasWidth, (int)height));
        draw(surface.Canvas);
        Save(name, surface);
    }

    static void Save(string name, SKSurface surface)
    {
        using var image = surface.Snapshot();
        using var data = image.Encode(SKEncodedImageFormat.Png, 100);
        File.WriteAllBytes($"{Folder}/{name}.png", data.ToArray());
    }
}
