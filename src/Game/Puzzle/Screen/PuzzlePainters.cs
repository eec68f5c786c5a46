/*
 * Fills the Pictures store with painters under text keys: button faces, guide pictures of tile
 * elements and marks for the level editor. Register is the way in and calls the two helpers; in
 * each of them a local Add builds the key and fixes the size. Whoever shows a picture must spell
 * the same key, so a prefix or number changed here has to change there too.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Puzzle;

/// <summary>The pictures of new elements, of the level editor and behind the props.</summary>
static class PuzzlePainters
{
    public static void Register()
    {
        AddElements();
        AddEditorMarks();

        // the faces of the helpers below the board, by the hardness of the level
        Skin[] helperSkins = [Skin.Blue, Skin.Violet, Skin.Red];
        for (var hardness = 0; hardness < helperSkins.Length; hardness++)
        {
            // Each pass needs a variable of its own for the painter to capture; the loop counter
            // is shared by all passes and would have moved on for a painter that runs later.
            var skin = helperSkins[hardness];
            Pictures.Add($"UICommon[{hardness}_SkillBG]", 196, 188, canvas =>
            {
                var face = canvas.Button(Around(0, 0, 196, 188), skin, radius: 54);
                canvas.Glow(face.MidX, face.MidY, 88, White.WithAlpha(215));
            }, margin: 26);
        }
    }

    /// <summary>Shown when a level brings something new onto the tiles.</summary>
    static void AddElements()
    {
        Add(1, canvas =>
        {
            canvas.DrawTile("cherries", 0, -6);
            canvas.DrawIce(0, -6);
        }, scale: 1.75f);
        // Two tiles side by side need a smaller scale: 134 apart, at 1.4 their centres lie about
        // 188 apart in a picture 400 wide.
        Add(2, canvas =>
        {
            canvas.DrawTile("lemon", -67, 0);
            canvas.DrawTile("doughnut", 67, 0);
            canvas.DrawGlue(0, 36);
        }, scale: 1.4f);
        Add(3, canvas => canvas.DrawGoldTile(0, 0, 0));
        foreach (var id in new[] { 5, 6 })
        {
            Add(id, canvas =>
            {
                canvas.DrawTile("cupcake", 0, 0);
                canvas.DrawCurtain(0, 0, open: id == AttachIds.ClosedCurtain ? 0 : 1);
            });
        }
        Add(TileSkin.FireworkKind, canvas => canvas.DrawFireworkTile(0, 0));

        static void Add(int id, Action<SKCanvas> paint, float scale = 2) => Pictures.Add($"ElementGuide[{id}]", 400, 300, canvas =>
        {
            // Painted before the scaling, so the glow keeps its radius of 200 whatever scale the
            // element asks for.
            canvas.Glow(0, 0, 200, Hex("FFF6B0", 210), Hex("FFE08A", 90), Hex("FFE08A", 0));
            canvas.Scale(scale);
            paint(canvas);
        });
    }

    static void AddEditorMarks()
    {
        // The index becomes the id in the key, from 1 for ice to 6 for the open curtain, so the
        // order must match the ids in AddElements.
        Action<SKCanvas>[] attachments =
        [
            canvas => canvas.ShapeLine(Svg("M-30-30L30 30M30-30L-30 30"), 12, Hex("EC3A55")),
            canvas => canvas.DrawIce(0, 0), canvas => canvas.DrawGlue(0, 0), canvas => canvas.DrawGoldTile(0, 0, 0),
            canvas => canvas.DrawOilMark(-20, -20), canvas => canvas.DrawCurtain(0, 0, open: 0),
            canvas => canvas.DrawCurtain(0, 0, open: 1),
        ];
        for (var id = 0; id < attachments.Length; id++) Add(id.ToString(), attachments[id]);
        Add("20", canvas => canvas.DrawFireworkTile(0, 0));

        foreach (var (direction, turn) in new[] { ("Up", 0), ("Right", 90), ("Down", 180), ("Left", 270) })
        {
            Add(direction, canvas =>
            {
                // The arrow is drawn pointing up, with its tip at y -36, and turned clockwise: 90
                // degrees make it point right.
                canvas.RotateDegrees(turn);
                // The blue line, 26 wide, leaves an edge of 6 on each side of the white one.
                canvas.ShapeLine(Svg("M0 40V-36M-28-8L0-36L28-8"), 26, Skin.Blue.Rim);
                canvas.ShapeLine(Svg("M0 40V-36M-28-8L0-36L28-8"), 14, White);
            });
        }

        static void Add(string name, Action<SKCanvas> paint) =>
            Pictures.Add($"TileEditor[{name}]", TileArt.CellWidth, TileArt.CellHeight, paint, margin: 20);
    }
}
