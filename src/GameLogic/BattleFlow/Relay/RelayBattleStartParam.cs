using BattleCore;

namespace Q9Game;

/// <summary>The relay connection, for a battle's steps and input.</summary>
public sealed record RelayBattleStartParam(BattleClient m_client, RelayFrameDataSet m_relaySource, bool m_slowMode);
