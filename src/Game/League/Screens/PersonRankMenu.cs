/*
 * Shows the running term and lets the player's row climb from the rank of the last visit to the
 * present one. OnInit fills the list from LastUpRank, Present starts the climb, and EndClimb
 * stores the new rank so that the same climb isn't shown twice. If no name has been asked for yet,
 * Present opens PersonRankName, which calls OnNameSet once a name is accepted. The buttons'
 * Interactable serves as the lock during both, and Close obeys it.
 */
namespace Velmora.Game.League;

/// <summary>The term that runs: the group, the streak and the time left. Who has overtaken others since the last visit sees it.</summary>
public sealed class PersonRankMenu : LeagueHall
{
    const float SecondsBeforeNaming = 0.4f;

    readonly LeagueList list;
    readonly Node noInternetPanel, buttons;
    readonly CandyButton playButton;

    public PersonRankMenu() => Furnish(
    [
        Placed(Cup, y: 730, size: 330),
        Placed(Title, y: 505),
        Placed(Clock, y: 415),
        new RichTextLocalize("PersonRank.Streak", Skin.Violet.Text, 42) { Y = 342, Size = new(860, 56), Wrap = false },
        new PersonRankDoublePanelManager { Y = 250 },
        buttons = new Node
        {
            Stretch = true,
            Children =
            [
                playButton = new CandyButton(520, 160, Skin.Green, "Common.Play")
                {
                    Name = "Play", Anchor = Anchors.Bottom, Y = 110, Clicked = Play,
                },
                MakeRulesButton(nameof(PersonRankRules)),
                MakeCloseButton(),
            ],
        },
        list = new LeagueList(),
        noInternetPanel = new RichTextLocalize("PersonRank.Please check your internet connection", Skin.Violet.Text, 60)
        {
            Y = -285, Size = new(800, 300),
        },
    ]);

    static PlayerDataComponent Player => GameManager.PlayerData;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        ShowTerm();
        buttons.Interactable = true;
        playButton.Active = Outside.ReachesOthers;
        noInternetPanel.Active = !playButton.Active;
        // A start for the climb must be a place in the group. In a group of 20 both 0 and 25 are
        // replaced by the current rank, which leaves nothing to climb.
        if (League.LastUpRank < 1 || League.LastUpRank > League.RankDatas.Count) League.LastUpRank = League.Rank;
        // the first visit belongs to the name
        if (playButton.Active) list.SetPanels(Player.RecordSetPlayerName ? League.LastUpRank : null);
        // The map's entrance listens for this and redraws its rank.
        GameManager.Event.Fire(this, CommonEventArgs.Create(CommonEventType.PersonRankChanged));
        base.OnInit(group, completeAction, userData);
    }

    public override void OnReset()
    {
        this.KillTweens();
        list.Clear();
        base.OnReset();
    }

    public void OnNameSet()
    {
        // Filled again because the player's own row now has another name. Offline OnInit left the
        // list alone, so there is nothing to redo.
        if (playButton.Active) list.SetPanels();
    }

    /// <summary>
    /// Not while the player's row climbs, nor before the question for the name is there: it would come back at every arrival on the map.
    /// </summary>
    protected override void Close()
    {
        if (buttons.Interactable) base.Close();
    }

    protected override void Present()
    {
        if (!Player.RecordSetPlayerName) AskForName();
        // Locks only when the list reports a climb, because EndClimb is what opens the lock again.
        // Without a climb the page would stay shut.
        if (list.Present(EndClimb)) buttons.Interactable = false;
    }

    protected override void ShowTerm()
    {
        base.ShowTerm();
        playButton.Usable = League.TaskState == PersonRankState.Playing;
    }

    void EndClimb()
    {
        League.LastUpRank = League.Rank;
        buttons.Interactable = true;
    }

    void AskForName()
    {
        if (SystemInfoManager.DeviceType < DeviceType.Low)
        {
            // These devices don't get the form. The question counts as asked, so later visits
            // don't come back to it.
            Player.RecordSetPlayerName = true;
            return;
        }
        buttons.Interactable = false;
        // Both callbacks free the buttons, so the lock lasts only until the form has answered. The
        // delay belongs to this page, so OnReset cancels the question if the page goes first.
        Tween.Delay(SecondsBeforeNaming, () => GameManager.UI.ShowUIForm(nameof(PersonRankName), _ => Free(), Free), this);

        void Free() => buttons.Interactable = true;
    }

    void Play()
    {
        // Asked again at the tap, as the term can end while the page is open.
        if (League.TaskState == PersonRankState.Playing) LeadToLevel();
    }
}
