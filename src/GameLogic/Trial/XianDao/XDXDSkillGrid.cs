using Engine;
using ResDef;

namespace Q9Game;

/// <summary>A skill that the hero has bought on this run, or a slot for one. A touch tells about it.</summary>
public sealed class XDXDSkillGrid : UIEventItem<XDXDSkillGrid>
{
    private Image m_imgQuality, m_imgIcon;
    private ZorText m_textLvCnt;
    private SceneObject m_goRedStar;

    /// <param name="skill">None: an empty slot.</param>
    public void Init(RandomSkillLibraryConfig? skill)
    {
        var quality = skill is null ? 0 : XianDaoConfigMgr.Instance.GetXianDaoSkillGoodsConfigs(skill.ID, skill.Level)?.Quality ?? 1;
        UICommonCfg.SetSprite(m_imgQuality, UICommonCfg.GetXianDaoQualityBgSlot((int)quality));
        m_imgIcon.SceneObject.SetActive(skill is not null);
        BattleUIHelper.SetSkillItemInfo(skill, m_imgIcon);
        m_goRedStar.SetActive(skill?.IsSuperWeapon == 1);
        m_textLvCnt.Text = skill is null or { IsSuperWeapon: 1 } ? "" : G.R(TextDefine.LabelId21180479, skill.Level);
        BindClickEvent(skill is null ? null : _ => ItemSkill.ShowDetails(skill));
    }
}
