/*
 * Paints the diner's two scenes and the pieces of its playing field, all in code. Register ties
 * each painter to the key under which it is asked for, so it has to run before those keys are
 * used. Scenes are painted in coordinates from the top left of a view 1080 wide, while the
 * pictures have their origin in the middle. Tiles, Chequers and Awning are shared by the painters,
 * and in each of them later strokes cover earlier ones.
 */
using Velmora.Game.Activities;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Kitchen;

/// <summary>Hugo's diner: mint tiles, cherry red, chrome and a striped awning.</summary>
static class DinerArt
{
    static readonly SKColor[] Cherry = Colors("FF5A6A D9203E"), Chrome = Colors("FFFFFF C2D0E0 8496B0 DCE6F2");

    public static void Register()
    {
        Scenes.Add("KitchenCommon[Level]", PaintInside);
        Scenes.Add("KitchenCommon[Hub]", PaintShopFront);
        Pictures.Add("KitchenCommon[Belt]", BeltView.BeltWidth, Belt.RowHeight, PaintSlats, margin: 2);
        // The margin holds what is painted beyond the nominal size: at 110 high the counter ends
        // at 55, but its shadow runs on to 76.
        Pictures.Add("KitchenCommon[Counter]", 1080, 110, PaintCounter, margin: 60);
        Pictures.Add("KitchenCommon[Bar]", 1080, 560, PaintBar, margin: 40);
        Pictures.Add("KitchenCommon[Sill]", 1080, 70, PaintSill, margin: 110);
        Pictures.Add("KitchenCommon[Slip]", 200, 270, PaintSlip, margin: 24);
    }

    static void PaintInside(SKCanvas canvas)
    {
        Tiles(canvas, new(0, SceneFrame.Top, 1080, SceneFrame.Bottom), 72);
        foreach (var x in (float[])[180, 540, 900])
        {
            var window = Around(x, 370, 290, 300);
            canvas.BoxShadow(window, 70, 8, 8, 70);
            canvas.Box(window, 70, Chrome);
            // Clips the view to the glass until the end of this round. Without it the trees and
            // clouds would run over the chrome frame.
            using var inside = canvas.Inside(window.Inset(14), 58);
            canvas.Box(window, 0, Hex("6FC4FF"), Hex("E2F8FF"));
            // The term x / 9 varies the view: the clouds sit 30 left, 10 right and 50 right of
            // their windows' centres.
            canvas.Cloud(x - 50 + x / 9, 320, 150, White);
            canvas.Thing("deciduous-tree", x - 95, 470, 190);
            canvas.Thing("deciduous-tree", x + 105, 490, 150);
        }
        Awning(canvas, SceneFrame.Top, 120);
        Chequers(canvas, new(0, 1830, 1080, SceneFrame.Bottom), 60); // goes on below the bar's in a tall window
        foreach (var x in (float[])[30, 1050])
        {
            canvas.Box(Around(x, 1140, 60, 1000), 0, Cherry);
            canvas.Box(Around(x < 540 ? 52 : 1028, 1140, 18, 1000), 0, Hex("E6EEF8"), Hex("A4B4CC"));
            // The left pillar spans 0 to 60 and its chrome strip begins at 43, so rivets at 22 sit
            // in the middle of the red that is left. The right side mirrors this at 1058.
            for (var y = 740; y < 1600; y += 134) canvas.Disc(x < 540 ? 22 : 1058, y, 9, Chrome);
        }
    }

    static void PaintShopFront(SKCanvas canvas)
    {
        canvas.Backcloth(0, 420, Colors("4E9BF5 A8E4FF"));
        canvas.Cloud(130, 190, 330, White);
        canvas.Cloud(940, 230, 300, White);
        // The wall runs to 1640, 20 below the start of the floor, which is painted later and hides
        // the cut edge.
        Tiles(canvas, new(0, 270, 1080, 1640), 72);
        canvas.Box(new(0, 250, 1080, 286), 0, Chrome);

        var window = new SKRect(60, 450, 1020, 1040);
        canvas.Box(window, 40, Chrome);
        // The clip ends with this statement, so the awning that follows can hang over the window's
        // frame.
        using (canvas.Inside(window.Inset(18), 26)) PaintKitchen(canvas, window);
        Awning(canvas, 350, 480);

        canvas.Box(new(0, 1040, 1080, 1250), 0, Cherry);
        canvas.Box(new(0, 1240, 1080, 1262), 0, Chrome);
        Chequers(canvas, new(0, 1620, 1080, SceneFrame.Bottom), 120);
        canvas.Box(new(0, 1620, 1080, 1760), 0, Shadow.WithAlpha(110), Shadow.Clear());
        canvas.Box(new(0, 1600, 1080, 1630), 0, Chrome);
        canvas.Stand("potted-plant", 110, 1850, 220);
        canvas.Stand("potted-plant", 970, 1850, 220, mirrored: true);
    }

