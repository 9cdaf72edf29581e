/*
 * Fills one result card from a skill's library row for the given level, choosing the background by
 * the kind of skill.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Card of a skill from a box.</summary>
public sealed class ItemtemRandomChestSkill : UIWindowWidget
{
    private const string c_attackBg = "zd_board_jnbx_skill_02", c_defendBg = "zd_board_jnbx_skill_01", c_super = "zd_board_jnbx_skill_03";

    private Image m_imgBg, m_imgSkillIcon;
    private ZorText m_textSkillName, m_textSkillDes;
    private SceneObject m_goRedStar;
    [Child("m_tfStarRoot")] private SkillStars m_stars;

    public void Init(int skillId, int skilllv)
    {
        var config = SkillConfigMgr.Instance.GetRandomSkillLibraryConfigById((uint)skillId, skilllv);
        // A card without a library row hides itself. Showing is set on each call, so a card hidden
        // earlier reappears when it gets a valid skill.
        Show(config is not null);
        if (config is null)
            return;

        m_stars.Init(config);
        m_goRedStar.SetActive(config.IsSuperWeapon == 1);
        // Super weapons are matched first, so one that is also an attack gets c_super and not
        // c_attackBg.
        UICommonCfg.SetSprite(m_imgBg, config switch
        {
            { IsSuperWeapon: 1 } => c_super,
            { ClasifyType: (int)RandomSkillClasifyType.RandomSkillFuncATKType } => c_attackBg,
            _ => c_defendBg,
        });
        BattleUIHelper.SetSkillItemInfo(config, m_imgSkillIcon, m_textSkillName, m_textSkillDes, showRichText: true);
    }
}
