/*
 * Keeps the last config and the last state that the server pushed for the event, and answers the
 * UI's questions from the two. ThreeDayNetMgr delivers each push separately; an update method
 * stores the message whole and then raises events so that the UI redraws. The config says what
 * exists and the state says what the player has done, and queries join them by GridID, DisplayID,
 * TaskID or DangWei. The red dot methods apply those same queries to whole lists. Sending a
 * request changes nothing here: the answers change with the next push or at logout.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>The Lanterns event: its board, its tasks, its tiers for topping up and spending, and its exchange shop.</summary>
public sealed class ThreeDayDataMgr : BaseLogicSys<ThreeDayDataMgr>
{
    /// <summary>ItemBoxType of boxes whose reward the player chooses.</summary>
    public const int ChoiceBox = 1;

    /// <summary>
    /// Starts as an empty message instead of null, so the queries can run before the first push and
    /// find nothing done.
    /// </summary>
    private CSNotifyThreeDayActData m_data = new();

    /// <summary>
    /// Null before the first config push and after logout. The lists derived from it are empty
    /// then, so the red dot checks return false.
    /// </summary>
    public CSNotifyThreeDayActConfig? ThreeDayActConfig { get; private set; }

    public IEnumerable<CSThreeDayActJigsawConfigEntry> Grids => ThreeDayActConfig?.JigsawCfgList ?? [];

    public IEnumerable<CSThreeDayActConnectConfigEntry> Lines => ThreeDayActConfig?.ConnectCfgList ?? [];

    public IEnumerable<CSThreeDayActTaskTypeCfgEntry> TaskTypes => ThreeDayActConfig?.TaskTypeCfgList ?? [];

    public IEnumerable<CSThreeDayActTaskConfigEntry> Tasks => ThreeDayActConfig?.TaskCfgList ?? [];

    public IEnumerable<CSThreeDayActChargeConfigEntry> ChargeTiers => ThreeDayActConfig?.ChargeCfgList ?? [];

    public IEnumerable<CSThreeDayActConsumeEntry> ConsumeCfgList => ThreeDayActConfig?.ConsumeCfgList ?? [];

    public IEnumerable<CSThreeDayActExchangeCfgEntry> Offers => ThreeDayActConfig?.ExchangeCfgList ?? [];

    public override void OnRoleLogout()
    {
        // Both halves go, or the next role to log in would see this one's progress until its own
        // pushes arrive.
        ThreeDayActConfig = null;
        m_data = new();
    }

    public void UpdateThreeDayConfig(CSNotifyThreeDayActConfig push)
    {
        ThreeDayActConfig = push;
        GameEvent.Get<IThreeDayActUI>().OnThreeDayActConfigUpdate();
        // Raised here too, because what the state means depends on the config: a new limit or cost
        // can change what is claimable.
        GameEvent.Get<IThreeDayActUI>().OnThreeDayActDataUpdate();
    }

    public void UpdateThreeDayData(CSNotifyThreeDayActData push)
    {
        m_data = push;
        GameEvent.Get<IThreeDayActUI>().OnThreeDayActDataUpdate();
    }

    /// <summary>Number of the current board, of <see cref="GetMaxLayer"/> that follow each other.</summary>
    public int GetLayer() => m_data.Tier;

    public int GetMaxLayer() => ThreeDayActConfig?.MaxTier ?? 0;

    /// <summary>
    /// The state lists only lit lanterns, so a missing id means unlit.
    /// </summary>
    public bool IsConnectGridLight(int gridId) => m_data.GridList.Contains(gridId);

    public bool HasGetConnectAward(int displayId) => m_data.ConnectList.Contains(displayId);

    /// <summary>
    /// Needs an unlit lantern and enough of its item: with NeedItemCnt 3, holding 2 isn't enough.
    /// </summary>
    public bool CanLight(CSThreeDayActJigsawConfigEntry grid) => !IsConnectGridLight(grid.GridID) && Cost.Item(grid.NeedItemID, grid.NeedItemCnt).IsMet;

    /// <summary>
    /// Each lantern of the line has to be lit: if it needs 1, 2 and 3 and only 1 and 2 are lit, the
    /// result is false. A reward already taken ends it.
    /// </summary>
    public bool CanClaim(CSThreeDayActConnectConfigEntry line) =>
        !HasGetConnectAward(line.DisplayID) && line.NeedGridList.All(IsConnectGridLight);

    /// <summary>
    /// Null when the state has no entry for the task. IsDone and IsTaken both read that as not yet.
    /// </summary>
    public CSThreeDayActTaskEntry? GetTaskDataByTaskID(int taskID) => m_data.TaskList.FirstOrDefault(task => task.TaskID == taskID);

    /// <summary>
    /// A missing entry makes the comparison with null false. Progress 5 of 5 is done, 4 of 5 isn't,
    /// and a MaxProgress of 0 never counts as done.
    /// </summary>
    public bool IsDone(CSThreeDayActTaskConfigEntry task) => task.MaxProgress > 0 && GetTaskDataByTaskID(task.TaskID)?.Progress >= task.MaxProgress;

    public bool IsTaken(CSThreeDayActTaskConfigEntry task) => GetTaskDataByTaskID(task.TaskID)?.IsGetAward == 1;

    /// <summary>Whether the task can be completed for a price, as some can from a certain day of the event on.</summary>
    public static bool CanQuickReach(CSThreeDayActTaskConfigEntry task) => task is { OpenQuickComplete: not 0, MaxProgress: > 0 }
        && ActivityDataMgr.Instance.GetActivityEntry(ActivityType.ACTIVITY_TYPE_THREE_DAY_ACT) is { } open
        && TimeSpan.FromSeconds(TimeUtil.GetServerSeconds() - open.OpenTime).Days >= task.QuickCompleteOpenDay;

    public int GetChargeDiamond() => m_data.ChargeDiamond;

    /// <summary>
    /// Null for an unknown id and while there is no config.
    /// </summary>
    public CSThreeDayActItemBoxConfigEntry? GetBoxConfigByID(int id) =>
        ThreeDayActConfig?.ItemBoxCfgList.FirstOrDefault(box => box.ItemBoxID == id);

    public bool IsGetChargeAwardByDangWei(int dangWei) => ChargeState(dangWei)?.IsGetAward == 1;

    /// <returns>0 until the player has chosen.</returns>
    public int GetDiyBootyID(int dangWei, int boxID) => ChargeState(dangWei)?.OptBoxList.Find(box => box.ItemBoxID == boxID)?.BootyID ?? 0;

    /// <summary>
    /// A tier without a record counts as unused: LimitCnt 5 leaves 5, and after 2 exchanges it
    /// leaves 3.
    /// </summary>
    public int GetExchangesLeft(CSThreeDayActExchangeCfgEntry offer) =>
        offer.LimitCnt - (m_data.ExchangeList.FirstOrDefault(done => done.DangWei == offer.DangWei)?.ExchangeCnt ?? 0);

    /// <summary>
    /// Spending is counted per currency, and one without a record gives 0.
    /// </summary>
    public int GetConsumed(int currencyType) =>
        m_data.ConsumeRecordList.FirstOrDefault(spent => spent.CurrencyType == currencyType)?.CurrencyNum ?? 0;

    /// <summary>
    /// Matches by DangWei alone, whatever the tier's currency.
    /// </summary>
    public bool IsTaken(CSThreeDayActConsumeEntry tier) => m_data.AwardRecordList.Any(taken => taken.DangWei == tier.DangWei);

    /// <param name="taskType">Null for all.</param>
    public bool IsShowTaskRed(int? taskType = null) => Tasks.Any(task => (taskType is null || task.TaskType == taskType) && IsDone(task) && !IsTaken(task));

    public bool IsShowConnectRed() => Grids.Any(CanLight) || Lines.Any(CanClaim);

    public bool IsShowChargeRed() => ChargeTiers.Any(tier => tier.NeedDiamond <= GetChargeDiamond() && !IsGetChargeAwardByDangWei(tier.DangWei));

    /// <summary>
    /// An offer counts only if exchanges are left and the cost of a single one is met.
    /// </summary>
    public bool IsShowExchangeRed() => Offers.Any(offer => GetExchangesLeft(offer) > 0 && Cost.Item(offer.NeedItemID, offer.NeedItemCnt).IsMet);

    public bool IsShowConsumeRed() => ConsumeCfgList.Any(tier => GetConsumed(tier.CurrencyType) >= tier.CurrencyNum && !IsTaken(tier));

    /// <summary>
    /// Null when the state has no entry for the tier, which callers turn into not claimed or
    /// nothing chosen.
    /// </summary>
    private CSThreeDayActChargeEntry? ChargeState(int dangWei) => m_data.ChargeList.FirstOrDefault(tier => tier.DangWei == dangWei);
}
