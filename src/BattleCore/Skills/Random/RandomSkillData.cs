namespace BattleCore;

/// <summary>A library skill that an actor has learned.</summary>
public sealed class RandomSkillData(uint randomSkillId)
{
    public uint m_randomSkillId { get; } = randomSkillId;

    /// <summary>Always 0 for supplies, which can be learned repeatedly.</summary>
    public int m_level { get; private set; }

    public RandomSkillClasifyType m_clasifyType { get; private set; }

    public bool m_isMaxLv { get; private set; }

    /// <summary>Id of the skill that it casts; 0: none.</summary>
    public int m_skillID { get; set; }

    /// <summary>Id of its buff; 0: none.</summary>
    public int m_buffID { get; set; }

    public void Update(RandomSkillLibraryConfig config)
    {
        m_clasifyType = (RandomSkillClasifyType)config.ClasifyType;
        var isSupply = m_clasifyType == RandomSkillClasifyType.RandomSkillFuncSupplyType;
        m_isMaxLv = !isSupply && config.IsMaxLevel == 1;
        m_level = isSupply ? 0 : config.Level;
    }
}
