namespace ResDef;

[Record]
public partial class XiaKeXingPrivilegeConfig
{
    public byte Type; // `PrivilegeType`
    [Text(1024)] public string Desc;
    public float Param; // amount: number of times, points, or 1 for yes
    [Text(128)] public string Icon;
    public uint sortId; // nothing reads it
}

public enum XiaKeXingAwardType
{
    XIAKEXING_AWARD_NORMAL = 0,
    XIAKEXING_AWARD_LINGPAI = 1,
}
