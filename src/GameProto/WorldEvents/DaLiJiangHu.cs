/*
 * Carries an activity in which the player spends coins on blows, gains score and claims tiered
 * rewards. The configuration message supplies tiers, parameters and currency conversions, and the
 * data message supplies the player's coins, score and claimed tiers. A tier can be claimed when
 * Score has reached its NeedScore and AwardList does not yet hold its DangWei.
 */
namespace net;

[Message(10916)]
public partial class CSNotifyPowerJiangHuConfig
{
    [Count<int>("BootyCfgCnt", 30)] public List<CSPowerJiangHuBootyConfigEntry> BootyCfgList;
    [Count<int>("ParamCfgCnt", 30)] public List<CSPowerJiangHuParamConfigEntry> ParamCfgList;
    [Count<int>("ConvertCfgCnt", 10)] public List<CSPowerJiangHuConvertCfgEntry> ConvertCfgList;
}

/// <summary>A tier of rewards.</summary>
[Record]
public partial class CSPowerJiangHuBootyConfigEntry
{
    /// <summary>
    /// The claim request sends DangWei as a byte, so tier numbers have to stay within 0 to 255.
    /// </summary>
    public uint DangWei, NeedScore;
    public CSBootyAwardList BootyList;
    public CSBootyAwardList SpecialBootyList; // given once the score is reached
}

[Record]
public partial class CSPowerJiangHuParamConfigEntry
{
    public uint FuncID; // `DaLiJiangHuParamCfgType`
    public float FuncValue;
}

[Record]
public partial class CSPowerJiangHuConvertCfgEntry { public int SrcCurrencyType, DestCurrencyType, DestCurrencyCnt; }

[Message(10917)]
public partial class CSNotifyPowerJiangHuData
{
    public uint PowerCoin; // held
    public int Score, FistCnt;
    /// <summary>
    /// Shares the limit of 30 with BootyCfgList, so a full set of tiers can be listed as claimed.
    /// </summary>
    [Count<int>("AwardCnt", 30)] public List<uint> AwardList; // tiers claimed
}

[Message(10918)]
public partial class CSPowerJiangHuFistReq { public byte Reserve; }

[Message(10919)]
public partial class CSPowerJiangHuFistRes
{
    public ProtoResult Result;
    public int Type; // `PowerJiangHuFistType`
    public int AddScore;
    public CSBootyAwardList BootyList;
}

[Message(10920)]
public partial class CSPowerJiangHuAwardReq { public byte DangWei; }

[Message(10921)]
public partial class CSPowerJiangHuAwardRes { public ProtoResult Result; public CSBootyAwardList BootyList; }

public enum PowerJiangHuFistType
{
    POWER_JIANGHU_FIST_TYPE_BASE = 0,
    POWER_JIANGHU_FIST_TYPE_CRIT = 1,
    POWER_JIANGHU_FIST_TYPE_SUPER_CRIT = 2,
}

/// <summary>
/// Values travel as FuncID and are not contiguous, so give new members explicit numbers.
/// </summary>
public enum DaLiJiangHuParamCfgType
{
    CurrencyType = 1,
    RedemptionQuantity = 3,
    LongPress = 12, // seconds between blows while the button is held
    ScrollingComplete = 13,
    FistPowerCoinCnt = 14, // coins that a blow costs
}
