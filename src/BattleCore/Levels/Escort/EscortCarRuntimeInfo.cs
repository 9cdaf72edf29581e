namespace BattleCore;

/// <summary>Current position of an escorted car on its route.</summary>
public sealed class EscortCarRuntimeInfo
{
    public uint m_curTargetIndex;
    public FP m_startOppupyTime; // battle time at which the current stop began
    public EscortPointState m_state;
    public TSVector2 m_targetPosition;
}
