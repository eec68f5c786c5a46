namespace Velmora.Platform;

/// <summary>Lets the player rate the game without leaving it.</summary>
public interface IReview
{
    /// <summary>False: nobody could be asked, and the store's page is the way to rate.</summary>
    void Ask(Action<bool> answer);
}

/// <summary>There is no store around this game that would ask, unless somebody tries how it goes on.</summary>
public sealed class LocalReview(GameHost host) : IReview
{
    public bool CanAsk { get; set; }

    public void Ask(Action<bool> answer)
    {
        var couldAsk = CanAsk;
        host.Post(() => answer(couldAsk));
    }
}
