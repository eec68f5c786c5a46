namespace Velmora.Game.Merge;

/// <summary>The guides of all themes. The numbers stand in the settings, for those that are done.</summary>
public enum GuideTriggerType : byte
{
    None,
    Guide_TapBox, Guide_DragMerge, Guide_KeepMerging, Guide_SpecialItems, Guide_TapSpecialItem,
    Guide_MaxLevel, Guide_BoardFull, Guide_TapMaxReward, Guide_Web,
    Guide_DateMerge1, Guide_DateMerge2, Guide_DateMerge3, Guide_DateMerge5,
    Guide_MaxLevelBouquet, Guide_TapMaxLevelBouquet, Guide_MergeBalloon,
    Guide_DigDialog1, Guide_DigDialog2, Guide_DigDialog3, Guide_DigDialog4, Guide_DigDialog5, Guide_DigDialog6, Guide_DigDialog7,
    Guide_DecorateChristmasTree,
}
