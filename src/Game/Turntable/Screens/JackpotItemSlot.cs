namespace Velmora.Game.Turntable;

/// <summary>The greatest prize among several, and called so.</summary>
public sealed class JackpotItemSlot : ItemSlot
{
    public JackpotItemSlot(float size) : base(size)
    {
        Look = SlotLook.Bare;
        Add(new RichTextLocalize("Turntable.Jackpot", Skin.Red.Text, 40) { Name = "Jackpot", Y = -104, Size = new(136, 44), Wrap = false });
    }
}
