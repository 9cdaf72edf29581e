using net;

namespace Q9Game;

/// <summary>The player's privileges. The server sends all of them at once, with values in ten-thousandths.</summary>
public sealed class PrivilegeDataMgr : DataCenterModule<PrivilegeDataMgr>
{
    private const float c_scale = 10000;

    private CSNotifyPrivilegeData? m_svrNotifyPrivilegeData;

    public override void Init() => GameClient.Instance.ListenWithCopy<CSNotifyPrivilegeData>(push =>
    {
        m_svrNotifyPrivilegeData = push;
        GameEvent.Get<IXiaKeXingLogic>().OnPrivilegeDataChange();
    });

    public override void OnRoleLogout() => m_svrNotifyPrivilegeData = null;

    /// <summary>The factor for a price, from 0 (free) to 1 (no discount).</summary>
    public float GetPrivilegeDiscount(PrivilegeType type, out bool have)
    {
        var privilege = GetPrivilegeData(type);
        have = privilege is not null;
        return privilege is null ? 1 : Math.Max(0, 1 - (privilege.Val / c_scale));
    }

    /// <returns>1 without the privilege.</returns>
    public float GetPrivilegeFloatVal(PrivilegeType type, out bool have)
    {
        var privilege = GetPrivilegeData(type);
        have = privilege is not null;
        return privilege is null ? 1 : privilege.Val / c_scale;
    }

    /// <returns>0 without the privilege.</returns>
    public uint GetPrivilegeUIntVal(PrivilegeType type, out bool have)
    {
        var privilege = GetPrivilegeData(type);
        have = privilege is not null;
        return privilege is null ? 0 : privilege.Val / (uint)c_scale;
    }

    private CSPrivilegeEntry? GetPrivilegeData(PrivilegeType type) =>
        m_svrNotifyPrivilegeData?.PrivilegeList.Find(entry => entry.PrivilegeType == (byte)type);
}
