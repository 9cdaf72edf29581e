/*
 * Keeps two running totals and their reward tiers: money spent, held in Spending, and money
 * charged, held in the fields here. For each, the server sends the tiers and the player's progress
 * in separate messages, and both handlers raise the same event, so listeners may be refreshed with
 * only one half present.
 */
using net;
using ResDef;

namespace Q9Game;

public sealed partial class WelfareDataMgr
{
    private CSCumuChargeActAwardRecord[] m_chargeAwards = [];

    public SpendingRewards Spending { get; } = new();

    public CSCumuChargeActEntry[] CumuChargeActEntryList { get; private set; } = [];

    public int CurCumuMoneyNum { get; private set; }

    public void UpdateLimitChargeData(CSGetCumuConsumeConfRes cfg)
    {
        // Only the first EntryNum entries count. Take stops quietly at the array's end, whereas
        // the range slices used for the charge tiers below throw if the count exceeds the length.
        Spending.SetTiers(cfg.CumuConsumeActEntries.Take(cfg.EntryNum).Select(TierOf), cfg.EndTime);
        Event.UpdataLimitChargeData();

        static SpendingTier TierOf(CSCumuConsumeActEntry tier) =>
            new(new(tier.CumuMoneyLevel, tier.CumuMoneyType, tier.CumuMoneyNum), tier.BootyAwardList);
    }

    public void UpdateCumuConsumeData(CSGetCumuConsumeDataRes data)
    {
        var taken = data.CumuConsumeActAwardRecord.Take(data.AwardRecordNum);
        // Taken tiers are rebuilt as goals of level, currency and amount, the same three values
        // that TierOf puts into each tier's goal.
        Spending.SetProgress(
            data.CumuConsumeMoneyRecord.Take(data.CumuRecordNum).Select(static spent => (spent.CumuMoneyType, spent.CumuMoney)),
            taken.Select(static award => new SpendingGoal(award.CumuMoneyLevel, award.CumuMoneyType, award.CumuMoney)));
        Event.UpdataLimitChargeData();
    }

    public void UpdataCumuChargeActEntry(CSGetCumuChargeConfRes cfg)
    {
        CumuChargeActEntryList = cfg.CumuChargeActEntries[..cfg.EntryNum];
        Event.UpdataTotalChargeData();
    }

    public void UpdataCumuChargeActData(CSGetCumuChargeDataRes data)
    {
        (m_chargeAwards, CurCumuMoneyNum) = (data.CumuChargeActAwardRecord[..data.RecordNum], data.CumuMoneyNum);
        Event.UpdataTotalChargeData();
    }

    /// <summary>
    /// A charge tier is known by its amount alone, so this must be asked with the tier's exact
    /// CumuMoneyNum.
    /// </summary>
    public bool GetGiftIsRwardByDangwei(int cumuMoneyNum) => m_chargeAwards.Any(award => award.CumuMoney == cumuMoneyNum);

    /// <summary>
    /// True when a reached tier is still unclaimed. With tiers at 60 and 300, a total of 100 and no
    /// record for 60, it is true; once 60 is recorded it is false until the total reaches 300.
    /// </summary>
    public bool CheckIsCanGetChargeEntry() => IsOpen(ActivityType.ACTIVITY_TYPE_CHARGE_GIFT)
        && CumuChargeActEntryList.Any(tier => CurCumuMoneyNum >= tier.CumuMoneyNum && !GetGiftIsRwardByDangwei(tier.CumuMoneyNum));

    private void ClearTotals()
    {
        Spending.Clear();
        (CumuChargeActEntryList, m_chargeAwards, CurCumuMoneyNum) = ([], [], 0);
    }
}
