using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Merge;

/// <summary>
/// Winter Feast: six levels of the board each bring an ornament for the tree next door (<see cref="ChristmasTree"/>),
/// around which bubbles with prizes ripen (<see cref="TreeBubbles"/>). The dressed tree gives a tile skin.
/// </summary>
public sealed class MergeActivity_Christmas() : MergeActivityBase(Feast)
{
    static readonly MergeLook Feast = new(
        MergeTheme.Christmas, new(Hex("F2545B"), Hex("9C1630"), Skin.Red), Colors("FFFFFF DFF3FF FF6B6B 4FCB7A"))
    {
        TagPaper = Skin.Red, Music = "SFX_Merge_Xmas_Bgm", ConfettiShape = ParticleShape.Flake, OutOfBoxes = "Things[snowflake]",
        Lesson = new("Merge.Guide2_2", Row: 3, Col: 1), OwnTerms = ["Merge.Start"],
        LastRule = look => new(look.LittleTree(ChristmasTree.LastStage), "Merge.Rule3_Christmas"),
    };

    public ChristmasTree Tree => new(this);

    public override void OnStartActivity() => ChristmasTree.Clear();

    public override void AddPictures()
    {
        ParlourArt.Register(Look);
        TreeArt.Register(Look);
        PropArt.AddMainRoute(Look, FeastThings.Route);
        PropArt.AddShared(Look, covers: new(canvas => canvas.Net(Hex("F4FBFF"), Hex("3F86C8"), "snowflake"), FeastThings.Present));
    }

    public override void AddForms(FormCatalog forms)
    {
        base.AddForms(forms);
        forms.Add(Look.BoardName, () => new MergeMainMenu_Christmas(Look));
        forms.Add(nameof(MergeChristmasMenu), () => new MergeChristmasMenu(Look));
    }
}
