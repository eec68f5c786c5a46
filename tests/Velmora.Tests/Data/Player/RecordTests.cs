/*
 * Checks how saved records are read, repaired and written. The tests put raw text under a record's
 * key and then let the models load it, so the text has to be set before the model is first used.
 * Damaged, partial or foreign text must cost no more than the part concerned: defaults fill the
 * gap and the other records stay. Later tests check that a setter or a grant reaches its own
 * record, and that the record is on disk after one frame.
 */
namespace Velmora.Tests;

public sealed class RecordTests : IDisposable
{
    readonly PlayerGame game = new();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// The older prefix wins when its level is at least that of the newer one: 30 against 30 keeps
    /// Player, 30 against 31 takes KQ. An older record at level 0 or with broken text counts as
    /// none.
    /// </summary>
    [Theory]
    [InlineData(null, null, "KQ")]
    [InlineData("""{"Level":30}""", null, "Player")]
    [InlineData("""{"Level":30}""", """{"Level":30}""", "Player")]
    [InlineData("""{"Level":30}""", """{"Level":31}""", "KQ")]
    [InlineData("""{"Level":0}""", null, "KQ")]
    [InlineData("""{"Level":""", null, "KQ")]
    public void AnOlderInstallKeepsItsRecordsUnlessTheNewerOnesAreFurther(string? older, string? newer, string expected)
    {
        if (older != null) game.Settings.SetString("Player.LevelModelData", older);
        if (newer != null) game.Settings.SetString("KQ.LevelModelData", newer);

        Assert.Equal(expected, ModelUtil.LastPrefName);
        // The prefix is chosen on the first read and kept, even when a level of 99 appears later.
        // A change in mid-game would split the records between two prefixes.
        game.Settings.SetString("KQ.LevelModelData", """{"Level":99}""");
        Assert.Equal(expected, ModelUtil.LastPrefName);
        Assert.Equal(expected + ".ItemModelData", ItemModel.Instance.PrefName);
    }

    [Fact]
    public void ARecordThatCannotBeReadIsSetAsideAndTheOthersStay()
    {
        game.Settings.SetString("KQ.LevelModelData", """{"Level":12}""");
        // This text breaks off inside the value. The items fall back to their defaults, the text
        // is kept under a key of its own, and exactly one error names the record.
        game.Settings.SetString("KQ.ItemModelData", """{"ItemDict":{"Coin":""");
        game.Begin();

        var player = GameManager.PlayerData;
        Assert.Equal((12, 1000, 5), (player.NowLevel, player.CoinNum, player.LifeNum));
        Assert.Equal("""{"ItemDict":{"Coin":""", game.Settings.GetString("KQ.ItemModelData.Unreadable"));
        Assert.Contains("KQ.ItemModelData", Assert.Single(game.Errors));
    }

    /// <summary>No second welcome, and no login since the year 2000.</summary>
    [Theory]
    [InlineData("KQ.CommonModelData", 0)]
    [InlineData("KQ.DateModelData", 3)]
    public void WhoLosesARecordIsNoNewcomer(string record, int daysSinceFirstLogin)
    {
        game.Begin();
        GameManager.PlayerData.UseItem(TotalItemData.Life, 2);
        game.Frame();
        game.Skip(TimeSpan.FromDays(3));
        // No frame runs before the kill, so the game gets no chance to write its good copy over
        // the broken one.
        game.Settings.SetString(record, "{");
        game.Settings.Flush();
        game.Kill();
        GameManager.PlayerData.Init();
        game.Frame();
        // A new stock would show 5 lives. The 3 stay after three days because nothing here calls
        // GetRecoverLifeTime, which books the lives that are due.
        Assert.Equal((3, false), (GameManager.PlayerData.LifeNum, GameManager.DataNode.GetData("IsNewPlayer", false)));
        // Without its date record the game takes the day of the restart as the first login, three
        // days after the real one.
        Assert.Equal(new DateTime(2026, 5, 4).AddDays(daysSinceFirstLogin), DateModel.Instance.Data.FirstLoginDate.Date);
    }

