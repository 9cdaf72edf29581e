namespace Q9Game;

/// <summary>How far the experience of the level's bar moves.</summary>
/// <param name="Count">Levels gained on the way.</param>
public sealed record AddExpParam(int OldLv, int Count, uint BeginVal, uint TargetVal);
