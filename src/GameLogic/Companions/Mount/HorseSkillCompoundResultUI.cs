namespace Q9Game;

/// <summary>Result of combining skill books for mounts: the new one, and whether it is a better one.</summary>
public sealed class HorseSkillCompoundResultUI : UIWindow
{
    private ZorText m_textTitle, m_textSkillName;
    [Child] private RewardItemNew m_icon;
    [Child] private AttrChangeList m_attrs;

    public void InitUI(bool isSuccess, uint itemID)
    {
        m_textTitle.Text = G.R(isSuccess ? TextDefine.ID_LABEL_HORSE_SKILL_COMPOUND_SUCCESS : TextDefine.ID_LABEL_PET_COMPOUND_FAIL);
        m_icon.InitItem(itemID, 1);
        if (HorseCfgMgr.Instance.GetHorseSkillConfig(HorseCfgMgr.Instance.GetSkillIDByBook(itemID)) is not { } skill)
            return;

        m_textSkillName.Text = UICommonCfg.GetColorDesc($"{skill.SkillName} · {UICommonCfg.GetEquipQualityName(skill.Quality)}", skill.Quality);
        m_attrs.ShowAttrs(skill.AttrList, hasPlus: true);
    }
}
