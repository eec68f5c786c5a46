namespace Velmora.Game.Merge;

/// <summary>An iron chest. Until a key has met it, it hands out nothing and is worth nothing.</summary>
public sealed class ChestProp_DigTreasure : GeneratorProp
{
    /// <summary>Against its name, 1 means open.</summary>
    const string OpenKey = "IsLock";

    public bool IsUnLock { get; private set; }

    public override bool WantsTap => IsUnLock && base.WantsTap;

    protected override string OwnAdvice => IsUnLock ? base.OwnAdvice : "DigMerge.Advice_Key";

    public override string AssetName => IsUnLock ? $"{base.AssetName}_Open" : base.AssetName;

    public override bool Accepts(PropLogic dropped) => dropped is KeyProp && !IsUnLock && IsAvailable && dropped.IsAvailable;

    /// <summary>The key is used up.</summary>
    protected internal override void OnPutOn(PropLogic dropped)
    {
        Board.ReleaseProp(dropped);
        IsUnLock = true;
        Board.Tell(new ChestUnlocked(this));
    }

    protected internal override void OnClick()
    {
        if (IsUnLock) base.OnClick();
    }

    protected internal override void Settle(Settlement settlement, int propId, PropSavedData data)
    {
        if (data.GetNumber(OpenKey) is null or 1) base.Settle(settlement, propId, data);
    }

    protected override void OnCanGeneratePropsEmpty() => Board.ReleaseProp(this);

    protected override void Save(PropSavedData data)
    {
        data.SetData(OpenKey, IsUnLock ? 1 : 0);
        base.Save(data);
    }

    protected override void Load(PropSavedData data)
    {
        IsUnLock = data.GetNumber(OpenKey) == 1;
        base.Load(data);
    }
}

/// <summary>Opens one chest, whichever of the two is dragged onto the other.</summary>
public sealed class KeyProp : PropLogic
{
    protected override string OwnAdvice => "DigMerge.Advice_Key";

    public override bool Accepts(PropLogic dropped) => dropped is ChestProp_DigTreasure && dropped.Accepts(this);

    protected internal override void OnPutOn(PropLogic dropped)
    {
        dropped.OnPutOn(this);
        Board.Move(dropped, Square);
    }
}
