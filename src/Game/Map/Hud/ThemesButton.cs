/*
 * A button with two states, locked and open, judged by the player's level. Refresh sets the
 * padlock and the red dot from the player data and has to be called when either may have changed;
 * a tap checks the level for itself.
 */
namespace Velmora.Game.Map;

/// <summary>Leads to the backgrounds and tiles, from level 5 on; its red dot says that there is something new among them.</summary>
sealed class ThemesButton : CandyButton
{
    const int UnlockLevel = Constant.GameConfig.UnlockChangeBgLevel;

    readonly Sprite redPoint, padlock;

    public ThemesButton() : base(228, 190, Skin.Violet)
    {
        Name = "ChangeBG_Btn";
        Clicked = Open;
        Add(new Sprite("Things[artist-palette]", 116, 116) { Y = 32 });
        Add(new RichTextLocalize("Map.Themes", Skin.Violet.Text, 46) { Y = -46, Size = new(200, 56), Wrap = false });
        padlock = Add(new Sprite("Sign[Lock]", 62, 62) { Position = new(62, 8) });
        redPoint = Add(new Sprite("Sign[Dot]", 50, 50) { Name = "ThemesRedPoint", Position = new(98, 84) });
    }

    static PlayerDataComponent Player => GameManager.PlayerData;

    public void Refresh()
    {
        padlock.Active = Player.NowLevel < UnlockLevel;
        // The first flag counts only once the button is unlocked; the second lights the dot even
        // beside the padlock.
        redPoint.Active = (!padlock.Active && Player.IsShowChangeImageRedPoint) || Player.IsShowBGRedPoint;
    }

    void Open()
    {
        if (Player.NowLevel < UnlockLevel)
        {
            GameManager.UI.ShowWeakHint("Theme.Unlock at Level {0}", new Vector2(0, -0.2f * WorldUnit), $"{UnlockLevel}");
            return;
        }
        GameManager.UI.ShowUIForm("ChangeImagePanel", _ =>
        {
            // The marks are cleared in the callback, not by the tap itself. The dot is read before
            // it is put out, since it decides whether the flag is reset.
            Player.RemoveShowBGRedPoint();
            if (redPoint.Active) Player.IsShowChangeImageRedPoint = false;
            redPoint.Active = false;
        });
    }
}
