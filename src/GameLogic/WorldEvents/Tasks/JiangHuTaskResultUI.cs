namespace Q9Game;

/// <summary>Result of a battle that belongs to a task.</summary>
public sealed class JiangHuTaskResultUI : JiangHuResultWindow;
