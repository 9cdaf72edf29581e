namespace net;

[Message(7800)]
public partial class CSNotifyJiangHuRewardActData
{
    public CSJiangHuRewardBiaoActData JiangHuRewardBiao;
    public uint JiangHuScore;
}

/// <summary>The escort activity.</summary>
[Record]
public partial class CSJiangHuRewardBiaoActData
{
    public uint LevelID;
    public uint ActOpenTime; // server seconds; 0: not set
    public uint ActEndTime; // server seconds; 0: not set
    public uint SkillStoreID; // `JiangHuRewardStoreSkillConfig`
    public int CanDrawPassLevelBootyCnt; // remaining today
    public CSBootyAwardList BootyAwardList;
    public int HistoryDuration; // the player's best time in seconds; 0: none
    public int TodayDuration; // today's best time in seconds; 0: none
}

[Message(7801)]
public partial class CSNotifyJiangHuZhenYaoActData
{
    public CSJiangHuRewardZhenYaoActData JiangHuRewardZhenYao;
    public uint JiangHuScore;
}

/// <summary>The demon-suppression activity.</summary>
[Record]
public partial class CSJiangHuRewardZhenYaoActData
{
    public uint LevelID;
    public uint ActOpenTime; // server seconds; 0: not set
    public uint ActEndTime; // server seconds; 0: not set
    public uint SkillStoreID; // `JiangHuRewardStoreSkillConfig`
    public int CanDrawPassLevelBootyCnt; // remaining today
    public CSBootyAwardList BootyAwardList;
    public int HistoryDuration; // the player's best time in seconds; 0: none
    public int TodayDuration; // today's best time in seconds; 0: none
}
