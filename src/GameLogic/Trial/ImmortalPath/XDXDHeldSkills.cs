/*
 * Fills two rows of skill tiles from what the hero has learned. Refresh runs ShowSlots for the
 * attacks and then for the defences, and each run resizes that row's tile list and redraws every
 * tile in it. FramesAttacks is read only during that drawing, so it must be set before Refresh.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>The hero's attack skills in their slots, and his defence skills.</summary>
public sealed class XDXDHeldSkills : UIWindowWidget
{
    private const string c_attackSlot = "xdxd_zd";

    private readonly List<SkillTile> m_attacks = [], m_defences = [];
    private Transform m_tfAttacks, m_tfDefences;
    private SceneObject m_itemSlot, m_goNoDefences;

    /// <summary>Whether the frames of attacks show their quality, as those of defences do.</summary>
    public bool FramesAttacks { get; set; }

    public void Refresh()
    {
        ShowSlots(m_attacks, m_tfAttacks, RandomSkillClasifyType.RandomSkillFuncATKType);
        ShowSlots(m_defences, m_tfDefences, RandomSkillClasifyType.RandomSkillFuncDefType);
        // Must follow ShowSlots, which makes the length of m_defences match the skills held.
        m_goNoDefences.SetActive(m_defences.Count == 0);
    }

    private void ShowSlots(List<SkillTile> slots, Transform root, RandomSkillClasifyType type)
    {
        var held = BattleUIHelper.GetLearnedSkills(type).Distinct().Select(BattleUIHelper.GetOwnSkill).ToList();
        var isAttack = type == RandomSkillClasifyType.RandomSkillFuncATKType;
        // Attacks show their free slots too: 2 skills and 4 slots give 4 tiles, the last two
        // without a skill. Defences get no empty tiles.
        AdjustIconNum(slots, isAttack ? Math.Max(held.Count, BattleUIHelper.GetSlotCount(type)) : held.Count, root, m_itemSlot);
        foreach (var (i, slot) in slots.Index())
        {
            var skill = held.ElementAtOrDefault(i);
            slot.ShowSkill(skill);
            slot.SetFrame(skill is null || (isAttack && !FramesAttacks) ? c_attackSlot : UICommonCfg.GetXianDaoQualityBgSlot(GetQuality(skill)));
        }
    }

    /// <summary>
    /// Quality belongs to the shop's row for this skill and level; without such a row it counts as
    /// 1.
    /// </summary>
    private static int GetQuality(RandomSkillLibraryConfig skill) =>
        (int)(XianDaoConfigMgr.Instance.GetXianDaoSkillGoodsConfigs(skill.ID, skill.Level)?.Quality ?? 1);
}
