using net;
using ResDef;

namespace Q9Game;

/// <summary>Whether the player is asked to review the game in its store, and the reward for it.</summary>
public sealed class StoreCommentDataMgr : BaseLogicSys<StoreCommentDataMgr>
{
    private CSStoreCommentGuideConfigNotify? m_config;
    private CSStoreCommentGuideDataNotify? m_data;

    public override void OnRoleLogout()
    {
        m_config = null;
        m_data = null;
    }

    public void UpdateStoreCommentConfig(CSStoreCommentGuideConfigNotify cfg)
    {
        m_config = cfg;
        GameEvent.Get<IStoreCommentUI>().UpdateStoreCommentConfig();
    }

    public void UpdateStoreCommentData(CSStoreCommentGuideDataNotify data)
    {
        m_data = data;
        GameEvent.Get<IStoreCommentUI>().UpdateStoreCommentData();
    }

    public CSStoreCommentGuideConfigNotify? GetConfig() => m_config;

    public bool IsOpen() => m_data is { IsOpen: 1 };

    public bool IsCommented() => m_data is { IsCommented: 1 };

    /// <summary>Whether players on Android are asked, too.</summary>
    public bool IsAndroidShow() => m_config is { AndroidDisplay: 1 };

    /// <summary>Whether the reward can be claimed. There is none on iOS, whose store forbids it.</summary>
    public bool HaveAwardToGet() => !DPlatform.IsIosPlatform() && m_data is { IsOpen: 1, IsCommented: 1, IsGetAward: not 1 };

    /// <summary>Whether the reward can be claimed, or the player hasn't opened the window today.</summary>
    public bool CheckRedPoint()
    {
        var lastLook = ClientSaveData.Instance.GetSaveData<ActorSaveData>().LastStoreCommentClickTime;
        return HaveAwardToGet() || TimeUtil.GetSpanDay((int)lastLook, (int)TimeUtil.GetServerSeconds(), offsetZeroSecond: 0) > 0;
    }

    /// <summary>Whether the button is shown: until the review is written and its reward, if there is one, is claimed.</summary>
    public bool CheckFuncOpen() => FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_STORE_COMMENT_GUIDE)
        && ActivityDataMgr.Instance.IsActivtyOpenAndDelay(ActivityType.ACTIVITY_TYPE_STORE_COMMENT_GUIDE)
        && IsOpen() && (!IsCommented() || HaveAwardToGet()) && (DPlatform.IsIosPlatform() || IsAndroidShow());
}
