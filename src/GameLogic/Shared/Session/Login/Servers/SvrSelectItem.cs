/*
 * Fills one row of the server list from a WorldInfo and looks up by world id whether the account
 * has a role there; SetState only switches the selection mark.
 */
using Engine;

namespace Q9Game;

/// <summary>A server in the list, with the level of the account's role there.</summary>
public sealed class SvrSelectItem : UIEventItem<SvrSelectItem>
{
    private ZorText m_textSvrName, m_textHeroLv;
    private Image m_imgSvrState;
    private SceneObject m_rectLevelLayout, m_selectNode;

    public void UpdateUI(WorldInfo world)
    {
        m_textSvrName.Text = world.name;
        UICommonCfg.SetSprite(m_imgSvrState, world.StateIconName);
        var role = DataCenterSys.Instance.DirMgr.GetAccoundSvrLoginInfo(world.world_id);
        // Without a role the layout is hidden and the level text falls back to 0.
        m_rectLevelLayout.SetActive(role is not null);
        m_textHeroLv.Text = G.R(TextDefine.ID_LABEL_ROLE_LEVEL, role?.m_playerLevel ?? 0);
    }

    public void SetState(bool selected) => m_selectNode.SetActive(selected);
}
