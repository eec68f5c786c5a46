/*
 * Lays out the chests in a centred row and draws each as open, current or still to come.
 * HarvestKitchenStageArea reads the manager's ChestId on every Show and passes each chest its
 * state; the chest reads its own progress from the manager. So the manager has to be changed first
 * and Show called after it.
 */
namespace Velmora.Game.Kitchen;

/// <summary>The harvest's chests in a row; the one that is being filled takes more room.</summary>
public sealed class HarvestKitchenStageArea : Node
{
    const float Narrow = 184, Wide = 290, NarrowScale = 0.74f, WideScale = 1.1f;

    /// <summary>
    /// In table order, and CurrentChest uses ChestId as an index here while the manager looks for
    /// the id ChestId + 1. The two agree as long as the ids run 1, 2, 3 in that order.
    /// </summary>
    readonly HarvestKitchenStageChest[] chests;

    /// <param name="tapped">Shows what a chest holds, beside it.</param>
    public HarvestKitchenStageArea(Action<KitchenReward, Node> tapped) =>
        chests = [.. Harvest.Chests.Select(data => Add(new HarvestKitchenStageChest(data, tapped)))];

    /// <summary>Null once all are open.</summary>
    public HarvestKitchenStageChest? CurrentChest => chests.ElementAtOrDefault(Harvest.Model.ChestId);

    static HarvestKitchenManager Harvest => HarvestKitchenManager.Instance;

    public void Show(float seconds)
    {
        // Half the total width to the left of the middle. With four chests and the first current,
        // the row is 290 + 3 * 184 = 842 wide and starts at -421; the first sits at -276, the
        // second at -39. Once all are open, every chest is narrow.
        var left = -chests.Sum(WidthOf) / 2;
        foreach (var (i, chest) in chests.Index())
        {
            chest.Show(isOpen: i < Harvest.Model.ChestId, isCurrent: chest == CurrentChest);
            var (x, scale) = (left + WidthOf(chest) / 2, chest == CurrentChest ? WideScale : NarrowScale);
            left += WidthOf(chest);
            if (seconds == 0) (chest.X, chest.Scale) = (x, scale);
            else Tween.Sequence(chest).Append(chest.MoveXTo(x, seconds)).Join(chest.ScaleTo(scale, seconds));
        }
    }

    float WidthOf(HarvestKitchenStageChest chest) => chest == CurrentChest ? Wide : Narrow;
}

/// <summary>A chest over the bar of its keys.</summary>
public sealed class HarvestKitchenStageChest : Node
{
    readonly Node figureHolder;
    readonly ProgressBar bar;
    readonly Sprite glow, tick;
    /// <summary>
    /// Null until the first Show, so that the figure is built then whether open or closed.
    /// </summary>
    bool? isShownOpen;

    public HarvestKitchenStageChest(DTHarvestKitchenChestDatas data, Action<KitchenReward, Node> tapped)
    {
        Data = data;
        Children =
        [
            glow = new Sprite("Sign[Glow]", 460, 460) { Tint = Palette.LampLight },
            new DelayButton
            {
                Name = $"Chest{data.ID}", Size = new(220, 220), Clicked = () => tapped(data, this),
                Children = [figureHolder = new Node { Y = 20, Scale = 0.44f }],
            },
            Keyhole = new Node(),
            bar = new ProgressBar(190, 52, Skin.Yellow)
            {
                Position = new(10, -115), Children = [new Sprite(TotalItemData.KitchenKey.PictureKey(), 76, 76) { X = -92 }],
            },
            tick = new Sprite("Sign[Tick]", 100, 100) { Y = -105 },
        ];
    }

    public DTHarvestKitchenChestDatas Data { get; }

    /// <summary>Where a key lands.</summary>
    public Node Keyhole { get; }

    int Progress => HarvestKitchenManager.Instance.GetChestProgress(Data);

    public void Show(bool isOpen, bool isCurrent)
    {
        (glow.Active, bar.Active, tick.Active) = (isCurrent, !isOpen, isOpen);
        (bar.Share, bar.Text) = ((float)Progress / Data.TargetDishNum, $"{Progress}/{Data.TargetDishNum}");
        // The glow and bar are refreshed each time, but the figure is rebuilt only when it opens
        // or closes.
        if (isShownOpen == isOpen) return;
        isShownOpen = isOpen;
        figureHolder.DestroyChildren();
        var figure = figureHolder.Add(new ChestFigure(HarvestKitchenChestRewardPanel.CrateOf(Data.ID)));
        if (!isOpen) return;
        figure.ShowEnd("OpenBox");
        // A chest that was opened earlier stands there without its shine.
        figure.Find("Light")!.Active = false;
    }

    public void ShowIncreaseProgressAnim()
    {
        bar.Text = $"{Progress}/{Data.TargetDishNum}";
        bar.FillTo((float)Progress / Data.TargetDishNum, 0.2f);
        // Punches the button around the holder, which leaves the holder's own scale of 0.44 alone.
        figureHolder.Parent!.PunchScale(0.12f, 0.3f, swings: 1);
    }

    public void Celebrate() => KitchenEffects.Fill(bar);

    public void ShowOpen()
    {
        // Stays current for now, though the manager is already one further, so that the glow
        // remains until the whole row is shown again.
        Show(isOpen: true, isCurrent: true);
        tick.Scale = 0;
        tick.ScaleTo(1, 0.3f).SetEase(Ease.OutBack);
    }
}
