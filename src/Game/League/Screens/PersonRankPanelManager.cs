/*
 * Draws one row of the league's list and fires an event with a position when its prize or arrow is
 * tapped, so that a prompt can open there. Rows are reused: LeaderBoardRankScrollColumn keeps the
 * member, has InitPanel fill the row it is lent, and puts the row in order when giving it back.
 * InitPanel must therefore set everything that differs between members, since the row may still
 * carry another one's look.
 */
namespace Velmora.Game.League;

/// <summary>One member of the group: rank, face, name, what the rank pays, and trophies. The player's own row is golden.</summary>
public sealed class PersonRankPanelManager : Node
{
    public const float Pitch = 155;

    const int Medals = 3, LastRankWithChest = 10, BestChests = 3;
    const float PromptDrop = 48;

    readonly ButtonFace bg;
    readonly Sprite rankImg, head, chest, cup;
    readonly RichText rankText, scoreText, coinText;
    readonly NamePanelManager nameText;
    readonly DelayButton rewardButton, arrowButton;
    readonly Node coinImg;

    public PersonRankPanelManager()
    {
        Size = new(950, 144);
        Children =
        [
            bg = new ButtonFace(Width, Height, Skin.Ivory) { Radius = 40 },
            rankImg = new Sprite("LeaderBoard[Rank1]") { Position = new(-395, 2) },
            rankText = new RichText(Metal.Bronze.Skin.Text, 58) { Position = new(-395, 7), Size = new(100, 80) },
            head = new Sprite("HeadPortrait_0", 112, 112) { Position = new(-275, 7) },
            nameText = new NamePanelManager(TextLooks.Reading, 48) { Position = new(-60, 7), Size = new(280, 80), Align = TextAlign.Left },
            arrowButton = new DelayButton
            {
                Name = "Promotion", Position = new(-232, -26), Size = new(70, 70), Clicked = TellOfPromotion,
                Children = [new Sprite("LeaderBoard[Up]", 52, 52)],
            },
            rewardButton = new DelayButton
            {
                Name = "Reward", Position = new(152, 7), Size = new(130, 120), Clicked = TellOfRewards,
                Children =
                [
                    chest = new Sprite("LeaderBoard[Chest1]", 108, 108),
                    coinImg = new Sprite("TotalItemAtlas[Coin]", 84, 84)
                    {
                        Y = 10, Children = [coinText = new RichText(TextLooks.Gold, 40) { Y = -38 }],
                    },
                ],
            },
            new Shape(190, 68, Palette.Hex("4A2678"), Palette.Hex("6A3FA6")) { Position = new(356, 7), Radius = 34 },
            cup = new Sprite(Metal.Bronze.Cup, 92, 92) { Position = new(272, 9) },
            scoreText = new RichText(Skin.Violet.Text, 48) { Position = new(380, 7), Size = new(122, 64), Wrap = false },
        ];
    }

    /// <summary>
    /// Kept from InitPanel for TellOfRewards, which needs the rank on show at the time of the tap.
    /// </summary>
    public int Rank { get; private set; }

    static PersonRankModel League => PersonRankModel.Instance;

    public void InitPanel(PersonRankData member, int rank)
    {
        var isSelf = League.IsSelf(member);
        Rank = rank;
        bg.Skin = isSelf ? Skin.Yellow : Skin.Ivory;
        head.Key = PortraitPainters.Key(member.HeadId, isSelf);
        nameText.OnInit(member.Name);
        (rankText.Text, scoreText.Text, cup.Key) = ($"{rank}", $"{member.Score}", Metal.Current.Cup);
        // UpRange itself still moves up: if it is 5, ranks 1 to 5 carry the arrow and 6 does not.
        arrowButton.Active = rank <= League.UpRange;

        rankImg.Active = rank <= Medals;
        // Pictures are asked for only from Rank1 to Rank3. From rank 4 on the hidden sprite keeps
        // its old key, which does no harm because the next medal sets it anew.
        if (rankImg.Active) rankImg.Key = $"LeaderBoard[Rank{rank}]";

        chest.Active = rank <= LastRankWithChest;
        // Exactly one of chest and coin shows, and both sit in the same button, so a tap works
        // alike for either.
        coinImg.Active = !chest.Active;
        // Ranks 1 to 3 have a chest each, and 4 to 10 share Chest4: for rank 7, Math.Min(7, 4)
        // gives 4. From 11 on the coins are written out, with 0 if the rank pays none.
        if (chest.Active) chest.Key = $"LeaderBoard[Chest{Math.Min(rank, BestChests + 1)}]";
        else coinText.Text = $"{League.RewardsOf(rank).GetValueOrDefault(TotalItemData.Coin)}";
    }

    /// <summary>
    /// Read at the tap and not stored, because the row moves with the list. The prompt's point lies
    /// 48 units under the button's own.
    /// </summary>
    static Vector2 Below(Node button) => button.CanvasPosition - new Vector2(0, PromptDrop);

    void TellOfRewards() => GameManager.Event.Fire(
        this, CommonEventArgs.Create(CommonEventType.ShowPersonRankRewardPromptBox, Rank, PromptBoxShowDirection.Up, Below(rewardButton)));

    void TellOfPromotion() => GameManager.Event.Fire(
        this, CommonEventArgs.Create(CommonEventType.ShowPersonRankTextPromptBox, PromptBoxShowDirection.Up, Below(arrowButton)));
}

/// <summary>A member's place in the list. It shows its position as the rank, also on the way to another.</summary>
sealed class LeaderBoardRankScrollColumn(PersonRankData member) : ScrollColumn<PersonRankPanelManager>(PersonRankPanelManager.Pitch)
{
    /// <summary>
    /// Index counts from 0 and ranks from 1, so the column at index 0 shows rank 1.
    /// </summary>
    protected override void Show(PersonRankPanelManager row) => row.InitPanel(member, Index + 1);

    protected override void GiveBack(PersonRankPanelManager row)
    {
        // A tween still running would go on moving the row for its next member. It has to end
        // before scale and X are put back, or it could overwrite them.
        row.KillTweens();
        (row.Scale, row.X) = (1, 0);
    }
}
