/*
 * Keeps the signed-in account, the time of the last recorded save and the state of the guides in
 * one record that BaseModel loads and writes. The mutators all go through Store rather than
 * Change, so each call writes the whole record, even when the value is the same.
 */
namespace Velmora.Game.Data;

public sealed class PlayerLoginData
{
    public string? UserID;
    public string? UserName;
    public LoginType LoginSdkNameType;
    public string RecordLastSaveDataTime = "";
    public bool IsHaveShowLoginGuide;
    public bool IsHaveShowSaveDataGuide;
    public int NeedLevelShowGuide = 2;
}

/// <summary>The account that the player signed in with, and what was said about it.</summary>
public sealed class PlayerLoginModel : BaseModel<PlayerLoginModel, PlayerLoginData>
{
    public void SetUserID(string? value) => Store(ref Data.UserID, value);

    public void SetUserName(string? value) => Store(ref Data.UserName, value);

    public void SetLoginSdkName(LoginType value) => Store(ref Data.LoginSdkNameType, value);

    public void SetIsHaveShowLoginGuide(bool value) => Store(ref Data.IsHaveShowLoginGuide, value);

    public void SetIsHaveShowSaveDataGuide(bool value) => Store(ref Data.IsHaveShowSaveDataGuide, value);

    public void RecordSaveDataTime() => Store(ref Data.RecordLastSaveDataTime, StoredDate.Write(Dates.Now));

    /// <summary>True from the second time it is asked.</summary>
    public bool IsCanShowGuideByLevel()
    {
        // Asking has a side effect that is saved: 2 becomes 1 and answers false, 1 becomes 0 and
        // answers true, and later calls go on below zero.
        Store(ref Data.NeedLevelShowGuide, Data.NeedLevelShowGuide - 1);
        return Data.NeedLevelShowGuide < 1;
    }
}
