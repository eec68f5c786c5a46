namespace Velmora.Places;

static class WoodlandArt
{
    /// <summary>
    /// Land under the crowns of trees. They fill its outline from the far end to the near one, where they are the larger, and neighbours
    /// have like colours.
    /// </summary>
    public static void Woodland(this SKCanvas canvas, SKPath land, float farSize, float nearSize, params SKColor[] colors)
    {
        var (box, random) = (land.Bounds, new Random((int)land.Bounds.Width));
        for (var y = box.Top; y < box.Bottom;)
        {
            var size = float.Lerp(farSize, nearSize, (y - box.Top) / box.Height);
            for (var x = box.Left + size * random.NextSingle(); x < box.Right; x += size * random.Between(0.6f, 1.05f))
            {
                if (!land.Contains(x, y)) continue;
                var half = size * random.Between(0.5f, 0.72f);
                var patch = 0.5f + 0.3f * MathF.Sin(x / size / 3 + y / 70) + 0.25f * MathF.Sin(y / size - x / 110) + random.Between(-0.2f, 0.2f);
                var color = colors[(int)Math.Clamp(patch * colors.Length, 0, colors.Length - 1)];
                canvas.Crown(x, y - half * 0.4f, half, half * 1.1f, color, 15);
            }
            y += size * 0.44f;
        }
    }
}
