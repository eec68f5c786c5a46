namespace Velmora.Game.Ads;

/// <summary>The first network's banner: loaded once, it stays, and the network changes what it shows.</summary>
public sealed class BannerAds_Admob : BannerUnit
{
    protected override void Request(string id)
    {
        var post = Mailbox(AdmobUtils.ConcurrentQueue.Enqueue);
        var view = View ?? Outside.Adverts.First.CreateBanner(id, refreshesItself: true);
        view.Paid += value => post(() => PaidEvents.Record(Kind, value, view));
        Load(view, post, "Admob");
    }
}
