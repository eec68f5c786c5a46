namespace Velmora.Game.Activities;

/// <summary>An item that the player has just been given springs up, rises and fades. It only shows: grant the item first.</summary>
public static class RewardGetTip
{
    const float Rise = 210;

    public static void Show(Node parent, ItemData item, Vector2 canvasPlace, float delay = 0)
    {
        var tip = parent.Add(new AddItemSlot { Name = nameof(RewardGetTip), Look = SlotLook.Bare, Scale = 0, BlocksTaps = false });
        tip.OnInit(item.type, item.num);
        tip.CanvasPosition = canvasPlace;
        Tween.Sequence(tip)
            .Insert(delay, tip.ScaleTo(1, 0.2f))
            .Insert(delay, tip.MoveYTo(tip.Y + Rise, 1).SetEase(Ease.InSine))
            .Insert(delay + 0.6f, tip.FadeTo(0, 0.4f))
            .OnComplete(tip.Destroy);
    }
}
