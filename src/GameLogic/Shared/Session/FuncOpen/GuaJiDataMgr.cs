using net;

namespace Q9Game;

/// <summary>Knows whether idle rewards are unlocked.</summary>
public sealed class GuaJiDataMgr : BaseLogicSys<GuaJiDataMgr>
{
    private bool m_isOpen;

    public override void OnRoleLogout() => m_isOpen = false;

    /// <summary>Stores whether they are unlocked, and passes the data on to the windows.</summary>
    public void UpdateData(CSGuaJiData data)
    {
        m_isOpen = data.IsOpen != 0;
        GameEvent.Get<ICommUI>().UpdataGuaJiData(data);
    }

    public bool GetGuaJiBtnIsOpen() => m_isOpen;
}
