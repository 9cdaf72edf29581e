namespace BattleCore;

/// <summary>Where an escorted car is on its way.</summary>
public sealed class EscortCarRuntimeInfo
{
    public uint m_curTargetIndex;
    public FP m_startOppupyTime; // battle time at which the present stop began
    public EscortPointState m_state;
    public TSVector2 m_targetPosition;
}
