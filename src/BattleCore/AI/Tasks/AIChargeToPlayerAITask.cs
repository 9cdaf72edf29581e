namespace BattleCore;

/// <summary>Runs past the target, in the direction from the centre of the wave's spawn area to the target. The task never ends.</summary>
public sealed class AIChargeToPlayerAITask : AIBaseTask
{
    private const int c_chargeDistance = 100;

    protected override void OnEnter()
    {
        if (!ActorEntityHelper.Exists(m_owner.Target))
            return;

        var dir = m_owner.Target.Position - (m_owner.CreateData.m_monsterParam?.m_bronCentrPos ?? TSVector.zero);
        dir.Normalize();
        ActorEntityEventHelper.SendCtrlMoveToPos(m_owner, m_owner.Position + c_chargeDistance * dir, FP.Zero);
    }
}
