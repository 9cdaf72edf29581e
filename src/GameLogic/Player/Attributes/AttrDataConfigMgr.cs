using ResDef;

namespace Q9Game;

/// <summary>How attributes are called and shown.</summary>
public sealed class AttrDataConfigMgr : Singleton<AttrDataConfigMgr>
{
    private readonly ResDictionary<int, AttrDataConfig> m_attrs = new(static cfg => cfg.AttrID);

    public AttrDataConfig? GetAttrDataConfigByAttrID(int attrId) => m_attrs.TryGetValue(attrId, out var row) ? row : null;

    /// <summary>Empty for an unknown attribute.</summary>
    public string GetAttributeNameByAttrId(int attrid) => GetAttrDataConfigByAttrID(attrid)?.AttrName ?? "";
}
