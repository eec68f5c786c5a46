namespace Velmora.Game.Puzzle;

/// <summary>The tray: a honey rim around dark velvet with a recess for each slot.</summary>
public sealed class SlotBarFrame : KitPart
{
    const float Pitch = 117;

    int slots = 7;

    public int Slots { get => slots; set => Change(ref slots, value); }

    protected override float Reach => 60;

    protected override object LookKey => (typeof(SlotBarFrame), slots);

    protected override void Paint(SKCanvas canvas)
    {
        var places = Width > 900 ? SlotBar.SlotsWithExtra : SlotBar.Slots;
        canvas.SlotTray(Box);
        for (var i = 0; i < slots; i++) canvas.SlotRecess((i - (places - 1) / 2f) * Pitch, 0);
        if (slots == SlotBar.SlotsWithExtra) canvas.ExtraSlot(3.5f * Pitch, 0);
    }
}
