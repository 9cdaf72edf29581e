namespace Q9Game;

/// <summary>Lists the scores of all strikes since the login, the newest first.</summary>
public sealed class DaLiJiangHuScoreInfoUI : RuleUI;
