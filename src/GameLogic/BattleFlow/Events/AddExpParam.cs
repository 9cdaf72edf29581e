namespace Q9Game;

/// <summary>Change of the battle's experience bar.</summary>
/// <param name="Count">Number of levels gained.</param>
/// <param name="BeginVal">Experience within the old level.</param>
/// <param name="TargetVal">Experience within the new level.</param>
public sealed record AddExpParam(int OldLv, int Count, uint BeginVal, uint TargetVal);
