using Velmora.Game.Puzzle;
using Velmora.Game.Shop;

namespace Velmora.Game.LevelFlow;

/// <summary>The general warning. Over a full rack it shows how a continue makes room; to who quits, how far they have come.</summary>
public sealed class NormalLosePanel : BaseGameFailPanel
{
    /// <summary>A continue either takes out three tiles or clears two kinds.</summary>
    public static int TakenOut => PropPack.ActsOnBoard ? 0 : 3;

    public override GameFailPanelPriorityType PriorityType => GameFailPanelPriorityType.NormalGameFailPanel;

    public override string Title => Host == FailHost.Offer ? "Shop.No More Space!" : base.Title;

    public override void ShowFailPanel()
    {
        if (Host == FailHost.Offer) ShowRack();
        else ShowProgress();
    }

    void ShowRack()
    {
        Add(new RackPicture { Y = PictureY - 20, Scale = 0.8f }).Show(TakenOut);
        Add(Caption(GameManager.DataNode.GetData("isShowAdsBtn", false) ? "Lose.Watch or pay"
            : TakenOut > 0 ? "Game.Continue text" : PropPack.Of(TotalItemData.Prop_Grab).Text));
    }

    void ShowProgress()
    {
        var (left, total) = GameManager.UI.GetUIForm<DavoZuzadPanel>()?.SurplusNum ?? default;
        var tiles = new TileFan
        {
            Y = PictureY + 55, Children = [new Sprite("Things[crying-face]", 130, 130) { Position = new(190, -50) }],
        };
        Add(tiles);
        Add(new ProgressBar(560, 62, Skin.Green)
        {
            Y = -55, Share = (total - left) / MathF.Max(total, 1), Text = $"{total - left} / {total}",
        });
        Add(Caption("Game.You will start this level anew!"));
        PopIn(tiles, scale: 1.1f);
    }
}
