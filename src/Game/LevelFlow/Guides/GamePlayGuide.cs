namespace Velmora.Game.LevelFlow;

/// <summary>On the first level a hand taps three tiles that are alike, again and again, until the player does.</summary>
public sealed class GamePlayGuide : PopupMenuForm
{
    readonly GuideHand hand;

    public GamePlayGuide()
    {
        BlocksTaps = false;
        Children = [hand = new GuideHand()];
    }

    /// <summary>The hand is no window that swells into view.</summary>
    protected override Node? Body => null;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        ShowWay((IReadOnlyList<Vector2>)userData!);
        Stage.Current.Input.AnyPress += Leave;
        if (Stage.Current.Input.Pointer.IsDown) Tween.Delay(0, HideSelf, hand); // they have begun without it
        PlayerBehaviorModel.Instance.RecordGamePlayGuide();
        base.OnInit(group, completeAction, userData);
    }

    public override void OnReset()
    {
        Stage.Current.Input.AnyPress -= Leave;
        hand.KillTweens();
        base.OnReset();
    }

    void ShowWay(IReadOnlyList<Vector2> places)
    {
        hand.KillTweens();
        hand.WorldPosition = places[0];
        var way = Tween.Sequence(hand).Call(() => hand.Alpha = 1);
        for (var i = 0; i < 3; i++)
        {
            if (i > 0) way.Append(hand.MoveToCanvas(places[i] * WorldUnit, 0.2f).SetEase(Ease.InOutSine));
            way.Append(hand.Press());
        }
        way.Append(hand.FadeTo(0, 0.2f)).Call(() => hand.WorldPosition = places[0]).Interval(2);
        way.SetLoops(-1);
    }

    void Leave(Pointer pointer) => HideSelf();
}
