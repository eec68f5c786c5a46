namespace Velmora.Game.Frame;

/// <summary>Hands short-lived values from one screen to the next, by path: "NowLevel", "Diner.Chef". Nothing is stored.</summary>
public sealed class DataNodeComponent : FrameworkComponent
{
    readonly DataNode root = new();

    /// <summary>The value at the path, or the given one when there is none.</summary>
    public T GetData<T>(string path, T defaultValue) => At(path) is { HasValue: true } node ? (T)node.Value! : defaultValue;

    public void SetData<T>(string path, T value)
    {
        var node = root;
        foreach (var name in Names(path))
        {
            if (!node.Children.TryGetValue(name, out var child)) node.Children[name] = child = new DataNode();
            node = child;
        }
        node.Value = value;
        node.HasValue = true;
    }

    public bool HasData(string path) => At(path) != null;

    /// <summary>Removes what is at the path and everything below it.</summary>
    public void RemoveNode(string path)
    {
        var names = Names(path);
        if (names.Length > 0) At(names[..^1])?.Children.Remove(names[^1]);
    }

    public void Clear() => root.Children.Clear();

    DataNode? At(string path) => At(Names(path));

    DataNode? At(string[] names)
    {
        var node = root;
        foreach (var name in names)
        {
            if (!node.Children.TryGetValue(name, out node)) return null;
        }
        return node;
    }

    static string[] Names(string path) => path.Split(['.', '/', '\\'], StringSplitOptions.RemoveEmptyEntries);

    sealed class DataNode
    {
        public Dictionary<string, DataNode> Children { get; } = [];
        public object? Value { get; set; }
        public bool HasValue { get; set; }
    }
}
