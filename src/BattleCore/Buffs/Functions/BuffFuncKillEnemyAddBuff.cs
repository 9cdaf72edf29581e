namespace BattleCore;

/// <summary>Gives its owner another buff for every so many monsters that he kills, up to that buff's highest level.</summary>
public sealed class BuffFuncKillEnemyAddBuff : BuffBaseFunc
{
    private uint m_curKillNum;

    protected override void OnCreate() => AddEventListener<ActorEntity>(ActorEntityEventType.KillEntity, OnKill);

    private void OnKill(ActorEntity killed)
    {
        if (killed.ActorType != ActorEntityType.eMonster || m_owner.IsDied || ++m_curKillNum < m_config.FuncParam[0])
            return;
        m_curKillNum = 0;
        int addBuffId = (int)m_config.FuncParam[1];
        if (BuffMgr.GetBuffStackNum(addBuffId) < (BuffConfigMgr.Instance.GetBuffConfig(addBuffId)?.listAttrConfig.Count ?? 1))
            BuffMgr.AddBuff(addBuffId, null);
        BuffMgr.MarkBuffToRemove((int)m_config.FuncParam[2]);
    }
}
