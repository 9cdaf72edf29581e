namespace BattleCore;

/// <summary>Parameter of <see cref="EntityVisualEvent.ACTOR_SKILL_PLAY"/>.</summary>
public sealed record EntityVisualSkillPlayParam(
    uint m_skillGID, uint m_skillId, int m_skillDispId, SkillDispData m_dispData, SkillPlayData m_entityPlayData);

/// <summary>Parameter of <see cref="EntityVisualEvent.ACTOR_SKILL_DESTROY"/>.</summary>
public sealed record EntityVisualSkillDestroyParam(uint m_skillGID, uint m_skillId);

/// <summary>Parameter of <see cref="EntityVisualEvent.ACTOR_SKILL_CREATE_REPEAT_MGR"/>.</summary>
public sealed record EntityVisualSkillCreateRepeatMgrParam(SkillRepeatVisualInterface visualInter);
