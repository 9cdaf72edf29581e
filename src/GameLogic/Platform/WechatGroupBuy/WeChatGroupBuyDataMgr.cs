using net;

namespace Q9Game;

/// <summary>The group with which the player buys something together.</summary>
public sealed class WeChatGroupBuyDataMgr : Singleton<WeChatGroupBuyDataMgr>
{
    /// <summary>What the server has told last; the flags of the offer are empty after the player has left.</summary>
    public CSNotifyGroupBuyingData Group { get; private set; } = new();

    public CSNotifyGroupBuyingCfg Config { get; private set; } = new();

    /// <summary>By their roles.</summary>
    public Dictionary<ulong, CSGroupBuyingPlayerEntry> m_groupBuyPlayerDataDict { get; private set; } = [];

    /// <summary>The player came for it: the next news of the group opens its page.</summary>
    public bool IsBtnClickOpenUI { get; set; }

    /// <summary>0 while there is no group.</summary>
    public ulong CaptainRoleId => Group.CaptainRoleID;

    public void UpdateGroupBuyCfg(CSNotifyGroupBuyingCfg cfg) => Config = cfg;

    public void UpdateGroupBuyData(CSNotifyGroupBuyingData data)
    {
        Group = data;
        var members = data.PlayerList.Take((int)data.PlayerCnt).DistinctBy(static member => member.RoleID);
        if (data.HavePlayerData != 0) m_groupBuyPlayerDataDict = members.ToDictionary(static member => member.RoleID);
        if (IsBtnClickOpenUI) GameEvent.Get<IWelfareUI>().ShowGroupActivityUI();
        IsBtnClickOpenUI = false;
        GameEvent.Get<IWelfareUI>().OnGroupBuyActivityDataChange();
    }

    public void ClearAllData() => (Config, Group, m_groupBuyPlayerDataDict) = (new(), new(), []);
}
