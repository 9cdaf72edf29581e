using ResDef;

namespace Q9Game;

/// <summary>A skill that the player can choose at a new level.</summary>
public interface ILvUpSkillItem
{
    /// <summary>None while it shows nothing.</summary>
    RandomSkillLibraryConfig? m_libraryConfig { get; }

    int m_index { get; }
}
