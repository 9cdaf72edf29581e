using Engine;
using net;
using ProtoBase;

namespace Q9Game;

/// <summary>How many enemies one of several players has defeated.</summary>
public sealed class PlayerKillInfoItem : UIEventItem<PlayerKillInfoItem>
{
    private const string c_ownName = "4f7d5c", c_otherName = "8f5c16";

    private ZorText m_textName, m_textKill;
    private Image m_imgIcon, m_imgBar;
    private SceneObject m_goRunAway;
    private float m_killBarMaxWidth;

    /// <param name="maxKillNum">Of the best player.</param>
    public void SetData(CSFinLevelStatDataEntry data, int maxKillNum)
    {
        m_textName.Text = data.RoleName;
        m_textName.Color = UICommonCfg.ParseColor(ActorHelper.IsSelfRoleId(data.RoleID) ? c_ownName : c_otherName);
        m_textKill.Text = G.R(TextDefine.LabelId21180007, data.KillMonsterNum);
        if (HeadConfigMgr.Instance.GetHeadCfg(ResBinUtil.Make64Key((uint)data.Head, data.BodyType)) is { } head) UICommonCfg.SetSprite(m_imgIcon, head.Icon);
        m_imgBar.Rect.SizeDelta = m_imgBar.Rect.SizeDelta with { X = maxKillNum == 0 ? 0 : m_killBarMaxWidth * data.KillMonsterNum / maxKillNum };
        m_goRunAway.SetActive(data.RoleID == 0);
    }

    protected override void BindMemberProperty() => m_killBarMaxWidth = m_imgBar.Rect.SizeDelta.X;
}
