namespace Q9Game;

/// <summary>What each strike has scored, the newest first.</summary>
public sealed class DaLiJiangHuScoreInfoUI : RuleUI;
