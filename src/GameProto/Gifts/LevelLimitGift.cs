/*
 * Carries gifts sold in tiers with a purchase limit. DangWei joins the configuration to the
 * player's counts; the buy request sends it and the response returns it, so the tier can be found
 * from the response alone.
 */
namespace net;

[Message(10050)]
public partial class CSNotifyLevelLimitGiftCfg
{
    [Count<int>("GiftCnt", 50)] public List<CSLevelLimitGiftCfgEntry> GiftDataList;
}

[Record]
public partial class CSLevelLimitGiftCfgEntry
{
    public uint DangWei; // tier
    public uint CurrencyType;
    public uint CurrencyCnt; // 0: free
    public CSBootyAwardList BootyAwardList;
    /// <summary>
    /// Set against BuyCnt of the same tier: 3 here and 1 there leave 2.
    /// </summary>
    public uint MaxBuyCnt;
    [Text(256)] public string Title;
    public float Discount;
}

[Message(10051)]
public partial class CSNotifyLevelLimitGiftData
{
    [Count<int>("GiftCnt", 50)] public List<CSLevelLimitGiftEntry> LevelLimitGiftList;
}

/// <summary>How often the player bought the gift of a tier.</summary>
[Record]
public partial class CSLevelLimitGiftEntry { public uint DangWei, BuyCnt; }

[Message(10052)]
public partial class CSLevelLimitGiftBuyReq { public uint DangWei; }

[Message(10053)]
public partial class CSLevelLimitGiftBuyRes
{
    public ProtoResult Result;
    public uint DangWei;
    public CSBootyAwardList BootyAwardList;
}
