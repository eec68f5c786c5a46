/*
 * Sets up the Halloween merge activity. The look is built once as a static and given to the base
 * class; AddPictures then registers the place, the main route and the covers under that look.
 */
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Merge;

/// <summary>Pumpkin Night: sweets grow into a haunted castle. Its first final chest holds a tile skin.</summary>
public sealed class MergeActivity_Halloween() : MergeActivityBase(Night)
{
    /// <summary>
    /// Must stay above Night: static fields are set in the order of the text, and Night reads this
    /// one.
    /// </summary>
    static readonly Skin Pumpkin = Skin.Yellow with
    {
        Top = Hex("FFB14A"), Bottom = Hex("F2680F"), Rim = Hex("7E2C08"), Lip = Hex("C04C0A"),
    };

    static readonly MergeLook Night = new(
        MergeTheme.Halloween, new(Hex("8E4CD0"), Hex("3C1670"), Pumpkin), Colors("FF9A2E B36BFF FFD23E 7BE05A"))
    {
        TagPaper = Skin.Violet, Music = "HALLOWEEN_MAP", ConfettiShape = ParticleShape.Confetti, OutOfBoxes = "Things[bat]", Air = SceneAir.Fireflies,
        Lesson = new("Merge.Guide2", Row: 1, Col: 2), OwnTerms = ["Merge.Start", "Merge.Rule3"],
    };

    /// <summary>
    /// The same square as Lesson in Night, so a change to one needs the other.
    /// </summary>
    public override (int Row, int Col) TapBoxGuideSquare => (1, 2);

    public override void AddPictures()
    {
        PorchArt.Register(Look);
        PropArt.AddMainRoute(Look, PumpkinThings.Route);
        PropArt.AddShared(Look, covers: new(PumpkinThings.Cobweb, PumpkinThings.Crate));
    }
}
