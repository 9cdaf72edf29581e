namespace ResDef;

[Record]
public partial class AchieveBaseConfig
{
    public int SortNO;
    public uint ID;
    [Text(256)] public string Name, Desc;
    public byte Classify; // `ResAchieveClassType`
    public byte ClassifySubType; // the chain within the category
    public byte ShowProgress; // 1: shows the player's progress
    public ResBehaviorRule Behavior;
    public uint BootyID;
    public uint MaxProgress; // progress that completes it
}

public enum ResAchieveClassType
{
    ACHIEVE_CLASS_LEVEL = 1,
    ACHIEVE_CLASS_PERSONAL = 2,
    ACHIEVE_CLASS_PVP = 3,
    ACHIEVE_CLASS_SOCIAL = 4,
}
