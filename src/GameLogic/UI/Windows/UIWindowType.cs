namespace Q9Game;

/// <summary>Where a window lies: a higher kind covers all lower ones.</summary>
public enum UIWindowType
{
    WindowNormal = 0,
    WindowTop = 1,
    WindowModel = 2,
    WindowLow = 3,
}