    [Fact]
    public void ARecordOfAnotherVersionKeepsTheDefaultsOfWhatItLacks()
    {
        // The record has a member that the class lacks, a null in place of an object, and objects
        // with only some of their members.
        game.Settings.SetString("KQ.PlayerBehaviorModelData",
            """
            {"Gone":1,"GuideData":null,"SkillLockData":{"IsSkillUnlocks":{"Prop_Back":true}},
            "TurntableData":{"NormalTurntableCoinSpinTime":4}}
            """);

        var data = PlayerBehaviorModel.Instance.Data;
        Assert.Equal((4, 1), (data.TurntableData.NormalTurntableCoinSpinTime, data.TurntableData.TurntableCoinSpinGuaranteeLevel));
        // The one stored skill is laid over the defaults, so all five entries remain.
        Assert.Equal(
            (5, true), (data.SkillLockData.IsSkillUnlocks.Count, PlayerBehaviorModel.Instance.IsSkillUnlock(TotalItemType.Prop_Back)));
        // The null guide data must have been replaced by its default, or there would be nothing to
        // ask.
        Assert.False(PlayerBehaviorModel.Instance.HasShownHelpFirstGuide());
    }

    [Fact]
    public void ASetterWritesItsOwnRecordAndOnlyOnAChange()
    {
        game.Begin();
        var before = Records();
        CommonModel.Instance.SetMusicMuted(false);
        Assert.Equal(before, Records());

        CommonModel.Instance.SetMusicMuted(true);
        // Except compares key and text together, which leaves only the records whose text has
        // changed.
        Assert.Equal(["KQ.CommonModelData"], Records().Except(before).Select(record => record.Key));

        Dictionary<string, string> Records() => new[] { "Common", "Item", "Level", "Date", "PlayerBehavior" }
            .Select(name => $"KQ.{name}ModelData").ToDictionary(key => key, key => game.Settings.GetString(key));
    }

    [Fact]
    public void LooseValuesHaveTheirOwnForms()
    {
        var model = CommonModel.Instance;
        Assert.True(model.GetBool("flag", true));
        // Once a value is stored, the default passed by the caller no longer counts, even if the
        // stored value is false.
        model.SetBool("flag", false);
        Assert.False(model.GetBool("flag", true));

        Assert.Equal(new DateTime(2000, 1, 1), model.GetDateTime("date"));
        model.SetDateTime("date", new DateTime(2024, 3, 5, 7, 8, 9));
        Assert.Equal("2024-03-05 07:08:09", game.Settings.GetString("date"));
        Assert.Equal(new DateTime(2024, 3, 5, 7, 8, 9), model.GetDateTime("date"));
    }

    [Fact]
    public void AnUnknownItemCostsNoOther()
    {
        // Unicorn is no known item and is dropped. Coin keeps its 7777, and the items that the
        // text lacks come from the defaults.
        game.Settings.SetString("KQ.ItemModelData", """{"ItemDict":{"Unicorn":3,"Coin":7777}}""");
        Assert.Equal(7777, ItemModel.Instance.GetItem(TotalItemType.Coin));
        Assert.Equal(new ItemModelData().ItemDict.Keys, ItemModel.Instance.Data.ItemDict.Keys);
    }

    [Fact]
    public void AGrantAloneOutlivesAPowerCut()
    {
        game.Begin();
        // The grant is the only change in this frame, so no other change can be what gets it
        // saved.
        ItemModel.Instance.AddItem(TotalItemType.Coin, 77, isSave: true);
        game.Frame();
        game.Kill();
        Assert.Equal(1077, ItemModel.Instance.GetItem(TotalItemType.Coin));
    }

    [Fact]
    public void AnAreaWithoutObjectsIsNeverComplete()
    {
        // "All objects are finished" holds for an empty list, so the check has to treat an area
        // without objects separately.
        game.Table<DTDecorateItem>("{}");
        Assert.False(DecorationModel.Instance.CheckTargetAreaIsComplete(1));
    }
}
