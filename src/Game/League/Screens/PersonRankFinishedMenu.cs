/*
 * Shows the final ranks of a term, plays the promotion if there is one, and pays when the player
 * leaves. OnInit fills the list and puts medals and arrow in their starting pose, then Present
 * runs the show. Close sends the rewards, hides the map button and opens the reward panel, whose
 * callback brings the button back and shows the welcome page. The model's IsResultShown is true
 * from OnInit to OnReset.
 */
namespace Velmora.Game.League;

/// <summary>Closes a term: the final ranks, and whether the player moves up. Leaving it pays, and leads into the next term.</summary>
public sealed class PersonRankFinishedMenu : LeagueHall
{
    const float MedalY = 620, Aside = 250;

    readonly LeagueList list;
    readonly LeagueMedal preRank, nowRank;
    readonly Sprite arrow;
    readonly RichTextLocalize describeText;

    public PersonRankFinishedMenu() => Furnish(
    [
        preRank = new LeagueMedal { Y = MedalY },
        nowRank = new LeagueMedal { Position = new(Aside, MedalY) },
        arrow = new Sprite("LeaderBoard[Up]", 120, 120),
        new Plaque(900, 150) { Y = 270, Children = [describeText = new RichTextLocalize("", TextLooks.Gold, 48) { Size = new(820, 120) }] },
        new CandyButton(520, 160, Skin.Green, "Common.Claim") { Name = "Claim", Anchor = Anchors.Bottom, Y = 110, Clicked = Close },
        list = new LeagueList(),
    ]);

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        League.IsResultShown = true;
        list.SetPanels();
        preRank.Show(Metal.Current);
        // The next league's medal is filled in on every opening, but its scale of 0 keeps it
        // unseen unless ShowPromotion lets it grow.
        nowRank.Show(Metal.Of(League.RankLevel + 1));
        (preRank.X, nowRank.Scale, arrow.Alpha) = (0, 0, 0);
        describeText.Term = League.WillLevelUp ? "PersonRank.You moved to the higher league and won rewards!"
            : League.RankLevel == PersonRankLevel.Supreme ? "PersonRank.You're staying in the highest league. Claim your rewards!"
            : "PersonRank.You stayed in the same league.Claim your rewards!";
        base.OnInit(group, completeAction, userData);
    }

    public override void OnReset()
    {
        League.IsResultShown = false;
        // The promotion's sequence belongs to this form. If the page is left halfway, it would
        // otherwise go on moving medals that the next OnInit puts back to their start.
        this.KillTweens();
        list.Clear();
        base.OnReset();
    }

    protected override void Present()
    {
        list.Present();
        if (League.WillLevelUp) ShowPromotion();
    }

    protected override void Close()
    {
        League.SendRewards();
        // Taken before the reward panel opens and handed on in its callback, so that the welcome
        // page continues this same step.
        var end = StepAside();
        // Without a map HUD this is null, and hiding and refreshing the button are both skipped.
        var entrance = MapSteps.Hud?.Entrance<PersonRankEntrance>();
        entrance?.Active = false; // the next term begins when the rewards are home
        RewardManager.Instance.ShowNeedGetRewards(RewardPanelType.DefaultRewardPanel, autoGetReward: false, () =>
        {
            entrance?.Refresh();
            PersonRankActivityManager.Current.HasShownTodayWelcome = true; // the day's own would be the same page again
            MapSteps.Show(nameof(PersonRankWelcomeMenu), end);
        });
    }

    void ShowPromotion()
    {
        (arrow.Position, arrow.Rotation) = (new(-120, MedalY - 30), -60);
        // The old medal leaves from 0 to 0.4 seconds and the arrow comes from 0.4 to 0.7. The new
        // medal grows from 0.65 to 1.05, a little before the arrow rests, and the fountain starts
        // at 0.8, in the middle of that growth.
        Tween.Sequence(this)
            .Append(preRank.MoveXTo(-Aside, 0.4f).SetEase(Ease.InBack))
            .Append(arrow.MoveTo(0, MedalY, 0.3f)).Join(arrow.FadeTo(1, 0.3f)).Join(arrow.RotateTo(-45, 0.3f))
            .Insert(0.65f, nowRank.ScaleTo(1.1f, 0.4f).SetEase(Ease.OutBack))
            .CallAt(0.8f, () => RewardEffects.Fountain(Content, nowRank.Position));
    }

    /// <summary>A league's shield, with its name on a ribbon.</summary>
    sealed class LeagueMedal : Node
    {
        readonly Sprite shield;
        readonly Ribbon name;

        public LeagueMedal() => Children =
            [
                shield = new Sprite(Metal.Bronze.Medal) { Y = 30, Scale = 1.2f },
                name = new Ribbon(350, 96) { Y = -158, Tail = 24 },
            ];

        public void Show(Metal metal) => (shield.Key, name.Text, name.Skin) = (metal.Medal, metal.Term, metal.Skin);
    }
}
