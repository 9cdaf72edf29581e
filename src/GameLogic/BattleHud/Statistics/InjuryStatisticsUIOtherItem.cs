using Engine;

namespace Q9Game;

/// <summary>The damage of an ultimate skill.</summary>
public sealed class InjuryStatisticsUIOtherItem : UIEventItem<InjuryStatisticsUIOtherItem>
{
    private Image m_imgJueJiIcon;
    private ZorText m_textName, m_textValue;

    public void InitJueJi(uint skillID, ulong damage)
    {
        if (SkillConfigMgr.Instance.GetSkillBaseConfig(skillID) is not { } skill) return;
        UICommonCfg.SetSprite(m_imgJueJiIcon, skill.SkillIcon);
        m_textName.Text = skill.SkillName;
        m_textValue.Text = G.R(TextDefine.LabelId21180068, damage);
    }
}
