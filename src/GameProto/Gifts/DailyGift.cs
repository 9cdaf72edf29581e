namespace net;

[Message(10301)]
public partial class CSNotifyDailySuperValueGiftCfg
{
    public uint GoodID; // id of the product that is sold for money
    public int DailyLimitBuyCnt; // purchases allowed on a day
    public CSBootyAwardList FreeBootyAwardList;
    public CSBootyAwardList ChargeBootyAwardList;
}

[Message(10302)]
public partial class CSNotifyDailySuperValueGiftData { public int TodayBuyNum; public byte IsAwardFreeBooty; }

[Message(10303)]
public partial class CSGetDailySuperValueFreeGiftReq { public byte Reserve; }

[Message(10304)]
public partial class CSGetDailySuperValueFreeGiftRes
{
    public ProtoResult Result;
    public CSBootyAwardList BootyAwardList;
}

[Message(10305)]
public partial class CSDailySuperValueGiftBuySuccRes
{
    public ProtoResult Result;
    public CSBootyAwardList BootyAwardList;
}

[Message(10104)]
public partial class CSNotifyChaoZhiLiBaoActCfg
{
    [Count<uint>("GoodCnt", 32)] public List<uint> GoodIDList; // id of the product that is sold for money
}
