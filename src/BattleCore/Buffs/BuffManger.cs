namespace BattleCore;

/// <summary>The buffs on an actor. None can be added yet, so nothing is forbidden and nothing helps.</summary>
public sealed class BuffManger : ActorEntityCmpt
{
    public bool m_walkOnBox { get; private set; }

    public bool m_walkOnWater { get; private set; }

    public bool m_colliderVisible { get; private set; }

    public override void Awake() => m_colliderVisible = !OwnActor.ConfigData.m_defaultNoCollider;

    /// <summary>False when the buff is unknown or refused.</summary>
    public bool AddBuff(int buffId, ActorEntity? caster, bool fromRandomSkill = false, int stackNum = 0) => false;

    public void RmvBuff(int buffID)
    {
    }

    public bool IsBuffStateSet(BuffStateID state) => false;

    public bool CanBePushMoved() => !OwnActor.ConfigData.m_noPushMoved;

    /// <summary>Lets a wind area change where the actor goes, and how fast.</summary>
    public void CheckWindBuffEffect(ref TSVector dir, ref FP speed)
    {
    }

    /// <summary>The actor has moved, which matters to buffs of a place.</summary>
    public void OnPosChanged()
    {
    }
}
