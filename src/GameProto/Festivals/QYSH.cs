/*
 * Carries an event's daily sign-in, its gift sales and a list of numeric parameters between client
 * and server. For the sign-in, a configuration message gives the reward of each day and a data
 * message gives the claims, and the two are joined by day number. A request names one day or one
 * gift, and its answer holds a result and the rewards. The answers don't repeat the day or gift,
 * so the receiver has to remember what it asked for.
 */
namespace net;

[Message(6005)]
public partial class CSSendGatheringOfHeroesSignCfg
{
    /// <summary>
    /// Look a reward up by `Days`, the same key as `Day` in the sign data and in the request, and
    /// not by list position.
    /// </summary>
    [Count<int>("SignCfgCnt", 31)] public List<CSGatheringOfHeroesSignCfgEntry> SignCfgData;
}

[Record]
public partial class CSGatheringOfHeroesSignCfgEntry { public int Days; public CSBootyAwardList BootyList; }

[Message(6011)]
public partial class CSSendGatheringOfHeroesSignData
{
    [Count<uint>("SignCnt", 31)] public List<CSGatheringOfHeroesSignEntry> SignData;
}

[Record]
public partial class CSGatheringOfHeroesSignEntry { public int Day; public byte IsGetAward; }

[Message(6024)]
public partial class CSGatheringOfHeroesSignReq { public int Day; }

[Message(6025)]
public partial class CSGatheringOfHeroesSignRes { public ProtoResult Result; public CSBootyAwardList BootyList; }

[Message(6006)]
public partial class CSSendGatheringOfHeroesGiftCfg
{
    [Count<int>("GiftCnt", 50)] public List<CSJHActivityGiftCfg> GiftData;
}

[Message(6010)]
public partial class CSSendGatheringOfHeroesGiftData
{
    /// <summary>
    /// Keyed by `GiftID`; `BuyCnt` is a number of purchases, not a flag.
    /// </summary>
    [Count<uint>("GiftCnt", 50)] public List<CSGatheringOfHeroesGiftEntry> GiftData;
}

/// <summary>How often the player bought a gift.</summary>
[Record]
public partial class CSGatheringOfHeroesGiftEntry { public int GiftID, BuyCnt; }

[Message(6022)]
public partial class CSGatheringOfHeroesBuyGiftReq { public int GiftID; }

[Message(6023)]
public partial class CSGatheringOfHeroesBuyGiftRes { public ProtoResult Result; public CSBootyAwardList BootyList; }

[Message(6007)]
public partial class CSSendGatheringOfHeroesParamCfg
{
    [Count<int>("ParamCnt", 50)] public List<CSGatheringOfHeroesParamCfg> ParamData;
}

[Record]
public partial class CSGatheringOfHeroesParamCfg
{
    public int FuncID; // 2, 3: mask and brush of the scratch cards; 4: item of the ticket
    /// <summary>
    /// A float for every parameter, so the item id under FuncID 4 has to be converted to an integer
    /// before a lookup; a float is exact for whole numbers only up to 16,777,216.
    /// </summary>
    public float FuncVal;
}
