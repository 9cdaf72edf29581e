namespace BattleCore;

/// <summary>The server knows what other players did to a boss that all share.</summary>
public sealed partial class SkillEntityImpactCmpt
{
    private void OnUpdateWorldBossHP(int svrBossHP, int svrBossHPCnt)
    {
        var boss = (MonsterEntity)OwnActor;
        if (boss.IsDied || (svrBossHP >= boss.m_BossLastUpdateHP && svrBossHPCnt >= boss.m_BossLastUpdateHPCnt))
            return;
        int loss = boss.m_BossLastUpdateHP - svrBossHP;
        int count = boss.ActorData.HpCount + svrBossHPCnt - boss.m_BossLastUpdateHPCnt;
        boss.m_BossLastUpdateHP = svrBossHP;
        boss.m_BossLastUpdateHPCnt = svrBossHPCnt;
        LoseSharedHp(boss, loss, count);
        Context.logic?.SendVisualEvent(EntityVisualEvent.LEVEL_WORLD_BOSS_SYNC_HP, new List<int> { (int)boss.ActorID, loss });
    }

    private void LoseSharedHp(MonsterEntity boss, int loss, int count)
    {
        ActorData data = boss.ActorData;
        if (data.HP - loss >= 1)
        {
            data.HP -= loss;
            data.HpCount = count;
        }
        else if (count <= 0 || (data.HP >= 1 && data.HpCount < 2))
        {
            data.HP = 0;
            data.HpCount = 0;
            ActorEntityEventHelper.SendStateEvent(boss, ActorStateEvent.Actor_Die);
        }
        else if (data.HP >= 1)
        {
            data.HpCount--;
            data.HP = boss.Cfg.Hp + data.HP - loss;
        }
    }
}
