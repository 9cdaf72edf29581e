using ResDef;

namespace Q9Game;

/// <summary>What an art is, whatever its level. One that the table lacks is a nameless inner art.</summary>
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

    /// <summary>The arts that a collection asks for.</summary>
    public List<int> CollectSkillList { get; private set; } = [];

    /// <summary>It can be taken into battle.</summary>
    public bool IsMove => WuXueType is WuXueConfigType.ZhaoShi or WuXueConfigType.DianCang;

    public void UpdateData(uint wuXueId)
    {
        WuXueBaseConfig = WuXueConfigMgr.Instance.GetWuXueConfigByWuXueID(wuXueId);
        CollectSkillList = [.. WuXueBaseConfig?.CollectWuXue.Where(static id => id > 0) ?? []];
    }
}
