namespace ResDef;

[Record]
public partial class FuncOpenConfig
{
    public uint FuncID; // `FuncType`
    [Text(256)] public string FuncName; // name on its button
    [Text(128)] public string FuncIcon; // sprite of the button
    public float FuncIconScale; // 0: unchanged
    [Text(128)] public string FuncBottom; // background sprite; empty: the default one
    public float FuncBottomScale; // 0: unchanged
    [Text(128)] public string FuncOpenIcon; // sprite in the announcement of its opening
    public uint OpenLevel; // required player level
    public int CreateRoleDays, PassLevelID; // nothing reads them
    public uint ParentFuncID; // `FuncType` of the button that the icon flies to
    public byte UseOpenHint; // 1: the opening is announced
    [Text(1024)] public string OpenTipsDesc; // text of the announcement
    [Text(1024)] public string NotOpenTipsDesc; // text for players who can't open it yet
    [Text(256)] public string nameColor; // nothing reads it
}
