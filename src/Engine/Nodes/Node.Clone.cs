using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;

namespace Velmora.Engine;

/// <summary>Copies of live widgets: same looks, same children, nobody listening.</summary>
public partial class Node
{
    static readonly ConcurrentDictionary<Type, FieldInfo[]> CopiedFields = new();

    /// <summary>
    /// A copy of this node and all below it, outside the tree. Where a node keeps others of the copied ones in its fields, the copy
    /// keeps their copies. Handlers stay with the original: set new ones.
    /// </summary>
    public Node Clone()
    {
        var copies = new Dictionary<Node, Node>();
        Copy(copies);
        foreach (var copy in copies.Values) copy.TakeCopies(copies);
        return copies[this];
    }

    void Copy(Dictionary<Node, Node> copies)
    {
        var copy = (Node)MemberwiseClone();
        copies[this] = copy;
        copy.ActiveInTree = copy.IsDestroyed = false;
        foreach (var child in children) child.Copy(copies);
    }

    void TakeCopies(Dictionary<Node, Node> copies)
    {
        for (var type = GetType(); type != typeof(object); type = type.BaseType!)
        {
            foreach (var field in CopiedFields.GetOrAdd(type, FieldsToCopy))
                field.SetValue(this, CopyOf(field.GetValue(this), field, copies));
        }
        OnCloned();
    }

    /// <summary>Lets go of what the copy must not share with the original.</summary>
    protected virtual void OnCloned() { }

    static FieldInfo[] FieldsToCopy(Type type) =>
    [
        .. type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
            .Where(field =>
                typeof(Node).IsAssignableFrom(field.FieldType)
                    || typeof(Delegate).IsAssignableFrom(field.FieldType)
                    || IsNodeList(field.FieldType)),
    ];

    static bool IsNodeList(Type type) =>
        typeof(IList).IsAssignableFrom(type)
            && typeof(Node).IsAssignableFrom(
                type.IsArray ? type.GetElementType() : type.GenericTypeArguments.FirstOrDefault() ?? typeof(object));

    static object? CopyOf(object? value, FieldInfo field, Dictionary<Node, Node> copies)
    {
        switch (value)
        {
            case Node node: return copies.GetValueOrDefault(node, field.Name == "<Parent>k__BackingField" ? null! : node);
            case Array nodes:
                var array = Array.CreateInstance(nodes.GetType().GetElementType()!, nodes.Length);
                for (var i = 0; i < array.Length; i++)
                    array.SetValue(nodes.GetValue(i) is Node one ? copies.GetValueOrDefault(one, one) : null, i);
                return array;
            case IList nodes:
                var list = (IList)Activator.CreateInstance(nodes.GetType())!;
                foreach (Node one in nodes) list.Add(copies.GetValueOrDefault(one, one));
                return list;
            default: return null;
        }
    }
}
