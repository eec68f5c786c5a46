/*
 * Paints a whole scene from back to front: a room or a landscape, then sun rays, haze, side
 * pictures, particles and a dark rim. The order matters, as the haze pales what is already there
 * and leaves the pictures at the front in full colour.
 */
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Art;

/// <summary>A landscape for behind the board: calm in the middle, pictures only at the sides.</summary>
static class BackgroundArt
{
    const float Horizon = 890, Ground = 1290;

    public static void Draw(SKCanvas canvas, SceneFamily family, int seed)
    {
        var random = new Random(seed);
        if (family.IsRoom) RoomWithFurniture(canvas, family);
        else canvas.DrawBackdrop(family, Horizon, Ground, seed);

        if (family.Air.HasFlag(SceneAir.Sun)) canvas.Rays(540, SceneFrame.Top - 60, 1760, 16, White.WithAlpha(70));
        var veil = family.Haze.WithAlpha(95); // keeps the tiles readable
        canvas.Box(new(0, 130, 1080, 1300), 0, veil.Clear(), veil, veil, veil.Clear());
        SidePictures(canvas, family);
        canvas.DrawAirParticles(family, random);
        Vignette(canvas);
    }

    /// <summary>
    /// Needs four entries in Near: the first two stand large at the edges, the last two small and
    /// further in.
    /// </summary>
    static void SidePictures(SKCanvas canvas, SceneFamily family)
    {
        SKColor? grass = family.HasGrass ? family.Ground[0] : null;
        canvas.Stand(family.Near[0], 50, 1450, 400, grass);
        canvas.Stand(family.Near[1], 1040, 1415, 350, grass, mirrored: true);
        if (family.HasGrass)
        {
            canvas.Bush(60, 1530, 190, family.Leaves, family.Petals[0]);
            canvas.Bush(1030, 1500, 170, family.Leaves, family.Petals[2]);
        }
        canvas.Stand(family.Near[2], 205, 1510, 125, grass);
        canvas.Stand(family.Near[3], 900, 1500, 125, grass);
    }

    static void RoomWithFurniture(SKCanvas canvas, SceneFamily family)
    {
        canvas.DrawRoom(family, floor: 1180);
        canvas.Hover(family.Landmarks[0], 540, 525, 330);
        canvas.Hover(family.Landmarks[1], 190, 540, 200);
        canvas.Hover("framed-picture", 890, 540, 190);
        canvas.Stand("couch-and-lamp", 540, 1330, 420);
    }

    static void Vignette(SKCanvas canvas)
    {
        using var paint = new SKPaint();
        // Stays clear up to 62 percent of 1330, about 825 from the centre. The sides at mid-height
        // are 540 away and stay clean, while the corners darken.
        paint.Shader = SKShader.CreateRadialGradient(
            new(540, 960), 1330, [Ink.Clear(), Ink.Clear(), Ink.WithAlpha(60)], [0, 0.62f, 1], SKShaderTileMode.Clamp);
        canvas.DrawRect(0, SceneFrame.Top, 1080, SceneFrame.Height, paint);
    }
}
