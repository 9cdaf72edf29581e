namespace BattleCore;

/// <summary>Adds another buff to the owner after a number of kills, up to that buff's highest level, and removes a third one.</summary>
public sealed class BuffFuncKillEnemyAddBuff : BuffBaseFunc
{
    private uint m_killEnemyNum;
    private int m_addBuffId;
    private int m_needRmvBuffId;
    private uint m_curKillNum;

    protected override void OnCreate()
    {
        m_killEnemyNum = m_config.FuncParam[0];
        m_addBuffId = (int)m_config.FuncParam[1];
        m_needRmvBuffId = (int)m_config.FuncParam[2];
        AddEventListener<ActorEntity>(ActorEntityEventType.KillEntity, OnKill);
    }

    private void OnKill(ActorEntity killed)
    {
        if (killed.ActorType != ActorEntityType.eMonster || m_owner.IsDied || ++m_curKillNum < m_killEnemyNum)
            return;

        m_curKillNum = 0;
        if (BuffMgr.GetBuffStackNum(m_addBuffId) < (BuffConfigMgr.Instance.GetBuffConfig(m_addBuffId)?.listAttrConfig.Count ?? 1))
            BuffMgr.AddBuff(m_addBuffId, null);

        BuffMgr.MarkBuffToRemove(m_needRmvBuffId);
    }
}
