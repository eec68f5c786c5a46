namespace Velmora.Game;

/// <summary>
/// Makes forms by name. A form's name is its class name; a name that leads to a shared class with other looks
/// (a season, a theme) is added by the feature it belongs to.
/// </summary>
public sealed class FormCatalog
{
    readonly Dictionary<string, Func<UIForm>> variants = [];

    public static FormCatalog Instance => Stage.Current.Single<FormCatalog>();

    public void Add(string name, Func<UIForm> make) => variants[name] = make;

    public bool Has(string name) => variants.ContainsKey(name) || ClassOf(name) != null;

    /// <summary>Null where no form has that name.</summary>
    public UIForm? Create(string name)
    {
        if (variants.TryGetValue(name, out var make)) return make();
        return ClassOf(name) is { } type ? (UIForm)Activator.CreateInstance(type)! : null;
    }

    static Type? ClassOf(string name) =>
        typeof(FormCatalog).Assembly.GetType($"{typeof(FormCatalog).Namespace}.{name}") is { IsAbstract: false } type && type.IsSubclassOf(typeof(UIForm)) ? type : null;
}
