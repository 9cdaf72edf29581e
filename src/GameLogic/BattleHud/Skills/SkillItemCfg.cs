namespace Q9Game;

/// <summary>A random skill on a card.</summary>
/// <param name="m_skillID">Id in the skill library.</param>
/// <param name="m_index">Slot of the card.</param>
public sealed record SkillItemCfg(int m_skillID, int m_skillLv, int m_index);
