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

    /// <summary>
    /// A thin rim in plum shades of their own colours sets them off from any ground. Shadows and glows are too faint to have one.
    /// </summary>
    static SKImageFilter Rim
    {
        get
        {
            using var shade = SKColorFilter.CreateColorMatrix([0.5f, 0, 0, 0, 0, 0, 0.25f, 0, 0, 0, 0, 0, 0.5f, 0, 0, 0, 0, 0, 4, -3]);
            using var edge = SKColorFilter.CreateColorMatrix([1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 4, 0]);
            var grown = SKImageFilter.CreateBlur(1.1f, 1.1f, SKImageFilter.CreateColorFilter(shade));
            return SKImageFilter.CreateMerge(SKImageFilter.CreateColorFilter(edge, grown), null);
        }
    }

    /// <summary>By the names of the pictures that speak in the dialogues.</summary>
    public static IReadOnlyCollection<string> Names => Figures.Keys;

    public static void Person(this SKCanvas canvas, string name, float x, float y)
    {
        using var place = canvas.At(x, y);
        using var rim = new SKPaint { ImageFilter = Rim };
        canvas.SaveLayer(rim);
        Figures[name](canvas);
        canvas.Restore();
    }
}
