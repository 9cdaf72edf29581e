namespace Q9Game;

/// <summary>A random skill on a card.</summary>
/// <param name="m_skillID">Its place in the library.</param>
/// <param name="m_index">The slot that the card lies in.</param>
public sealed record SkillItemCfg(int m_skillID, int m_skillLv, int m_index);
