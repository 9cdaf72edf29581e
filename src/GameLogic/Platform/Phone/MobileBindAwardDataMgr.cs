using net;

namespace Q9Game;

/// <summary>Whether the account has a phone number, the state of the reward, and the cooldown between verification codes.</summary>
public sealed class MobileBindAwardDataMgr : DataCenterModule<MobileBindAwardDataMgr>
{
    /// <summary>Seconds between two verification codes.</summary>
    private const int c_codePause = 60;

    private GameTimer? m_timer;

    public CSMobileBindCfg? MobileBindCfg { get; private set; }

    /// <summary>Server seconds at which a phone number was bound; 0 if there is none.</summary>
    public uint BindTime { get; private set; }

    public bool IsReceivedReward { get; private set; }

    public bool IsShowRedDot { get; private set; }

    /// <summary>Whether the server offers the reward to this player.</summary>
    public bool IsShowThis { get; private set; }

    /// <summary>Seconds until another code may be sent.</summary>
    public int RecoverTime { get; private set; }

    public bool IsRecovering => m_timer is not null;

    /// <summary>Clears the role's data. The cooldown for codes goes on, since it belongs to the phone number.</summary>
    public override void OnRoleLogout()
    {
        MobileBindCfg = null;
        BindTime = 0;
        IsReceivedReward = false;
        IsShowRedDot = false;
        IsShowThis = false;
    }

    public void UpdateMobileBindCfg(CSMobileBindCfg cfg) => MobileBindCfg = cfg;

    public void UpdateMobileBindData(CSMobileBindData data)
    {
        IsReceivedReward = data.IsDraw == 1;
        BindTime = data.BindTime;
        IsShowThis = true;

        // RedDot is 1 once the player has opened the window.
        IsShowRedDot = data.RedDot == 0;
        GameEvent.Get<IMobileBindAwardUI>().UpdateMobileBindData();
    }

    public bool CheckRedPoint() => (BindTime != 0 && !IsReceivedReward) || IsShowRedDot;

    /// <summary>Starts the cooldown after a code was sent.</summary>
    public void StartTimer()
    {
        RecoverTime = c_codePause;
        GameTimerMgr.Instance.CreateLoopTimer(ref m_timer, nameof(MobileBindAwardDataMgr), 1, UpdateTime);
    }

    private void UpdateTime()
    {
        if (--RecoverTime <= 0)
            GameTimerMgr.Instance.DestroyTimer(ref m_timer);

        GameEvent.Get<IMobileBindAwardUI>().UpdateCountDown(RecoverTime);
    }
}
