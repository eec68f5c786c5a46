namespace Velmora.Game.Data;

/// <summary>A piece of a record that clears what it counts by day or by version of the game.</summary>
public abstract class PlayerDataBase
{
    public virtual void IsRefreshDataByVersion() { }

    public virtual void IsRefreshDataByNewDay() { }
}
