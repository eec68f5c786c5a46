/*
 * Registers pictures with Pictures.Add, each as a key, a width, a height and a painter that draws
 * round the origin. Register is the entry point and runs one helper for each group of keys, then
 * adds the button faces itself. The local functions named Add build the key and fix the picture
 * size for their group, so a painter holds only the drawing. Keys are plain strings, so changing a
 * name or the order of a numbered list changes what a lookup finds.
 */
using static Velmora.Game.Outlines;
using static Velmora.Game.Palette;

namespace Velmora.Game;

/// <summary>Pictures that single features ask for by name: goals, objects to restore, new elements, the level editor.</summary>
static class FeaturePainters
{
    public static void Register()
    {
        AddGoals();
        AddObjects();
        AddElements();
        AddEditorMarks();

        // the faces of the helpers below the board, by the hardness of the level
        Skin[] helperSkins = [Skin.Blue, Skin.Violet, Skin.Red];
        // Keys run from UICommon[0_SkillBG] to UICommon[2_SkillBG], following the order of the
        // array.
        for (var hardness = 0; hardness < helperSkins.Length; hardness++)
        {
            // Declared inside the loop so that each painter keeps its own skin; indexing with
            // hardness in the painter would see the counter's final value, 3.
            var skin = helperSkins[hardness];
            Pictures.Add($"UICommon[{hardness}_SkillBG]", 196, 188, canvas =>
            {
                var face = canvas.Button(Around(0, 0, 196, 188), skin, radius: 54);
                // Button returns the rectangle of its face, and the glow is centred on that
                // instead of on the whole button.
                canvas.Glow(face.MidX, face.MidY, 84, White.WithAlpha(140));
            }, margin: 26);
        }
    }

    static void AddGoals()
    {
        (string Goal, Action<SKCanvas> Paint)[] goals =
        [
            ("Change_Avatar", Thing("fox")), ("Set_Name", Thing("memo")), ("Pass_Levels", Thing("trophy")), ("Complete_Level", Thing("trophy")),
            ("Clear_Tiles", canvas => canvas.DrawTile("strawberry", 0, 0, scale: 0.84f)), ("Use_ExtraSlot", canvas => canvas.ExtraSlot(0, 0, 120)),
            ("Use_Undo", canvas => canvas.SymbolCandy(Symbol.Undo, Skin.Blue, 0, 0, 108)), ("Use_Shuffle", canvas => canvas.SymbolCandy(Symbol.Shuffle, Skin.Pink, 0, 0, 108)),
            ("Use_Crane", Thing("hook")), ("Use_Magnet", Thing("magnet")),
            ("Continuous_Login", Thing("calendar")), ("Accumulated_Login", Thing("calendar")), ("LogIntoTheGame", Thing("waving-hand")),
            ("Unlock_Scenes", Thing("framed-picture")), ("Unlock_SceneSet", Thing("world-map")), ("Unlock_TileSets", Thing("artist-palette")),
            ("SyncGameProgress", Thing("cloud")), ("Complete_Chapter", Thing("house-with-garden")), ("Turntable", canvas => canvas.LuckyWheel(0, 5, 108)),
        ];
        // All goals share one size and margin, so the table's painters have to fit 120 by 120.
        // Several goals may show the same thing, but each needs its own key.
        foreach (var (goal, paint) in goals) Pictures.Add($"Objective[{goal}]", 120, 120, paint, margin: 10);

        // Returns a painter and draws nothing itself, which lets the table name a thing where
        // other rows need a lambda.
        static Action<SKCanvas> Thing(string name) => canvas => canvas.Thing(name, 0, 0, 112, shadow: 4);
    }

