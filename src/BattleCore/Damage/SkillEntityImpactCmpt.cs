namespace BattleCore;

/// <summary>Takes the hits on its actor: MP, HP bar by bar, death and who gets the credit.</summary>
public sealed class SkillEntityImpactCmpt : ActorEntityCmpt
{
    /// <summary>Everybody who has hurt the actor in this life.</summary>
    private readonly List<ActorEntity> assistList = [];

    /// <summary>The deadly hit has come; an appearing actor dies of it later.</summary>
    private bool m_isKilled;
    private ActorEntity? m_killer;

    public override void Awake()
    {
        AddEventListener<ActorEntity?, DamageInfo, SkillImpactData, SkillImpactSource?>(ActorEntityEventType.SkillImpacted, OnSkillImpact);
        AddEventListener<ActorStateID, ActorStateID>(ActorEntityEventType.ActorStateChanged, OnStateChanged);
        AddEventListener<int, int>(ActorEntityEventType.UpdateWorldBossHP, OnUpdateWorldBossHP);
    }

    private void OnSkillImpact(ActorEntity? caster, DamageInfo damage, SkillImpactData impactData, SkillImpactSource? source)
    {
        if (OwnActor.IsDied || m_isKilled || Context.IsBattleFinish)
            return;
        if (damage.addMP > FP.Zero)
        {
            OwnActor.ActorData.MP += damage.addMP;
            return;
        }

        if (damage.damage > 0)
        {
            ActorEntityEventHelper.SendProcessDamage(OwnActor, caster, damage, impactData, source);
            if (ActorEntityHelper.IsAlive(caster) && caster != OwnActor && !assistList.Contains(caster))
                assistList.Add(caster);
        }

        if (damage.damage != 0)
            LoseHp(caster, damage, source);
    }

    private void LoseHp(ActorEntity? caster, DamageInfo damage, SkillImpactSource? source)
    {
        ActorData data = OwnActor.ActorData;
        int lost = damage.damage;
        int hp = data.HP - lost;
        if (hp < 1 && data.HpCount > 1)
        {
            data.HpCount--;
            hp = data.AttrData.MaxHP;
        }

        data.HP = Math.Max(hp, 0);
        if (hp < 1)
        {
            damage.isDead = true;
            data.HpCount = 0;
            m_isKilled = true;
            m_killer = caster;
            OwnActor.KillCasterId = caster?.ActorID ?? 0;
            ActorEntityEventHelper.SendStateEvent(OwnActor, ActorStateEvent.Actor_Die);
        }

        if (ActorEntityHelper.IsAlive(caster) && lost > 0)
            caster.SumSkillDamage(source, lost);
    }

    private void OnStateChanged(ActorStateID old, ActorStateID state)
    {
        if (state != ActorStateID.Die || !m_isKilled)
            return;
        m_isKilled = false;
        if (ActorEntityHelper.IsAlive(m_killer))
        {
            if (OwnActor.ActorType == ActorEntityType.eMonster && KillingPlayer(m_killer) is { } player)
                player.killMonsterNumber++;
            m_killer.Event.SendEvent(ActorEntityEventType.KillEntity, OwnActor);
        }

        Context.actorMgr.OnActorKill(m_killer, OwnActor, assistList);
        assistList.Clear();
    }

    private static PlayerEntity? KillingPlayer(ActorEntity caster) =>
        (ActorEntityHelper.CheckActorCreatedByPlayerActor(caster) ? caster.GetOwnerEntity() : caster) as PlayerEntity;

    /// <summary>The server knows what other players did to the boss; its HP only ever falls.</summary>
    private void OnUpdateWorldBossHP(int currHp, int curHpCount)
    {
        if (OwnActor is not MonsterEntity boss)
            return;
        int maxHp = boss.ActorData.AttrData.MaxHP;
        int lost = (boss.m_BossLastUpdateHPCnt - curHpCount) * maxHp + boss.m_BossLastUpdateHP - currHp;
        boss.m_BossLastUpdateHP = currHp;
        boss.m_BossLastUpdateHPCnt = curHpCount;
        if (lost > 0)
            LoseHp(null, new DamageInfo { damage = lost }, null);
    }
}
