namespace Q9Game;

/// <summary>Window for the scores of all strikes since the login. <see cref="DaLiJiangHuUI"/> writes the text.</summary>
public sealed class DaLiJiangHuScoreInfoUI : RuleUI;
