using ResDef;

namespace Q9Game;

/// <summary>Card of a skill that can be chosen after a level-up.</summary>
public interface ILvUpSkillItem
{
    /// <summary>Null while the card is empty.</summary>
    RandomSkillLibraryConfig? m_libraryConfig { get; }

    int m_index { get; }
}