    /// <summary>What is seen through the shop window: warm light and shelves of food.</summary>
    static void PaintKitchen(SKCanvas canvas, SKRect window)
    {
        canvas.Box(window, 0, Hex("F5A85A"), Hex("FFE9B8"));
        canvas.Glow(300, 780, 420, Hex("FFFBE2"), Hex("FFFBE2").Clear());
        Shelf(740, "cupcake", "doughnut", "shortcake", "soft-ice-cream");
        Shelf(910, "cup-with-straw", "french-fries", "hot-dog", "croissant");

        void Shelf(float y, params string[] foods)
        {
            canvas.BoxShadow(new(550, y, 1000, y + 20), 10, 8, 6, 80);
            canvas.Box(new(550, y, 1000, y + 20), 10, Cherry);
            // Four foods fall at 615, 723, 831 and 939 on a board from 550 to 1000; a fifth, at
            // 1047, would stand beyond its end. Painted after the board, they overlap its upper
            // edge a little.
            foreach (var (i, food) in foods.Index()) canvas.Thing(food, 615 + 108 * i, y - 46, 104, shadow: 3);
        }
    }

    static void Tiles(SKCanvas canvas, SKRect wall, float side)
    {
        // The loops lay whole tiles, and this clip cuts those that overrun. On the shop front 19
        // rows of 72 reach 1638 of 1640, so just a sliver of the twentieth shows.
        using var inside = canvas.Inside(wall);
        canvas.Box(wall, 0, Hex("E6FFF6"));
        // The fixed seed gives each tile the same shade whenever the wall is painted.
        var random = new Random(7);
        for (var y = wall.Top; y < wall.Bottom; y += side)
        {
            // Columns start at 0 and not at wall.Left, which suits the walls passed in here, as
            // they begin at 0.
            for (var x = 0f; x < wall.Right; x += side)
            {
                var mint = Hex("8FE8CE").Mix(Hex("6CD6BC"), random.NextSingle());
                canvas.Box(SKRect.Create(x, y, side, side).Inset(3), 9, mint.Lighter(0.3f), mint);
                canvas.Straight(x + 14, y + 13, x + 34, y + 13, 4, White.WithAlpha(120));
            }
        }
    }

    static void Chequers(SKCanvas canvas, SKRect floor, float side)
    {
        using var inside = canvas.Inside(floor);
        canvas.Box(floor, 0, Hex("FFF6EA"));
        for (var row = 0; floor.Top + row * side < floor.Bottom; row++)
        {
            // Only dark squares are painted; the light ones are the ground showing through. With a
            // side of 60 they start at 0, 120, 240 in even rows and at 60, 180, 300 in odd ones,
            // counted from the floor's left edge.
            for (var x = floor.Left + row % 2 * side; x < floor.Right; x += 2 * side)
                canvas.Box(SKRect.Create(x, floor.Top + row * side, side, side), 0, Hex("3A4A72"), Hex("2C385C"));
        }
    }

    static void Awning(SKCanvas canvas, float top, float hem)
    {
        const float Stripe = 120;
        canvas.BoxShadow(new(-40, top, 1120, hem + 40), 0, 26, 16, 110);
        // Nine stripes of 120 fill the width of 1080 exactly, and as even ones are red, both ends
        // are red.
        for (var i = 0; i < 9; i++)
        {
            var (x, cloth) = (i * Stripe, i % 2 == 0 ? Cherry : Colors("FFFFFF FFE9E2"));
            // The disc is centred on the hem and painted before the stripe, which covers its upper
            // half. The lower half remains as a scallop.
            canvas.Disc(x + Stripe / 2, hem, Stripe / 2, cloth[1], cloth[1].Darker(0.12f));
            canvas.Box(new(x, top, x + Stripe, hem), 0, cloth[1].Darker(0.15f), cloth[0], cloth[0]);
        }
        canvas.Straight(0, hem, 1080, hem, 5, GoldThread);
    }