    /// <summary>On the button that restores an object.</summary>
    static void AddObjects()
    {
        // The name serves both as key and as picture, so each story object must be a name that
        // canvas.Thing can draw.
        foreach (var thing in StoryObjects.Names)
            Pictures.Add($"Decoration[{thing}]", 120, 120, canvas => canvas.Thing(thing, 0, 0, 114, shadow: 4), margin: 10);

        Pictures.Add("decorationDefault", 540, 720, canvas =>
        {
            canvas.Box(Around(0, 0, 540, 720), 0, Colors("8FC8FF D8F0FF FFF1D6"));
            canvas.Cloud(-90, -60, 300, White);
            canvas.Cloud(100, 60, 340, White);
            canvas.Thing("world-map", 0, 10, 200, shadow: 8);
        });
    }

    /// <summary>Shown when a level brings something new onto the tiles.</summary>
    static void AddElements()
    {
        Add(1, canvas =>
        {
            canvas.DrawTile("cherries", 0, 0);
            canvas.DrawIce(0, 0);
        });
        // Two tiles side by side need more room, so the scale drops from 2 to 1.4, which leaves
        // about 286 units across instead of 200.
        Add(2, canvas =>
        {
            canvas.DrawTile("lemon", -67, 0);
            canvas.DrawTile("doughnut", 67, 0);
            canvas.DrawGlue(0, 36);
        }, scale: 1.4f);
        Add(3, canvas => canvas.DrawGoldTile(0, 0, 1));
        foreach (var id in new[] { 5, 6 })
        {
            Add(id, canvas =>
            {
                canvas.DrawTile("cupcake", 0, 0);
                // Element 5 shows the curtain shut and element 6 shows it fully open.
                canvas.DrawCurtain(0, 0, open: id == 5 ? 0 : 1);
            });
        }
        Add(TileSkin.FireworkKind, canvas => canvas.DrawFireworkTile(0, 0));

        static void Add(int id, Action<SKCanvas> paint, float scale = 2) => Pictures.Add($"ElementGuide[{id}]", 400, 300, canvas =>
        {
            // The glow is drawn before scaling and so keeps its radius of 200, while the painter's
            // own units are enlarged.
            canvas.Glow(0, 0, 200, Hex("FFF6B0", 210), Hex("FFE08A", 90), Hex("FFE08A", 0));
            canvas.Scale(scale);
            paint(canvas);
        });
    }

    static void AddEditorMarks()
    {
        Action<SKCanvas>[] attachments =
        [
            canvas => canvas.ShapeLine(Svg("M-30-30L30 30M30-30L-30 30"), 12, Hex("EC3A55")),
            canvas => canvas.DrawIce(0, 0), canvas => canvas.DrawGlue(0, 0), canvas => canvas.DrawGoldTile(0, 0, 0),
            canvas => canvas.DrawOilMark(-20, -20), canvas => canvas.DrawCurtain(0, 0, open: 0), canvas => canvas.DrawCurtain(0, 0, open: 1),
        ];
        // The position in the array becomes the key: 1 is ice, 5 the shut curtain, 6 the open one.
        // Inserting an entry in the middle would renumber those after it.
        for (var id = 0; id < attachments.Length; id++) Add(id.ToString(), attachments[id]);
        Add("20", canvas => canvas.DrawFireworkTile(0, 0));

        foreach (var (direction, turn) in new[] { ("Up", 0), ("Right", 90), ("Down", 180), ("Left", 270) })
        {
            Add(direction, canvas =>
            {
                // One upward arrow serves all four directions. Positive angles turn clockwise on a
                // canvas whose y grows downward, so 90 moves the tip from (0, -36) to (36, 0).
                canvas.RotateDegrees(turn);
                canvas.ShapeLine(Svg("M0 40V-36M-28-8L0-36L28-8"), 26, Skin.Blue.Rim);
                // The same path in a thinner line leaves 6 units of the blue rim on either side.
                canvas.ShapeLine(Svg("M0 40V-36M-28-8L0-36L28-8"), 14, White);
            });
        }

        static void Add(string name, Action<SKCanvas> paint) => Pictures.Add($"TileEditor[{name}]", TileArt.CellWidth, TileArt.CellHeight, paint, margin: 20);
    }
}
