namespace ResDef;

[Record]
public partial class RankConfig
{
    public uint RankID; // CSRankIDCommonList
    public uint RankSort; // equal ones share a tab
    [Text(128)] public string RankName; // what stands on the tab
    public uint Group; // nothing reads it
    [Text(128)] public string RankSubName; // what stands on the board
    public int MaxRecord; // how many places it has
    public int MaxShow; // 0: all
    public int MinLevel;
    public int MinValue; // nothing reads it
    public byte IsHide, IsLike;
    public int Param; // level of a team boss
}
