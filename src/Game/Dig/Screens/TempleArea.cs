/*
 * Holds the temple of the current stage in a clipped band and runs the change to the next. The new
 * temple is laid behind the old one, the old door opens on it, and timed calls then light its
 * altar, send its chest to the ledge and tell the menu to go on. CurTemple is the new temple from
 * the first moment, so the animation keeps its own references to both.
 */
namespace Velmora.Game.Dig;

/// <summary>The upper half of the screen: the temple of this stage, and the way through its door to the next.</summary>
public sealed class TempleArea : Clip
{
    const float DoorY = 490;

    readonly HiddenTempleMainMenu menu;
    readonly Node temples;

    public TempleArea(HiddenTempleMainMenu menu, int stage)
    {
        this.menu = menu;
        (Size, Y) = (new(TempleArt.Wall.Width, TempleArt.Wall.Height), DoorY - TempleArt.Wall.MidY);
        temples = Add(new Node { Y = TempleArt.Wall.MidY });
        CurTemple = temples.Add(new Temple(stage));
    }

    public Temple CurTemple { get; private set; }

    public void ShowTempleDoorOpenAnim()
    {
        var last = CurTemple;
        // Index 0 puts it beneath the old temple, whose door covers it at first.
        var next = CurTemple = temples.Add(new Temple(last.Stage + 1), index: 0);
        var chest = next.WaitBehindDoor();
        // its pictures are made one a frame, while the door still hides it
        next.Active = false;
        Run(Stage.Current.PreparePictures(new Temple(next.Stage)));
        last.ShowTempleDoorOpenAnim();
        // The chest jumps at 2.5 + 1.9 = 4.4 seconds; the old temple has destroyed itself at 4.3,
        // so only its stage number is still used.
        var show = Tween.Sequence(this)
            .CallAt(Temple.DoorSinks, () => next.Active = true)
            .CallAt(Temple.DiveBegins, () => next.ShowTempleChestShowAnim(chest))
            .CallAt(Temple.DiveBegins + Temple.ChestJumps, () => JumpToLedge(chest, last.Stage));
        if (next.IsFinal) show.CallAt(Temple.DiveBegins, menu.DigArea.ShowCompleteAllBoard);
        else show.CallAt(Temple.DiveBegins + Temple.ApproachBegins + 0.7f, () => menu.ShowNextStage(next.Stage));
    }

    void JumpToLedge(Sprite chest, int stage)
    {
        var slot = menu.ChestArea.SlotOf(stage);
        GameManager.Sound.PlayAudio("SFX_Temple_Reward_Show_Next_Door");
        // The chest must leave the altar's root first, as that root goes on to grow and is then
        // hidden.
        chest.SetParent(menu.FlyRoot);
        Tween.Sequence(chest)
            .Append(chest.ScaleTo(1.1f, 0.2f))
            .Append(chest.ScaleTo(0.55f, 0.3f).SetEase(Ease.InQuad))
            .Insert(0, chest.JumpTo(menu.FlyRoot.FromCanvas(slot.CanvasPosition), 380, 0.5f).SetEase(Ease.InQuad))
            .OnComplete(() =>
            {
                chest.Destroy();
                slot.ShowChestSlotUnlockAnim();
            });
    }
}
