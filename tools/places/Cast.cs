namespace Velmora.Places;

/// <summary>The people and animals who look on in the places, whole, with their feet on the ground.</summary>
static class Cast
{
    static readonly Dictionary<string, Action<SKCanvas>> Figures = new()
    {
        ["woman-mage-medium-light"] = Friends.Orla,
        ["man-farmer-medium"] = Friends.Bruno,
        ["woman-mechanic-medium-dark"] = Friends.Zuri,
        ["woman-pilot-medium"] = Friends.Noor,
        ["raccoon"] = Creatures.Jasper,
        ["chicken"] = Creatures.Agatha,
        ["dragon-face"] = Creatures.Tilda,
        ["owl"] = Creatures.Uma,
        ["man-cook-light"] = Guests.Hugo,
        ["old-woman-light"] = Guests.Hana,
        ["woman-with-headscarf-medium"] = Guests.Leila,
        ["woman-health-worker-medium"] = Guests.Ines,
        ["man-singer-medium-dark"] = Guests.Ravi,
        ["old-woman-medium"] = Guests.Rosa,
    };

    /// <summary>By the names of the pictures that speak in the dialogues.</summary>
    public static IReadOnlyCollection<string> Names => Figures.Keys;

    public static void Person(this SKCanvas canvas, string name, float x, float y)
    {
        using var place = canvas.At(x, y);
        Figures[name](canvas);
    }
}
