namespace ResDef;

[Record]
public partial class FuncOpenConfig
{
    public uint FuncID; // FuncType
    [Text(256)] public string FuncName; // what players read on its button
    [Text(128)] public string FuncIcon; // the button's drawing
    public float FuncIconScale; // 0: unchanged
    [Text(128)] public string FuncBottom; // the drawing behind it; none for the usual one
    public float FuncBottomScale; // 0: unchanged
    [Text(128)] public string FuncOpenIcon; // the drawing when its opening is announced
    public uint OpenLevel; // the hero's level from which it is open
    public int CreateRoleDays, PassLevelID;
    public uint ParentFuncID; // FuncType of the button that the icon flies to
    public byte UseOpenHint; // 1: the opening is announced
    [Text(1024)] public string OpenTipsDesc; // what the announcement says
    [Text(1024)] public string NotOpenTipsDesc; // what a player reads who comes too early
    [Text(256)] public string nameColor;
}
