using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Merge;

/// <summary>Lucky Meadow: beans grow into a rainbow with a pot of gold at its end.</summary>
public sealed class MergeActivity_StPatricks() : MergeActivityBase(Meadow)
{
    static readonly Skin Emerald = Skin.Green with
    {
        Top = Hex("4FDC96"), Bottom = Hex("129A5E"), Rim = Hex("0A5C3C"), Lip = Hex("0D7A4B"),
    };

    static readonly MergeLook Meadow = new(
        MergeTheme.StPatricks, new(Hex("3FCB88"), Hex("0C7A4E"), Emerald), Colors("7BE05A 2FB45C B8F27A FFD23E")) { TagPaper = Skin.Green };

    public override void AddPictures()
    {
        MeadowArt.Register(Look);
        PropArt.AddMainRoute(Look, MeadowThings.Route);
        PropArt.AddShared(Look);
    }
}
