namespace Q9Game;

/// <summary>Window of a completed task, from which its reward is collected.</summary>
public sealed class JiangHuTaskFinishUI : JiangHuTaskSheet;
