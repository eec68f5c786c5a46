namespace Velmora.Platform;

public enum LoadOutcome { Fill, Failure, Silence }

/// <summary>Refused: the advert says that it can't be shown. Failure: it says so only after it was asked to.</summary>
public enum ShowOutcome { Plays, Refused, Failure }

/// <summary>For trials: what a network does instead of what it would.</summary>
public sealed class AdvertScript
{
    /// <summary>Decides each load, which is then answered in the next frame.</summary>
    public Func<AdvertRequest, LoadOutcome>? Load { get; set; }

    /// <summary>Decides for each advert, when it is handed out, how its show will go.</summary>
    public Func<AdvertKind, ShowOutcome>? Show { get; set; }

    public Func<AdvertKind, AdvertValue>? Price { get; set; }

    public bool AnswersOnAnotherThread { get; set; }

    /// <summary>Adverts close as soon as they have opened, unseen.</summary>
    public bool SkipsShows { get; set; }
}