    static void PaintSlats(SKCanvas canvas)
    {
        const float Half = BeltView.BeltWidth / 2, Slat = Belt.RowHeight / 2;
        // Runs 2 beyond the row at both ends, into the margin of 2, so that stacked rows overlap
        // and show no seam.
        canvas.Box(new(-Half, -Slat - 2, Half, Slat + 2), 0, Hex("39456A"));
        foreach (var top in (float[])[-Slat, 0])
        {
            canvas.Box(new(-Half, top + 2, Half, top + Slat - 2), 0, Hex("74849F"), Hex("5A6989"));
            canvas.Straight(-Half, top + 5, Half, top + 5, 3, White.WithAlpha(70));
            // Steps from -3.5 to 3.5 give eight rivets, one row height apart and even about the
            // middle.
            for (var x = -3.5f; x <= 3.5f; x++) canvas.Disc(x * Belt.RowHeight, top + Slat / 2, 5, Hex("C2D0E0"), Hex("46537A"));
        }
    }

    static void PaintCounter(SKCanvas canvas)
    {
        canvas.Box(new(-540, 50, 540, 76), 0, Shadow.WithAlpha(140), Shadow.Clear());
        canvas.Box(new(-540, -55, 540, 15), 0, Hex("FF8A8E"), Hex("F23C54"));
        canvas.Straight(-540, -44, 540, -44, 5, White.WithAlpha(130));
        canvas.Box(new(-540, 10, 540, 55), 0, Chrome);
        canvas.Thing("bellhop-bell", 495, -42, 84, shadow: 3);
        canvas.Thing("hot-beverage", -495, -40, 84, shadow: 3);
    }

    static void PaintBar(SKCanvas canvas)
    {
        // Lies above the bar's own top at -280, within the margin of 40, and darkens whatever is
        // behind the upper edge.
        canvas.Box(new(-540, -316, 540, -276), 0, Shadow.Clear(), Shadow.WithAlpha(150));
        canvas.Box(new(-540, -280, 540, 0), 0, Cherry);
        canvas.Box(new(-540, -280, 540, -248), 0, Chrome);
        Chequers(canvas, new(-540, -50, 540, 280), 60);
        canvas.Box(new(-540, -50, 540, -22), 0, Chrome);
        var tray = Around(0, -145, 950, 170);
        canvas.BoxShadow(tray, 54, 8, 6);
        canvas.Box(tray, 54, Chrome);
        canvas.Box(tray.Inset(12), 44, Hex("39456A"), Hex("5A6989"));
        // Places come from BarView.SlotX, as do the holes in the bar's warning picture, so the two
        // line up when laid over each other.
        for (var slot = 0; slot < ChosenBar.Slots; slot++) canvas.Disc(BarView.SlotX(slot), -145, 54, Hex("2A3454"), Hex("6C7C9A"));
    }

    static void PaintSill(SKCanvas canvas)
    {
        canvas.Box(new(-540, 30, 540, 64), 0, Shadow.WithAlpha(120), Shadow.Clear());
        canvas.Box(new(-540, -35, 540, 35), 0, Chrome);
        // At 140 high and centred on -72 it reaches up to -142, which is 107 above the picture's
        // nominal top and just inside the margin of 110.
        canvas.Thing("hamburger", 150, -72, 140, shadow: 4);
        canvas.Thing("bellhop-bell", 420, -62, 116, shadow: 4);
    }

    /// <summary>An order slip: ruled paper, torn off at its foot, on a clip.</summary>
    static void PaintSlip(SKCanvas canvas)
    {
        // The 13 points run from right to left, 96 down to -96, carrying on the outline from the
        // top right corner. Their heights alternate between 130 and 116, which makes the torn
        // edge; in the other direction the outline would cross itself.
        var teeth = Enumerable.Range(0, 13).Select(i => new SKPoint(96 - 16 * i, i % 2 == 0 ? 130 : 116));
        using var paper = Polygon([new(-96, -125), new(96, -125), .. teeth]);
        canvas.BoxShadow(Around(0, 0, 186, 244), 4, 9, 6, 90);
        canvas.Shape(paper, White, Hex("FFF2D6"));
        canvas.Box(new(-96, -125, 96, -56), 0, Cherry);
        for (var y = -20; y < 110; y += 32) canvas.Straight(-78, y, 78, y, 2, Hex("8FC8F0", 120));
        canvas.Box(Around(0, -132, 60, 34), 10, Chrome);
    }
}
