/*
 * Sets up the mine as one of the merge activities: it gives the base class its look, board size,
 * prop logic, pictures and forms. MakeProp and GetPropAttachmentLogic choose the rule classes for
 * what lies on the board, while AddPictures and AddForms register what is shown. OnStartActivity
 * resets the progress kept by the mine's static classes, and Settle collects the stage rewards not
 * yet taken.
 */
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Merge;

/// <summary>
/// Fossil Mine. An energy box is a pickaxe here: it digs a clod (<see cref="ClodProp"/>), and out come fossils and gems to merge.
/// Gems pay for a chain of rewards (<see cref="MineStages"/>), and the board goes down for ever (<see cref="Mine"/>).
/// </summary>
public sealed class MergeActivity_DigTreasure() : MergeActivityBase(Shaft)
{
    const int HeartMinutes = 15;

    /// <summary>
    /// Copper and Turquoise must stay above Shaft: static fields are set in the order they are
    /// written, and Shaft reads both.
    /// </summary>
    static readonly Skin Copper = new(
        Hex("F7B15C"), Hex("C4682A"), Hex("5E2C12"), Hex("96481C"), TextLook.Outlined(White, Hex("FFEFD2"), Hex("5E2C12")));

    static readonly Skin Turquoise = new(
        Hex("7CF0E6"), Hex("0FA3AE"), Hex("064A58"), Hex("0A7886"), TextLook.Outlined(White, Hex("DBFFFB"), Hex("064A58")));

    static readonly MergeLook Shaft = new(
        MergeTheme.DigTreasure, new(Hex("C4803F"), Hex("6E3818"), Copper), Colors("FFD23E 5BE38A 5CC4FF FF6B7E"))
    {
        Music = nameof(SoundType.SFX_DigTreasure_BGM), ConfettiShape = ParticleShape.Confetti, Cell = MineArt.Cell,
        ButtonSkin = Turquoise,
        OwnTerms =
        [
            "Merge.Start", "Merge.Lose", "Merge.GetMore", "Merge.GetByLevel", "Merge.LastChanceText",
            "Merge.GiveUpText", "Merge.SaleOnMap",
        ],
    };

    public override int BoardRow => MineDepth.Rows;

    public override int BoardCol => MineDepth.Cols;

    protected override string RewardForm => nameof(MergeReservedRewardMenu);

    protected override int[] StarValues => [0, 1, 2, 4, 10];

    public override void OnStartActivity()
    {
        MineDepth.Clear();
        MineStages.Clear();
        MineCollection.Clear(Tables);
        // Comes after the clears, so that it can't pick up the state of an earlier run.
        Mine.RecordLayers();
    }

    /// <summary>The board may have closed between the last gem and its chest.</summary>
    public override void Settle(Settlement settlement)
    {
        // Takes stages until none is left, so several reached at once are all paid. The loop
        // relies on TakeReached moving on with each call.
        var stages = new MineStages(Tables.Stages);
        while (stages.TakeReached() is { } stage) settlement.Add(stage.Rewards);
    }

    /// <summary>
    /// Chooses by the family within the id and makes a new object each time. The gem families share
    /// one class and differ by its argument; families not named here go to the base class.
    /// </summary>
    public override PropLogic MakeProp(int propId) => PropIds.FamilyOf(propId) switch
    {
        PropIds.MainFamily => new FossilProp(),
        PropIds.ChestFamily => new ChestProp_DigTreasure(),
        MineIds.Clods => new ClodProp(),
        MineIds.Cups => new CupProp(),
        MineIds.GreenGems => new GemProp(GemProp.Green),
        MineIds.RedGems => new GemProp(GemProp.Red),
        MineIds.BlueGems => new GemProp(GemProp.Blue),
        MineIds.Finds => new GeneratorProp(),
        MineIds.Keys => new KeyProp(),
        MineIds.Hearts => new LifeProp(HeartMinutes),
        _ => base.MakeProp(propId),
    };

    /// <summary>
    /// This clod is a cover lying over another prop, unlike ClodProp, which is a prop itself.
    /// </summary>
    public override PropAttachmentLogic? GetPropAttachmentLogic(string kind) =>
        kind == "Clod" ? new ClodLogic() : base.GetPropAttachmentLogic(kind);

    public override void RecordCashed(TotalItemData item, int amount)
    {
        base.RecordCashed(item, amount);
        if (item == TotalItemData.Coin) GameManager.Firebase.RecordMessageByEvent("DigTreasure_Merge_Get_Coins", ("Num", amount));
        if (item == TotalItemData.Star) GameManager.Firebase.RecordMessageByEvent("DigTreasure_Merge_Get_Stars", ("Num", amount));
    }

    /// <summary>
    /// Stages are reported from 0, so offer 1 is sent as stage 0.
    /// </summary>
    public override void RecordOfferPressed(DRMergeOffer offer) =>
        GameManager.Firebase.RecordMessageByEvent("DigTreasure_Merge_Endless_Treasure_Claim", ("Stage", offer.Id - 1));

    /// <summary>
    /// All of them register under the same Look, from which names such as those of MineArt.GroundAt
    /// are built again later.
    /// </summary>
    public override void AddPictures()
    {
        PropArt.AddShared(Look, stars: 5);
        MineArt.Register(Look);
        ClodArt.Register(Look);
        GemArt.Register(Look);
        MineThings.Register(Look);
    }

    public override void AddForms(FormCatalog forms)
    {
        base.AddForms(forms);
        forms.Add(Look.BoardName, () => new MergeMainMenu_DigTreasure(Look));
        // Registered under the look's name for MergeHowToPlayMenu, so asking for that form in this
        // look opens MineRules.
        forms.Add(Look.NameOf(nameof(MergeHowToPlayMenu)), () => new MineRules(Look));
        forms.Add(nameof(MergeStageRewardMenu_DigTreasure), () => new MergeStageRewardMenu_DigTreasure(Look));
        forms.Add(nameof(MergeInfoMenu_DigTreasure), () => new MergeInfoMenu_DigTreasure(Look));
        forms.Add(nameof(MergeCompleteMenu_DigTreasure), () => new MergeCompleteMenu_DigTreasure(Look));
    }
}
