/*
 * Presents the term with its cup, clock and the medals of the leagues, and either invites to play
 * or names the level that unlocks the league. OnInit runs ShowTerm first, which also notes the
 * welcome as shown, then sets text, button and medals by the unlock state and the player's league.
 */
namespace Velmora.Game.League;

/// <summary>Opens a term: from now on wins count. Who isn't far enough yet learns when it will be.</summary>
public sealed class PersonRankWelcomeMenu : LeagueHall
{
    readonly RichTextLocalize describeText;
    readonly CandyButton playButton;
    readonly RewardLight light;
    /// <summary>
    /// Kept in the order of Metal.All, as OnInit compares the index with RankLevel. Four of them
    /// stand at X -315, -105, 105 and 315.
    /// </summary>
    readonly Sprite[] medals;

    public PersonRankWelcomeMenu() => Furnish(
    [
        light = new RewardLight { Y = 420 },
        Placed(Cup, y: 420, size: 600),
        Placed(Title, y: 50),
        Placed(Clock, y: -48),
        new Plaque(920, 500)
        {
            Y = -370, Radius = 60,
            Children =
            [
                describeText = new RichTextLocalize("", Skin.Violet.Text, 54) { Y = 115, Size = new(820, 190) },
                .. medals =
                [
                    .. Metal.All.Select((metal, i) => new Sprite(metal.Medal, 170, 170) { Position = new((i - 1.5f) * 210, -110) }),
                ],
            ],
        },
        playButton = new CandyButton(560, 180, Skin.Green) { Name = "Play", Y = -770, Clicked = () => LeadToLevel() },
        MakeRulesButton(nameof(PersonRankRules)),
        MakeCloseButton(),
    ]);

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        ShowTerm();
        var isUnlocked = PersonRankActivityManager.IsUnlocked;
        describeText.Term = isUnlocked ? "PersonRank.Welcome" : "PersonRank.Locked";
        describeText.SetParameterValue("0", $"{Constant.GameConfig.UnlockPersonRankGameLevel}");
        (playButton.Usable, playButton.Text) = (isUnlocked, isUnlocked ? "Common.Play" : "Common.Locked");
        // At level 1, medal 1 grows to 1.25, medal 0 stays at 0.9 in full colour, and those from 2
        // on are 0.9 and partly gray.
        foreach (var (i, medal) in medals.Index())
            (medal.Scale, medal.Gray) = (i == (int)League.RankLevel ? 1.25f : 0.9f, i > (int)League.RankLevel ? 0.6f : 0);
        light.Show(0.2f);
        base.OnInit(group, completeAction, userData);
    }

    protected override void ShowTerm()
    {
        base.ShowTerm();
        // For a player who is still locked the welcome doesn't count as shown, so it remains due
        // when the level is reached.
        if (PersonRankActivityManager.IsUnlocked) League.HasShownWelcome = true;
    }
}
