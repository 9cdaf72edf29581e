/*
 * Numbers the window stacks from 0 up, so StackMax, at 3, equals the count of stacks before it.
 */
namespace Q9Game;

public enum WindowStackIndex
{
    StackLow = 0,
    StackNormal = 1,
    StackTop = 2,
    StackMax = 3,
}
