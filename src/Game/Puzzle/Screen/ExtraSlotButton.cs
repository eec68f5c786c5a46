namespace Velmora.Game.Puzzle;

/// <summary>Stands in the bar's eighth place and opens it: with the prop, by an advert, or after a purchase.</summary>
public sealed class ExtraSlotButton : DelayButton
{
    readonly ButtonFace face;
    readonly Badge count;
    readonly Sprite plus, advert;

    public ExtraSlotButton()
    {
        Name = "AddOneStep_Btn";
        Size = new(107, 117);
        Children =
        [
            face = new ButtonFace(107, 117, Skin.Green) { Radius = 26 },
            plus = new Sprite("Sign[Plus]", 62, 62) { Y = 20 },
            advert = new Sprite("Things[clapper-board]", 66, 66) { Y = 20 },
            new RichTextLocalize("Puzzle.Slot", Skin.Green.Text, 29) { Y = -32, Size = new(92, 36) },
            count = new Badge("", 48) { X = 38, Y = 46 },
        ];
    }

    /// <summary>What a press will do: spend a stored one, show an advert, or offer a purchase. After a loss it does nothing.</summary>
    public void Refresh(int stock, bool hasAdvert, bool isTooLate)
    {
        count.Count = isTooLate ? 0 : stock;
        advert.Active = IsFinal = stock < 1 && hasAdvert;
        plus.Active = !advert.Active;
        face.Skin = advert.Active ? Skin.Yellow : Skin.Green;
        face.Look = isTooLate ? ButtonLook.Disabled : ButtonLook.Normal;
    }

    /// <summary>Swells, bursts and gives way to the slot below it.</summary>
    public void Burst()
    {
        Interactable = false;
        this.KillTweens();
        Tween.Sequence(this).Append(this.ScaleTo(1.2f, 0.15f)).Append(this.ScaleTo(0.2f, 0.2f)).Call(() => Active = false);
        Tween.Delay(0.15f, () =>
        {
            if (Parent is { } bar) PuzzleEffects.Play("SlotSpark", bar, Position);
            GameManager.Sound.PlayAudio("SFX_PlusOneStep");
        }, this);
    }
}
