namespace Velmora.Game.Decoration;

/// <summary>Chooses what the people of a scene say and how they cheer: never the same twice in a row, where there is a choice.</summary>
public sealed class Chatter
{
    static readonly string[] Cheers =
        ["SFX_Story_Cheer_1", "SFX_Story_Cheer_2", "SFX_Story_Cheer_3", "SFX_Story_Cheer_4", "SFX_Story_Cheer_5", "SFX_Story_Cheer_6"];

    int lastIdleDialogueDataID;
    string lastAudioName = "";

    public IdleDialogueData NextRemark(int area, int characterIndex)
    {
        var table = GameManager.DataTable.Get<DTIdleDialogue>();
        var progress = DecorationModel.Instance.GetTargetAreaFinishedDecorationCount(area);
        var remarks = table.GetAllAvailableIdleDialogueData(area, progress, characterIndex);
        if (remarks.Count > 1) remarks.RemoveAll(row => row.ID == lastIdleDialogueDataID);
        if (remarks.Count == 0) return table.GetDefaultDialogueData();
        var remark = Stage.Current.Random.Pick(remarks);
        lastIdleDialogueDataID = remark.ID;
        return remark;
    }

    /// <summary>The object's own sound, else any cheer. After a sound, silence is one of the choices: an empty name.</summary>
    public string NextCheer(DecorateItem item)
    {
        if (item.PlayAudio != "") return lastAudioName = item.PlayAudio;
        return lastAudioName = Stage.Current.Random.Pick([.. Cheers.Prepend("").Where(name => name != lastAudioName)]);
    }
}
