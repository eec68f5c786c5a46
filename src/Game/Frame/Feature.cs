namespace Velmora.Game.Frame;

/// <summary>
/// What a room brings into the house. There is one of each in <see cref="Features.All"/>, shared by all games that run side by side:
/// it makes things and keeps nothing.
/// </summary>
public abstract class Feature
{
    /// <summary>Its rows in the developer's window, under this title.</summary>
    public virtual DeveloperSection? DeveloperRows => null;

    /// <summary>Registers what it draws by code, so that a sprite finds it by its key. Nothing is drawn yet.</summary>
    public virtual void AddPictures() { }

    /// <summary>Adds the names that lead to a shared form with other looks: a season's, a theme's.</summary>
    public virtual void AddForms(FormCatalog forms) { }

    /// <summary>Its buttons on the map: in the right column, unless their <see cref="UIForm.UIType"/> is the left one.</summary>
    public virtual IEnumerable<MapButtonForm> MakeEntrances() => [];

    /// <summary>A try of any level is about to begin, a day's or the editor's too. Nothing of it is shown yet.</summary>
    public virtual void OnLevelStarting() { }

    /// <summary>One of the player's levels is won, and still their current one. Nothing of it is shown yet: change records only.</summary>
    public virtual void OnLevelWon() { }

    /// <summary>One of the player's levels is given up.</summary>
    public virtual void OnLevelLost() { }

    /// <summary>The player leaves: its own reminders go to <see cref="NotificationComponent.SendNotification"/>.</summary>
    public virtual void ScheduleReminders() { }

    /// <summary>What it sells under an order beyond the product's package: the store's question shows it.</summary>
    public virtual IEnumerable<ItemData> GoodsOf(PurchaseOrder order) => [];

    /// <summary>
    /// Grants and marks what the feature sells beyond a product's package. Every feature hears of every paid order, once, in the
    /// package's save. That may be at the next start, before there is any screen: change records only.
    /// </summary>
    public virtual void OnPurchased(PurchaseOrder order) { }
}
