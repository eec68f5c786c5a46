namespace Velmora.Game.Cards;

/// <summary>A chest of the collection appears under its title, sinks to its place, and opens there.</summary>
public abstract class CardChestPanel(ChestLook look, string showSound, string openSound, float size)
    : ChestPanel(new ChestFigure(look), new ChestRewardArea { DelayTime = 0.78f })
{
    public override void OnShow(RewardArea rewardArea, Action onShowComplete)
    {
        EngineUtility.PlayerVibrator(EVibatorType.Medium);
        ShowBackdrop(fadeSeconds: 0.2f);
        PopIn(titleText);
        (chest.Active, chest.Scale, chest.Y) = (true, 0, 0);
        After(0.2f, () =>
        {
            Sound(showSound);
            Tween.Sequence(chest).Append(chest.ScaleTo(size, 0.2f)).Insert(0.1f, chest.MoveYTo(ChestY, 0.2f));
        });
        After(0.5f, () =>
        {
            Sound(openSound);
            chest.Play("open");
            ShowItems(rewardArea, () =>
            {
                Sound(nameof(SoundType.SFX_shopBuySuccess));
                onShowComplete();
            });
        });
    }
}

/// <summary>A chest from the card store.</summary>
public sealed class CardStarChestRewardPanel()
    : CardChestPanel(CardPainters.StarChest(1), "Card_Collection_Star_Box_Reward_Show", "Card_Collection_Star_Box_open", size: 1.1f)
{
    /// <summary>The chest's id; the store sets it when the panel is made.</summary>
    public int ChestType
    {
        set => ((ChestFigure)chest).Dress(CardPainters.StarChest(value));
    }
}

/// <summary>The chest for a full album.</summary>
public sealed class CardFinalChestRewardPanel : CardChestPanel
{
    public CardFinalChestRewardPanel()
        : base(CardPainters.FinalChest, "Card_Collection_Final_Box_Reward_Show", "SFX_magic_pop_open_02", size: 1.25f) =>
        titleText.Term = "Card.AlbumComplete";
}
