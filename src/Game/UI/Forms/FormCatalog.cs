namespace Velmora.Game;

/// <summary>
/// Makes forms by name. A form's name is its class name; a name that leads to a shared class with other looks
/// (a season, a theme) is listed here.
/// </summary>
public static class FormCatalog
{
    static readonly Dictionary<string, Func<UIForm>> Variants = [];

    public static bool Has(string name) => Variants.ContainsKey(name) || ClassOf(name) != null;

    /// <summary>Null where no form has that name.</summary>
    public static UIForm? Create(string name)
    {
        if (Variants.TryGetValue(name, out var make)) return make();
        return ClassOf(name) is { } type ? (UIForm)Activator.CreateInstance(type)! : null;
    }

    static Type? ClassOf(string name) =>
        typeof(FormCatalog).Assembly.GetType($"{typeof(FormCatalog).Namespace}.{name}") is { IsAbstract: false } type && type.IsSubclassOf(typeof(UIForm)) ? type : null;
}
