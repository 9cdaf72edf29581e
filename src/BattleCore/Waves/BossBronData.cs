namespace BattleCore;

/// <summary>A boss that will be created in the next frame.</summary>
public sealed record BossBronData(ActorEntityCreateData m_data, TSVector m_pos, ActorEntity m_targer);
