namespace BattleCore;

/// <summary>Keeps a pet near its owner and lets it walk about there. Parameters: maximum distance, stop distance, seconds between two walks.</summary>
public sealed class AIPetFollowTask : AIMoveBaseTask
{
    private const int c_attempts = 4;

    private bool m_IsAutoRun; // the pet walks about near its owner
    private FP m_RunTime; // seconds for which it has stood since its last walk

    protected override void OnUpdate()
    {
        if (m_owner is not PetEntity)
            return;

        if (m_owner.GetOwnerEntity() is not { IsDestroyed: false } petOwner)
        {
            End();
            return;
        }

        // The update continues: a pet that is too far away is still sent back.
        if (m_owner.CurrState == ActorStateID.Move)
            End();

        if (m_owner.CurrState == ActorStateID.Idle && m_IsAutoRun)
            m_RunTime += Context.deltaTime;

        if (TSVector.DistanceSquare(m_owner.Position, petOwner.Position) > Param(0) * Param(0))
        {
            m_IsAutoRun = false;
            m_RunTime = FP.Zero;
            MoveTo(petOwner.Position, Param(1));
            return;
        }

        if (!m_IsAutoRun)
            ActorEntityEventHelper.SendStateEvent(m_owner, ActorStateEvent.Actor_StopMove);

        WanderAroundOwner(petOwner);
    }

    private void WanderAroundOwner(ActorEntity petOwner)
    {
        if (m_IsAutoRun && m_RunTime < Param(2))
            return;

        m_RunTime = FP.Zero;
        m_IsAutoRun = true;
        var config = m_owner.ConfigData;
        var farthest = Param(0);
        var nearest = 2 * Param(1);
        var isFound = AIHelper.GetRandomMovePos(
            Context, m_owner.MoveCmpt!.Agent, nearest, farthest, petOwner.Position, config.RuntimeWalkRadius,
            out var pos, Param(1), c_attempts, checkMapBorder: false);
        if (isFound)
            MoveTo(pos, config.RuntimeCapusRadius + FP.EN1);
    }
}
