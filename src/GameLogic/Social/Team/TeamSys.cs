using net;
using ResDef;

namespace Q9Game;

/// <summary>The player's team, and his settings for invitations.</summary>
public sealed partial class TeamSys : DataCenterModule<TeamSys>
{
    private readonly Cooldown m_urgeCD = new(TextDefine.ID_TIPS_TEAM_CANT_URGE), m_autoRefreshCD = new(TextDefine.ID_LABEL_TEAM_COLD_TIME);

    /// <summary>Whether the server refuses all invitations for the player.</summary>
    public bool NotAcceptInvite { get; private set; }

    /// <summary>Whether the device stays still when an invitation arrives.</summary>
    public bool CloseInviteVibrate { get; set; }

    /// <summary>Whether the device stays still when the hero is hurt.</summary>
    public bool CloseHurtVibrate { get; set; }

    /// <summary>Cooldown of the button that refreshes the list of online players.</summary>
    public Cooldown ManualRefreshCD { get; } = new(TextDefine.ID_LABEL_TEAM_COLD_TIME);

    private static SelectChapterDataMgr Selection => SelectChapterDataMgr.Instance;

    public override void Init()
    {
        GameClient.Instance.Listen<CSSetNotAcceptInviteRes>(res => NotAcceptInvite = res.IsNotAccept != 0);
        GameClient.Instance.Listen<CSNotifyInviteBattle>(AddInviteData);
        GameClient.Instance.Listen<CSNotifyTeamPlayerData>(UpdateRoster);
        GameClient.Instance.Listen<CSNotifyUrgeBattleStart>(static _ => UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_TEAM_URGE_TIPS));
        GameClient.Instance.Listen<CSNotifyRefuseInviteBattle>(OnRefused);
        GameEvent.AddListener<uint, LevelDifficultType, ChapterType>(ILevelUI_Event.OnSelectChapter, (_, _, _) => m_cacheInviteCoolTime.Clear());
        var settings = ClientSaveData.Instance.GetSaveData<SystemSaveData>().settingParams;
        CloseInviteVibrate = settings[SystemSaveData.NoInviteVibrate] > 0;
        CloseHurtVibrate = settings[SystemSaveData.NoHurtVibrate] > 0;
    }

    public override void OnRoleLogout()
    {
        NotAcceptInvite = m_isSelfCaptain = false;
        m_teammateDatas.Clear();
        m_cacheInviteCoolTime.Clear();
        foreach (var invitation in GetAllInviteList())
            RemoveInviteData(invitation.RoleId);

        m_urgeCD.Reset();
        m_autoRefreshCD.Reset();
        ManualRefreshCD.Reset();
    }

    /// <summary>Asks the captain to start the battle. Has a cooldown.</summary>
    public void UrgeCaptain()
    {
        if (!m_urgeCD.IsOver(showTip: true))
            return;

        TeamNetMsgMgr.Instance.UrgeBattleStartReq();
        m_urgeCD.Start(GetParam(FuncIdDef.TeamUrgeCD));
    }

    /// <summary>Requests the list of online players. Has separate cooldowns for the button and automatic requests.</summary>
    public void RefreshOnlineList(bool byHand)
    {
        if (!ManualRefreshCD.IsOver(showTip: byHand) || (!byHand && !m_autoRefreshCD.IsOver()))
            return;

        FriendNetMsgMgr.Instance.FriendOnlineListReq(Selection.GetSelectLevel());
        if (byHand)
            ManualRefreshCD.Start(GetParam(FuncIdDef.OnlinePlayerManualRefreshTime));
        else
            m_autoRefreshCD.Start(GetParam(FuncIdDef.OnlinePlayerAutoRefreshTime));
    }

    private static int GetParam(FuncIdDef id) => ParamConfigMgr.Instance.GetIntParam(id);
}
