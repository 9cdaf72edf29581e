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
    public float GetPrivilegeDiscount(PrivilegeType type, out bool have) =>
        (have = GetPrivilegeData(type) is not null) ? Math.Max(0, 1 - GetPrivilegeData(type)!.Val / c_scale) : 1;

    /// <returns>1 without the privilege.</returns>
    public float GetPrivilegeFloatVal(PrivilegeType type, out bool have) =>
        (have = GetPrivilegeData(type) is not null) ? GetPrivilegeData(type)!.Val / c_scale : 1;

    /// <returns>0 without the privilege.</returns>
    public uint GetPrivilegeUIntVal(PrivilegeType type, out bool have) =>
        (have = GetPrivilegeData(type) is not null) ? GetPrivilegeData(type)!.Val / (uint)c_scale : 0;

    private CSPrivilegeEntry? GetPrivilegeData(PrivilegeType type) =>
        m_svrNotifyPrivilegeData is { } all ? all.PrivilegeList.Take((int)all.PrivilegeCnt).FirstOrDefault(entry => entry.PrivilegeType == (byte)type) : null;
}
