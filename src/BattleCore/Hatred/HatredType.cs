namespace BattleCore;

/// <summary>How a monster chooses whom it hates most.</summary>
public enum HatredType
{
    None,
    SelectTotalHatredVal,
}
