/*
 * Draws an area's progress as a row of beads on a groove, with a chest button at its end. The
 * constructor builds the full set of beads once; SetSliderValue then hides, numbers, ticks and
 * shifts them for the area at hand. The Active flags of the number texts are the shared state:
 * they decide which numbers count as waiting, where a shine should land and which bead bounces.
 */
using System.Globalization;

namespace Velmora.Game.Decoration;

/// <summary>A bead for each object of the area, and at their end the chest. Beads that wait show their number, the others a tick.</summary>
public sealed class DecorationOperationSlider : Node
{
    const int MostNodes = 11;
    const float NodeWidth = 69, BeadSize = 54, WayToChest = 216, TrackHeight = 66;

    /// <summary>Where the fill begins in an area that needs all the room.</summary>
    const float FillStartFor11 = -470;

    readonly Groove track, fill;
    readonly RichText[] numText = new RichText[MostNodes];
    readonly Sprite[] marks = new Sprite[MostNodes];
    readonly Node[] beads = new Node[MostNodes];

    public DecorationOperationSlider()
    {
        Add(track = new Groove(isFill: false) { Pivot = Anchors.Left });
        Add(fill = new Groove(isFill: true) { Name = "Fill", Pivot = Anchors.Left });
        for (var i = 0; i < MostNodes; i++)
        {
            beads[i] = Add(new Node
            {
                X = FillStartFor11 + BeadSize / 2 + i * NodeWidth,
                Children =
                [
                    new Shape(48, 48, Palette.Colors("8A5BD0 54279C")) { Radius = 24 },
                    numText[i] = new RichText(Skin.Violet.Text, 34),
                    marks[i] = new Sprite("Sign[Tick]", BeadSize, BeadSize),
                ],
            });
        }
        var chest = Add(new DelayButton
        {
            Name = "chestButton", Size = new(150, 150), Position = new(390, 8), Children = [new Sprite("Decoration[Chest]")],
        });
        // ChestClicked is read at the tap, not here, because an init property is set only after
        // the constructor has run.
        chest.Clicked = () => ChestClicked?.Invoke(chest.CanvasPosition);
    }

    /// <summary>With the chest's place on the canvas.</summary>
    public Action<Vector2>? ChestClicked { get; init; }

    public float FillWidth => fill.Active ? fill.Width : 0;

    /// <summary>
    /// Hidden beads drop out as well: their numbers lie below 1, so SetSliderValue switches their
    /// texts off.
    /// </summary>
    public IEnumerable<string> ShownNumbers => numText.Where(text => text.Active).Select(text => text.Text);

    /// <summary>The first bead that waits, on the canvas.</summary>
    public Vector2 ShinningFlyDestination => (numText.FirstOrDefault(text => text.Active) ?? (Node)this).CanvasPosition;

    public void SetSliderValue(int finishNum, int totalNum)
    {
        // Beads fill up from the chest's side: with 8 in total, indices 0 to 2 are hidden and
        // index 3 shows 1. The total must not exceed MostNodes, or the first numbers have no bead.
        var unused = MostNodes - totalNum;
        for (var i = 0; i < MostNodes; i++)
        {
            var number = i - unused + 1;
            var isDone = number >= 1 && number <= finishNum;
            // Has to come before the text's Active is overwritten below: only a bead that still
            // showed its number bounces, so repeating the same values moves nothing.
            if (isDone && numText[i].Active && number == finishNum) beads[i].PunchScale(0.5f, 0.4f, swings: 2);
            beads[i].Active = number >= 1;
            (marks[i].Active, numText[i].Active) = (isDone, number > finishNum);
            numText[i].Text = number.ToString(CultureInfo.InvariantCulture);
        }
        fill.Active = finishNum > 0;
        fill.X = FillStartFor11 + unused * NodeWidth;
        // 3 of 8 gives 69 * 2 + 54 = 192, the end of the third bead; 8 of 8 gives 69 * 7 + 216 =
        // 699. With 0 of 8 the sum is -15, hence the floor of 0.
        fill.Size = new(MathF.Max(0, NodeWidth * (finishNum - 1) + (finishNum == totalNum ? WayToChest : BeadSize)), BeadSize);
        track.X = fill.X - (TrackHeight - BeadSize) / 2;
        track.Size = new(NodeWidth * (totalNum - 1) + WayToChest, TrackHeight);
        // Hidden beads leave a gap on the left, so the row moves back by half of it: 103.5 for 3
        // beads.
        X = -unused * NodeWidth / 2;
    }

    sealed class Groove(bool isFill) : KitPart
    {
        protected override void Paint(SKCanvas canvas)
        {
            if (isFill) canvas.Box(Box, Height / 2, Skin.Yellow.Top, Skin.Yellow.Bottom);
            else canvas.BarTrack(Box);
        }
    }
}
