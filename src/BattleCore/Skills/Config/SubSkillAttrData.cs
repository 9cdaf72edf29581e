using ZorGame;

namespace BattleCore;

/// <summary>What a sub-skill's numbers are, the more often it was picked.</summary>
public sealed class SubSkillAttrData
{
    private readonly List<SubSkillAttrConfig> m_listAttr = [];

    /// <summary>The rows must come with rising stacks.</summary>
    public void AddAttrItem(SubSkillAttrConfig attr)
    {
        if (m_listAttr.Count > 0 && attr.StackNum <= m_listAttr[^1].StackNum)
            BLogger.EditorFatal("invalid sub skill attr config, 重复SubSkillId[{0}] 叠加次数[{1}]", attr.SkillID, attr.StackNum);
        else
            m_listAttr.Add(attr);
    }

    public SubSkillAttrConfig? FindMatchAttr(int stackNum) =>
        m_listAttr.FindLast(attr => attr.StackNum <= stackNum) ?? m_listAttr.FirstOrDefault();
}
