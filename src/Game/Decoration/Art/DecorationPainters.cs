namespace Velmora.Game.Decoration;

/// <summary>What the story needs beside the pictures of its places.</summary>
static class DecorationPainters
{
    public static void Register()
    {
        Pictures.Add("Decoration[Broom]", 420, 420, canvas => canvas.Thing("broom", 0, 0, 410, shadow: 12), margin: 30);
        Pictures.Add("Decoration[Chest]", 150, 150, canvas => canvas.Chest(0, 0, 146, Skin.Pink), margin: 16);
        Pictures.Add("Decoration[Hoop]", 760, 760, canvas => canvas.Hoop(radius: 350), margin: 70);
    }
}
