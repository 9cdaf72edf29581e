namespace Q9Game;

/// <summary>The stacks of windows, the lowest first.</summary>
public enum WindowStackIndex
{
    StackLow = 0,
    StackNormal = 1,
    StackTop = 2,
    StackMax = 3,
}
