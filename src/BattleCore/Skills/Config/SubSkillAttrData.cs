using ZorGame;

namespace BattleCore;

/// <summary>The values of a sub-skill by its number of stacks.</summary>
public sealed class SubSkillAttrData
{
    private readonly List<SubSkillAttrConfig> m_listAttr = [];

    /// <summary>Adds a row. Rows must be added in ascending order of stacks.</summary>
    public void AddAttrItem(SubSkillAttrConfig attr)
    {
        // The message says "repeated SubSkillId[{0}], number of stacks[{1}]", but the row can also be out of order.
        if (m_listAttr.Count > 0 && attr.StackNum <= m_listAttr[^1].StackNum)
            BLogger.EditorFatal("invalid sub skill attr config, 重复SubSkillId[{0}] 叠加次数[{1}]", attr.SkillID, attr.StackNum);
        else
            m_listAttr.Add(attr);
    }

    public SubSkillAttrConfig? FindMatchAttr(int stackNum) =>
        m_listAttr.FindLast(attr => attr.StackNum <= stackNum) ?? m_listAttr.FirstOrDefault();
}
