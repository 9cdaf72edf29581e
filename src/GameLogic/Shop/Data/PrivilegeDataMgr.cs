using net;

namespace Q9Game;

/// <summary>What the player is entitled to. The server tells all of it at once, in ten-thousandths.</summary>
public sealed class PrivilegeDataMgr : DataCenterModule<PrivilegeDataMgr>
{
    private const float c_one = 10000;

    private CSNotifyPrivilegeData? m_svrNotifyPrivilegeData;

    public override void Init() => GameClient.Instance.Keep<CSNotifyPrivilegeData>(push =>
    {
        m_svrNotifyPrivilegeData = push;
        GameEvent.Get<IXiaKeXingLogic>().OnPrivilegeDataChange();
    });

    public override void OnRoleLogout() => m_svrNotifyPrivilegeData = null;

    /// <summary>What is left of a price.</summary>
    public float GetPrivilegeDiscount(PrivilegeType type, out bool have) =>
        (have = GetPrivilegeData(type) is not null) ? Math.Max(0, 1 - GetPrivilegeData(type)!.Val / c_one) : 1;

    /// <returns>1 without it.</returns>
    public float GetPrivilegeFloatVal(PrivilegeType type, out bool have) =>
        (have = GetPrivilegeData(type) is not null) ? GetPrivilegeData(type)!.Val / c_one : 1;

    /// <returns>0 without it.</returns>
    public uint GetPrivilegeUIntVal(PrivilegeType type, out bool have) =>
        (have = GetPrivilegeData(type) is not null) ? GetPrivilegeData(type)!.Val / (uint)c_one : 0;

    private CSPrivilegeEntry? GetPrivilegeData(PrivilegeType type) =>
        m_svrNotifyPrivilegeData is { } all ? all.PrivilegeList.Take((int)all.PrivilegeCnt).FirstOrDefault(entry => entry.PrivilegeType == (byte)type) : null;
}
