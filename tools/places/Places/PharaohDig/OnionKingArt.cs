/*
 * Draws a stone king in two states and, as a separate layer, the dune that covers him. OnionKing
 * paints from back to front and hands isBuried to its helpers, which then choose bare stone or
 * colours; the arms, the hands and both onions appear only when he is free. The parts share one
 * coordinate space with the origin at his foot, and Lamp is the common point for the onion in his
 * hands, its glow and the light on his skin. Random numbers start from fixed seeds, so specks and
 * sand fall in the same places at each drawing.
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
    static readonly SKColor Stone = Hex("FFD584"), Gold = Hex("FFC640"), Lapis = Hex("2756CC"), Turquoise = Hex("2CC4B8"), Coral = Hex("F0605A"), Robe = Hex("3C6CD8"), Skin = Hex("F6C068");

    /// <summary>Where the onion in his hands shines from.</summary>
    public static readonly SKPoint Lamp = new(0, -110);

    /// <summary>
    /// The order carries the depth: the back of the headcloth, shoulders, collar, neck, the side
    /// flaps, face and beard, and then the top of the headcloth, which has to overlap the forehead.
    /// The dune is not drawn here, so a caller who wants it calls OnionKingDrift afterwards.
    /// </summary>
    public static void OnionKing(this SKCanvas canvas, bool isBuried)
    {
        canvas.GroundShadow(0, -2, 186);
        Plinth(canvas);
        canvas.Ribbed("M-86-430C-40-470 40-470 86-430C108-350 138-290 172-214Q140-186 92-190H-92Q-140-186-172-214C-138-290-108-350-86-430Z", isBuried);
        canvas.Oval(0, -230, 120, 40, Sunlight.Plum.WithAlpha(150), blur: 14);
        using var shoulders = Svg("M-152-54C-204-150-168-200-92-206Q0-222 92-206C168-200 204-150 152-54Z");
        canvas.Body(shoulders, isBuried ? Stone : Robe);
        Collar(canvas, isBuried, shoulders);
        canvas.Body("M-40-262L-46-204Q0-176 46-204L40-262Z", isBuried ? Stone.Mix(Sunlight.Plum, 0.24f) : Skin.Mix(Sunlight.Plum, 0.3f));
        // The outline describes the flap at positive x, and Twice adds its mirror image. It comes
        // after the collar so that the flaps hang over it.
        canvas.Twice(() => canvas.Ribbed("M62-286Q112-264 122-210Q122-152 108-114Q84-100 62-112Q66-180 46-236Z", isBuried));
        Face(canvas, isBuried);
        Beard(canvas, isBuried);
        canvas.Ribbed("M-104-340C-116-440-66-484 0-484S116-440 104-340Q98-330 90-342Q74-384 0-388Q-74-384-90-342Q-98-330-104-340Z", isBuried);
        using var band = Svg("M-96-342Q-78-390 0-394Q78-390 96-342");
        canvas.Rod(band, 17, isBuried ? Stone : Gold.Lighter(0.2f));
        if (isBuried) canvas.Thing("nest-with-eggs", -4, -490, 84, shadow: 3);
        else
        {
            // At this scale the onion's foot, 52 below its middle, ends 29 below -418, at -389,
            // and so rests on the band, which passes -394 there.
            using (canvas.At(0, -418, scale: 0.56f)) ShiningOnion(canvas);
            Hands(canvas);
        }
    }

    static void Plinth(SKCanvas canvas)
    {
        canvas.Box(new(-186, -58, 186, 0), 8, Stone.Lighter(0.3f), Stone, Stone.Mix(Sunlight.Plum, 0.4f));
        canvas.Box(new(-190, -64, 190, -50), 7, Stone.Lighter(0.5f), Stone);
        // SrcIn keeps the shape of a picture and replaces its colours with this one, so the
        // coloured things look like carvings.
        using var carved = SKColorFilter.CreateBlendMode(Hex("B05A58"), SKBlendMode.SrcIn);
        string[] story = ["onion", "basket", "onion", "sewing-needle", "onion", "ship", "onion"];
        // The 3 is the middle index of seven pictures and centres the row from -150 to 150. It has
        // to change with the length of the story.
        for (var i = 0; i < story.Length; i++) canvas.Thing(story[i], (i - 3) * 50, -25, 38, filter: carved);
    }

    /// <summary>A part of his headcloth. All its ribs go around his face.</summary>
    static void Ribbed(this SKCanvas canvas, string outline, bool isBuried)
    {
        using var cloth = Svg(outline);
        canvas.ShapeLine(cloth, 7, Sunlight.Plum.WithAlpha(90), blur: 3);
        canvas.Body(cloth, isBuried ? Stone : Gold);
        using var clip = canvas.Inside(cloth);
        // Ten ovals with radii from 60 to 303, all around (0, -330) whatever the outline is. That
        // lets the ribs of separately drawn pieces run on from one to the next.
        for (var radius = 60; radius < 330; radius += 27)
            canvas.OvalLine(0, -330, radius * 0.94f, radius * 1.1f, isBuried ? 4 : 13, isBuried ? Stone.Mix(Sunlight.Plum, 0.4f) : Lapis);
        canvas.Glow(-70, -440, 380, Hex("FFF3C0", 110), Hex("FFF3C0", 0), Hex("A83A50", 110));
        // The clip still holds, so only the inner half of this line shows, as a shadow along the
        // hem.
        canvas.ShapeLine(cloth, 12, Hex("8A2E5C", 80), blur: 6);
    }

    /// <summary>
    /// The outer edge of the collar that Collar paints: its largest ring reaches 160 + 11 = 171 to
    /// the side and, flattened by 0.72, 123 down, hence 342 by 246. Change both together, or the
    /// sleeves will no longer meet the collar. The caller owns the path and disposes of it.
    /// </summary>
    static SKPath CollarsEdge()
    {
        using var edge = new SKPathBuilder();
        edge.AddOval(Around(0, -210, 342, 246));
        return edge.Detach();
    }

    static void Collar(SKCanvas canvas, bool isBuried, SKPath shoulders)
    {
        using var clip = canvas.Inside(shoulders);
        // The radii are 22 apart, just the width of the dark arc, so the rings touch without a
        // gap. The brighter arc is 16 wide and sits 2 further in, which leaves a dark rim of 5
        // outside and 1 inside.
        foreach (var (radius, color) in new[] { (160, Turquoise), (138, Coral), (116, Gold), (94, Turquoise), (72, Coral), (50, Gold) })
        {
            var tone = isBuried ? Stone.Mix(Sunlight.Plum, radius / 600f) : color;
            using var place = canvas.At(0, -210);
            canvas.Scale(1, 0.72f);
            canvas.Arc(radius, 0, 180, 22, tone.Mix(Sunlight.Plum, 0.25f));
            canvas.Arc(radius - 2, 0, 180, 16, tone);
        }
    }

    static void Face(SKCanvas canvas, bool isBuried)
    {
        canvas.Oval(0, -304, 112, 92, Sunlight.Plum.WithAlpha(150), blur: 12); // the cloth stands off his head
        var lines = isBuried ? Stone.Mix(Sunlight.Plum, 0.5f) : Lapis;
        // From here on the units are those of the face, 1.94 times as large on the canvas, also
        // for what makeUp draws.
        using var place = canvas.At(0, -318, scale: 1.94f);
        canvas.Head(isBuried ? Stone : Skin, new(Turquoise)
        {
            EyeSize = 10.5f, EyesApart = 20, Smile = 14, Laugh = isBuried ? 0 : 7, BrowWidth = 6, BrowTilt = isBuried ? 4 : -5, Brows = lines,
            IsWinking = isBuried, // he has heard the spoons
            Cheeks = SKColors.Transparent,
        }, jaw: 10, makeUp: () =>
        {
            // The kohl runs from 8 to 32 around the eye, so its middle is at 20 like EyesApart. If
            // the eyes move, this outline has to move with them.
            canvas.Twice(() =>
            {
                using var kohl = Svg("M8 8Q9-8.5 20-8.5Q29-8.5 32 0L45-1Q39 5 31 7Q28 16.5 20 16.5Q12 16.5 8 8Z");
                canvas.Shape(kohl, lines);
            });
            if (!isBuried) Grain(canvas);
        });
    }

    /// <summary>He stays a man of stone.</summary>
    static void Grain(SKCanvas canvas, int specks = 130)
    {
        var chance = new Random(5);
        for (var i = 0; i < specks; i++)
        {
            // The root spreads the specks evenly over the disc. A draw of 0.25 gives radius 21,
            // half of 42, and that inner circle holds just a quarter of the area; without the root
            // they would crowd in the middle.
            var spot = OnCircle(0, -2, 42 * MathF.Sqrt(chance.NextSingle()), chance.Next(360));
            canvas.Disc(spot.X, spot.Y, chance.Between(0.25f, 0.6f), i % 2 == 0 ? Hex("9A6458", 130) : Hex("FFFAEC", 190));
        }
    }

    /// <summary>Plaited and tied on, as kings wear it.</summary>
    static void Beard(SKCanvas canvas, bool isBuried)
    {
        using SKPath beard = Svg("M-17-240Q0-250 17-240L23-196Q21-182 0-182T-23-196Z"), plait = Svg("M-30-234Q0-222 30-234M-30-216Q0-204 30-216M-30-198Q0-186 30-198");
        canvas.ShapeLine(beard, 8, Sunlight.Plum.WithAlpha(120), blur: 4);
        canvas.Body(beard, isBuried ? Stone : Lapis);
        // The plaits reach out to 30 but the beard is at most 23 wide to each side, so the clip
        // cuts them off at its edge.
        using (canvas.Inside(beard)) canvas.ShapeLine(plait, 6, isBuried ? Stone.Mix(Sunlight.Plum, 0.4f) : Gold);
    }

    /// <summary>Others hold a crook and a flail.</summary>
    static void Hands(SKCanvas canvas)
    {
        // Sand and arms lie behind the onion and the hands in front of it, so its light falls on
        // the arms and the fingers close round it.
        SandAtHisFeet(canvas);
        canvas.Twice(() => Arm(canvas));
        using var light = new SKPaint { BlendMode = SKBlendMode.Plus };
        // The glow is collected in a layer of its own, and Restore adds it to the picture. Adding
        // can brighten the arms and the robe but not darken them.
        canvas.SaveLayer(light);
        canvas.Glow(Lamp.X, Lamp.Y, 130, Hex("FFA040", 150), Hex("FF8030", 70), Hex("FF7030", 0));
        canvas.Restore();
        // Short leaves end near -186, just about where the beard stops. At full length they would
        // reach -218 and cover it, since the beard is already painted.
        using (canvas.At(Lamp.X, Lamp.Y)) ShiningOnion(canvas, leaves: 0.4f);
        canvas.Twice(() => Hand(canvas));
    }

    /// <summary>His elbow rests on the stone, and his sleeve comes out from under the collar.</summary>
    static void Arm(SKCanvas canvas)
    {
        canvas.Oval(130, -60, 66, 12, Sunlight.Plum.WithAlpha(130), blur: 6);
        using (var wrist = JointedBodyArt.Coat([(132, -88, 17), (90, -90, 14.5f)])) Carved(canvas, wrist, 7);
        using SKPath sleeve = JointedBodyArt.Coat([(134, -172, 25), (157, -104, 24), (128, -88, 21)]), collar = CollarsEdge(),
            cuff = Svg("M118-110Q106-89 118-67"), folds = Svg("M170-126Q156-118 148-104M174-108Q160-106 150-96");
        canvas.Save();
        // The collar was painted long before, so the sleeve can lie under it only if the collar's
        // area is cut out of the canvas. Restore lifts this again before the cuff is drawn.
        canvas.ClipPath(collar, SKClipOperation.Difference, antialias: true);
        canvas.Soft(sleeve, Robe.Lighter(0.12f), 12);
        using (canvas.Inside(sleeve))
        {
            canvas.ShapeLine(collar, 16, Sunlight.Plum.WithAlpha(110), blur: 5);
            canvas.ShapeLine(folds, 4, Sunlight.Plum.WithAlpha(80), blur: 1.5f);
        }
        canvas.Restore();
        canvas.BentRod(cuff, 11, Gold);
    }

    /// <summary>Its fingers lie round the onion, its thumb on top.</summary>
    static void Hand(SKCanvas canvas)
    {
        using SKPath back = Svg("M106-104Q94-126 76-128Q62-124 62-104V-76Q64-58 80-57Q96-60 106-76Z"), thumb = JointedBodyArt.Coat([(86, -112, 11), (74, -132, 9.5f), (58, -146, 7.5f)]);
        SKPath[] fingers =
        [
            JointedBodyArt.Coat([(78, -67, 8), (62, -65, 8), (46, -67, 6.5f)]),
            JointedBodyArt.Coat([(78, -81, 9), (58, -80, 8.5f), (39, -82, 7)]),
            JointedBodyArt.Coat([(78, -96, 9.5f), (58, -97, 9), (37, -98, 7.5f)]),
            JointedBodyArt.Coat([(78, -111, 9.5f), (58, -114, 9), (40, -114, 7.5f)]),
        ];
        // The shadows of all fingers and the thumb come first, so that none falls on a neighbour.
        // Append returns a new sequence and leaves the array as it was, so the thumb is not among
        // the fingers in the loop below.
        foreach (var part in fingers.Append(thumb)) canvas.ShapeLine(part, 7, Hex("8A2E44", 110), blur: 3);
        Carved(canvas, back, 8);
        // From the lowest finger upwards, so each next one lies over the one beneath. The array
        // has no using of its own, so each path is disposed of here, after its last use.
        foreach (var finger in fingers)
        {
            Carved(canvas, finger, 5);
            finger.Dispose();
        }
        Carved(canvas, thumb, 5);
    }

    /// <summary>Of the same stone as his face.</summary>
    static void Carved(SKCanvas canvas, SKPath part, float depth)
    {
        canvas.Soft(part, Skin, depth);
        using var clip = canvas.Inside(part);
        // Lamp is given in the king's coordinates, so this must come before the canvas is moved
        // for the grain. Its x is 0, so the mirrored hand is lit from the same point.
        canvas.Glow(Lamp.X, Lamp.Y, 120, Hex("FFE2B8", 150));
        // Grain fills a circle of 42 around (0, -2). Here that becomes 63 around (90, -99), or 27
        // to 153 across, enough for wrist, hand and fingertips. The seed starts anew for each
        // part, so they all cut their piece from one and the same pattern.
        using var place = canvas.At(90, -96, scale: 1.5f);
        Grain(canvas, 80);
    }

    /// <summary>What is left of the dune: he sits in it.</summary>
    static void SandAtHisFeet(SKCanvas canvas)
    {
        using SKPath heap = Svg("M-206-40C-200-84-176-100-146-92S-84-62-40-62S48-56 84-72S134-100 158-92S202-76 206-40C192-30 168-50 140-46S104-40 76-46S20-50-10-45S-60-42-90-48S-140-42-160-46S-194-30-206-40Z"),
            ripples = Svg("M-176-66Q-150-80-122-64T-62-50M104-66Q138-84 176-62M-20-52Q24-44 66-56");
        // Half of this blurred line stays visible around the heap as its shadow. The heap covers
        // the plinth's upper edge but leaves most of the carved story below it free.
        canvas.ShapeLine(heap, 9, Sunlight.Plum.WithAlpha(110), blur: 6);
        canvas.Shape(heap, Colors("FFF2C4 FFDC98 F6B878 DC9468"));
        canvas.ShapeLine(ripples, 4, Hex("C87C5C", 110), blur: 1);
    }

    /// <summary>Light comes through its skins.</summary>
    static void ShiningOnion(SKCanvas canvas, float leaves = 1)
    {
        using SKPath green = Svg("M0-54Q-8-84-30-96M0-54Q-2-92 6-108M0-54Q10-80 32-88"), ribs = Svg("M0-66C-16-40-46-30-40 10Q-34 38-4 50M0-66C-6-36-18-20-16 10Q-14 36 0 50M0-66C16-40 46-30 40 10Q34 38 4 50M0-66C6-36 18-20 16 10Q14 36 0 50"),
            bulb = Svg("M0-70C8-46 62-42 62 4C62 38 32 52 0 52S-62 38-62 4C-62-42-8-46 0-70Z");
        // Shrinks the leaves towards their root at -54: with 0.4 the shift is -32.4 and the scaled
        // root adds -21.6, which is -54 again. Dividing the width by leaves keeps the stalks 12
        // thick on the canvas, so leaves must be above 0.
        using (canvas.At(0, -54 * (1 - leaves), scale: leaves)) canvas.Rod(green, 12 / leaves, Hex("5CC85A"));
        canvas.ShapeLine(bulb, 6, Hex("C85A28"));
        canvas.Shape(bulb, Colors("FFC850 FFA83A F0782E"));
        using var clip = canvas.Inside(bulb);
        canvas.Glow(0, 4, 62, White, Hex("FFF4A8", 235), Hex("FFD050", 0));
        canvas.ShapeLine(ribs, 3.4f, Hex("E07A2A", 150));
        canvas.Oval(-34, -12, 8, 17, White.WithAlpha(210), blur: 3);
    }

    /// <summary>The dune that lies on him: only his head looks out. The last of the evening is on its one side, and the night on the other.</summary>
    public static void OnionKingDrift(this SKCanvas canvas)
    {
        using SKPath dune = Svg("M-220 12C-196-18-172-64-146-106Q-112-156-58-168Q-6-172 30-188Q84-192 122-146C160-100 194-30 220 12C204 34 110 44 0 44S-204 34-220 12Z"),
            lee = Svg("M30-188C84-150-16-104 38-62S78-2 92 44H260V-200Z"),
            crest = Svg("M30-188C84-150-16-104 38-62S78-2 92 44");
        canvas.ShapeLine(dune, 8, Sunlight.Plum.WithAlpha(130), blur: 4);
        canvas.Oval(-10, 20, 202, 34, Hex("F0B884"), blur: 5); // it thins out over the floor
        canvas.Oval(140, 20, 76, 28, Hex("B07C94"), blur: 5);
        canvas.Shape(dune, Colors("FFFFD0 FFF4A4 FFE088 F8C07C"));
        var chance = new Random(3);
        using (canvas.Inside(dune))
        {
            for (var y = -150; y < 44; y += 17)
            {
                using var ripple = Svg($"M-250 {y + 44}Q-130 {y - 26} -40 {y + 14}T70 {y + 4}");
                canvas.ShapeLine(ripple, 7, Hex("C87850", 80), blur: 2.5f);
                // The same wave in a light colour, 6 higher, gives each dark ripple a lit crest.
                using (canvas.At(0, -6)) canvas.ShapeLine(ripple, 4, Hex("FFFBE0", 130), blur: 2);
            }
            // The outline of the lee runs far beyond the dune on the right. Both clips hold
            // together, so the shade stays on the dune.
            using (canvas.Inside(lee))
            {
                canvas.Shape(lee, Colors("DCA898 C08494 A07094"));
                // Of this wide line only the half on the lee side shows, so the shade is deepest
                // beside the crest and fades away from it.
                canvas.ShapeLine(crest, 90, Hex("7A4478", 120), blur: 24);
            }
            canvas.ShapeLine(crest, 4, Hex("FFF6D0", 200), blur: 1);
            // The heights cover the whole dune from -190 to 41, and the clip drops the specks that
            // miss it.
            for (var i = 0; i < 2200; i++) Speck(chance.Next(-190, 42), i);
        }
        // Outside the clip, so these grains may also land on the floor beside the dune's foot.
        for (var i = 0; i < 160; i++) Speck(chance.Next(24, 52), i); // it still trickles
        canvas.Thing("spoon", -116, -176, 110, -24, shadow: 3);

        // It draws from the same chance as its callers, height first, then x and size. Another
        // number of specks in the first loop therefore moves the ones that trickle, too. Even
        // numbers are dark grains, odd ones light.
        void Speck(float y, int number) => canvas.Disc(chance.Next(-222, 222), y, chance.Between(0.3f, 0.9f), number % 2 == 0 ? Hex("8A4A5C", 130) : Hex("FFFFE4", 190));
    }
}
