namespace Velmora.Game.UI;

/// <summary>
/// Makes forms by name. A form's name is its class name; a name that leads to a shared class with other looks
/// (a season, a theme) is added by the feature it belongs to.
/// </summary>
public sealed class FormCatalog
{
    static readonly Lazy<Dictionary<string, Type>> classes = new(() => typeof(FormCatalog).Assembly.GetTypes()
        .Where(type => type is { IsAbstract: false, IsNested: false } && type.IsSubclassOf(typeof(UIForm)))
        .ToDictionary(type => type.Name));

    readonly Dictionary<string, Func<UIForm>> variants = [];
    readonly HashSet<string> numbered = [];

    public FormCatalog()
    {
        foreach (var feature in Features.All) feature.AddForms(this);
    }

    public static FormCatalog Instance => Stage.Current.Single<FormCatalog>();

    public void Add(string name, Func<UIForm> make) => variants[name] = make;

    /// <summary>The class is also found by its name with any number behind it, as a season's id.</summary>
    public void AddNumbered<T>() where T : UIForm => numbered.Add(typeof(T).Name);

    public bool Has(string name) => variants.ContainsKey(name) || ClassOf(name) != null;

    /// <summary>Null where no form has that name.</summary>
    public UIForm? Create(string name)
    {
        if (variants.TryGetValue(name, out var make)) return make();
        return ClassOf(name) is { } type ? (UIForm)Activator.CreateInstance(type)! : null;
    }

    /// <summary>In whichever room it lives.</summary>
    Type? ClassOf(string name)
    {
        var stem = name.AsSpan().TrimEnd("0123456789").ToString();
        return classes.Value.GetValueOrDefault(numbered.Contains(stem) ? stem : name);
    }
}
