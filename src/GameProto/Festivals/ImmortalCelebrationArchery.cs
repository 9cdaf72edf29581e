namespace net;

[Message(10257)]
public partial class CSNotifyXianJieActArcheryCfg
{
    public uint ArcheryType; // arrow for a shot: currency type or item id
    public uint ArcheryCount; // arrows for a shot
    [Count<uint>("CfgCnt", 20)] public List<CSXianJieActArcheryCfgEntry> CfgList; // rings, from the lowest score
    [Count<uint>("RewardCfgCnt", 40)] public List<CSXianJieActScoreRewardCfgEntry> RewardCfgList;
}

[Record]
public partial class CSXianJieActArcheryCfgEntry
{
    public uint Score;
    [Text(1024)] public string GaiLv; // displayed probability
}

[Record]
public partial class CSXianJieActScoreRewardCfgEntry
{
    public uint ScoreCnt; // total score that opens the box
    public CSBootyAwardList BootyAwardList;
    [Text(128)] public string BoxIcon;
}

[Message(10258)]
public partial class CSNotifyXianJieActArcheryData
{
    public uint ActOpenTime, ActEndTime; // server seconds
    public uint Score; // of all shots
    [Count<uint>("DataCnt", 40)] public List<CSXianJieActArcheryDataEntry> DataList;
}

/// <summary>A box, by the score that opens it.</summary>
[Record]
public partial class CSXianJieActArcheryDataEntry { public uint ScoreCnt; public byte HaveDrawn; }

[Message(10265)]
public partial class CSXianJieActArcheryReq { public byte Reserved; }

[Message(10266)]
public partial class CSXianJieActArcheryRes
{
    public ProtoResult Result;
    public uint Score; // score of this shot
    public CSBootyAwardList BootyAwardList;
}

[Message(10267)]
public partial class CSXianJieActArcheryAwardReq { public uint ScoreCnt; }

[Message(10268)]
public partial class CSXianJieActArcheryAwardRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }
