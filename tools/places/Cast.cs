namespace Velmora.Places;

/// <summary>The people and animals who look on in the places, whole, with their feet on the ground.</summary>
static class Cast
{
    /// <summary>How much room a figure takes, from the middle of its feet.</summary>
    public static readonly SKRect Box = new(-85, -215, 85, 15);

    public static void Person(this SKCanvas canvas, string name, float x, float y) => canvas.Thing(name, x, y - 84, 168, shadow: 4);
}
