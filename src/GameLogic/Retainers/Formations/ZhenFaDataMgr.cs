using net;
using ResDef;

namespace Q9Game;

/// <summary>The player's formations, scrolls and chips.</summary>
public sealed class ZhenFaDataMgr : BaseLogicSys<ZhenFaDataMgr>
{
    private readonly Dictionary<uint, ZhenFaInfo> m_active = [];

    public List<CSVolumeEntry> VolumeList { get; private set; } = [];

    public uint VolumeChip { get; private set; }

    /// <summary>The active formations in the table's order, without hidden ones.</summary>
    public List<ZhenFaInfo> ZhenFaShowList => [.. ZhenFaConfigMgr.Instance.VisibleFormations.Select(cfg => GetZhenFaData(cfg.ZhenFaID)).OfType<ZhenFaInfo>()];

    private static IZhenFaUI Event => GameEvent.Get<IZhenFaUI>();

    public override void OnRoleLogout()
    {
        m_active.Clear();
        VolumeList = [];
        VolumeChip = 0;
    }

    public void UpdateZhenFaData(CSNotifyZhenFaData push)
    {
        if (push.IsAll == 1)
            m_active.Clear();

        foreach (var entry in push.ZhenFaList)
        {
            if (ZhenFaConfigMgr.Instance.GetZhenFaBaseConfig(entry.ZhenFaID) is not { } cfg)
                continue;

            var isNew = push.IsAll != 1 && !m_active.ContainsKey(entry.ZhenFaID);
            m_active[entry.ZhenFaID] = new(cfg, entry);
            if (isNew)
                Event.NewZhenFaActive(entry.ZhenFaID);
        }

        // All formations come with a login, when no window shows them yet.
        if (push.IsAll != 1)
            Event.ZhenFaDataChange();
    }

    public void UpdateVolumeData(CSNotifyVolumeData push)
    {
        VolumeList = push.VolumeList;
        Event.ZhenFaDataChange();
    }

    public void UpdateVolumeChipData(CSNotifyVolumeChipData push)
    {
        VolumeChip = push.VolumeChip;
        Event.ZhenFaDataChange();
    }

    public ZhenFaInfo? GetZhenFaData(uint zhenFaId) => m_active.GetValueOrDefault(zhenFaId);

    /// <returns>The formation that was activated last; 0 for none.</returns>
    public uint GetUnlockLastZhenFaId() => m_active.Keys.LastOrDefault();

    public uint GetVolumeNum(uint volumeId) => VolumeList.Find(volume => volume.VolumeID == volumeId)?.VolumeNum ?? 0;

    /// <summary>Whether the formation can be activated. The first one, without a predecessor, can at any level.</summary>
    public bool IsReachActiveCondition(ZhenFaBaseConfig cfg) => !m_active.ContainsKey(cfg.ZhenFaID)
        && (cfg.PreID == 0 || (ZhenFaInfo.PlayerLevel >= cfg.NeedLevel && GetZhenFaData(cfg.PreID)?.Entry.StarLevel >= cfg.PreStarLevel));

    public bool IsZhenFaFuncRedShow() =>
        ZhenFaConfigMgr.Instance.VisibleFormations.Exists(IsReachActiveCondition) || ZhenFaShowList.Exists(static info => info.HasRedDot);
}
