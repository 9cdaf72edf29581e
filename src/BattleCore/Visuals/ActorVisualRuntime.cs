/*
 * Stores each value and then sends a visual event through the actor. The event carries no value,
 * so the field must be set first for a listener to read the new one.
 */
namespace BattleCore;

/// <summary>An actor's animation values for the view. The simulation doesn't read them.</summary>
public sealed class ActorVisualRuntime(ActorEntity actor)
{
    private float m_skillAnimScale = 1;
    private float m_walkAnimScale = 1;
    private int m_skillAnimIndex;

    public float SkillAnimScale
    {
        get => m_skillAnimScale;
        set
        {
            m_skillAnimScale = value;
            actor.SendVisualEvent(EntityVisualEvent.ACTOR_SKILL_ANIM_SCALE_CHANGE);
        }
    }

    public int SkillAnimIndex
    {
        get => m_skillAnimIndex;
        set
        {
            // The event is sent even if the value is unchanged, as when ActorSkillState sets 0 on
            // leaving.
            m_skillAnimIndex = value;
            actor.SendVisualEvent(EntityVisualEvent.ACTOR_SKILL_ANIM_ID_CHANGE);
        }
    }

    public float WalkAnimScale
    {
        get => m_walkAnimScale;
        set
        {
            m_walkAnimScale = value;
            actor.SendVisualEvent(EntityVisualEvent.ACTOR_WALK_ANIM_SCALE_CHANGE);
        }
    }
}
