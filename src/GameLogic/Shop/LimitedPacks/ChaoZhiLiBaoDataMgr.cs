using net;

namespace Q9Game;

/// <summary>The packs that are sold for a limited time, and how many the player has bought.</summary>
public sealed class ChaoZhiLiBaoDataMgr : BaseLogicSys<ChaoZhiLiBaoDataMgr>
{
    /// <summary>Seconds after midnight.</summary>
    private const uint c_noon = 43200;

    private readonly Dictionary<uint, uint> m_bought = [];
    private CSSuperLimitGiftCfgEntry[] m_gifts = [];

    /// <summary>Whether the red dot is due: from noon each day until the player opens the window.</summary>
    public bool IsRed => TimeUtil.IsNewDay(Save.LastClickTime, c_noon);

    private static ChaoZhiLiBaoSaveData Save => ClientSaveData.Instance.GetSaveData<ChaoZhiLiBaoSaveData>();

    public override void OnRoleLogout()
    {
        m_gifts = [];
        m_bought.Clear();
    }

    public void UpdateChaoZhiLiBaoCfgData(CSNotifySuperLimitGiftCfg cfg) => m_gifts = [.. cfg.GiftDataList];

    public void UpdateGiftInfoData(CSNotifySuperLimitGiftData data)
    {
        foreach (var entry in data.SuperLimitGiftList)
            m_bought[entry.DangWei] = entry.BuyCnt;

        GameEvent.Get<IChaoZhiLiBaoUI>().UpdataChaoZhiLiBaoInfo();
    }

    public long CanBuyCnt(CSSuperLimitGiftCfgEntry gift) => Math.Max(0, (long)gift.MaxBuyCnt - m_bought.GetValueOrDefault(gift.DangWei));

    /// <summary>Sold-out packs come last.</summary>
    public List<CSSuperLimitGiftCfgEntry> GetChaoZhiLiBaoGiftInfos() => [.. m_gifts.OrderBy(gift => (CanBuyCnt(gift) == 0, gift.DangWei))];

    /// <summary>Stores the time of the visit, which ends the red dot of the new day.</summary>
    public void SaveOnClickBtnTime()
    {
        Save.LastClickTime = TimeUtil.GetServerSeconds();
        Save.Save();
        GameEvent.Get<IChaoZhiLiBaoUI>().UpdateUIMainPageRed();
    }
}

/// <summary>When the window of the limited packs was last opened.</summary>
public sealed class ChaoZhiLiBaoSaveData : BaseClientData
{
    [SaveKey("ChaoZhiLiBao_LastClickTime")] public int LastClickTime;
}
