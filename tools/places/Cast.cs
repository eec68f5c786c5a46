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

    /// <summary>A thin rim in darker shades of their own colours sets them off from any ground. Shadows and glows have none.</summary>
    static SKImageFilter Rim
    {
        get
        {
            var dark = Colors(0.5f, alpha: 4, less: 3);
            var wide = SKImageFilter.CreateBlur(1.1f, 1.1f, SKImageFilter.CreateColorFilter(dark));
            return SKImageFilter.CreateMerge(SKImageFilter.CreateColorFilter(Colors(1, alpha: 4, less: 0), wide), null);
        }
    }

    static SKColorFilter Colors(float light, float alpha, float less) => SKColorFilter.CreateColorMatrix(
        [light, 0, 0, 0, 0, 0, light * light, 0, 0, 0, 0, 0, light, 0, 0, 0, 0, 0, alpha, -less]);

    /// <summary>By the names of the pictures that speak in the dialogues.</summary>
    public static IReadOnlyCollection<string> Names => Figures.Keys;

    public static void Person(this SKCanvas canvas, string name, float x, float y)
    {
        using var place = canvas.At(x, y);
        using var paint = new SKPaint { ImageFilter = Rim };
        canvas.SaveLayer(paint);
        Figures[name](canvas);
        canvas.Restore();
    }
}
