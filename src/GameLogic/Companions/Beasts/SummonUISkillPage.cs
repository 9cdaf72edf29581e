/*
 * Lists the selected summon's skills, one row for each of its level 1 skill rows. A locked skill
 * shows that first level and the summon level that unlocks it; an unlocked one shows its present
 * level and a button that opens the upgrade dialog.
 */
using Engine;

namespace Q9Game;

/// <summary>Page with the skills of a summon. Its level unlocks them.</summary>
public sealed class SummonUISkillPage : SummonUIPageBase
{
    private readonly List<CompanionRow> m_rows = [];
    private Transform m_tfRows;

    protected override void ShowSummon(SummonInfo summon)
    {
        var firsts = SummonCfgMgr.Instance.GetSummonSkillConfig(summon.ID, 1);
        AdjustIconNum(m_rows, firsts.Count, m_tfRows);
        foreach (var (row, first) in m_rows.Zip(firsts))
        {
            var type = first.SkillType;
            var isLocked = summon.GetSkillEntryLevel(first.SkillType) == 0;
            var skill = isLocked ? first : summon.GetSkill(type) ?? first;
            // The summon's own icon stands in if the skill has no base config.
            var icon = SkillConfigMgr.Instance.GetSkillBaseConfig(skill.SummonSkillID)?.SkillIcon ?? summon.Config.Icon;
            row.Init(icon, (int)summon.Config.SummonQuality, $"{skill.SkillName} (Lv.{skill.SkillLv})", skill.SkillDesc, isLocked);
            // An unlocked skill has no price only when no higher level exists, hence the caption
            // for the maximum.
            var caption = summon.GetSkillPrice(type) is null ? TextDefine.ID_LABEL_EQUIP_MAX_UPSTAR : TextDefine.ID_BTN_LEVEL_UP;
            if (isLocked)
                row.SetNote(G.R(TextDefine.ID_LABEL_SUMMON__LEVEL_UNLOCK, first.UnlockiLv));
            else
                row.SetMain(caption, () => GameEvent.Get<ISummonUI>().ShowSummonSkillUpLvUI(summon.ID, type), summon.CanRaiseSkill(type));
        }
    }
}
