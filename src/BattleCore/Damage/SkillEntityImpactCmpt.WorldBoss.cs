namespace BattleCore;

/// <summary>Applies the damage that other players dealt to a shared world boss, as the server reports it.</summary>
public sealed partial class SkillEntityImpactCmpt
{
    private void OnUpdateWorldBossHP(int svrBossHP, int svrBossHPCnt)
    {
        var boss = (MonsterEntity)OwnActor;
        if (boss.IsDied || (svrBossHP >= boss.m_BossLastUpdateHP && svrBossHPCnt >= boss.m_BossLastUpdateHPCnt))
            return;

        var loss = boss.m_BossLastUpdateHP - svrBossHP;
        var lostBars = boss.m_BossLastUpdateHPCnt - svrBossHPCnt;
        boss.m_BossLastUpdateHP = svrBossHP;
        boss.m_BossLastUpdateHPCnt = svrBossHPCnt;
        LoseSharedHp(boss, loss, lostBars);
        Context.logic?.SendVisualEvent(EntityVisualEvent.LEVEL_WORLD_BOSS_SYNC_HP, new List<int> { (int)boss.ActorID, loss });
    }

    /// <summary>Subtracts the other players' damage from the remaining HP, across all bars.</summary>
    private static void LoseSharedHp(MonsterEntity boss, int loss, int lostBars)
    {
        var data = boss.ActorData;
        long barHp = data.AttrData.MaxHP;
        var left = ((data.HpCount - 1L - lostBars) * barHp) + data.HP - loss;
        if (left > 0)
        {
            data.SetHp((int)(((left - 1) % barHp) + 1), (int)((left - 1) / barHp) + 1);
            return;
        }

        data.SetHp(0, 0);
        ActorEntityEventHelper.SendStateEvent(boss, ActorStateEvent.Actor_Die);
    }
}
