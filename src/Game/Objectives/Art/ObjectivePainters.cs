/*
 * Registers a 120 by 120 icon for the kinds of goal. Goals find their icon by name:
 * ObjectiveKinds.IconKey builds the same "Objective[...]" key from the enum member, so the strings
 * in the table must match the members of ObjectiveType letter for letter.
 */
namespace Velmora.Game.Objectives;

/// <summary>A picture for each kind of goal.</summary>
static class ObjectivePainters
{
    public static void Register()
    {
        (string Goal, Action<SKCanvas> Paint)[] goals =
        [
            ("Change_Avatar", Thing("fox")), ("Set_Name", Thing("memo")), ("Pass_Levels", Thing("trophy")),
            ("Complete_Level", Thing("trophy")),
            ("Clear_Tiles", canvas => canvas.DrawTile("strawberry", 0, 0, scale: 0.84f)),
            ("Use_ExtraSlot", canvas => canvas.ExtraSlot(0, 0, 120)),
            ("Use_Undo", canvas => canvas.SymbolCandy(Symbol.Undo, Skin.Blue, 0, 0, 108)),
            ("Use_Shuffle", canvas => canvas.SymbolCandy(Symbol.Shuffle, Skin.Pink, 0, 0, 108)),
            ("Use_Crane", canvas => canvas.CraneGrab(0, 0, 116)), ("Use_Magnet", Thing("magnet")),
            ("Continuous_Login", Thing("calendar")), ("Accumulated_Login", Thing("calendar")), ("LogIntoTheGame", Thing("waving-hand")),
            ("Unlock_Scenes", Thing("framed-picture")), ("Unlock_SceneSet", Thing("world-map")),
            ("Unlock_TileSets", Thing("artist-palette")),
            ("SyncGameProgress", Thing("cloud")), ("Complete_Chapter", Thing("house-with-garden")),
            ("Turntable", canvas => canvas.LuckyWheel(0, 5, 108)),
        ];
        // Pass_Levels, for example, becomes "Objective[Pass_Levels]". A new kind of goal needs its
        // own row here, even where it shares a drawing, as both login kinds do.
        foreach (var (goal, paint) in goals) Pictures.Add($"Objective[{goal}]", 120, 120, paint, margin: 10);

        static Action<SKCanvas> Thing(string name) => canvas => canvas.Thing(name, 0, 0, 112, shadow: 4);
    }
}
