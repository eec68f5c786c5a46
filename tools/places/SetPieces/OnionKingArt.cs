/*
 * Paints a seated stone king in two states: in full colour with onions, or bare stone with a nest
 * on his head. OnionKing calls the parts from back to front in one fixed coordinate system, and
 * passes isBuried on wherever the state changes colours or leaves something out. OnionKingDrift
 * uses the same coordinates and has to be drawn after him if the sand is to cover him.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>
/// A mighty king of stone, 380 wide and 490 high, with an onion where others wear a cobra. Who knew him knows why. The middle of his
/// foot is the origin.
/// </summary>
static class OnionKingArt
{
    const string Headdress =
        "M-80-424C-58-490 58-490 80-424C100-374 128-296 164-220Q140-196 96-196H-96Q-140-196-164-220C-128-296-100-374-80-424Z";

    static readonly SKColor Stone = Hex("FFD584"), Gold = Hex("FFC640"), Lapis = Hex("2756CC"), Turquoise = Hex("2CC4B8"), Coral = Hex("F0605A"), Robe = Hex("3C6CD8");

    public static void OnionKing(this SKCanvas canvas, bool isBuried)
    {
        canvas.GroundShadow(0, -2, 186);
        Plinth(canvas);
        Cloth(canvas, isBuried);
        canvas.Body("M-176-54C-188-160-150-200-92-204H92C150-200 188-160 176-54Z", isBuried ? Stone : Robe);
        Collar(canvas, isBuried);
        Lappets(canvas, isBuried);
        Arms(canvas, isBuried);
        Face(canvas, isBuried);
        // The nest takes the place of the onion on the brow, which Face leaves out in this state.
        // It comes last, so it lies on top of the headdress and the band.
        if (isBuried) canvas.Thing("nest-with-eggs", -4, -476, 84, shadow: 3);
    }

    static void Plinth(SKCanvas canvas)
    {
        canvas.Box(new(-186, -58, 186, 0), 8, Stone.Lighter(0.3f), Stone, Stone.Mix(Sunlight.Plum, 0.4f));
        canvas.Box(new(-190, -64, 190, -50), 7, Stone.Lighter(0.5f), Stone);
        // SrcIn keeps only the opacity of a picture and fills it with this one colour, so coloured
        // things look like carvings.
        using var carved = SKColorFilter.CreateBlendMode(Hex("B05A58"), SKBlendMode.SrcIn);
        string[] story = ["onion", "basket", "onion", "sewing-needle", "onion", "ship", "onion"];
        // Subtracting 3 centres the seven pictures: they stand at -150 to 150 in steps of 50. A
        // longer or shorter story needs another middle.
        for (var i = 0; i < story.Length; i++) canvas.Thing(story[i], (i - 3) * 50, -25, 38, filter: carved);
    }

    static void Cloth(SKCanvas canvas, bool isBuried)
    {
        using var cloth = Svg(Headdress);
        canvas.Body(cloth, isBuried ? Stone : Gold);
        using var clip = canvas.Inside(cloth);
        // Seven rings, from 100 to 262, share a centre behind the face, and the clip trims them to
        // the cloth. Wide ones read as painted stripes, thin ones as grooves in the stone.
        for (var radius = 100; radius < 270; radius += 27)
            canvas.OvalLine(0, -320, radius * 0.92f, radius * 1.12f, isBuried ? 4 : 14, isBuried ? Stone.Mix(Sunlight.Plum, 0.4f) : Lapis);
        canvas.Glow(-70, -440, 330, Hex("FFF3C0", 120), Hex("FFF3C0", 0), Sunlight.Plum.WithAlpha(150));
    }

    static void Collar(SKCanvas canvas, bool isBuried)
    {
        var rows = new[] { (148, Turquoise), (126, Coral), (104, Gold) };
        foreach (var (radius, color) in rows)
        {
            // In stone the rows differ only in shade: the outer one takes 148 / 600, about a
            // quarter, of plum, the inner one 104 / 600, about a sixth.
            var tone = isBuried ? Stone.Mix(Sunlight.Plum, radius / 600f) : color;
            using var place = canvas.At(0, -208);
            // This flattens the circles to ovals that lie around the shoulders. The place is given
            // back after each row, so the squeeze doesn't add up.
            canvas.Scale(1, 0.72f);
            canvas.Arc(radius, 0, 180, 22, tone.Mix(Sunlight.Plum, 0.25f));
            canvas.Arc(radius - 2, 0, 180, 16, tone);
        }
    }

    static void Lappets(SKCanvas canvas, bool isBuried)
    {
        foreach (var side in (int[])[-1, 1])
        {
            using var lappet = Svg($"M{side * 62}-250L{side * 98}-236L{side * 88}-128H{side * 44}Z");
            canvas.RoundedShape(lappet, 6, isBuried ? [Stone] : [Gold.Lighter(0.3f), Gold, Hex("D8862E")]);
            using var clip = canvas.Inside(lappet);
            // The stripes run from 30 to 110, wider than the cloth, and rely on the clip to cut
            // them. When he is buried the condition fails at once, and none are drawn.
            for (var y = -240; y < -120 && !isBuried; y += 22) canvas.Straight(side * 30, y, side * 110, y + 4, 9, Lapis);
        }
    }

    /// <summary>Others hold a crook and a flail.</summary>
    static void Arms(SKCanvas canvas, bool isBuried)
    {
        var sleeve = isBuried ? Stone.Mix(Sunlight.Plum, 0.16f) : Robe;
        foreach (var side in (int[])[-1, 1])
        {
            using var arm = Svg($"M{side * 146}-146Q{side * 156}-84 {side * 104}-84L{side * 62}-98");
            using (canvas.At(3, 7)) canvas.ShapeLine(arm, 50, Sunlight.Plum.WithAlpha(130), blur: 5);
            canvas.ShapeLine(arm, 48, sleeve.Mix(Sunlight.Plum, 0.2f));
            using (canvas.At(-3, -6)) canvas.ShapeLine(arm, 32, sleeve.Lighter(0.16f), blur: 5);
            canvas.Rod(side * 66, -120, side * 58, -76, 15, isBuried ? Stone : Gold);
        }
        // The stone state ends with the cuffs: hands and onion would be at a height where the
        // drift lies over him.
        if (isBuried) return;
        // The onion must come before the hands, because the fingers reach from 38 in to 19 and
        // have to lie on it.
        using (canvas.At(0, -112)) Onion(canvas, 78);
        foreach (var side in (int[])[-1, 1])
        {
            canvas.Ball(side * 42, -96, 21, Stone);
            foreach (var (x, y, up) in ((int, int, int)[])[(36, -112, 122), (38, -99, 106), (36, -86, 90)]) canvas.Rod(side * x, y, side * 19, -up + 4, 12, Stone);
        }
    }

    static void Onion(SKCanvas canvas, float size)
    {
        // Callers move the canvas to the bulb's middle; this only sets the size. The leaves start
        // inside the bulb, which is drawn over their ends.
        using var place = canvas.At(0, 0, scale: size / 100);
        using var green = Svg("M0-40Q-6-76-36-92M0-40Q0-84 4-104M0-40Q10-76 38-84");
        canvas.Rod(green, 13, Hex("5CC85A"));
        canvas.Thing("onion", 0, 0, 112);
    }

    /// <summary>Whoever rules wears one, and ties it on.</summary>
    static void Beard(SKCanvas canvas, bool isBuried)
    {
        using var beard = Svg("M-14-236L-20-176Q0-164 20-176L14-236Z");
        canvas.RoundedShape(beard, 6, isBuried ? [Stone.Lighter(0.2f), Stone.Mix(Sunlight.Plum, 0.3f)] : [Gold.Lighter(0.4f), Gold, Hex("D8862E")]);
        using var clip = canvas.Inside(beard);
        // Four stripes, from -222 to -171, overshoot the beard on both sides and are cut by the
        // clip.
        for (var y = -222; y < -170; y += 17) canvas.Straight(-24, y, 24, y, 7, isBuried ? Stone.Mix(Sunlight.Plum, 0.4f) : Lapis);
    }

    static void Face(SKCanvas canvas, bool isBuried)
    {
        canvas.Oval(0, -318, 108, 96, Sunlight.Plum.WithAlpha(170), blur: 12); // the cloth stands off his head
        canvas.Body("M-42-262L-50-196Q0-166 50-196L42-262Z", Stone.Mix(Sunlight.Plum, 0.2f));
        canvas.Oval(0, -232, 62, 17, Sunlight.Plum.WithAlpha(150), blur: 7);
        foreach (var side in (int[])[-1, 1])
        {
            // The ears reach from 71 to 113, and the face drawn after them covers their inner
            // halves.
            canvas.Ball(side * 92, -326, 21, Stone.Mix(Sunlight.Plum, 0.1f));
            canvas.Ball(side * 92, -300, 9, isBuried ? Stone : Turquoise);
        }
        canvas.Body("M-88-344Q-90-410 0-410Q90-410 88-344Q90-286 66-256Q40-230 0-230Q-40-230-66-256Q-90-286-88-344Z", Stone);
        canvas.Glow(-26, -356, 92, Hex("FFF8D0", 170));
        Beard(canvas, isBuried);
        // From here on (0, 0) is between the eyes, level with the ears, and the lines around the
        // eyes grow with the features.
        using (canvas.At(0, -326, scale: 1.84f))
        {
            using var kohl = Svg("M34 0Q42 2 47-3M-34 0Q-42 2-47-3");
            canvas.ShapeLine(kohl, 4, isBuried ? Stone.Mix(Sunlight.Plum, 0.5f) : Lapis);
            canvas.Features(new(Turquoise)
            {
                EyeSize = 15, EyesApart = 21, Smile = 14, Laugh = isBuried ? 0 : 12, MouthY = 27, BrowWidth = 5, BrowTilt = 10,
                Brows = isBuried ? Stone.Mix(Sunlight.Plum, 0.5f) : Lapis, IsWinking = isBuried, // he has heard the spoons
                Cheeks = isBuried ? SKColors.Transparent : new Face(Turquoise).Cheeks,
            });
        }
        using var band = Svg("M-88-384Q0-426 88-384");
        canvas.Rod(band, 20, isBuried ? Stone : Gold);
        // The band is part of both states, but the onion on it belongs to the living colours.
        if (isBuried) return;
        using (canvas.At(0, -424)) Onion(canvas, 74);
    }

    /// <summary>The dune that lies on him: only his head looks out.</summary>
    public static void OnionKingDrift(this SKCanvas canvas)
    {
        using SKPath dune = Svg("M-226 6C-184-6-180-66-148-112Q-112-160-58-168Q-6-172 30-188Q84-192 122-146C160-100 180-16 228 6Q0 22-226 6Z"),
            lee = Svg("M30-188C84-150-16-104 38-62S70-10 60 20H260V-200Z"),
            crest = Svg("M30-188C84-150-16-104 38-62S70-10 60 20");
        canvas.ShapeLine(dune, 14, Sunlight.Plum.WithAlpha(110), blur: 6);
        canvas.Shape(dune, Colors("FFF2C4 FFD68C F2AC6A D88A5C"));
        using (canvas.Inside(dune))
        {
            // Each ripple is a dark line with a pale one 5 higher, which makes it look raised.
            // They cross the whole dune; the shaded side is painted over them afterwards.
            for (var y = -150; y < 20; y += 19)
            {
                using var ripple = Svg($"M-250 {y + 44}Q-130 {y - 26} -40 {y + 14}T70 {y + 4}");
                canvas.ShapeLine(ripple, 6, Hex("B8705C", 70), blur: 1.5f);
                using (canvas.At(0, -5)) canvas.ShapeLine(ripple, 3, Hex("FFFBE0", 150), blur: 1);
            }
            // The lee begins with the same curve as the crest and then closes far out to the
            // right, so only the dune's clip gives it its outer edge. Whoever changes the crest
            // must change both strings.
            using (canvas.Inside(lee))
            {
                canvas.Shape(lee, Colors("E0A070 C88460 A8665C"));
                // This stroke is 110 wide, but the clip leaves only the half on the lee side, so
                // the shadow is deepest at the crest and fades away from it.
                canvas.ShapeLine(crest, 110, Hex("7A4258", 120), blur: 24);
            }
            canvas.ShapeLine(crest, 5, Hex("FFF6D0", 200), blur: 1);
        }
        // The spoon comes after the dune's clip has ended, because it sticks out above the sand.
        canvas.Thing("spoon", -116, -176, 110, -24, shadow: 3);
    }
}
