using Engine;
using ResDef;

namespace Q9Game;

/// <summary>The slots for attack and defence skills, with what the hero has in them.</summary>
public sealed class XDXDHeldSkills : UIWindowWidget
{
    private readonly List<XDXDSkillGrid> m_attacks = [], m_defences = [];
    private Transform m_tfAttacks, m_tfDefences;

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

    private void Fill(List<XDXDSkillGrid> slots, Transform root, RandomSkillClasifyType type)
    {
        var held = BattleUIHelper.GetLearnedSkills(type).Distinct().Select(BattleUIHelper.GetOwnSkill).ToList();
        AdjustIconNum(slots, Math.Max(held.Count, SlotsFor(type)), root);
        for (var i = 0; i < slots.Count; i++) slots[i].Init(held.ElementAtOrDefault(i));
    }
}
