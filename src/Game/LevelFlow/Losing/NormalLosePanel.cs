using Velmora.Game.Shop;

namespace Velmora.Game.LevelFlow;

/// <summary>The general warning, over a full rack: it shows how a continue makes room.</summary>
public sealed class NormalLosePanel : BaseGameFailPanel
{
    /// <summary>A continue either takes out three tiles or clears two kinds.</summary>
    public static int TakenOut => PropPack.ActsOnBoard ? 0 : 3;

    public override GameFailPanelPriorityType PriorityType => GameFailPanelPriorityType.NormalGameFailPanel;

    /// <summary>Who quits is warned by the page of the life: this one would only cost them a tap.</summary>
    public override FailHost ShownIn => FailHost.Offer;

    public override string Title => "Shop.No More Space!";

    public override void ShowFailPanel()
    {
        Add(new RackPicture { Y = PictureY - 20, Scale = 0.8f }).Show(TakenOut);
        Add(Caption(LevelAttempt.Current.OffersAdvert ? "Lose.Watch or pay"
            : TakenOut > 0 ? "Game.Continue text" : PropPack.Of(TotalItemData.Prop_Grab).Text))
            .SetParameterValue("0", $"<color=#217F02>{TakenOut}</color>");
    }
}
