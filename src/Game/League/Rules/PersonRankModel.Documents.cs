using Velmora.Game.Activities;

namespace Velmora.Game.League;

// the term's document hands out places; the group's holds one field for each member
partial class PersonRankModel
{
    /// <summary>So many wins are kept back between two writes, but none in a term's last hour: the others may look at its end.</summary>
    const int HeldWrites = 3;

    /// <summary>Who joins with more has earned them unseen, and is hidden from the others until the next write.</summary>
    const int MostTrophiesOfNewcomer = 100;

    const float SecondsForFinalScores = 3;

    int writeCount;
    bool isJoining, isGettingRankDataFromServer;

    /// <summary>When the group was last read, or asked for by the map's button, in universal time: never yet in this run of the game.</summary>
    public DateTime LastUpdateTime { get; set; }

    /// <summary>What is paid is what is on screen: no news changes it any more.</summary>
    public bool IsResultShown { get; set; }

    /// <param name="callback">True: the group is known anew.</param>
    public void GetPersonRankDataFromServer(Action<bool>? callback = null)
    {
        if (isGettingRankDataFromServer || !HasPlace)
        {
            callback?.Invoke(false);
            return;
        }
        isGettingRankDataFromServer = true;
        var place = Place;
        Outside.Documents.Read(place.GroupPath(RankLevel), reading =>
        {
            isGettingRankDataFromServer = false;
            var isNews = place == Place && TakeGroup(reading);
            callback?.Invoke(isNews);
        });
    }

    /// <summary>The scores last heard may be days old. If no newer ones come soon, they hold.</summary>
    public void ReadFinalScores(Action done)
    {
        var (deadline, place) = (new Deadline(SecondsForFinalScores, _ => done()), Place);
        TellScore();
        Outside.Documents.Read(
            place.GroupPath(RankLevel), reading => deadline.Answer(deadline.IsWaiting && place == Place && TakeGroup(reading)));
    }

    /// <summary>
    /// With the wins that were kept back: friends would else end the term on two lists, each ahead on their own. And whose first entry
    /// got lost would end it alone.
    /// </summary>
    public void TellScore()
    {
        if (HasPlace) SavePersonRankDataToServer(LocalData, () => { });
    }

    bool TakeGroup(DocumentReading reading)
    {
        if (IsResultShown || reading.Values is not { Count: > 0 } fields) return false;
        Data.RankDatas = [];
        foreach (var field in fields.Values)
        {
            if (PersonRankData.TryRead(field, out var member) && !member.IsNoShowInGroup) Data.RankDatas.Add(member);
        }
        LastUpdateTime = Stage.Current.Clock.UtcNow;
        SaveToLocal();
        GameManager.Event.Fire(this, CommonEventArgs.Create(CommonEventType.PersonRankChanged));
        return true;
    }

    void SyncData(Action done)
    {
        if (!HasPlace) FirstAddToServer(done);
        else if (writeCount++ < HeldWrites && EndTime - Dates.Now > TimeSpan.FromHours(1)) done();
        else SavePersonRankDataToServer(LocalData, done);
    }

    void FirstAddToServer(Action done)
    {
        if (isJoining) return;
        isJoining = true;
        var (term, league, number) = (RankTerm, $"{RankLevel}", 0L);
        var path = LeaguePlace.CounterPath(term);
        Outside.Documents.Transact(path, counters =>
        {
            if (!counters.TryRead(league, 0L, out number) || number is < 0 or >= int.MaxValue) return null;
            return DocumentChange.Merge(path, new Dictionary<string, object> { [league] = ++number });
        }, hasJoined =>
        {
            isJoining = false;
            if (!hasJoined || term != RankTerm) return;
            Store(ref Data.SerialNum, LeaguePlace.Of(term, number).ToString());
            SavePersonRankDataToServer(LocalData with { IsNoShowInGroup = Score > MostTrophiesOfNewcomer }, done);
        });
    }

    void SavePersonRankDataToServer(PersonRankData entry, Action done)
    {
        writeCount = 0;
        var change = DocumentChange.Merge(
            Place.GroupPath(RankLevel), new Dictionary<string, object> { [$"{Place.Index}"] = entry.Write() });
        Outside.Documents.Commit([change], isWritten =>
        {
            if (isWritten) BeginPlaying();
            else writeCount = HeldWrites;
            done();
        });
    }

    /// <summary>Only with a place: without one the player would end alone, and so as the first.</summary>
    public void BeginPlaying()
    {
        if (HasPlace && TaskState == PersonRankState.None) TaskState = PersonRankState.Playing;
    }
}
