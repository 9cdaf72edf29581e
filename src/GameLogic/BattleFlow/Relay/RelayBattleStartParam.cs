using BattleCore;

namespace Q9Game;

/// <summary>The connected relay, as a battle's step and input need it.</summary>
public sealed record RelayBattleStartParam(BattleClient m_client, RelayFrameDataSet m_relaySource, bool m_slowMode);
