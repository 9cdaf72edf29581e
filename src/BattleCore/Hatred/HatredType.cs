namespace BattleCore;

public enum HatredType
{
    None,
    SelectTotalHatredVal,
}
