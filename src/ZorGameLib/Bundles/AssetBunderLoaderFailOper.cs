using Engine;

namespace ZorGame;

public enum AssetBundleFailOperStatus
{
    StatuInit = 0,
    StatuWaitConfirm = 1,
    StatusConfrimRetry = 2,
    StatusConfirmCancel = 3,
}

/// <summary>The question to the player whether failed loads are tried again.</summary>
public sealed class AssetBunderLoaderFailOper
{
    private AssetBundleFailOperStatus m_stauts;

    /// <summary>Real time of the last change.</summary>
    private float m_statusTime = Clock.RealTime;

    public AssetBundleFailOperStatus Status
    {
        get => m_stauts;
        set
        {
            if (m_stauts == value) return;
            m_stauts = value;
            m_statusTime = Clock.RealTime;
        }
    }

    /// <summary>Nobody has answered for so long that the loads are given up.</summary>
    public bool IsTimeOut =>
        m_stauts == AssetBundleFailOperStatus.StatuWaitConfirm
        && Clock.RealTime > m_statusTime + GameCoreConfig.WebGLAssetBundleFailConfirmTimeout;

    public void ConfirmRetry(bool retry)
    {
        if (m_stauts == AssetBundleFailOperStatus.StatuWaitConfirm)
            Status = retry ? AssetBundleFailOperStatus.StatusConfrimRetry : AssetBundleFailOperStatus.StatusConfirmCancel;
    }
}
