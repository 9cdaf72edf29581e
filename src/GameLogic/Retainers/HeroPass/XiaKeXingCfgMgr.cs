/*
 * Keys the privilege configuration by type and also offers it as a list.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>The privileges that come with the hero token.</summary>
public sealed class XiaKeXingCfgMgr : Singleton<XiaKeXingCfgMgr>
{
    private readonly ResDictionary<uint, XiaKeXingPrivilegeConfig> m_privileges = new(static cfg => cfg.Type);

    public IReadOnlyList<XiaKeXingPrivilegeConfig> GetAllPrivilegeCfgs() => m_privileges.RawList;

    /// <summary>
    /// Gives null for a type without configuration, so callers must handle that.
    /// </summary>
    public XiaKeXingPrivilegeConfig? GetPrivilegeCfgByType(PrivilegeType type) => m_privileges.Data.GetValueOrDefault((uint)type);
}
