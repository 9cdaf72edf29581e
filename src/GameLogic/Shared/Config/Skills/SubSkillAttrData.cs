using ResDef;

namespace Q9Game;

/// <summary>Attributes of a sub-skill by its number of stacks.</summary>
public sealed class SubSkillAttrData
{
    /// <summary>Ascending by number of stacks.</summary>
    public readonly List<SubSkillAttrConfig> m_listAttr = [];

    public void AddAttrItem(SubSkillAttrConfig row)
    {
        if (m_listAttr.Count > 0 && m_listAttr[^1].StackNum >= row.StackNum)
        {
            DLogger.EditorFatal("invalid sub skill attr config, 重复SubSkillId[{0}] 叠加次数[{1}]", row.SkillID, row.StackNum);
            return;
        }

        m_listAttr.Add(row);
    }
}
