/*
 * Reports card events to Firebase, one method for each event, and keeps no state. CardUtil and
 * CardStore call in after the action has succeeded. Event names and parameter keys are what the
 * reports are filed under, so renaming one splits its figures.
 */
namespace Velmora.Game.Cards;

/// <summary>What the collection reports.</summary>
static class CardRecords
{
    static FirebaseComponent Firebase => GameManager.Firebase;

    public static void RecordCardPackageOpen(int grade) => Firebase.RecordMessageByEvent("Card_Package_Open", ("CardPackageID", grade));

    public static void RecordCardSetCollect(int set) => Firebase.RecordMessageByEvent("Card_Set_Collect", ("CardSetID", set));

    public static void RecordCollectFinished() => Firebase.RecordMessageByEvent("Card_Set_Collect_Finished");

    /// <summary>
    /// The number sent is the ID of the chest's table row, not its price in stars.
    /// </summary>
    public static void RecordUseStars(int chest) => Firebase.RecordMessageByEvent("Stars_Transfer_To_Box", ("BoxID", chest));

    public static void RecordUseCoin() => Firebase.RecordMessageByEvent("Stars_Transfer_Coin_Buy_Card_Package");

    public static void RecordFinishCards(int cards) => Firebase.RecordMessageByEvent("Card_Collect_Finished_Cards", ("Num", cards));

    public static void RecordFinishSets(int sets) => Firebase.RecordMessageByEvent("Card_Collect_Finished_Sets", ("Num", sets));
}
