namespace Velmora.Game.Frame;

/// <summary>Some values of any kind, to be handed on as one. Their taker gives it back to the <see cref="ReferencePool"/>.</summary>
public sealed class StoreData : IReference
{
    public List<object> Data { get; } = [];

    public static StoreData Create(params object[] values)
    {
        var store = ReferencePool.Acquire<StoreData>();
        store.Data.AddRange(values);
        return store;
    }

    public void Add(object value) => Data.Add(value);

    public void Clear() => Data.Clear();
}
