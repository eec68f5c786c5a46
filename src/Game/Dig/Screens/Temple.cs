namespace Velmora.Game.Dig;

/// <summary>A hollow in the door, in the shape of one gem.</summary>
public sealed class TempleGemSlot : Node
{
    public TempleGemSlot(GemSocket socket)
    {
        (GemId, Position) = (socket.GemId, new(socket.X, socket.Y));
        if (DigRun.Gems.GetDataRow(GemId) is { } gem) Add(new GemPicture(gem) { IsSocket = true, Scale = DigGem.SetScale });
    }

    public int GemId { get; }

    public void Hold(DigGem gem)
    {
        Add(gem);
        (gem.Position, gem.Scale) = (Vector2.Zero, DigGem.SetScale);
    }

    /// <summary>The gem has arrived, and clicks in.</summary>
    public void ShowFillGemEffect(DigGem gem)
    {
        gem.SetParent(this);
        gem.Position = Vector2.Zero;
        gem.ScaleTo(DigGem.SetScale, 0.24f).SetEase(Ease.OutBack);
        GameManager.Sound.PlayAudio(nameof(SoundType.SFX_itemget));
        DigEffects.Play(Parent!, Position, DigEffects.Ring, DigEffects.Glint);
    }
}

/// <summary>
/// One temple, around the middle of its door. From afar it stands at the end of a passage, behind an altar with the chest of the
/// stage before.
/// </summary>
public sealed class Temple : Node
{
    public const float DoorSinks = 0.74f, DiveBegins = 2.5f, ChestJumps = 1.9f, ApproachBegins = 2.6f;

    const float AltarY = -25, DiveSeconds = 1.8f;

    readonly Node main, door, chestRoot;
    readonly Sprite passage, doorBlack, altar;
    readonly TempleGemSlot[] gemSlots;

    public Temple(int stage)
    {
        (Stage, Name) = (stage, $"Temple_{stage}");
        gemSlots = [.. TemplePlan.Of(stage).Sockets.Select(socket => new TempleGemSlot(socket))];
        doorBlack = new("Dig[Shade]") { Alpha = 0 };
        door = new() { Active = !IsFinal, Children = [new Sprite($"Dig[Door{stage}]"), .. gemSlots, doorBlack] };
        Children =
        [
            passage = DigPainters.Scene("Passage", stage),
            main = new() { Children = [door, DigPainters.Scene("Wall", stage), new TorchFlame(-1), new TorchFlame(1)] },
            chestRoot = new() { Y = AltarY, Children = [altar = new("Dig[Altar]") { Y = -225 }] },
        ];
        // the hall of gold is only ever seen from its threshold
        passage.Active = chestRoot.Active = IsFinal;
        main.Scale = IsFinal ? 0.5f : 1;
    }

    public int Stage { get; }

    public bool IsFinal => Stage > TemplePlan.LastStage;

    public TempleGemSlot GetTempleGemSlot(int gemId) => gemSlots.First(slot => slot.GemId == gemId);

    /// <summary>The door sinks in and rolls aside, the view dives through the opening, and this temple is gone.</summary>
    public void ShowTempleDoorOpenAnim()
    {
        GameManager.Sound.PlayAudio("SFX_Temple_Door_Open");
        DigEffects.Play(this, new(0, 230), DigEffects.Trickle);
        Tween.Sequence(this)
            .Insert(0, main.PunchPosition(new(0, -8), 0.5f, swings: 10))
            .Insert(DoorSinks, door.PunchPosition(new(0, -4), 0.68f, swings: 20))
            .Insert(DoorSinks, door.ScaleTo(Stage == 1 ? 0.92f : 0.9f, 0.7f).SetEase(Ease.Linear))
            .Insert(0.94f, doorBlack.FadeTo(0.25f, 0.5f))
            .Insert(1.44f, main.PunchPosition(new(0, 5), 0.2f))
            .Insert(1.8f, door.MoveXTo(500, 2.3f).SetEase(Ease.InOutQuad))
            .Insert(1.8f, door.RotateTo(-90, 2.3f).SetEase(Ease.InOutQuad))
            .Insert(DiveBegins, main.ScaleTo(0.98f, 0.3f))
            .Insert(DiveBegins + 0.3f, main.ScaleTo(4, DiveSeconds - 0.3f).SetEase(Ease.InQuad))
            .OnComplete(Destroy);
    }

    /// <summary>Stands far off in the dark, and answers the chest that waits there.</summary>
    public Sprite WaitBehindDoor()
    {
        passage.Active = chestRoot.Active = true;
        (main.Scale, chestRoot.Scale) = (0.3f, 0.5f);
        var chest = chestRoot.Add(new Sprite(DigPainters.Chest(Stage - 1), 280, 280) { Y = -52 });
        chest.Tint = altar.Tint = Palette.Hex("5A4A70");
        return chest;
    }

    /// <summary>The altar comes into the light; when its chest has left, the view goes on to the door.</summary>
    public void ShowTempleChestShowAnim(Sprite chest)
    {
        const float lit = 0.5f, walk = ApproachBegins + 0.2f;
        var show = Tween.Sequence(this)
            .Insert(0.3f, main.ScaleTo(0.5f, 1.5f).SetEase(Ease.InOutQuad))
            .Insert(0.3f, chestRoot.ScaleTo(1, 1.5f).SetEase(Ease.InOutQuad))
            .Insert(lit, altar.TintTo(SKColors.White, 1.3f))
            .Insert(lit, chest.TintTo(SKColors.White, 1.3f));
        if (IsFinal) return;
        show.Insert(walk, main.ScaleTo(1.01f, 1.5f).SetEase(Ease.InOutQuad))
            .Insert(walk + 1.5f, main.ScaleTo(1, 0.3f))
            .Insert(walk, chestRoot.ScaleTo(2, 1.5f).SetEase(Ease.InOutQuad))
            .Insert(walk, chestRoot.MoveYTo(-170, 1.5f).SetEase(Ease.InOutQuad))
            .CallAt(walk + 1.5f, () => passage.Active = chestRoot.Active = false);
    }
}
