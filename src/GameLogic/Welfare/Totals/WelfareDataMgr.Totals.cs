using net;
using ResDef;

namespace Q9Game;

public sealed partial class WelfareDataMgr
{
    private CSCumuConsumeMoneyRecord[] m_spent = [];
    private CSCumuConsumeActAwardRecord[] m_consumeAwards = [];
    private CSCumuChargeActAwardRecord[] m_chargeAwards = [];

    public CSCumuConsumeActEntry[] LimitChargeList { get; private set; } = [];

    /// <summary>When the rewards for spending end.</summary>
    public int CurCostActiveTime { get; private set; }

    public CSCumuChargeActEntry[] CumuChargeActEntryList { get; private set; } = [];

    public int CurCumuMoneyNum { get; private set; }

    public void UpdateLimitChargeData(CSGetCumuConsumeConfRes cfg)
    {
        (LimitChargeList, CurCostActiveTime) = (cfg.CumuConsumeActEntries[..cfg.EntryNum], cfg.EndTime);
        Event.UpdataLimitChargeData();
    }

    public void UpdateCumuConsumeData(CSGetCumuConsumeDataRes data)
    {
        (m_spent, m_consumeAwards) = (data.CumuConsumeMoneyRecord[..data.CumuRecordNum], data.CumuConsumeActAwardRecord[..data.AwardRecordNum]);
        Event.UpdataLimitChargeData();
    }

    public int GetCostNumByCurrencyType(byte currencyType) => Array.FindLast(m_spent, spent => spent.CumuMoneyType == currencyType)?.CumuMoney ?? 0;

    /// <summary>A tier that asks for something else than when it was taken is new.</summary>
    public bool GetIsAwardByCostLevel(CSCumuConsumeActEntry tier)
    {
        var taken = Array.FindLast(m_consumeAwards, award => award.CumuMoneyLevel == tier.CumuMoneyLevel);
        return taken is not null && taken.CumuMoneyType == tier.CumuMoneyType && taken.CumuMoney == tier.CumuMoneyNum;
    }

    public bool IsHavaDoneActive() => LimitChargeList.Any(
        tier => GetCostNumByCurrencyType(tier.CumuMoneyType) >= tier.CumuMoneyNum && !GetIsAwardByCostLevel(tier));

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

    public bool GetGiftIsRwardByDangwei(int cumuMoneyNum) => m_chargeAwards.Any(award => award.CumuMoney == cumuMoneyNum);

    public bool CheckIsCanGetChargeEntry() => IsOpen(ActivityType.ACTIVITY_TYPE_CHARGE_GIFT)
        && CumuChargeActEntryList.Any(tier => CurCumuMoneyNum >= tier.CumuMoneyNum && !GetGiftIsRwardByDangwei(tier.CumuMoneyNum));

    private void ClearTotals()
    {
        (LimitChargeList, m_spent, m_consumeAwards, CurCostActiveTime) = ([], [], [], 0);
        (CumuChargeActEntryList, m_chargeAwards, CurCumuMoneyNum) = ([], [], 0);
    }
}
