using net;
using ResDef;

namespace Q9Game;

/// <summary>The personal customer service that the server offers to selected players.</summary>
public sealed class SVIPDataMgr : BaseLogicSys<SVIPDataMgr>
{
    public const ActivityType Activity = ActivityType.ACTIVITY_TYPE_SUPER_VIP;
    private CSSpuerVIPConfigNotify? m_superVIPBaseConfig;
    private bool m_isOpen;

    public static SVIPSaveData Save => ClientSaveData.Instance.GetSaveData<SVIPSaveData>();

    public override void OnRoleLogout()
    {
        m_superVIPBaseConfig = null;
        m_isOpen = false;
    }

    public void UpdateSuperVIPConfig(CSSpuerVIPConfigNotify cfg)
    {
        m_superVIPBaseConfig = cfg;
        GameEvent.Get<IOfficialWelfareUI>().UpdateSVIPBaseConfig();
    }

    public void UpdateSuperVIPData(CSSpuerVIPDataNotify data)
    {
        m_isOpen = data.IsOpen == 1;
        GameEvent.Get<IOfficialWelfareUI>().UpdateSVIPBtnOpenState();
    }

    public CSSpuerVIPConfigNotify? GetVIPBaseConfig() => m_superVIPBaseConfig;

    public bool IsOpen() => m_isOpen;

    public bool CheckSVIPRedPoint() => m_isOpen && ActivityDataMgr.Instance.IsActivtyOpen(Activity) && !ActivitySeen.WasViewedToday(Activity);
}

/// <summary>Whether the player has hidden the service's button on the main screen.</summary>
public sealed class SVIPSaveData : BaseClientData
{
    /// <summary>1 in every saved record.</summary>
    [SaveKey("SVIPSaveData_ISSet")] public int m_isSet = 1;

    /// <summary>1 if the button is hidden.</summary>
    [SaveKey("SVIPSaveData_ISBlock")] public int m_isBlock;

    /// <summary>When the player last opened the service. Nothing reads it.</summary>
    [SaveKey("SVIPSaveData_LastClickTime")] public int m_lastClickTime;
}

/// <summary>Receives the server's messages about the personal customer service.</summary>
public sealed class SVIPNetMgr : DataCenterModule<SVIPNetMgr>
{
    public override void Init()
    {
        GameClient.Instance.ListenWithCopy<CSSpuerVIPConfigNotify>(SVIPDataMgr.Instance.UpdateSuperVIPConfig);
        GameClient.Instance.Listen<CSSpuerVIPDataNotify>(SVIPDataMgr.Instance.UpdateSuperVIPData);
    }
}
