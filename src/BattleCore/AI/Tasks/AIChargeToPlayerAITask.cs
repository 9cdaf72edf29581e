namespace BattleCore;

/// <summary>Runs past the target, in the direction from the centre of the wave's spawn area to the target. The task never ends.</summary>
public sealed class AIChargeToPlayerAITask : AIBaseTask
{
    private const int ChargeDistance = 100;

    protected override void OnEnter()
    {
        if (!ActorEntityHelper.Exists(m_owner.Target))
            return;
        TSVector dir = m_owner.Target.Position - (m_owner.CreateData.m_monsterParam?.m_bronCentrPos ?? TSVector.zero);
        dir.Normalize();
        ActorEntityEventHelper.SendCtrlMoveToPos(m_owner, m_owner.Position + ChargeDistance * dir, FP.Zero);
    }
}
