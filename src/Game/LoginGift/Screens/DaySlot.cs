/*
 * Shows one day of the gift cycle and passes a tap on to the panel. The constructor builds the
 * parts once; Refresh then derives every state from GiftCycle, and the panel calls it on opening
 * and on a change of language. The slot keeps no state of its own about claims.
 */
namespace Velmora.Game.LoginGift;

/// <summary>One day's parcel on its shelf. A taken one stands open, today's wiggles, later ones are locked.</summary>
public sealed class DaySlot : DelayButton
{
    const float TagSize = 132;

    readonly int day;
    readonly Sprite glow, parcel, tick, padlock;
    readonly Node tags;
    readonly Badge label;

    public DaySlot(int day, Action claim)
    {
        this.day = day;
        Name = $"Day{day}";
        Size = new(ParcelArt.WidthOf(day), ParcelArt.Height);
        Clicked = () => OnButtonClick(claim);
        BtnAnimType = BtnAnimType.None;
        var corner = new Vector2(Width / 2 - 12, -108);
        // The price tags are children of the parcel, so they wiggle with it, and the bottom pivot
        // keeps its base on the shelf.
        Children =
        [
            glow = new Sprite("Sign[Glow]", Width + 260, 500) { Children = [new Sprite("Sign[Rays]", Width + 320, 560)] },
            parcel = new Sprite { Pivot = Anchors.Bottom, Y = -Height / 2, Children = [tags = new Node { Y = -60 }] },
            tick = new Sprite("Sign[Tick]", 84, 84) { Position = corner },
            padlock = new Sprite("Sign[Lock]", 70, 70) { Position = corner },
            label = new Badge("", 56) { Y = -Height / 2 - 26 },
        ];
    }

    public void Refresh()
    {
        var (isTaken, isToday) = (GiftCycle.IsTaken(day), day == GiftCycle.Today);
        parcel.Key = isTaken ? $"Parcel[{day}_Open]" : $"Parcel[{day}]";
        (tick.Active, padlock.Active, glow.Active) = (isTaken, day > GiftCycle.Today, isToday && !isTaken);
        label.Skin = isToday ? Skin.Green : Skin.Violet;
        label.Text = GameManager.Localization.GetString("DailyBonus.Day", $"{day}");

        var gift = GiftCycle.GiftOf(day);
        var places = EngineUtility.GetAveragePosition(Vector2.Zero, new(TagSize + 44, 0), gift.Count);
        EngineUtility.AddChild(tags, () => new ItemSlot(TagSize), gift.Count, (i, tag) =>
        {
            tag.Position = places[i];
            tag.Look = glow.Active ? SlotLook.ToClaim : SlotLook.Normal;
            tag.OnInit([gift[i]]);
        });

        // The wiggle loops forever, so a repeated refresh must end the old one and straighten the
        // parcel first.
        parcel.KillTweens();
        parcel.Rotation = 0;
        // A wider parcel turns less: about 7.2 for a single one, 3.6 for the double.
        if (glow.Active) Tween.Sequence(parcel).Interval(0.7f).Append(parcel.PunchRotation(1700 / Width, 0.8f, swings: 6)).SetLoops(-1);
    }

    void OnButtonClick(Action claim)
    {
        // Past days give a negative number and do nothing. Today's parcel still calls claim once
        // taken, and GiftCycle.Claim then refuses.
        var daysAhead = day - GiftCycle.Today;
        if (daysAhead == 0) claim();
        if (daysAhead <= 0) return;
        GameManager.UI.ShowWeakHint("DailyBonus.Login for 1 more day to get this reward!", Vector2.Zero, $"{daysAhead}");
        padlock.Rattle();
    }
}
