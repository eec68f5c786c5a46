/*
 * Shows a restorable object's icon and star cost on a tappable pin, which starts hidden and can be
 * shown, refreshed and hidden repeatedly. Show fills in the item and plays the entrance, TakeStar
 * answers a landing star, and Burst ends in Hide. The entrance scales Body while the other two
 * scale the button itself, so each side has to leave its own scale at 1 for the next use.
 */
using System.Globalization;

namespace Velmora.Game.Decoration;

/// <summary>A pin over an object that can be restored: what it will be, and how many stars that takes.</summary>
public sealed class UnlockDecorationItemBtn : DelayButton
{
    readonly Sprite availableEffect, unlockIconImage;
    readonly RichText unlockCostText;

    public UnlockDecorationItemBtn(int index, Action<UnlockDecorationItemBtn> clicked)
    {
        Index = index;
        (Name, IsFinal) = ($"Unlock{index + 1}", true);
        Size = ScenePlaces.ButtonSize;
        Active = false;
        Clicked = () => clicked(this);
        Body = Add(new Node
        {
            Children =
            [
                availableEffect = new Sprite("Sign[Glow]", 300, 300) { Y = 14 },
                new Pin { Size = Size },
                unlockIconImage = new Sprite { Size = new(92, 92), Y = 34 },
                new Sprite("Sign[Star]", 48, 48) { Position = new(-25, -38) },
                unlockCostText = new RichText(TextLooks.Gold, 44) { Position = new(26, -38), Size = new(60, 52), Wrap = false },
            ],
        });
    }

    /// <summary>The object's place in its area, from 0.</summary>
    public int Index { get; }

    /// <summary>
    /// Stays 0 until the first Show.
    /// </summary>
    public int StarCost { get; private set; }

    public void Show(DecorateItem item, Vector2 canvasPlace)
    {
        StarCost = item.Cost;
        // Index counts from 0, the icon keys from 1.
        unlockIconImage.Key = AreaPlan.IconKey(item.Belong, Index + 1);
        unlockCostText.Text = item.Cost.ToString(CultureInfo.InvariantCulture);
        // The glow depends on the stars held at this moment, so Show must be called again when
        // that number changes.
        availableEffect.Active = GameManager.PlayerData.GetItemNum(TotalItemData.Star) >= item.Cost;
        CanvasPosition = canvasPlace;
        // A pin already on screen only takes the new values; the entrance plays just when it was
        // hidden.
        if (Active) return;
        Active = true;
        Body.Scale = 0;
        Tween.Sequence(Body).Append(Body.ScaleTo(1.05f, 0.2f)).Append(Body.ScaleTo(1, 0.2f));
    }

    /// <summary>
    /// The scale is restored because Burst leaves the button at 0.1 and Show resets only Body: the
    /// pin would come back tiny.
    /// </summary>
    public void Hide()
    {
        this.KillTweens();
        (Active, Scale) = (false, 1);
    }

    public void TakeStar()
    {
        // The next star can land before the 0.2 second punch is over. Starting again from 1 keeps
        // the punches from adding up.
        this.KillTweens();
        Scale = 1;
        this.PunchScale(0.1f, 0.2f, swings: 1);
    }

    /// <summary>The last star has landed: the pin swells and is gone.</summary>
    public void Burst(Action gone)
    {
        this.KillTweens();
        Tween.Sequence(this).Append(this.ScaleTo(1.3f, 0.2f)).Append(this.ScaleTo(0.1f, 0.2f)).OnComplete(() =>
        {
            // Hidden first, so that gone finds the pin inactive and already back at full scale.
            Hide();
            gone();
        });
    }

    sealed class Pin : KitPart
    {
        protected override object LookKey => typeof(Pin);

        protected override void Paint(SKCanvas canvas)
        {
            // The lowest 18 units are left to the point. It starts 6 units inside the body and is
            // painted before it, so the body covers the seam.
            var body = Box with { Bottom = Box.Bottom - 18 };
            using var point = Outlines.Polygon(new(-20, body.Bottom - 6), new(20, body.Bottom - 6), new(0, Box.Bottom));
            canvas.BoxShadow(body, 38, 8, 7);
            canvas.RoundedShape(point, 6, Velvet.Hard.Bottom);
            canvas.Box(body, 38, Velvet.Hard.Top, Velvet.Hard.Bottom);
            canvas.BoxLine(body.Inset(2), 36, 4, Palette.GoldThread);
            // The pale field stops 56 units above the body's lower edge, leaving a dark strip for
            // the star and the cost.
            canvas.Box(new(body.Left + 10, body.Top + 10, body.Right - 10, body.Bottom - 56), 28, Palette.Colors("FFFCF2 FBDDB2"));
        }
    }
}
