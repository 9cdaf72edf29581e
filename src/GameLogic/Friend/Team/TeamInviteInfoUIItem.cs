/*
 * Fills one row of the invitation list and answers for it. UpdateUI stores the invitation in
 * m_data, and the button handlers read that field when clicked, so a row that is filled again
 * answers for its present invitation.
 */
using Engine;

namespace Q9Game;

/// <summary>Who invites the player, and to what.</summary>
public sealed class TeamInviteInfoUIItem : UILoopItemWidget
{
    [Child] private RoleLine m_role;
    private Image m_imgHead;
    private ZorText m_textMission;
    private Button m_btnAccept, m_btnRefuse;
    private TeamInviteData m_data = null!;

    public void UpdateUI(TeamInviteData data)
    {
        m_data = data;
        m_role.ShowRole(data.BaseShowData);
        TeamLevel.ShowBanner(m_imgHead, m_textMission, data.LevelID, data.LevelDiffcult);
        // ShowBadge appends to m_textMission, so it has to come after ShowBanner, which is given
        // the same label.
        if (TeamLevel.ChapterOf((uint)data.LevelID)?.ChapterType == (int)ResDef.ChapterType.CHAPTER_TYPE_ELEMENT_TOWER) ShowBadge(data.BaseShowData);
    }

    protected override void BindMemberProperty()
    {
        m_btnRefuse.Clicked.Add(() => TeamSys.Instance.Refuse(m_data));
        m_btnAccept.Clicked.Add(() =>
        {
            TeamSys.Instance.Accept(m_data);
            GameEvent.Get<ITeamUI>().CloseTeamInviteInfoUI();
        });
    }

    private void ShowBadge(net.CSRoleBaseShowData inviter)
    {
        var badge = WenZhangConfigMgr.Instance.GetSealBaseConfigByID((uint)inviter.SealID);
        // The level shown is one below the stage, but not under 0: stage 3 shows 2, stage 0 shows
        // 0.
        m_textMission.Text += $"  {badge?.SealName}{G.R(TextDefine.ID_LABEL_ELEMENT_TEAM_SEAL_LEVEL_INFO, Math.Max(0, inviter.SealStage - 1))}";
    }
}
