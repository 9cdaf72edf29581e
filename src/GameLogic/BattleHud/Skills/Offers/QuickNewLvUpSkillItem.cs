using Engine;

namespace Q9Game;

/// <summary>Small card of an offered skill, for choosing while the battle goes on.</summary>
public sealed class QuickNewLvUpSkillItem : SkillOfferCard<QuickNewLvUpSkillItem>
{
    private Image m_imgComposeSkill;

    protected override string AttackBg => "zd_board_zd_jn_skill_02";

    protected override string DefendBg => "zd_board_zd_jn_skill_01";

    protected override string SuperBg => "zd_board_zd_jn_skill_03";

    protected override void ShowPartner(RandomSkillDisplay? partner)
    {
        m_imgComposeSkill.SceneObject.SetActive(partner is not null);
        if (partner is not null)
            UICommonCfg.SetSprite(m_imgComposeSkill, partner.Icon);
    }
}
