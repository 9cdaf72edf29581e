namespace BattleCore;

/// <summary>How a modifier counts. Both percentages add a share of the value; the second kind comes after the first.</summary>
public enum ActorAttrAddType
{
    INVAL_VAL,
    ABSOLUTE_VAL,
    SUM_PERCENT_VAL,
    MUL_PERCENT_VAL,
}
