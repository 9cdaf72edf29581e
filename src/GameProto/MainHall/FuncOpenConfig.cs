namespace ResDef;

[Record]
public partial class FuncOpenConfig
{
    public uint FuncID; // FuncType
    [Text(256)] public string FuncName;
    [Text(128)] public string FuncIcon;
    public float FuncIconScale; // 0: unchanged
    [Text(128)] public string FuncBottom;
    public float FuncBottomScale; // 0: unchanged
    [Text(128)] public string FuncOpenIcon;
    public uint OpenLevel;
    public int CreateRoleDays, PassLevelID;
    public uint ParentFuncID; // FuncType of the button that the icon flies to
    public byte UseOpenHint; // 1: the opening is announced
    [Text(1024)] public string OpenTipsDesc, NotOpenTipsDesc;
    [Text(256)] public string nameColor;
}
