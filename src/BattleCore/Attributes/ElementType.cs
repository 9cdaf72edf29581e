/*
 * Numbers the elements from 0, so Count equals their number.
 */
namespace BattleCore;

public enum ElementType : byte
{
    ELE_METAL,
    ELE_WOOD,
    ELE_WATER,
    ELE_FIRE,
    Count,
}
