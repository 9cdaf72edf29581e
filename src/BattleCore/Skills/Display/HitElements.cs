namespace BattleCore;

/// <summary>Tells the caster's triggered skills of events without a hit.</summary>
public sealed partial class SkillElemRuleEvent : SkillElemData;

/// <summary>An area that hurts whoever is in it.</summary>
public sealed partial class SkillElemShootPoint : SkillElemData;

public sealed partial class SkillElemBullet : SkillElemData;

/// <summary>Lightning that jumps from enemy to enemy.</summary>
public sealed partial class SkillElemLightChain : SkillElemData;

/// <summary>A change that a sub-skill makes; it is never copied.</summary>
public abstract class SkillSubElemData : SkillBaseElemData;

/// <summary>A change to the bullets of the main skill.</summary>
public sealed class SkillSubElemBullet : SkillSubElemData;
