namespace Velmora.Game.Ads;

/// <summary>A waterfall of ids: each failure tries the next one, a success goes back to the first.</summary>
public sealed class AdsIdModel_AdsIds(string[] ids)
{
    readonly string[] list = [.. ids];
    int curAdsIndex;

    /// <summary>How often the whole list has failed, when the waterfall has just come round to its first id; else 0.</summary>
    public int RoundsJustFailed => curAdsIndex % list.Length == 0 ? curAdsIndex / list.Length : 0;

    public void LoadFail() => curAdsIndex++;

    public void LoadSuccess() => curAdsIndex = 0;

    public string GetCurAdsId() => list[curAdsIndex % list.Length];

    public int GetFailCount() => curAdsIndex;
}
