namespace net;

/// <summary>A lucky bag that doubles the rewards of the days once it is unlocked.</summary>
[Message(10114)]
public partial class CSFuDaiActCfg
{
    public uint UnlockMoneyType, UnlockMoney;
    [Text(32)] public string Picture;
    [Count<uint>("CfgNum", 30)] public List<CSFuDaiActCfgEntry> CfgList;
}

[Record]
public partial class CSFuDaiActCfgEntry
{
    public uint Day;
    public CSBootyAwardList NormalBooty;
    public CSBootyAwardList FuDaiBooty;
}

[Message(10118)]
public partial class CSFuDaiActData
{
    public byte IsUnLock;
    public int Day; // today, from 1
    [Count<int>("Num", 30)] public List<CSFuDaiActDataEntry> ActData;
}

[Record]
public partial class CSFuDaiActDataEntry
{
    public byte Day;
    public byte State; // 1: nothing taken, 2: the day's reward, 3: the lucky bag, too
}

[Message(10116)]
public partial class CSFuDaiActUnlockReq { public byte Reserved; }

[Message(10117)]
public partial class CSFuDaiActUnlockRes { public ProtoResult Result; }

[Message(10119)]
public partial class CSFuDaiActAwardReq { public byte Day; }

[Message(10120)]
public partial class CSFuDaiActAwardRes { public ProtoResult Result; public CSBootyAwardList Booty; }
