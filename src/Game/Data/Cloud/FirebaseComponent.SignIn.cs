/*
 * Signs the player in and out, and keeps the account's id, name and kind in PlayerData. Both ways
 * call ForgetUploads, so that an upload can't replace an account's existing copy on the strength
 * of marks left by another account.
 */
namespace Velmora.Game.Data;

partial class FirebaseComponent
{
    /// <summary>The player's account, and with it their cloud save, is known from now on if the answer is true.</summary>
    public void SigninWithGoogle(Action<bool>? callback)
    {
        if (!Outside.Network.IsReachable)
        {
            EngineUtility.InvokeSafely(callback, false);
            return;
        }
        GameManager.CurState = "SigninWithGoogle";
        Outside.SignIn.SignIn(account =>
        {
            GameManager.CurState = null;
            // Comes before the callback, which may go straight on to the cloud save and needs
            // UserID for it.
            if (account != null) RecordLoginData(account);
            EngineUtility.InvokeSafely(callback, account != null);
        });
    }

    /// <summary>Nobody can sign in this way.</summary>
    public void SigninWithFacebook(Action<bool>? callback) => EngineUtility.InvokeSafely(callback, false);

    public void SignOut()
    {
        var player = GameManager.PlayerData;
        // With an empty id, FirebaseServiceUtil answers NotReady to reads and uploads.
        player.UserID = "";
        player.LoginSdkName = LoginType.None;
        player.UserName = "";
        FirebaseServiceUtil.ForgetUploads();
        Outside.SignIn.SignOut();
    }

    static void RecordLoginData(Account account)
    {
        var player = GameManager.PlayerData;
        if (account.Name != "") player.SetPlayerNameByLogin(account.Name);
        FirebaseServiceUtil.ForgetUploads();
        player.UserID = account.Id;
        player.LoginSdkName = LoginType.Google;
        if (string.IsNullOrEmpty(player.UserName)) player.UserName = account.Name;
    }
}
