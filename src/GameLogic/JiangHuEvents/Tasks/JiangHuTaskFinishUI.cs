namespace Q9Game;

/// <summary>A task that is done, and waits for its reward to be drawn.</summary>
public sealed class JiangHuTaskFinishUI : JiangHuTaskSheet;
