namespace Q9Game;

/// <summary>The stack of a window. Top windows cover normal ones, which cover low ones; the numbers say nothing about that.</summary>
public enum UIWindowType
{
    WindowNormal = 0,
    WindowTop = 1,
    WindowModel = 2, // treated like a normal window
    WindowLow = 3,
}
