using Engine;
using net;

namespace Q9Game;

/// <summary>The scratch cards, and the rewards for using tickets.</summary>
public sealed partial class QYSHDataMgr
{
    /// <summary>
    /// Ids for <see cref="GetParam"/>: the share of the cover to scratch off before the card opens, from 0 to 1, and the size of the brush.
    /// </summary>
    public const int ParamDoneShare = 2, ParamBrush = 3;

    /// <summary>Id of the parameter that holds the tickets' item id.</summary>
    private const int c_paramTicket = 4;

    /// <summary>Symbols under the cover of a card.</summary>
    private const int c_cells = 3;

    /// <summary>Card types: all symbols match, or two of them.</summary>
    private const int c_grandPrize = 1, c_pair = 2;

    /// <summary>Which rewards are claimed. Messages only update the entries that they contain.</summary>
    private readonly Dictionary<long, bool> m_chargeTaken = [], m_boxTaken = [];
    private readonly Dictionary<long, float> m_paramsById = [];
    private readonly OrderedDictionary<long, CSScratchTicketCntCfgEntry> m_boxes = [];

    public CSScratchCardCfgEntry[] Cards { get; set; } = [];

    public CSScratchTicketChargeCfgEntry[] ChargeTiers { get; set; } = [];

    public CSScratchTicketCntCfgEntry[] Boxes => [.. m_boxes.Values];

    public CSSendScratchTicketData Scratch { get; private set; } = new();

    /// <summary>Drawn cards whose rewards haven't been shown yet, by slot.</summary>
    public OrderedDictionary<uint, CSScratchCardEntry> CurrAward { get; } = [];

    public uint TicketId => (uint)GetParam(c_paramTicket);

    public uint Tickets => TicketId == 0 ? 0 : Cost.Item(TicketId, 1).Have;

    public IEnumerable<CSBootyAwardList> GrandPrizes => Cards.Where(static card => card.CardType == c_grandPrize).Select(static card => card.BootyList);

    public void UpdateQYSHScratchTicketCntCfg(CSSendScratchTicketCntCfg push)
    {
        foreach (var box in push.ScratchTicketCntCfgData)
            m_boxes[box.Cnt] = box;
    }

    public void UpdateQYSHScratchTicketData(CSSendScratchTicketData push)
    {
        Scratch = push;
        foreach (var mark in push.ChargeAwardData)
            m_chargeTaken[mark.ChargeMoney] = mark.IsGetAward != 0;

        foreach (var mark in push.UseAwardData)
            m_boxTaken[mark.Cnt] = mark.IsGetAward != 0;
    }

    public void UpdateQYSHParamCfg(CSSendGatheringOfHeroesParamCfg push)
    {
        Params = [.. push.ParamData];
        foreach (var param in Params)
            m_paramsById[param.FuncID] = param.FuncVal;
    }

    public float GetParam(int id) => m_paramsById.GetValueOrDefault(id);

    public IEnumerable<CSScratchTicketChargeCfgEntry> GetCurrDayScratchTicketChargeCfg() => ChargeTiers.Where(tier => tier.Day == Scratch.CurDay);

    public TierState GetChargeState(int money) => Tier.StateOf(m_chargeTaken.GetValueOrDefault(money), Scratch.TotalChargeMoney >= money);

    /// <summary>Whether the box for this number of used tickets is claimed.</summary>
    public bool ScratchCardUseAwardEntryIsGet(int count) => m_boxTaken.GetValueOrDefault(count);

    public bool CheckGuaGuaLeCumulativeRechargeRedPoint() =>
        GetCurrDayScratchTicketChargeCfg().Any(tier => GetChargeState(tier.ChargeMoney) == TierState.Claimable);

    public bool CheckGuaGuaLeRedPoint() => TicketId != 0 && (Tickets > 0
        || CheckGuaGuaLeCumulativeRechargeRedPoint()
        || Boxes.Any(box => Scratch.UsedScratchCardCnt >= box.Cnt && !ScratchCardUseAwardEntryIsGet(box.Cnt)));

    /// <summary>The symbols under the cover of a card: three times its grand prize, or grand prizes that don't all match.</summary>
    public CSBootyAwardItem[] GetShowAward(uint cardId)
    {
        if (Array.Find(Cards, card => card.CardID == cardId) is not { } kind)
            return [];

        if (kind.CardType == c_grandPrize)
            return [.. Enumerable.Repeat(kind.BootyList.FirstAward() ?? new(), c_cells)];

        CSBootyAwardItem[] others = [.. GrandPrizes.Select(static prize => prize.FirstAward() ?? new()).Shuffle().Take(c_cells)];
        return kind.CardType == c_pair && others is [var first, var second, ..] ? [first, second, others[GameRandom.Instance.Next(2)]] : others;
    }

    public void UpdateQYSHScratchTicketAwardData(CSUseScratchCardRes res, uint[] slots, bool isOneKey)
    {
        foreach (var (slot, card) in slots.Zip(res.CardList))
        {
            CurrAward[slot] = card;
            GameEvent.Get<IQYSHUI>().OnQYSHGuaGuaLeAwardDataChanged(slot, (uint)card.CardID, isOneKey);
        }
    }

    /// <summary>Removes all drawn cards.</summary>
    /// <returns>Their rewards; null if there were no cards.</returns>
    public CSBootyAwardList? TakeHeldRewards()
    {
        if (CurrAward.Count == 0)
            return null;

        var held = CurrAward.Values.SelectMany(static card => card.BootyList.Awards()).ToAwardList();
        CurrAward.Clear();
        return held;
    }
}
