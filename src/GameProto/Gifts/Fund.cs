namespace net;

[Record]
public partial class CSFundParamConfig
{
    public float ReturnRatio; // percent
    public int AllDiamonCnt, ReceiveDiamonCnt; // diamonds in all, and those given at once
    public int GoodsID; // id of the product that is sold for money
}

[Message(10310)]
public partial class CSNotifyGrowFundCfg
{
    public CSFundParamConfig GrowFundParam;
    [Count<int>("GrowFundCnt", 50)] public List<CSGrowFundAwardCfgEntry> GrowFundCfg;
}

[Record]
public partial class CSGrowFundAwardCfgEntry
{
    public int RoleLevel; // required player level
    public CSBootyAwardList BootyAwardList;
}

[Message(10311)]
public partial class CSNotifyGrowFundData
{
    public byte IsTotal; // 1: the entries are the whole state, 0: only what changed
    public byte IsBuyGrowFund;
    public int CurrRoleLevel;
    [Count<int>("GrowFundCnt", 50)] public List<CSGrowFundAwardDataEntry> GrowFundData;
}

[Record]
public partial class CSGrowFundAwardDataEntry
{
    public int RoleLevel;
    public byte State; // `SignInStateType`
}

[Message(10312, Member = "ReveiveGrowFundAwardReq")]
public partial class CSReceiveGrowFundAwardReq { public int RoleLevel; }

[Message(10313, Member = "ReveiveGrowFundAwardRes")]
public partial class CSReceiveGrowFundAwardRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }

[Message(10306)]
public partial class CSNotifySuperValueFundCfg
{
    public CSFundParamConfig SuperFundParam;
    [Count<int>("SuperValueFundCnt", 50)] public List<CSSuperFundAwardCfgEntry> SuperValueFundCfg;
}

[Record]
public partial class CSSuperFundAwardCfgEntry
{
    public int LoginDay; // required number of login days
    public CSBootyAwardList BootyAwardList;
}

[Message(10307)]
public partial class CSNotifySuperValueFundData
{
    public byte IsTotal; // 1: the entries are the whole state, 0: only what changed
    public byte IsBuySuperValueFund;
    public int CurrDayCnt; // login days
    [Count<int>("SuperValueFundCnt", 50)] public List<CSSuperFundAwardDataEntry> SuperValueFundData;
}

[Record]
public partial class CSSuperFundAwardDataEntry
{
    public int LoginDay;
    public byte State; // `SignInStateType`
}

[Message(10308, Member = "ReveiveSuperValueFundAwardReq")]
public partial class CSReceiveSuperValueFundAwardReq { public int LoginDay; }

[Message(10309, Member = "ReveiveSuperValueFundAwardRes")]
public partial class CSReceiveSuperValueFundAwardRes
{
    public ProtoResult Result;
    public CSBootyAwardList BootyAwardList;
}
