namespace Q9Game;

/// <summary>Selection of skills.</summary>
public sealed class BZMJSkillSeletUI : BZMJDialog;
