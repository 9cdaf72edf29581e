namespace net;

[Message(6005)]
public partial class CSSendGatheringOfHeroesSignCfg
{
    public int SignCfgCnt;
    [Count(nameof(SignCfgCnt), 31)] public CSGatheringOfHeroesSignCfgEntry[] SignCfgData;
}

[Record]
public partial class CSGatheringOfHeroesSignCfgEntry { public int Days; public CSBootyAwardList BootyList; }

[Message(6011)]
public partial class CSSendGatheringOfHeroesSignData
{
    public uint SignCnt;
    [Count(nameof(SignCnt), 31)] public CSGatheringOfHeroesSignEntry[] SignData;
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
    public int GiftCnt;
    [Count(nameof(GiftCnt), 50)] public CSJHActivityGiftCfg[] GiftData;
}

[Message(6010)]
public partial class CSSendGatheringOfHeroesGiftData
{
    public uint GiftCnt;
    [Count(nameof(GiftCnt), 50)] public CSGatheringOfHeroesGiftEntry[] GiftData;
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
    public int ParamCnt;
    [Count(nameof(ParamCnt), 50)] public CSGatheringOfHeroesParamCfg[] ParamData;
}

[Record]
public partial class CSGatheringOfHeroesParamCfg
{
    public int FuncID; // 2, 3: mask and brush of the scratch cards; 4: item of the ticket
    public float FuncVal;
}
