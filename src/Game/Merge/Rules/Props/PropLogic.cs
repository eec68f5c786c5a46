namespace Velmora.Game.Merge;

/// <summary>What a thing's picture is doing. Only what rests can be taken, or be dropped upon.</summary>
public enum PropMovementState { Static, Draging, Moveing, Bouncing }

/// <summary>A thing on the board. As it is, it only merges; its kinds say what it does besides, and what it is worth.</summary>
public class PropLogic
{
    const string SerialKey = "SID", IdKey = "ID";

    public MergeComponent Board { get; private set; } = null!;

    public int PropId { get; private set; }

    public int SerialId { get; private set; }

    /// <summary>Where it lies, or lay last.</summary>
    public Square Square { get; internal set; } = null!;

    public bool IsOnBoard => Square.FilledProp == this;

    /// <summary>Its view keeps this true; without one it always rests.</summary>
    public PropMovementState MovementState { get; set; }

    /// <summary>0: no cover.</summary>
    public int AttachmentId { get; private set; }

    public PropAttachmentLogic? AttachmentLogic { get; private set; }

    /// <summary>Hidden and untouchable.</summary>
    public bool IsPetrified => AttachmentLogic is { Hold: CoverHold.Petrifies };

    /// <summary>Stays where it is, but another can be merged into it.</summary>
    public virtual bool IsImmovable => AttachmentLogic is { Hold: CoverHold.Pins };

    /// <summary>Can be moved, but neither merged nor used.</summary>
    public bool IsSilenced => AttachmentLogic is { Hold: CoverHold.Silences };

    public bool IsAvailable => !IsPetrified && !IsImmovable && !IsSilenced;

    /// <summary>Worth a hint when nothing else can be done.</summary>
    public virtual bool WantsTap => false;

    /// <summary>What the player reads at the foot of the board who has chosen it.</summary>
    public string Advice => AttachmentLogic is { Hold: CoverHold.Pins } ? "Merge.Advice_Web" : IsSilenced ? "Merge.Bottom" : OwnAdvice;

    /// <summary>Its picture's name in the theme's atlas.</summary>
    public virtual string AssetName => Board.Tables.Props.GetDataRow(PropId)!.AssetName;

    protected virtual string OwnAdvice => WantsTap ? "Merge.Advice_Ready" : "Merge.Bottom";

    protected bool IsLastOfRoute => Board.Tables.NextOf(PropId) == 0;

    /// <summary>A cover that the theme doesn't know is kept in the save, but holds nothing.</summary>
    public void SpawnAttachment(int attachmentId)
    {
        AttachmentId = attachmentId;
        var row = Board.Tables.Attachments.GetDataRow(attachmentId);
        AttachmentLogic = row == null ? null : Board.Activity.GetPropAttachmentLogic(row.Kind);
        AttachmentLogic?.Initialize(this, row!.AssetName);
    }

    /// <summary>It has a use for this other thing, though the two don't merge.</summary>
    public virtual bool Accepts(PropLogic dropped) => false;

    public PropSavedData Save()
    {
        var data = new PropSavedData();
        data.SetData(SerialKey, SerialId);
        data.SetData(IdKey, PropId);
        Save(data);
        return data;
    }

    internal void Initialize(MergeComponent board, int propId, Square square, PropSavedData data)
    {
        (Board, PropId, Square) = (board, propId, square);
        SerialId = data.GetNumber(SerialKey) is { } serial and not 0 ? serial : MergeManager.PlayerData.NextSerialId();
        Load(data);
    }

    /// <summary>The player has tapped it a second time.</summary>
    protected internal virtual void OnClick() { }

    /// <summary>A thing that it accepts was dropped on it.</summary>
    protected internal virtual void OnPutOn(PropLogic dropped) { }

    protected internal virtual void OnGeneratedByMerge() { }

    /// <summary>Adds what such a thing is worth at the end of a period. It lies on no board then.</summary>
    protected internal virtual void Settle(Settlement settlement, int propId, PropSavedData data) { }

    protected virtual void Save(PropSavedData data) { }

    protected virtual void Load(PropSavedData data) { }
}
