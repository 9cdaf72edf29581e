namespace ResDef;

[Record]
public partial class JiangHuThiefBaseConfig
{
    public uint ThiefID;
    public uint GroupID; // nothing reads it
    [Text(256)] public string Name;
    public uint ModelID;
    [Text(128)] public string BoxIcon;
    public uint IdleTime; // seconds in prison
    public int BootyID;
    public uint Weight; // nothing reads it
    public float SuccRate; // probability of catching him, 0 to 1
    public uint ClickWidth, ClickHeight; // size of the touch area
    public uint EffectID, Scale;
}

[Record]
public partial class JiangHuThiefPosConfig
{
    public uint PosID;
    public uint BuildingLayer; // the layer of the map
    public float PosX, PosY;
}

[Record]
public partial class JiangHuThiefParamConfig
{
    public uint FuncID; // `JiangHuThiefParam`
    public float FuncParam;
}

public enum JiangHuThiefParam
{
    JIANGHU_THIEF_PARAM_PRISON_NUM = 1,
    JIANGHU_THIEF_PARAM_MAX_THIEF_NUM = 2,
    JIANGHU_THIEF_PARAM_CATCH_EFFECT = 3,
    JIANGHU_THIEF_PARAM_CATCH_SUCC_EFFECT = 4,
}
