namespace Q9Game;

/// <summary>Change of the battle's experience bar.</summary>
/// <param name="Count">Number of levels gained.</param>
public sealed record AddExpParam(int OldLv, int Count, uint BeginVal, uint TargetVal);
