/*
 * Merges the server's pushes about the astrology draw into one state that windows can read.
 * RegisterHandlers connects three pushes: the configuration, the progress and the drawn records. A
 * total push replaces what was gathered before, while others add to it or overwrite single
 * entries. Each handler changes the state first and raises its events on IAstrologyActUI
 * afterwards, so listeners read the new values.
 */
using net;

namespace Q9Game;

/// <summary>Data of the astrology draw and the player's progress in it.</summary>
public sealed class AstrologyActData
{
    /// <summary>Value of <c>IsTotal</c> in a push that replaces all earlier data.</summary>
    private const byte c_total = 1;

    public CSNotifyAstrologyActCfg? Cfg { get; private set; }

    /// <summary>The last push, for its counters. Its lists may only contain changed entries.</summary>
    public CSNotifyAstrologyActData? Counters { get; private set; }

    public HashSet<uint> RewardedRecharges { get; } = [];

    public HashSet<uint> RewardedConsumes { get; } = [];

    public HashSet<uint> RewardedBoxes { get; } = [];

    /// <summary>
    /// A changed task replaces the old entry under its id and keeps its place in the order; new
    /// tasks go to the end.
    /// </summary>
    public OrderedDictionary<uint, CSAstrologyTaskDataEntry> Tasks { get; } = [];

    /// <summary>
    /// How often each exchange was made, by its id. A push carries the new count, which overwrites
    /// the old one and isn't added to it.
    /// </summary>
    public Dictionary<uint, ushort> Exchanges { get; } = [];

    public List<CSAstrologyDrawnRecordEntry> DrawnRecords { get; } = [];

    private static IAstrologyActUI Event => GameEvent.Get<IAstrologyActUI>();

    public void RegisterHandlers()
    {
        // The pushed objects stay referenced here after the handlers return, so they must be
        // copies: a received record is used again.
        GameClient.Instance.ListenWithCopy<CSNotifyAstrologyActCfg>(UpdateActCfg);
        GameClient.Instance.ListenWithCopy<CSNotifyAstrologyActData>(UpdateActData);
        GameClient.Instance.ListenWithCopy<CSNotifyAstrologyActDrawnRecord>(UpdateDrawnRecord);
    }

    public void UpdateActCfg(CSNotifyAstrologyActCfg cfg)
    {
        Cfg = cfg;
        Event.UpdateActCfg();
    }

    public void UpdateActData(CSNotifyAstrologyActData data)
    {
        Counters = data;
        DataCenterSys.Instance.m_curPlayerData?.UpdateAstroCredit(data.Credit);
        // Must come before the merge below, which then refills the sets. With boxes 1 and 2
        // stored, a partial push of box 3 gives 1, 2 and 3; a total one leaves only 3.
        if (data.IsTotal == c_total)
            ClearProgress();

        RewardedRecharges.UnionWith(data.RewardedChargeList);
        RewardedConsumes.UnionWith(data.RewardedConsumeList);
        RewardedBoxes.UnionWith(data.BoxDataList);
        foreach (var task in data.TaskList)
            Tasks[task.TaskID] = task;

        foreach (var exchange in data.CreditDataList)
            Exchanges[exchange.ExchangeID] = exchange.ExchangeCnt;

        if (data.IsTotal == c_total)
            Event.UpdateActData();
        else
            RaiseChangeEvents(data);
    }

    public void UpdateDrawnRecord(CSNotifyAstrologyActDrawnRecord push)
    {
        if (push.IsTotal == c_total)
            DrawnRecords.Clear();

        DrawnRecords.AddRange(push.RecordList);
        Event.OnDrawnRecordUpdate();
    }

    /// <summary>
    /// Raises no event, so open windows aren't told.
    /// </summary>
    public void Clear()
    {
        Cfg = null;
        Counters = null;
        DrawnRecords.Clear();
        ClearProgress();
    }

    private static void RaiseChangeEvents(CSNotifyAstrologyActData data)
    {
        if (data.RewardedChargeCnt > 0)
            Event.OnRechargeDataUpdate();

        if (data.RewardedConsumeCnt > 0)
            Event.OnConsumeDataUpdate();

        if (data.TaskCnt > 0)
            Event.OnTaskDataUpdate();

        if (data.BoxDataCnt > 0)
            Event.OnBoxDataUpdate();

        if (data.CreditDataCnt > 0)
            Event.OnExchangeDataUpdate();

        // Raised for every partial push, even one with empty lists, because Counters has been
        // replaced in any case.
        Event.OnCountDataUpdate();
    }

    private void ClearProgress()
    {
        RewardedRecharges.Clear();
        RewardedConsumes.Clear();
        RewardedBoxes.Clear();
        Tasks.Clear();
        Exchanges.Clear();
    }
}
