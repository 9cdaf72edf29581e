namespace Q9Game;

/// <summary>The choice of skills.</summary>
public sealed class BZMJSkillSeletUI : BZMJDialog;
