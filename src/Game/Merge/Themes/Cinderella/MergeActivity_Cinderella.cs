/*
 * Sets up the Midnight Ball by giving the common merge activity its own look, first form and
 * pictures. The base class receives Ball, and AddPictures later fills that same look with the
 * place, the route and the covers.
 */
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Merge;

/// <summary>Midnight Ball: a needle grows into the palace before the clock strikes twelve. It begins with its offers.</summary>
public sealed class MergeActivity_Cinderella() : MergeActivityBase(Ball)
{
    /// <summary>
    /// Must stay above Ball: static fields are set in the order they are written, and Ball reads
    /// this one.
    /// </summary>
    static readonly Skin Midnight = Skin.Blue with
    {
        Top = Hex("7F9CFF"), Bottom = Hex("3444C4"), Rim = Hex("1A2070"), Lip = Hex("28329C"),
    };

    static readonly MergeLook Ball = new(
        MergeTheme.Cinderella, new(Hex("4C5FD6"), Hex("1C2374"), Midnight), Colors("FFFFFF CFE2FF 9FB8FF FFE9A8"))
    {
        TagPaper = Skin.Blue, ConfettiShape = ParticleShape.Spark, OutOfBoxes = "Things[dove]", Air = SceneAir.Fireflies,
        OwnTerms = ["Merge.Start", "Merge.Rule3", "Merge.Offers"],
    };

    public override string StartForm => nameof(MergeOfferMenu);

    public override void AddPictures()
    {
        BallroomArt.Register(Look);
        PropArt.AddMainRoute(Look, BallThings.Route);
        PropArt.AddShared(Look, covers: new(canvas => canvas.Net(Hex("E6EEFF"), Hex("4A56A8"), "gem-stone"), BallThings.Hatbox));
    }
}
