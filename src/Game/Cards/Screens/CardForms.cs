namespace Velmora.Game.Cards;

/// <summary>Each season has forms of its own, so that none keeps the looks of the one before.</summary>
public static class CardForms
{
    public static string Name<T>() where T : UIForm => $"{typeof(T).Name}{CardModel.Instance.CardActivityID}";

    public static void Show<T>(object? userData = null, Action<UIForm>? shown = null, Action? failed = null) where T : UIForm =>
        GameManager.UI.ShowUIForm(Name<T>(), shown, failed, userData);
}
