namespace BattleCore;

/// <summary>A skill that a displayed hero should cast.</summary>
public sealed class CommandSkill
{
    public uint m_uiCmdSkillId; // 0: none
    public FP m_fTriggerTime; // battle time of the request
    public FP m_fLastNavTime; // battle time of the last path search; nothing sets or reads it
    public ActorEntity? m_SkillTarget;
    public FP m_fCloseDistance; // distance from which the skill reaches its target; nothing reads it
}
