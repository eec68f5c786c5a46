using System.Text.Json.Serialization;

namespace Velmora.Game.Data;

public sealed class PiggyBankModelData
{
    public int PigLevel = 1;
    public int PigTotalCoins;

    /// <summary>What the levels won since the last visit to the map will add.</summary>
    public int AddCoinByCurLevel;

    /// <summary>The bank became full: the map is to open it.</summary>
    [JsonIgnore] public bool IsMapShowPigPanel;

    /// <summary>How full it looked last.</summary>
    public float RecordLastBankSliderValue;

    public int GameToMapCountWithFullStatus;

    /// <summary>When the bank last became full or opened itself at a start, in local time.</summary>
    public DateTime DateTimeUTC;
}

/// <summary>The piggy bank, which fills with won levels and is bought when it is worth it.</summary>
public sealed class PiggyBankModel : BaseModel<PiggyBankModel, PiggyBankModelData>
{
    const int LastLockedLevel = 11;
    const int CoinsByHardness = 100;
    const int ReturnsBetweenOpenings = 5;

    /// <summary>By the pig's level: where it begins, from how many coins it may be bought, and what it holds.</summary>
    static readonly Dictionary<int, int[]> PiggyBankContentDict = new() { [1] = [0, 1000, 3000], [2] = [0, 3000, 5000] };

    public ProductNameType PiggyBankProductNameType => Enum.Parse<ProductNameType>($"Coffer_Bank_{Level}");

    public bool IsCanShow => GameManager.PlayerData.NowLevel > LastLockedLevel && AdsModel.Instance.IsCanShowPiggyBank;

    public int[] PiggyBankDataByCurLevel => PiggyBankContentDict[Level];

    public float CurSliderNum => (float)Data.PigTotalCoins / Capacity;

    public float ActiveBuyBtnSliderValue => (float)PiggyBankDataByCurLevel[1] / Capacity;

    public bool IsPiggyBankFull => Data.PigTotalCoins >= Capacity;

    public bool IsCanBuy => Data.PigTotalCoins >= PiggyBankDataByCurLevel[1];

    public bool IsHaveRecordToDay => Data.DateTimeUTC.Date >= Dates.Now.Date;

    public bool IsShowAutoOpenPanelByGameToMap =>
        IsCanShow
            && (Data.IsMapShowPigPanel
                || Data.GameToMapCountWithFullStatus > 0 && Data.GameToMapCountWithFullStatus % ReturnsBetweenOpenings == 0);

    public bool IsShowAutoOpenPanelByMenuToMap => IsCanShow && IsPiggyBankFull && !IsHaveRecordToDay;

    int Level => Math.Clamp(Data.PigLevel, 1, PiggyBankContentDict.Count);

    int Capacity => PiggyBankDataByCurLevel[^1];

    /// <summary>1 empty, 2 filling, 3 full.</summary>
    public int GetBankStatus() => IsPiggyBankFull ? 3 : Data.PigTotalCoins < 1 ? 1 : 2;

    public int GetBankStatusBySliderValue(float fill) => fill >= 1 ? 3 : fill > 0 ? 2 : 1;

    /// <summary>Notes what the won level adds; the coins fall in when the map shows it.</summary>
    public void RecordCoinByLevelWin(int levelNum)
    {
        if (!IsCanShow) return;
        var hardness = DTLevelUtil.GetLevelHard(GameManager.PlayerData.RealLevel(levelNum));
        Data.AddCoinByCurLevel += CoinsByHardness * LevelHardness.Multiplier(hardness);
        if (!IsPiggyBankFull && Data.PigTotalCoins + Data.AddCoinByCurLevel >= Capacity)
        {
            Data.IsMapShowPigPanel = true;
            Data.DateTimeUTC = Dates.Now;
        }
        SaveToLocal();
    }

    public void RecordAddCoinToTotalCoin()
    {
        var coins = Data.AddCoinByCurLevel;
        Data.AddCoinByCurLevel = 0;
        AddCoins(coins);
    }

    public void AddCoinPigTotalCoins1000() => AddCoins(1000);

    public void AddCoinPigTotalCoins100() => AddCoins(100);

    public void RecordLastSliderValue() => Store(ref Data.RecordLastBankSliderValue, CurSliderNum);

    public void RecordGameToMapCountWithFullStatus()
    {
        if (IsCanShow && IsPiggyBankFull) Store(ref Data.GameToMapCountWithFullStatus, Data.GameToMapCountWithFullStatus + 1);
    }

    /// <summary>A bought bank gives way to the next larger one.</summary>
    public void UpgradePigLevelByBuySuccess()
    {
        Data = new PiggyBankModelData { PigLevel = Math.Min(Level + 1, PiggyBankContentDict.Count) };
        SaveToLocal();
    }

    void AddCoins(int coins) => Store(ref Data.PigTotalCoins, Math.Min(Data.PigTotalCoins + coins, Capacity));
}
