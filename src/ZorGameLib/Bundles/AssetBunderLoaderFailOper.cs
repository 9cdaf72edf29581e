using Engine;

namespace ZorGame;

/// <summary>Steps of the question whether failed loads are retried.</summary>
public enum AssetBundleFailOperStatus
{
    StatuInit = 0,
    StatuWaitConfirm = 1,
    StatusConfrimRetry = 2,
    StatusConfirmCancel = 3,
}

/// <summary>State of the question whether failed loads are retried.</summary>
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
            if (m_stauts == value)
                return;

            m_stauts = value;
            m_statusTime = Clock.RealTime;
        }
    }

    /// <summary>Whether the player hasn't answered in time, so that the failed loads are cancelled.</summary>
    public bool IsTimeOut =>
        m_stauts == AssetBundleFailOperStatus.StatuWaitConfirm
        && Clock.RealTime > m_statusTime + GameCoreConfig.WebGLAssetBundleFailConfirmTimeout;

    public void ConfirmRetry(bool retry)
    {
        if (m_stauts == AssetBundleFailOperStatus.StatuWaitConfirm)
            Status = retry ? AssetBundleFailOperStatus.StatusConfrimRetry : AssetBundleFailOperStatus.StatusConfirmCancel;
    }
}
