/*
 * Fills the title, effect text and icon from the skill's table row.
 */
using Engine;

namespace Q9Game;

/// <summary>Description of a pet's skill.</summary>
public sealed class ChongWuSkillDetailUI : UIWindow
{
    private ZorText m_textTitle, m_textCurEffect;
    private Image m_imgIcon;

    public override UIWindowType GetWindowType() => UIWindowType.WindowTop;

    public void Init(uint skillId)
    {
        // An unknown skill id leaves the window open with its contents unchanged.
        if (SkillConfigMgr.Instance.GetSkillBaseConfig(skillId) is not { } skill)
            return;

        m_textTitle.Text = skill.SkillName;
        m_textCurEffect.Text = skill.SkillDesc;
        UICommonCfg.SetSprite(m_imgIcon, skill.SkillIcon);
    }
}
