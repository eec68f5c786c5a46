/*
 * Holds the daily gift's flags; a new day turns three of them back on and leaves the lock alone.
 */
namespace Velmora.Game.Data;

public sealed class PlayerDaliyGiftData : PlayerDataBase
{
    public bool IsLockDaliyGift;
    public bool IsAutoShowDaliyGift = true;
    public bool IsShowDaliyGiftBtn = true;
    public bool NeedShowLoginGiftBtn = true;

    public override void IsRefreshDataByNewDay()
    {
        IsAutoShowDaliyGift = IsShowDaliyGiftBtn = NeedShowLoginGiftBtn = true;
    }
}
