/*
 * Draws one invitation and passes the player's answer to TeamSys. UpdateUI stores the invitation
 * in m_data, and the button handlers, bound once, read that field at the click, so a row that is
 * given another invitation answers for the new one.
 */
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>An invitation with its sender and level.</summary>
public sealed class TeamInviteInfoUIItem : UILoopItemWidget
{
    [Child] private RoleLine m_role;
    private Image m_imgHead;
    private ZorText m_textMission, m_textFloor, m_textElemAttr;
    private SceneObject m_rectElemNode;
    private Button m_btnAccept, m_btnRefuse;
    private TeamInviteData m_data = null!;

    public void UpdateUI(TeamInviteData data)
    {
        m_data = data;
        m_role.ShowRole(data.BaseShowData);
        TeamLevel.ShowBanner(m_imgHead, m_textMission, data.LevelID, data.LevelDiffcult);
        // For a level that isn't in the tables ChapterOf returns null, the comparison is false and
        // the tower record stays hidden.
        var isTower = TeamLevel.ChapterOf((uint)data.LevelID)?.ChapterType == (int)ChapterType.CHAPTER_TYPE_ELEMENT_TOWER;
        m_rectElemNode.SetActive(isTower);
        if (isTower)
            ShowTowerRecord(data.BaseShowData);
    }

    protected override void BindMemberProperty()
    {
        m_btnRefuse.AddSingleClick(() => TeamSys.Instance.RefuseInvitation(m_data));
        m_btnAccept.AddSingleClick(() =>
        {
            // Sends the request and removes the invitation at once; the window then closes without
            // waiting for the server's reply.
            TeamSys.Instance.AcceptInvitation(m_data);
            GameEvent.Get<ITeamUI>().CloseTeamInviteInfoUI();
        });
    }

    private void ShowTowerRecord(CSRoleBaseShowData inviter)
    {
        var seal = WenZhangConfigMgr.Instance.GetSealBaseConfigByID((uint)inviter.SealID);
        m_textFloor.Text = G.R(TextDefine.ID_LABEL_ELEMENT_MOST_FLOOR, inviter.ElementTeamMaxFloor);
        // A seal begins at stage 1, which players read as tier 0.
        m_textElemAttr.Text = seal is null ? "" : seal.SealName + G.R(TextDefine.ID_LABEL_ELEMENT_TEAM_SEAL_LEVEL_INFO, Math.Max(0, inviter.SealStage - 1));
    }
}
