/*
 * Fills a top-level window with the name, description and icon of one skill, looked up by its id
 * when Init runs.
 */
using Engine;

namespace Q9Game;

/// <summary>What a pet's skill does.</summary>
public sealed class ChongWuSkillDetailUI : UIWindow
{
    private ZorText m_textTitle, m_textCurEffect;
    private Image m_imgIcon;
    private Button m_btnClose;

    public override UIWindowType GetWindowType() => UIWindowType.WindowTop;

    public override ModalType GetModalType() => ModalType.NormalHaveClose;

    public void Init(uint skillId)
    {
        // For an unknown id the texts and the icon stay as they were.
        if (SkillConfigMgr.Instance.GetSkillBaseConfig(skillId) is not { } skill) return;
        (m_textTitle.Text, m_textCurEffect.Text) = (skill.SkillName, skill.SkillDesc);
        UICommonCfg.SetSprite(m_imgIcon, skill.SkillIcon);
    }

    protected override void BindMemberProperty() => m_btnClose.Clicked.Add(Close);
}
