namespace ResDef;

[Record]
public partial class RankConfig
{
    public uint RankID; // `CSRankIDCommonList`
    public uint RankSort; // rankings with the same value share a tab
    [Text(128)] public string RankName; // name on the tab
    public uint Group; // nothing reads it
    [Text(128)] public string RankSubName; // name on the leaderboard
    public int MaxRecord; // number of places
    public int MaxShow; // 0: all
    public int MinLevel;
    public int MinValue; // nothing reads it
    public byte IsHide;
    public byte IsLike; // nothing reads it
    public int Param; // level of a team boss
}
