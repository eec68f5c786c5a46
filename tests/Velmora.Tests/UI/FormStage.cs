namespace Velmora.Tests;

/// <summary>A game that has nothing but its forms.</summary>
public sealed class FormStage : IDisposable
{
    public FormStage() => Driver.Stage.Root.Add(GameManager.Instance);

    public StageDriver Driver { get; } = new();

    /// <summary>Shows a form of the tests' own and waits until it stands.</summary>
    public T Show<T>(Action<T>? prepare = null) where T : UIForm, new()
    {
        FormCatalog.Instance.Add(typeof(T).Name, () => new T());
        GameManager.UI.ShowUIForm(typeof(T).Name);
        Driver.AdvanceFrames(1);
        var shown = (T)GameManager.UI.GetUIForm(typeof(T).Name)!;
        prepare?.Invoke(shown);
        Driver.Advance(0.5f);
        return shown;
    }

    public void Dispose() => Driver.Dispose();
}
