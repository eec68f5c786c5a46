/*
 * Shows the stages as rows of a scrolling list. GoldCollectionScrollColumn holds a stage and
 * passes it to the row it is given; GoldCollectionColumn builds its parts once, and OnInit sets
 * them by comparing the stage's index with the current one. A tap goes back through explain, with
 * the stage and the place of its prize.
 */
using static Velmora.Game.GoldCollection.GoldCollectionFeature;

namespace Velmora.Game.GoldCollection;

public sealed class GoldCollectionScrollColumn(GoldCollectionStage stage, Action<GoldCollectionStage, Vector2> explain)
    : ScrollColumn<GoldCollectionColumn>(StopHeight)
{
    const float StopHeight = 215;

    protected override void Show(GoldCollectionColumn row) => row.OnInit(stage, explain);
}

/// <summary>One stop by the brook: its number, the gold it needs, and its prize. The pan floats at the current one.</summary>
public sealed class GoldCollectionColumn : Node
{
    /// <summary>
    /// Taken from the art, so that the number and the pan stay on the water if the brook is moved.
    /// </summary>
    static readonly float BrookX = GoldRushArt.BrookPlace.X;

    readonly Sprite light, pan, tick, padlock;
    readonly Badge number;
    readonly Card card;
    readonly RichText need;
    readonly ItemSlot prize;
    readonly DelayButton button;

    public GoldCollectionColumn() => Children =
    [
        light = new Sprite("Sign[Glow]", 320, 320) { X = BrookX },
        pan = new Sprite("GoldPan", 200, 200) { Position = new(BrookX, 10) },
        number = new Badge("", 84),
        button = new DelayButton
        {
            X = 115, Size = new(700, 180),
            Children =
            [
                card = new Card(700, 180),
                new Sprite("ElementGuide[3]", 110, 110) { X = -250 },
                need = new RichText(TextLooks.Gold, 72) { X = -120 },
                prize = new ItemSlot(160) { X = 170, Look = SlotLook.Bare, ChestKey = "TotalItemAtlas[Chest3]" },
                tick = new Sprite("Sign[Tick]", 120, 120) { X = 170 },
                padlock = new Sprite("Sign[Lock]", 76, 76) { Position = new(310, 52) },
            ],
        },
    ];

    public void OnInit(GoldCollectionStage stage, Action<GoldCollectionStage, Vector2> explain)
    {
        // With CurrentIndex 3, stages 1 and 2 are paid, 3 is current and those from 4 on are
        // locked. Once the index is past the last stage, all are paid.
        var (isPaid, isCurrent) = (stage.Index < Gold.CurrentIndex, stage.Index == Gold.CurrentIndex);
        (number.Text, number.Skin) = ($"{stage.Index}", isPaid ? Skin.Green : isCurrent ? Skin.Yellow : Skin.Blue);
        (number.Position, number.Scale) = isCurrent ? (new Vector2(BrookX, -26), 0.7f) : (new(BrookX, 0), 1);
        (card.Skin, card.Alpha) = (isCurrent ? Skin.Yellow : Skin.Ivory, isPaid ? 0.75f : 1);
        card.Lit = light.Active = pan.Active = isCurrent;
        need.Text = $"x{stage.TargetNum}";
        // Pairs each prize with its count by position; Zip drops what has no partner.
        prize.OnInit([.. stage.RewardTypeList.Zip(stage.RewardNumList, (item, count) => new ItemData(item, count))]);
        (prize.Active, tick.Active, padlock.Active) = (!isPaid, isPaid, !isPaid && !isCurrent);
        (button.Name, button.Interactable) = ($"Stage{stage.Index}", !isPaid);
        // Assigned and not added, so a row that is set up again answers for its new stage alone.
        // Paid rows aren't interactable, so a tap comes from the current stage or a locked one.
        button.Clicked = () =>
        {
            padlock.Rattle();
            // The place is asked for at the tap, as scrolling moves the row.
            explain(stage, prize.CanvasPosition);
        };
    }
}
