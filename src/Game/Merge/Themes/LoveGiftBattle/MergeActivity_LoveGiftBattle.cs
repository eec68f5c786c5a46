/*
 * Sets the terms of the Sweetheart Square period and ties its rules, pictures and forms to the
 * shared merge activity. OnStartActivity resets the saved battle, MakeProp chooses the class that
 * gives a board thing its behaviour, and Settle adds a gift that was won but not handed over.
 * AddPictures and AddForms fill the catalogs from which the screens are later built by name. The
 * progress itself is kept by ThiefBattle in the settings, not here.
 */
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Merge;

/// <summary>
/// Sweetheart Square: Jasper sits on everybody's presents. Boxes give tulips, tulips become bouquets, and bouquets make him sneeze
/// until he drops what the other routes are made of (<see cref="ThiefBattle"/>). Seven won stages end the period early.
/// </summary>
public sealed class MergeActivity_LoveGiftBattle() : MergeActivityBase(Sweetheart)
{
    const int BoxesOfNormal = 2, BoxesOfHard = 5, BoxesOfSuperHard = 8;
    const int BalloonFamily = 5, LetterFamily = 6, JewelFamily = 7, ChocolateFamily = 8, GiftFamily = 9;
    /// <summary>
    /// Of the balloons, just this one is made with minutes; the earlier steps get 0. It has to name
    /// the last step of the five in SweetheartThings.Balloons.
    /// </summary>
    const int LastBalloon = 50105, BalloonMinutes = 15;

    static readonly MergeLook Sweetheart = new(
        MergeTheme.LoveGiftBattle, new(Hex("FF8FB8"), Hex("C42A6A"), Skin.Pink), Colors("FF7FAE FFC2D9 FF4F6E FFFFFF"))
    {
        TagPaper = Skin.Pink, Music = "SFX_Pinata_Bgm", Cell = 144, AdvertBoxes = 1, OutOfBoxes = "Things[red-heart]", Air = SceneAir.Petals,
        FirstRoute = "Flower_1", OwnTerms = ["Merge.Start", "Merge.Lose"],
        LastRule = look => new(look.Picture("Sneeze"), "DateMerge.Rule3"),
    };

    public override int BoardRow => 6;

    public override int BoardCol => 7;

    public override (int Row, int Col) TapBoxGuideSquare => (3, 3);

    /// <summary>
    /// Turns true when the last gift is handed over and the stage goes to 8, not already when the
    /// last hit lands.
    /// </summary>
    public override bool IsComplete => ThiefBattle.IsWonIn(PeriodId);

    public override bool IsAffectedByFirstTry => false;

    public override string EndFormName =>
        MergeManager.PlayerData.MergeEnergyBoxNum < 1 ? nameof(MergeEndMenu_Fail) : Look.NameOf(nameof(MergeLastChanceMenu));

    protected override string RewardForm => nameof(MergeReservedRewardMenu);

    protected override int[] StarValues => [0, 1, 2, 4, 10];

    public override int GetLevelWinCanGetTargetNum(int levelFailTime, int hardIndex) =>
        hardIndex switch { LevelHardness.Hard => BoxesOfHard, LevelHardness.SuperHard => BoxesOfSuperHard, _ => BoxesOfNormal };

    public override void OnStartActivity()
    {
        // Puts the battle back to stage 1 with no damage and nothing owed, and stores the period
        // that IsWonIn compares later.
        ThiefBattle.Begin(PeriodId);
        GameManager.DataNode.RemoveNode(MergeEndMenu_LoveGiftBattle.ShownKey);
    }

    public override void Settle(Settlement settlement)
    {
        // Covers a stage whose damage is full while its gift still waits for the screen. With
        // stage 3 full, for instance, prop 90103 is added; unfinished stages give nothing.
        if (new ThiefBattle(Tables).IsGiftOwed) settlement.AddProp(ThiefBattle.GiftOf(ThiefBattle.CurStage));
    }

    public override PropLogic MakeProp(int propId) => PropIds.FamilyOf(propId) switch
    {
        PropIds.MainFamily => new FlowerProp(),
        BalloonFamily => new BalloonProp(propId == LastBalloon ? BalloonMinutes : 0),
        LetterFamily or JewelFamily => new GeneratorProp(),
        ChocolateFamily => new ChocolateProp(),
        GiftFamily => new GiftProp(),
        _ => base.MakeProp(propId),
    };

    public override void AddPictures()
    {
        SquareArt.Register(Look);
        ThiefArt.Register(Look);
        SweetheartThings.Register(Look);
        PropArt.AddShared(Look, stars: 5, new(canvas => canvas.Net(Hex("FF9EC2"), Hex("A82860"), "red-heart"), SweetheartThings.HeartBox));
    }

    public override void AddForms(FormCatalog forms)
    {
        base.AddForms(forms);
        forms.Add(Look.BoardName, () => new MergeMainMenu_LoveGiftBattle(Look));
        forms.Add(Look.NameOf(nameof(MergeStartMenu)), () => new MergeStartMenu_LoveGiftBattle(Look));
        forms.Add(Look.NameOf(nameof(MergeGiveUpMenu)), () => new MergeGiveUpMenu_LoveGiftBattle(Look));
        // Registered under the plain class name, as EndFormName returns it; the forms above go by
        // names that the look makes.
        forms.Add(nameof(MergeEndMenu_Fail), () => new MergeEndMenu_Fail(Look));
        forms.Add(nameof(MergeEndMenu_Success), () => new MergeEndMenu_Success(Look));
    }
}
