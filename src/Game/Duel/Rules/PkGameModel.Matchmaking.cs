using Velmora.Game.Activities;

namespace Velmora.Game.Duel;

// a counter hands out positions, 1 meets 2 and 3 meets 4; each player writes one document and reads the other's
partial class PkGameModel
{
    const string CounterField = "PlayerTotalNum";
    const float SecondsForPosition = 5, SecondsForRival = 12, SecondsBetweenReads = 2, SecondsBetweenWrites = 3, SecondsForFinalScore = 3;
    const int Retries = 3;

    IDisposable? listener;

    /// <summary>The task that tells the score again.</summary>
    int nextTry;

    /// <summary>The result may be on screen: a score that is heard now comes too late.</summary>
    bool isDecided;

    /// <summary>Those who wait for the position that is being asked for; null while none is.</summary>
    List<Action<bool>>? waitingForPosition;

    string CounterPath => $"{Data.GroupPath}/{Data.RecordVersionNew}_{Data.PaidRankNum}";
    string RivalPath => GetServiceDataPath(Data.PlayerPosNum + (Data.PlayerPosNum % 2 == 1 ? 1 : -1));

    public string GetServiceDataPath(int position) => $"{CounterPath}/Group/{position}";

    /// <summary>Looks for a rival. However that goes, it ends, once.</summary>
    public void MatchTargetPlayer(Action done) => GetServicePosNum(new Deadline(SecondsForPosition, hasPosition =>
    {
        if (hasPosition) ReadRival(new(SecondsForRival, _ => done()), Retries);
        else done();
    }).Answer);

    /// <summary>Asks once how the rival is doing, and watches them from then on.</summary>
    void GetTargetDataByService() => GetServicePosNum(hasPosition =>
    {
        if (!hasPosition) return;
        ReadRival(null, retries: 0);
        AddListen();
    });

    /// <summary>The score last heard may be days old. If no newer one comes soon, it holds.</summary>
    public void ReadFinalScore(Action done)
    {
        RemoveListen();
        isDecided = false;
        var deadline = new Deadline(SecondsForFinalScore, _ =>
        {
            isDecided = true;
            done();
        });
        if (Data.PlayerPosNum == 0) deadline.Answer(false);
        else GetServiceDataByPath(RivalPath, rival => deadline.Answer(deadline.IsWaiting && TakeRival(rival)));
    }

    public void AddListen()
    {
        if (!IsActivityOpen || Data.PlayerPosNum == 0 || listener != null) return;
        listener = Outside.Documents.Listen(RivalPath, values => TakeRival(PkGamePlayerData.Read(values)));
    }

    public void RemoveListen()
    {
        listener?.Dispose();
        listener = null;
    }

    void SaveSelfDataToService() => GetServicePosNum(_ => TellScore());

    /// <summary>The rival must hear of the last win too, so a write that fails is tried again until the duel is settled.</summary>
    void TellScore()
    {
        if (Data.PlayerPosNum == 0) return;
        Outside.Documents.Commit([DocumentChange.Set(GetServiceDataPath(Data.PlayerPosNum), Self.GetDict())], isWritten =>
        {
            GameManager.Task.RemoveDelayTriggerTask(nextTry);
            if (!isWritten) nextTry = GameManager.Task.AddDelayTriggerTask(SecondsBetweenWrites, TellScore, clearTrigger: true);
        });
    }

    /// <summary>Requests that overlap share one position.</summary>
    void GetServicePosNum(Action<bool> answer)
    {
        if (Data.PlayerPosNum > 0) answer(true);
        else if (waitingForPosition != null) waitingForPosition.Add(answer);
        else TakePosition(waitingForPosition = [answer]);
    }

    void TakePosition(List<Action<bool>> waiting)
    {
        var (path, duel, position) = (CounterPath, Data.EnterPkGameCount, 0L);
        Outside.Documents.Transact(path, counter =>
        {
            if (!counter.TryRead(CounterField, 0L, out position) || position is < 0 or >= int.MaxValue - 1) return null;
            return DocumentChange.Merge(path, new Dictionary<string, object> { [CounterField] = ++position });
        }, isTaken =>
        {
            waitingForPosition = null;
            var hasPosition = isTaken && duel == Data.EnterPkGameCount;
            if (hasPosition)
            {
                Store(ref Data.PlayerPosNum, (int)position);
                SaveSelfDataToService();
                AddListen();
            }
            foreach (var answer in waiting) answer(hasPosition);
        });
    }

    void ReadRival(Deadline? search, int retries) => GetServiceDataByPath(RivalPath, rival =>
    {
        if (TakeRival(rival)) search?.Answer(true);
        else if (retries > 0 && search is { IsWaiting: true })
            GameManager.Task.AddDelayTriggerTask(SecondsBetweenReads, () => ReadRival(search, retries - 1));
    });

    /// <summary>Answers null where nobody can be read, and nothing once the duel is settled.</summary>
    void GetServiceDataByPath(string path, Action<PkGamePlayerData?> answer)
    {
        var duel = Data.EnterPkGameCount;
        Outside.Documents.Read(path, reading =>
        {
            if (duel == Data.EnterPkGameCount) answer(PkGamePlayerData.Read(reading.Values));
        });
    }

    bool TakeRival(PkGamePlayerData? rival)
    {
        if (rival == null || isDecided) return false;
        if (rival == Rival) return true;
        Data.TargetPlayerPkData = rival;
        SaveToLocal();
        GameManager.Event.Fire(this, CommonEventArgs.Create(CommonEventType.PkListenData));
        return true;
    }
}
