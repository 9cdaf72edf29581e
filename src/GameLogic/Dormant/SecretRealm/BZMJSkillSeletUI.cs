namespace Q9Game;

/// <summary>Window to select skills in the secret realm. It is still empty.</summary>
public sealed class BZMJSkillSeletUI : BZMJDialog;
