using ResDef;

namespace Q9Game;

/// <summary>Tables of attributes: names, where they are shown, and their weight in the fight score.</summary>
public sealed class AttrDataConfigMgr : Singleton<AttrDataConfigMgr>
{
    private readonly ResDictionary<int, AttrDataConfig> m_attrDataConfigDic = new(static cfg => cfg.AttrID);
    private readonly DefaultAttConfig? m_defaultAttrCfg = ResBinUtil.ReadOneConfig<DefaultAttConfig>();

    public AttrDataConfigMgr() => DLogger.EditorAssert(m_defaultAttrCfg is not null, "没有默认属性配置表");

    /// <summary>Attributes of a player without any bonuses. Null if the table is missing.</summary>
    public DefaultAttConfig? DefaultAttrConfig => m_defaultAttrCfg;

    public AttrDataConfig? GetAttrDataConfigByAttrID(int attrId) => m_attrDataConfigDic.TryGetValue(attrId, out var cfg) ? cfg : null;

    public AttrDataConfig? GetAttrDataConfigByAttrID(ActorAttrDataType type) => GetAttrDataConfigByAttrID((int)type);

    /// <summary>Empty for an unknown attribute.</summary>
    public string GetAttributeNameByAttrId(int attrid) => GetAttrDataConfigByAttrID(attrid)?.AttrName ?? "";

    public List<AttrDataConfig> GetShowAttrCfg() => m_attrDataConfigDic.RawList.FindAll(static cfg => cfg.IsShow == 1);

    public List<AttrDataConfig> GetBattleShowAttrCfg() => m_attrDataConfigDic.RawList.FindAll(static cfg => cfg.IsBattleShow == 1);
}
