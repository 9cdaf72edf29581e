namespace BattleCore;

/// <summary>How a modifier is applied. Both percentages add a fraction of the value; the second kind is applied after the first.</summary>
public enum ActorAttrAddType
{
    INVAL_VAL,
    ABSOLUTE_VAL,
    SUM_PERCENT_VAL,
    MUL_PERCENT_VAL,
}
