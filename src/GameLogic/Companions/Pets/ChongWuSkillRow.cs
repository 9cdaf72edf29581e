using ResDef;

namespace Q9Game;

/// <summary>Row with the skills of a pet. A click opens a skill's description.</summary>
public sealed class ChongWuSkillRow : UIWindowWidget
{
    private readonly List<CompanionCard> m_cards = [];

    /// <param name="showLocks">Whether locked skills are greyed out and name the quality that unlocks them.</param>
    public void ShowSkills(ChongWuInfo pet, bool showLocks)
    {
        this.ShowCards(m_cards, transform, pet.Skills, skill => GetCardContent(skill, showLocks && !pet.HasSkill(skill)), ShowSkillTips);

        static void ShowSkillTips(PetSkillUnlockConfig skill) => GameEvent.Get<IChongWuUI>().ShowChongWuSkillTipsUI(skill.SkillID);
    }

    private static string FormatUnlockQuality(int quality)
    {
        var name = G.R(TextDefine.ID_LABEL_PET_SKILL_QUALITY, UICommonCfg.GetEquipQualityName(quality));
        return $"<color=#{UICommonCfg.GetHasOutlineColorText(quality)}>{G.R(TextDefine.ID_LABEL_PET_SKILL_OPENS, name)}</color>";
    }

    private static CardContent GetCardContent(PetSkillUnlockConfig unlock, bool isLocked)
    {
        var skill = SkillConfigMgr.Instance.GetSkillBaseConfig(unlock.SkillID);
        var quality = (int)unlock.NeedQuality;
        return new(skill?.SkillIcon ?? "", quality, skill?.SkillName ?? "", Tag: isLocked ? FormatUnlockQuality(quality) : "", IsGray: isLocked);
    }
}
