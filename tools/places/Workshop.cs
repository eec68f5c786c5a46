/*
 * Renders pictures into the content folder and keeps the table of place parts in step with them.
 * Make is the full run: people first, then the chosen places in parallel, then the views for other
 * screens, and last the table, in which only the rows of those places are replaced. MakePrices
 * rewrites button positions in the existing table without drawing. Each of these steps works under
 * a StageDriver from OpenContent.
 */
using System.Collections.Concurrent;
using static Velmora.Game.Art.Outlines;

namespace Velmora.Places;

/// <summary>Makes the files of many places, and the table that tells the game where everything lies.</summary>
static class Workshop
{
    /// <summary>
    /// The number of places drawn at the same time; each has a driver of its own.
    /// </summary>
    const int Cores = 4;

    /// <summary>As large as the dialogues, the kitchens' counters and the cards show them.</summary>
    const float SpeakerWidth = 640, DinerWidth = 300, FigureWidth = 384;

    /// <summary>
    /// The caller owns the driver and must dispose it, after its last drawing.
    /// </summary>
    public static StageDriver OpenContent()
    {
        var driver = new StageDriver(new StageOptions { Content = Assets.FindContent(), Data = "" });
        GameManager.DataTable.CreateDataTable<DTIdleDialogue>().ReadNow();
        GameManager.DataTable.CreateDataTable<DTDecorateItem>().ReadNow();
        return driver;
    }

    public static void Make(int[] numbers)
    {
        var content = Assets.FindContent();
        var folder = Directory.CreateDirectory(Path.Combine(content, AreaPictures.Folder)).FullName;
        MakePeople(); // first: they and their ships are in some places
        // Several workers write here at once. The keys later tell which areas' old rows must go.
        ConcurrentDictionary<int, IReadOnlyList<string>> made = [];
        Parallel.ForEach(numbers, new() { MaxDegreeOfParallelism = Cores }, number =>
        {
            using var driver = OpenContent();
            // The start is taken before any picture is written, so files of this area that are
            // older are leftovers of an earlier run. They go only after Make has succeeded. The
            // underscore in the pattern keeps Area1_ from matching Area12_.
            var (maker, start) = (new PlaceMaker(number, folder), DateTime.UtcNow);
            made[number] = maker.Make();
            foreach (var old in Directory.GetFiles(folder, $"Area{number}_*").Where(file => File.GetLastWriteTimeUtc(file) < start)) File.Delete(old);
            Console.WriteLine($"{number}: {maker.Bytes / 1000} kB");
        });
        MakeViews(folder);

        var table = Path.Combine(content, RowTables.FileOf(AreaPlan.Table));
        // The whole table is in memory before it is written again below. Rows of areas that
        // weren't made now are kept, and a missing table counts as empty.
        var others = (File.Exists(table) ? File.ReadAllLines(table) : []).Where(row => !made.ContainsKey(AreaOf(row)));
        File.WriteAllLines(table, others.Concat(made.Values.SelectMany(rows => rows)).OrderBy(IdOf));
        Console.WriteLine($"{new DirectoryInfo(folder).GetFiles().Sum(file => file.Length) / 1_000_000.0:0.0} MB");
    }

    /// <summary>Lays out the price buttons anew, in the table only: no picture shows them.</summary>
    public static void MakePrices()
    {
        const int idColumn = 1, kindColumn = 3, numberColumn = 4, buttonColumn = 6;
        using var driver = OpenContent();
        var table = Path.Combine(Assets.FindContent(), RowTables.FileOf(AreaPlan.Table));
        // Finds the buttons of all places beforehand, by area number, so that each row needs only
        // a lookup.
        var buttons = Enumerable.Range(1, StoryPlaces.Count).ToDictionary(area => area, ButtonPlaces.Find);
        File.WriteAllLines(table, File.ReadAllLines(table).Select(Moved));

        string Moved(string row)
        {
            // Only object rows change. The id divided by the ids of an area gives the area, the
            // number cell picks the button in it, and its X and Y go into columns 6 and 7.
            var cells = row.Split('\t');
            if (cells[kindColumn] != $"{PlacePartKind.Object}") return row;
            var button = buttons[int.Parse(cells[idColumn]) / DRPlacePart.IdsOfAnArea][int.Parse(cells[numberColumn])];
            (cells[buttonColumn], cells[buttonColumn + 1]) = (PlaceMaker.Cell(button.X), PlaceMaker.Cell(button.Y));
            return string.Join('\t', cells);
        }
    }

    /// <summary>
    /// Portraits and figures are drawn under the driver opened here, since their helpers open none.
    /// </summary>
    public static void MakePeople()
    {
        var folder = Path.Combine(Assets.FindContent(), AreaPictures.Folder);
        using var driver = OpenContent();
        foreach (var name in Cast.Onlookers.Keys)
        {
            using var person = Picture.Draw(AreaPictures.Person, canvas => canvas.Person(name, 0, 0));
            person.Save(Path.Combine(folder, $"Person_{name}.webp"), quality: 86);
        }

        // Speakers, moods, diners and greeters all end up in the People folder, so a name used
        // twice would overwrite the earlier picture. Each name in Moods must also be a speaker.
        foreach (var (name, bust) in Cast.Speakers) MakePortrait(name, bust, SpeakerWidth);
        foreach (var (name, mood) in Cast.Moods)
            Faces.InMood(mood, () => MakePortrait($"{name}{mood}", Cast.Speakers[name], SpeakerWidth));
        foreach (var (name, bust) in Cast.Diners) MakePortrait(name, bust, DinerWidth);
        MakeFigures(Cast.Greeters, "People", SpeakerWidth);
        MakeFigures(Cast.Collected, "Figures", FigureWidth);
    }

    static void MakeFigures(Dictionary<string, Cast.Figure> figures, string folder, float width)
    {
        foreach (var (name, figure) in figures)
        {
            using var whole = Picture.Draw(Square(width), canvas => canvas.Whole(figure, width));
            whole.Save(Path.Combine(Assets.FindContent(), "pictures", folder, $"{name}.webp"), quality: 84);
        }
    }

    static void MakePortrait(string name, Cast.Bust bust, float width)
    {
        using var portrait = Picture.Draw(Square(width), canvas => canvas.Portrait(bust, width));
        portrait.Save(Path.Combine(Assets.FindContent(), "pictures/People", $"{name}.webp"), quality: 84);
    }

    static SKRect Square(float width) => Around(0, 0, width, width);

    /// <summary>What other screens show of the story's land.</summary>
    static void MakeViews(string folder)
    {
        using var driver = OpenContent();
        var card = SKRect.Create(AreaPictures.Card.X, AreaPictures.Card.Y);
        using (var next = Picture.Draw(card, NextPlace.Draw, SKColors.Black)) next.Save(Path.Combine(folder, "Area_Next.webp"), quality: 84);
        using var castle = Picture.Draw(AreaPictures.SkyCastle, canvas =>
        {
            canvas.Scale(1.3f);
            canvas.HarbourCastle(0, 0, isWorn: false);
        });
        castle.Save(Path.Combine(folder, "SkyCastle.webp"), quality: 84);
    }

    /// <summary>
    /// Whole-number division: all ids from one multiple of IdsOfAnArea up to the next belong to the
    /// same area.
    /// </summary>
    static int AreaOf(string row) => IdOf(row) / DRPlacePart.IdsOfAnArea;

    static int IdOf(string row) => int.Parse(row.Split('\t')[1]);
}
