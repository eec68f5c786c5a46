namespace Velmora.Game.Cards;

/// <summary>Where the player's season stands. Its id is known from the day before it starts until it is settled after its end.</summary>
public static class CardSeason
{
    public static CardSchedule? Row => GameManager.DataTable.Get<DTCardScheduleData>().GetSeason(Cards.CardActivityID);

    /// <summary>The player has come far enough, and there is a season to show.</summary>
    public static bool IsWithinReach => GameManager.PlayerData.NowLevel >= Constant.GameConfig.UnlockCardSetLevel && Cards.IsHaveCardAsset;

    public static bool IsRunning => !IsAnnounced && Dates.Now < Cards.CardEndTime;

    /// <summary>What a preview counts down to.</summary>
    public static DateTime NextStart => IsAnnounced ? Row!.StartTimeDT : Cards.CardPreviewStartTime;

    public static bool IsInPreview => !IsRunning && NextStart > Dates.Now && NextStart <= Dates.Now.AddDays(1);

    /// <summary>No season is announced so early: it was met while the clock was ahead.</summary>
    public static bool IsFarOff => IsAnnounced && NextStart > Dates.Soon;

    /// <summary>Who has joined a season is in it until its end, even if the clock is set back to before its start.</summary>
    static bool IsAnnounced => !Cards.ShowedStartPanel && Dates.Now < Row?.StartTimeDT;

    static CardModel Cards => CardModel.Instance;
}
