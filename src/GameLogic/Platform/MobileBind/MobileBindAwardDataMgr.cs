using net;

namespace Q9Game;

/// <summary>Whether the account has a phone, and when the next code may be sent to it.</summary>
public sealed class MobileBindAwardDataMgr : DataCenterModule<MobileBindAwardDataMgr>
{
    private const int c_codePause = 60;

    private GameTimer? m_timer;

    public CSMobileBindCfg? MobileBindCfg { get; private set; }

    /// <summary>Server seconds; 0 while no phone is bound.</summary>
    public uint BindTime { get; private set; }

    public bool IsReceivedReward { get; private set; }

    public bool IsShowRedDot { get; private set; }

    /// <summary>The server offers it to this player.</summary>
    public bool IsShowThis { get; private set; }

    /// <summary>Seconds until another code may be sent.</summary>
    public int RecoverTime { get; private set; }

    public bool IsRecovering => m_timer is not null;

    /// <summary>The pause between codes runs on: it is the phone's, not the player's.</summary>
    public override void OnRoleLogout() =>
        (MobileBindCfg, BindTime, IsReceivedReward, IsShowRedDot, IsShowThis) = (null, 0, false, false, false);

    public void UpdateMobileBindCfg(CSMobileBindCfg cfg) => MobileBindCfg = cfg;

    public void UpdateMobileBindData(CSMobileBindData data)
    {
        IsReceivedReward = data.IsDraw == 1;
        BindTime = data.BindTime;
        IsShowThis = true;
        IsShowRedDot = data.RedDot == 0;
        GameEvent.Get<IMobileBindAwardUI>().UpdateMobileBindData();
    }

    public bool CheckRedPoint() => (BindTime != 0 && !IsReceivedReward) || IsShowRedDot;

    /// <summary>A code has been sent.</summary>
    public void StartTimer()
    {
        RecoverTime = c_codePause;
        GameTimerMgr.Instance.CreateLoopTimer(ref m_timer, nameof(MobileBindAwardDataMgr), 1, UpdateTime);
    }

    private void UpdateTime()
    {
        if (--RecoverTime <= 0) GameTimerMgr.Instance.DestroyTimer(ref m_timer);
        GameEvent.Get<IMobileBindAwardUI>().UpdateCountDown(RecoverTime);
    }
}
