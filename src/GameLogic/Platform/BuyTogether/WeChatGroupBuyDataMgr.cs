using net;

namespace Q9Game;

/// <summary>Data of the group purchase, in which several players buy an offer together.</summary>
public sealed class WeChatGroupBuyDataMgr : Singleton<WeChatGroupBuyDataMgr>
{
    /// <summary>The group's last data. The offer's flags are empty after the player has left the group.</summary>
    public CSNotifyGroupBuyingData Group { get; private set; } = new();

    public CSNotifyGroupBuyingCfg Config { get; private set; } = new();

    /// <summary>The group's members by role id.</summary>
    public Dictionary<ulong, CSGroupBuyingPlayerEntry> m_groupBuyPlayerDataDict { get; private set; } = [];

    /// <summary>Whether the window opens with the next data of the group.</summary>
    public bool IsBtnClickOpenUI { get; set; }

    /// <summary>Role id of the group's captain; 0 if there is no group.</summary>
    public ulong CaptainRoleId => Group.CaptainRoleID;

    public void UpdateGroupBuyCfg(CSNotifyGroupBuyingCfg cfg) => Config = cfg;

    public void UpdateGroupBuyData(CSNotifyGroupBuyingData data)
    {
        Group = data;
        var members = data.PlayerList.DistinctBy(static member => member.RoleID);
        if (data.HavePlayerData != 0)
            m_groupBuyPlayerDataDict = members.ToDictionary(static member => member.RoleID);

        if (IsBtnClickOpenUI)
            GameEvent.Get<IWelfareUI>().ShowGroupActivityUI();

        IsBtnClickOpenUI = false;
        GameEvent.Get<IWelfareUI>().OnGroupBuyActivityDataChange();
    }

    public void ClearAllData()
    {
        Config = new();
        Group = new();
        m_groupBuyPlayerDataDict = [];
    }
}
