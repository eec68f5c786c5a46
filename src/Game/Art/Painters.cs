using System.Runtime.CompilerServices;

namespace Velmora.Game.Art;

/// <summary>Registers everything that is drawn by code, so that a sprite finds it by its key. Nothing is drawn yet.</summary>
static class Painters
{
#pragma warning disable CA2255 // the assembly is the game: whoever loads it wants its pictures
    [ModuleInitializer]
#pragma warning restore CA2255
    public static void Register()
    {
        TilePainters.Register();
        ItemPainters.Register();
        PortraitPainters.Register();
        AreaPictures.Register();
        SignPainters.Register();
        foreach (var feature in Features.All) feature.AddPictures();
    }
}
