/*
 * Shows the portrait the player has chosen and lets flying items land on it. The picture's key is
 * built from the player data, on enable and again at each portrait change event, so a choice made
 * while it was disabled is caught up later. Initialize and Release belong together: they add and
 * remove it as a receiver of items.
 */
namespace Velmora.Game.Map;

/// <summary>
/// The player's face in its gold ring. It follows their choice, and takes in flying items where its screen asks for that.
/// </summary>
public sealed class HeadPortrait(float size) : Sprite(PictureOfPlayer, size, size), IItemFlyReceiver
{
    public ReceiverType ReceiverType => ReceiverType.Common;

    public Node GetReceiverSceneObject => this;

    /// <summary>
    /// Portrait 3 gives "HeadPortrait_3_3".
    /// </summary>
    static string PictureOfPlayer => $"HeadPortrait_{GameManager.PlayerData.HeadPortrait}_{GameManager.PlayerData.HeadPortrait}";

    public void Initialize() => RewardManager.Instance.RegisterItemFlyReceiver(this);

    public void Release() => RewardManager.Instance.UnregisterItemFlyReceiver(this);

    public Vector2 GetItemTargetPos(TotalItemData type) => WorldPosition;

    public void OnFlyHit(TotalItemData type)
    {
        // Completing the running punch first brings the scale back to rest, so hits in quick
        // succession don't add up.
        this.KillTweens(complete: true);
        this.PunchScale(-0.1f, 0.1f, 1);
        RewardEffects.Hit(this, Vector2.Zero);
    }

    public void OnFlyEnd(TotalItemData type) => OnFlyHit(type);

    public void Refresh() => Key = PictureOfPlayer;

    protected override void OnEnable()
    {
        base.OnEnable();
        GameManager.Event.Subscribe(CommonEventArgs.EventId, OnCommonEvent);
        Refresh();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        GameManager.Event.Unsubscribe(CommonEventArgs.EventId, OnCommonEvent);
    }

    void OnCommonEvent(object? sender, GameEventArgs args)
    {
        if (args is CommonEventArgs { Type: CommonEventType.ChangeHeadPortrait }) Refresh();
    }
}
