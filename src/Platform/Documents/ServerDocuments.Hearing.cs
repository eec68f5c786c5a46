using Npgsql;

namespace Velmora.Platform;

// the second connection is always open, so it is also the one that knows whether the server is there
partial class ServerDocuments
{
    /// <summary>Fails where a call would: without the table, or without the right to it.</summary>
    const string BeginListening = "SELECT FROM document LIMIT 0; LISTEN document";

    static readonly TimeSpan SilenceBeforeAsking = TimeSpan.FromSeconds(15);

    /// <summary>A wrong password or a missing table doesn't mend itself in a second.</summary>
    static readonly TimeSpan RestAfterDenial = TimeSpan.FromSeconds(30);

    Thread? hearing;
    volatile bool isCut;

    public override bool IsReachable
    {
        get
        {
            BeginHearing();
            return base.IsReachable && !isCut;
        }
    }

    protected override bool TellsOfChanges => true;

    protected override void BeginHearing()
    {
        if (hearing != null || !setting.IsUsable) return;
        hearing = new Thread(Hear) { Name = "Documents' changes", IsBackground = true };
        hearing.Start();
    }

    void Hear()
    {
        while (!Closing.IsCancellationRequested)
        {
            var rest = RestAfterFailure;
            try
            {
                HearUntilCut();
            }
            catch (Exception fault)
            {
                if (fault is PostgresException { IsTransient: false }) rest = RestAfterDenial;
            }
            if (!isCut) CheckConnection();
            isCut = true;
            Closing.WaitHandle.WaitOne(rest);
        }
    }

    void HearUntilCut()
    {
        using var ear = Open();
        ear.Notification += (_, notice) => Changed(notice.Payload);
        using (var listen = new NpgsqlCommand(BeginListening, ear)) listen.ExecuteNonQuery();
        (refusal, isCut) = (null, false);
        Changed(null); // whatever happened while nobody heard
        while (ear.WaitAsync(SilenceBeforeAsking, Closing).GetAwaiter().GetResult() || Answers(ear)) { }
    }
}
