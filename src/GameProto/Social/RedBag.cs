/*
 * Handles red packets from their configuration to the drawing of their shares. The base, content
 * and activity entries describe a kind of packet and are joined by RedBagID. Sending names a kind
 * the player may use and returns the packet made from it, whose RedBagGID the query, draw and
 * gratitude requests then use. Notifications report a packet that was sent and a share that was
 * drawn.
 */
namespace net;

[Message(12340)]
public partial class CSSendRedBagReq { public int RedBagID; }

[Message(12341)]
public partial class CSSendRedBagRes { public ProtoResult Result; public CSGlobalRedBagEntry RedBagData; }

/// <summary>A red packet that was sent.</summary>
[Record]
public partial class CSGlobalRedBagEntry
{
    public CSMiniRoleBaseShowData SendShowData;
    /// <summary>
    /// Identifies one packet, whereas RedBagID names its kind: two packets of kind 3 share that
    /// RedBagID but need different values here.
    /// </summary>
    public uint RedBagGID;
    public int RedBagID;
    /// <summary>
    /// Drawn shares are recorded in DrawRedBagList, so with 10 shares and 4 entries there, 6 are
    /// left.
    /// </summary>
    public int RedBagCnt; // shares
    public uint SendTime; // server seconds
    public uint ExpireTime; // server seconds
    /// <summary>
    /// Holds one entry for each draw and is bounded at 20, so a kind configured with more shares
    /// couldn't list all its draws.
    /// </summary>
    [Count<int>("DrawRedBagCnt", 20)] public List<CSGlobalDrawRedBagEntry> DrawRedBagList;
}

[Record]
public partial class CSGlobalDrawRedBagEntry
{
    public CSMiniRoleBaseShowData ShowData;
    public uint DrawTime; // server seconds
    public uint DrawItemID; // item or currency
    public int DrawItemCnt;
}

[Message(12342)]
public partial class CSQueryRedBagReq { public uint RedBagGID; }

[Message(12343)]
public partial class CSQueryRedBagRes { public ProtoResult Result; public CSGlobalRedBagEntry RedBagData; }

[Message(12344)]
public partial class CSQueryAllRedBagReq { public byte Reserve; }

[Message(12345)]
public partial class CSQueryAllRedBagRes
{
    public ProtoResult Result;
    [Count<int>("RedBagCnt", 100)] public List<CSGlobalRedBagEntry> RedBagList;
}

[Message(12346)]
public partial class CSNotifyRedBagDataRes
{
    [Count<int>("CanUseRedBagCnt", 20)] public List<CSCanUseRedBagEntry> CanUseRedBagList;
}

/// <summary>A kind of red packet the player may send.</summary>
[Record]
public partial class CSCanUseRedBagEntry { public int RedBagID, RedBagCnt; }

[Message(12347)]
public partial class CSDrawRedBagReq { public uint RedBagGID; }

[Message(12348)]
public partial class CSDrawRedBagRes
{
    public ProtoResult Result;
    public CSBootyAwardList BootyList;
    public CSGlobalRedBagEntry RedBagData;
}

[Message(12349)]
public partial class CSNotifyRedBagBaseCfg
{
    [Count<int>("CfgCnt", 30)] public List<CSRedBagBaseEntry> CfgList;
}

[Record]
public partial class CSRedBagBaseEntry
{
    public int RedBagID;
    public byte RedBagType;
    public uint RedBagItemID;
    [Text(128)] public string Icon;
    public int RedBagDuration;
    public int RedBagCnt; // shares
    [Text(256)] public string RedBagBenediction;
}

[Message(12350)]
public partial class CSNotifyRedBagContentCfg
{
    [Count<int>("CfgCnt", 30)] public List<CSRedBagContentEntry> CfgList;
}

[Record]
public partial class CSRedBagContentEntry
{
    public int RedBagID;
    public byte RedBagBootyType; // 1: currency, 2: items
    /// <summary>
    /// An amount for the packet, not for a share: 100 split into 10 shares gives 10 on average.
    /// </summary>
    public int CurrencyType, CurrencyCnt; // what all shares together hold
    public uint BestLuck; // item id of the best share
    public int BaseCurrencyCnt;
}

[Message(12351)]
public partial class CSNotifyActivityRedBagCfg
{
    [Count<int>("CfgCnt", 60)] public List<CSActivityRedBagEntry> CfgList;
}

[Record]
public partial class CSActivityRedBagEntry
{
    public int RedBagID;
    public uint ActID;
    public int Gold;
    /// <summary>
    /// With 100 here, a recharge of 250 is enough for two packets.
    /// </summary>
    public int CumuDiamond; // recharge for each packet granted
}

[Message(12352)]
public partial class CSNotifyActivityRedBagData
{
    public uint ActivityID, ActSubID;
    /// <summary>
    /// Subtract it from the total recharge to get the progress to the next packet: with 250
    /// recharged and 200 here, 50 count.
    /// </summary>
    public int CumuMoneyNum; // recharge that doesn't count for the next packet
    public uint StartTime; // server seconds
}

[Message(12353)]
public partial class CSNotifySendRedBagData
{
    public int RedBagID;
    /// <summary>
    /// Use it in CSQueryRedBagReq to get the shares and draws, which this notification doesn't
    /// carry.
    /// </summary>
    public uint RedBagGID;
    public uint SendTime; // server seconds
    public CSMiniRoleBaseShowData SendShowData;
}

[Message(12354)]
public partial class CSNotifyDrawOtherPlayerRedBag
{
    public CSMiniRoleBaseShowData DrawShowData;
    public uint RedBagGID;
    public byte IsDrawFinish; // 1: the packet is empty
}

[Message(12355)]
public partial class CSSendGratitudeRedBagReq { public uint RedBagGID; }

[Message(12356)]
public partial class CSSendGratitudeRedBagRes
{
    public ProtoResult Result;
    public CSMiniRoleBaseShowData DrawShowData;
    /// <summary>
    /// Gives only the kind; a caller that must find the packet itself has to keep the RedBagGID it
    /// sent.
    /// </summary>
    public int RedBagID;
}
