/*
 * Draws two rows of skill tiles, one for attack and one for defence, from what the hero has
 * learned in the current battle. Refresh rebuilds both through Fill, which reuses the tile lists
 * kept in the fields, so it has to be called again after the skills change. SlotsFor takes the
 * capacity from the current level and gives 0 without one.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>The slots for attack and defence skills, with what the hero has in them.</summary>
public sealed class XDXDHeldSkills : UIWindowWidget
{
    private const string c_attackSlot = "xdxd_zd", c_defenceSlot = "xdxd_bd01";

    private readonly List<SkillTile> m_attacks = [], m_defences = [];
    private Transform m_tfAttacks, m_tfDefences;
    private SceneObject m_itemSlot;

    /// <summary>How many skills of a kind the level lets a hero have.</summary>
    public static int SlotsFor(RandomSkillClasifyType type) => (BattleSys.Instance.m_curLevelCfg, type) switch
    {
        ({ } level, RandomSkillClasifyType.RandomSkillFuncATKType) => (int)level.LearnAtkRandomSkillCount,
        ({ } level, RandomSkillClasifyType.RandomSkillFuncDefType) => (int)level.LearnDefRandomSkillCount,
        _ => 0,
    };

    public void Refresh()
    {
        Fill(m_attacks, m_tfAttacks, RandomSkillClasifyType.RandomSkillFuncATKType);
        Fill(m_defences, m_tfDefences, RandomSkillClasifyType.RandomSkillFuncDefType);
    }

    private void Fill(List<SkillTile> slots, Transform root, RandomSkillClasifyType type)
    {
        // A skill that is listed more than once takes a single tile.
        var held = BattleUIHelper.GetLearnedSkills(type).Distinct().Select(BattleUIHelper.GetOwnSkill).ToList();
        // Neither number may cut the other: 3 skills with 5 slots give 5 tiles, the last two
        // empty, while 6 skills with 5 slots give 6.
        AdjustIconNum(slots, Math.Max(held.Count, SlotsFor(type)), root, m_itemSlot);
        for (var i = 0; i < slots.Count; i++) ShowSkill(slots[i], held.ElementAtOrDefault(i), type);
    }

    private static void ShowSkill(SkillTile slot, RandomSkillLibraryConfig? skill, RandomSkillClasifyType type)
    {
        slot.ShowSkill(skill);
        if (skill is null) slot.SetFrame(type == RandomSkillClasifyType.RandomSkillFuncATKType ? c_attackSlot : c_defenceSlot);
        else slot.SetFrame(UICommonCfg.GetXianDaoQualityBgSlot(QualityOf(skill)));
    }

    /// <summary>
    /// A skill that has no goods entry at its level counts as quality 1.
    /// </summary>
    private static int QualityOf(RandomSkillLibraryConfig skill) =>
        (int)(XianDaoConfigMgr.Instance.GetXianDaoSkillGoodsConfigs(skill.ID, skill.Level)?.Quality ?? 1);
}
