namespace BattleCore;

/// <summary>Parameter of the event that notifies the level's view of the battle's end.</summary>
public sealed class BattleEndReasonParam
{
    public BattleEndReason m_endReason;
}
