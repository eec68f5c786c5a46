namespace Velmora.Game.Map;

/// <summary>Along the map's upper edge: who the player is, what they own, and the way to the settings.</summary>
sealed class HudTop : Node
{
    const float RowY = -98, CornerX = 466;

    readonly HeadPortrait portrait;
    readonly CoinBarManager coins;
    readonly LifeBar lives;
    readonly StarBarManager stars;
    readonly CandyButton ranking;

    public HudTop()
    {
        Name = "TopTrans";
        Anchor = Anchors.Top;
        Children =
        [
            new DelayButton
            {
                Name = "Portrait_Btn", Position = new(-468, RowY), Size = new(112, 112), Children = [portrait = new HeadPortrait(112)],
                Clicked = () => GameManager.UI.ShowUIForm(nameof(HeadPortraitPanel)),
            },
            coins = new CoinBarManager { Position = OwnedCoins.PlaceOnMap },
            lives = new LifeBar(246) { Position = new(42, RowY) },
            stars = new StarBarManager(186) { Position = new(296, RowY) },
            new SymbolButton(Symbol.Gear, Skin.Blue, 104) { Name = "Setting_Btn", Position = new(CornerX, RowY), Clicked = OpenSettings },
            ranking = new CandyButton(76, 76, Skin.Violet)
            {
                Name = "RankingList_Btn",
                Position = new(CornerX, -208),
                Icon = "Things[trophy]",
                Clicked = () => GameManager.UI.ShowWeakHint("Story.ComingSoon"),
            },
        ];
    }

    /// <summary>Another player may have signed in.</summary>
    public void Refresh()
    {
        portrait.Refresh();
        coins.RefreshCoinText();
        lives.Refresh();
        stars.Refresh();
        ranking.Active = DecorateButton.IsLastArea; // it only promises more, which is news to nobody before the story's end
    }

    /// <summary>A crowded column needs the corner below the settings.</summary>
    public void MakeWay(bool isCrowded) => ranking.X = isCrowded ? 0 : CornerX;

    static void OpenSettings()
    {
        GameManager.PlayerData.IsShowSettingRedPoint = false;
        GameManager.UI.ShowUIForm(nameof(MapSettingMenuPanel));
    }
}
