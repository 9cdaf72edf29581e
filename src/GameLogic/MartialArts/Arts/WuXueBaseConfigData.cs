using ResDef;

namespace Q9Game;

/// <summary>Table data of an art that doesn't depend on its level. Unknown ids count as inner arts without a name.</summary>
public sealed class WuXueBaseConfigData
{
    public WuXueBaseConfig? WuXueBaseConfig { get; private set; }

    public string WuXueName => WuXueBaseConfig?.Name ?? "";

    public string WuXueIcon => WuXueBaseConfig?.Icon ?? "";

    public string Desc => WuXueBaseConfig?.Desc ?? "";

    public WuXueConfigType WuXueType => (WuXueConfigType?)WuXueBaseConfig?.WuXueType ?? WuXueConfigType.GongFa;

    public WuXueActiveType ActiveType => (WuXueActiveType?)WuXueBaseConfig?.ActiveType ?? WuXueActiveType.MenPaiActive;

    public WuXueAttrType AttrType => (WuXueAttrType?)WuXueBaseConfig?.AttrType ?? WuXueAttrType.WuXueAttrType_Lan;

    public uint ActiveCostItemID => (uint)(WuXueBaseConfig?.ActiveCostItemID ?? 0);

    public int ActiveCostItemNum => WuXueBaseConfig?.ActiveCostItemNum ?? 0;

    /// <summary>Ids of the arts that a classic requires.</summary>
    public List<int> CollectSkillList { get; private set; } = [];

    /// <summary>Whether it can be put into a battle slot.</summary>
    public bool IsMove => WuXueType is WuXueConfigType.ZhaoShi or WuXueConfigType.DianCang;

    public void UpdateData(uint wuXueId)
    {
        WuXueBaseConfig = WuXueConfigMgr.Instance.GetWuXueConfigByWuXueID(wuXueId);
        CollectSkillList = [.. WuXueBaseConfig?.CollectWuXue.Where(static id => id > 0) ?? []];
    }
}
