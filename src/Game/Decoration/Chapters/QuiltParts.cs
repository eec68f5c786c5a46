namespace Velmora.Game.Decoration;

/// <summary>The cloth of a chapter, with the paper on which its picture and its words lie.</summary>
sealed class QuiltPatch : KitPart
{
    (Skin Cloth, bool IsSewnOn) look = (Skin.Grey, false);

    public QuiltPatch() => Size = new(960, 756);

    protected override object LookKey => (typeof(QuiltPatch), look);

    public void Show(Skin cloth, bool isSewnOn) => Change(ref look, (cloth, isSewnOn));

    protected override void Paint(SKCanvas canvas)
    {
        canvas.Patch(Box, look.Cloth, look.IsSewnOn);
        canvas.Box(
            Outlines.Around(0, 3, 852, 694), 30, look.IsSewnOn ? Palette.Colors("FFFCF2 FFFCF2 FFF1D6") : Palette.Colors("F1EFF5 E4E1EB"));
    }
}

/// <summary>The gold thread between a patch and the one above it.</summary>
sealed class QuiltSeam : KitPart
{
    bool isJoined;

    public QuiltSeam() => Size = new(880, 90);

    public bool IsJoined { get => isJoined; set => Change(ref isJoined, value); }

    protected override object LookKey => (typeof(QuiltSeam), isJoined);

    protected override void Paint(SKCanvas canvas) => canvas.Seam(Width - 20, isJoined);
}

/// <summary>The patch that isn't sewn yet.</summary>
sealed class DecorationPanelComingSoon : Node
{
    public DecorationPanelComingSoon()
    {
        Name = "ComingSoon";
        var patch = new QuiltPatch();
        patch.Show(Skin.Blue, isSewnOn: true);
        Children =
        [
            patch,
            new Sprite("Area_Next") { Y = 62 },
            new Ribbon(600, 104, Skin.Blue, "Story.ComingSoon") { Y = 322, Tail = 54 },
            new RichTextLocalize("Decoration.More to sew", TextLooks.Reading, 38) { Reading = true, Y = -280, Size = new(780, 120) },
        ];
    }
}
