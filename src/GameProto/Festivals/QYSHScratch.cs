/*
 * Carries a scratch-card event: using tickets, and claiming rewards for the money recharged and
 * for the tickets used. Three configuration messages describe the cards and the two reward tracks,
 * while one data message holds the player's totals and the claims of both tracks. A use request
 * gives a number of tickets, and its answer lists cards with their own rewards. Claim requests
 * name a tier by its threshold, not by its place in the list.
 */
namespace net;

[Message(6002)]
public partial class CSSendScratchTicketCfg
{
    [Count<int>("ScratchCardCfgCnt", 20)] public List<CSScratchCardCfgEntry> ScratchCardCfgData;
}

[Record]
public partial class CSScratchCardCfgEntry
{
    public int CardID;
    public int CardType; // number of equal cells: 1: three, 2: two, 3: none
    public int Weight, MinCnt, MaxCnt, BaoDiCnt;
    [Text(256)] public string BootyRate; // displayed probability
    public CSBootyAwardList BootyList;
}

[Message(6003)]
public partial class CSSendScratchTicketChargeCfg
{
    [Count<int>("ScratchTicketChargeCfgCnt", 20)] public List<CSScratchTicketChargeCfgEntry> ScratchTicketChargeCfgData;
}

[Record]
public partial class CSScratchTicketChargeCfgEntry
{
    /// <summary>
    /// The claim request holds only the amount, so the request alone doesn't tell which day is
    /// meant.
    /// </summary>
    public int Day;
    public int ChargeMoney; // total recharge; also the id of the tier in requests
    public CSBootyAwardList BootyList;
}

[Message(6004)]
public partial class CSSendScratchTicketCntCfg
{
    [Count<int>("ScratchTicketCntCfgCnt", 20)] public List<CSScratchTicketCntCfgEntry> ScratchTicketCntCfgData;
}

[Record]
public partial class CSScratchTicketCntCfgEntry
{
    /// <summary>
    /// Signed here and in the claim data but unsigned in the request, so filling the request from
    /// it needs a cast.
    /// </summary>
    public int Cnt; // number of used tickets; also the id of the box in requests
    public CSBootyAwardList BootyList;
    [Text(128)] public string Icon;
}

[Message(6009)]
public partial class CSSendScratchTicketData
{
    /// <summary>
    /// Totals to hold against the thresholds: with 12 tickets used, a box with `Cnt` 10 is reached
    /// and one with `Cnt` 20 is not.
    /// </summary>
    public uint UsedScratchCardCnt, TotalChargeMoney;
    [Count<int>("ChargeAwardCnt", 20)] public List<CSScratchTicketChargeAwardEntry> ChargeAwardData;
    [Count<int>("UseAwardCnt", 20)] public List<CSScratchCardUseAwardEntry> UseAwardData;
    public int CurDay;
}

[Record]
public partial class CSScratchTicketChargeAwardEntry { public uint ChargeMoney; public byte IsGetAward; }

[Record]
public partial class CSScratchCardUseAwardEntry { public int Cnt; public byte IsGetAward; }

[Message(6016)]
public partial class CSUseScratchCardReq { public uint UseCnt; }

[Message(6017)]
public partial class CSUseScratchCardRes
{
    public ProtoResult Result;
    /// <summary>
    /// Each card has its own rewards, so the total of one use is the sum over this list.
    /// </summary>
    [Count<int>("CardCnt", 3)] public List<CSScratchCardEntry> CardList;
}

[Record]
public partial class CSScratchCardEntry { public int CardID; public CSBootyAwardList BootyList; }

[Message(6018)]
public partial class CSScratchTicketChargeAwardReq
{
    /// <summary>
    /// Not the player's own total: a player who has recharged 150 and claims the tier of 100 sends
    /// 100.
    /// </summary>
    public uint TotalChargeMoney; // ChargeMoney of the tier
}

[Message(6019)]
public partial class CSScratchTicketChargeAwardRes { public ProtoResult Result; public CSBootyAwardList BootyList; }

[Message(6020)]
public partial class CSScratchCardCntAwardReq { public uint Cnt; }

[Message(6021)]
public partial class CSScratchCardCntAwardRes { public ProtoResult Result; public CSBootyAwardList BootyList; }
