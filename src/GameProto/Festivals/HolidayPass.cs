namespace net;

public enum FestivalZhanLingLevelAwardType { FZLLAT_FREE = 1, FZLLAT_EXTRA = 2 }

/// <summary>The levels of the festival pass, from 1.</summary>
[Message(10800)]
public partial class CSFestivalZLLevelConfig
{
    [Count<int>("CfgCnt", 128)] public List<CSFestivalZLLevelCfgEnrty> CfgList;
}

[Record]
public partial class CSFestivalZLLevelCfgEnrty
{
    public int Level;
    public int NeedExp; // to the next level, 0 at the top
    public CSBootyAwardList FreeBootyList;
    public CSBootyAwardList ExtraBootyList;
    public int BuyLevelCurrencyType;
    public int BuyLevelCurrencyNum; // price of this level from the one below
}

[Message(10801)]
public partial class CSFestivalZhanLingData
{
    public int Level;
    public uint Exp; // within the level
    public uint BuyZhanlingTime; // 0: not bought
    public CSFestivalZhanLingAwardData FestivalZhanLingAwardData;
}

[Record]
public partial class CSFestivalZhanLingAwardData
{
    [Count<int>("AwardCnt", 64)] public List<CSFestivalZhanLingAwardEntry> AwardList;
}

[Record]
public partial class CSFestivalZhanLingAwardEntry { public int Level; public byte IsGetFreeAward, IsGetExtraAward; }

[Message(10802)]
public partial class CSFestivalZhanLingGetAwardReq
{
    public byte IsGetAll; // 1: claims all rewards; Level and AwardTpye are then 0
    public int Level;
    public int AwardTpye; // `FestivalZhanLingLevelAwardType`
}

[Message(10803)]
public partial class CSFestivalZhanLingGetAwardRes { public ProtoResult Result; public CSBootyAwardList BootyList; }

[Message(10804)]
public partial class CSFestivalZhanLingBuyLevelReq { public int TargetLevel; }

[Message(10805)]
public partial class CSFestivalZhanLingBuyLevelRes { public ProtoResult Result; }
