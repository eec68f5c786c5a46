namespace Velmora.Game.Merge;

/// <summary>What has happened on a neighbouring square.</summary>
public enum PropOperation { Merge, Dig }

/// <summary>What a cover does to its thing; <see cref="PropLogic"/> tells what each means.</summary>
public enum CoverHold { Silences, Pins, Petrifies }

/// <summary>A cover: it holds its thing until something opens it.</summary>
public abstract class PropAttachmentLogic
{
    public PropLogic Prop { get; private set; } = null!;

    /// <summary>Its picture's name in the theme's atlas.</summary>
    public string AssetName { get; private set; } = "";

    public abstract CoverHold Hold { get; }

    internal void Initialize(PropLogic prop, string assetName)
    {
        (Prop, AssetName) = (prop, assetName);
        OnInitialize();
    }

    /// <summary>Once a frame while the board is open.</summary>
    protected internal virtual void Update() { }

    protected internal virtual void OnOperationOccurAround(PropOperation operation) { }

    protected virtual void OnInitialize() { }

    /// <summary>Leaves its thing, bare or to another cover.</summary>
    protected void Open(int nextCover = 0)
    {
        Prop.SpawnAttachment(nextCover);
        Prop.Board.Tell(new CoverOpened(Prop, this));
    }
}

/// <summary>Goes only when an equal thing is merged into the one below it.</summary>
public sealed class WebLogic : PropAttachmentLogic
{
    public const int Id = 2;

    public override CoverHold Hold => CoverHold.Pins;
}

/// <summary>Opens at a merge beside it, and leaves a web.</summary>
public sealed class PackingboxLogic : PropAttachmentLogic
{
    public override CoverHold Hold => CoverHold.Petrifies;

    protected internal override void OnOperationOccurAround(PropOperation operation)
    {
        if (operation == PropOperation.Merge) Open(WebLogic.Id);
    }
}
