/*
 * Shows the streak on the map button and holds back the newest win until its token has landed. The
 * manager sets NeedFlyReward on a win, FlyReward trades it for isTokenFlying, and OnTokenLanded
 * clears that and refreshes. Refresh takes one off the number while either is set.
 */
using static Velmora.Game.Beanstalk.BeanstalkFeature;

namespace Velmora.Game.Beanstalk;

/// <summary>The beanstalk on the map, with the wins in a row. A win counts there once its token has landed.</summary>
public sealed class ClimbBeanstalkEntrance : EntranceUIForm
{
    const string Token = "ClimbBeanstalk_EasterCommon[up]";

    readonly Badge winStreakNumText;
    bool isTokenFlying;
    /// <summary>
    /// The end that the countdown was last started for, so that a refresh doesn't start it again.
    /// OnInit clears it.
    /// </summary>
    DateTime shownEnd;

    public ClimbBeanstalkEntrance() : base("ClimbBeanstalk.OnMap", "", Skin.Blue)
    {
        UIType = UIFormType.LeftUI;
        winStreakNumText = Add(new Badge("0", 50, Skin.Green) { Position = new(50, 52) });
    }

    public override EntranceRank Rank => EntranceRank.Passing;

    public override bool IsOnMap => Climb.CheckEntranceCanShow();

    public override bool HasTokens => IsOnMap && Model.NeedFlyReward;

    public override TokenTurn TokenTurn => TokenTurn.Beanstalk;

    protected override CommonEventType[] CommonNews => [CommonEventType.ClimbBeanstalkInfoChanged];

    static ClimbBeanstalkModel Model => ClimbBeanstalkModel.Instance;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        (isTokenFlying, shownEnd) = (false, default);
        base.OnInit(group, completeAction, userData);
    }

    public override void OnButtonClick()
    {
        // Taps do nothing while steps of the map are still queued.
        if (GameManager.Process.Count == 0 && IsOnMap)
            GameManager.UI.ShowUIForm(Climb.GetClimbBeanstalkMenuName(nameof(ClimbBeanstalkMenu)));
    }

    public override void Refresh()
    {
        Active = IsOnMap;
        if (!Active) return;
        EntranceBtn.Icon = StalkLook.Current.Key("Icon");
        // After the fifth win this reads 4 until the token lands, then 5. The floor of 0 covers a
        // streak lost while a token flies.
        winStreakNumText.Text = $"{Math.Max(0, Model.CurrentWinStreak - (Model.NeedFlyReward || isTokenFlying ? 1 : 0))}";
        var end = GameManager.Activity.GetCurActivityEndTime();
        if (end.HasPassed()) ShowCaption("Story.Finished");
        else if (end != shownEnd) ShowTime(shownEnd = end, () => ShowCaption("Story.Finished"), isDeadline: true);
    }

    public override void FlyReward() => FlyTokens(Token, 1, () => (isTokenFlying, Model.NeedFlyReward) = (true, false), OnTokenLanded);

    void OnTokenLanded()
    {
        isTokenFlying = false;
        Refresh();
    }
}
