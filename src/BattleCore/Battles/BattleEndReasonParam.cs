namespace BattleCore;

/// <summary>Goes with the event that tells the level's view of the end.</summary>
public sealed class BattleEndReasonParam
{
    public BattleEndReason m_endReason;
}
