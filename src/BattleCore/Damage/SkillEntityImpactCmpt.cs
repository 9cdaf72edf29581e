using ZorGame;

namespace BattleCore;

/// <summary>Applies hits to the actor: MP, HP bars, elements, death and its credit, knock-back.</summary>
public sealed partial class SkillEntityImpactCmpt : ActorEntityCmpt
{
    private readonly SkillEntityImpactVisualInter m_visualInter = new();

    /// <summary>All actors that have damaged this one since it last came to life, in the order of their first hits.</summary>
    private readonly List<ActorEntity> assistList = [];

    /// <summary>Minimum interval between two hits that cause damage; 0: none.</summary>
    private FP m_minImpactDurTime;
    private FP m_lastImpactTime;

    /// <summary>The deadly hit; null before there is one. An actor in its appear state can't die yet, so the kill is credited after it.</summary>
    private (ActorEntity? Caster, uint SkillId, int ShootId)? m_kill;

    public override void Awake()
    {
        m_displayBackOff = DisplayBackOff;
        AddEventListener<ActorEntity?, DamageInfo, SkillImpactData, SkillImpactSource?>(ActorEntityEventType.SkillImpacted, OnSkillImpact);
        AddEventListener<ActorStateID, ActorStateID>(ActorEntityEventType.ActorStateChanged, OnStateChanged);
        if (OwnActor is MonsterEntity monster && monster.IsWorldBoss())
            AddEventListener<int, int>(ActorEntityEventType.UpdateWorldBossHP, OnUpdateWorldBossHP);
    }

    /// <summary>Sent immediately, because the first hit may happen in this frame.</summary>
    public override void OnVisualReady() => OwnActor.SendVisualEvent(
        EntityVisualEvent.ACTOR_BIND_SKILLIMPACT, new EntityBindSkillImpactParam(m_visualInter), canMerged: false, syncSend: true);

    public override void OnDestroy() => DestoryBackOffTimer();

    public void InitPlayer() =>
        m_minImpactDurTime = Context.logic?.GetMinImpactDurTime() ?? ParamConfigMgr.Instance.GetFloatParam(FuncIdDef.PlayerMinImpactDurTime);

    public void InitMonster(MonsterCfg cfgData) => m_enableBackoff = cfgData.NoBackOff == 0;

    private void OnSkillImpact(ActorEntity? caster, DamageInfo damage, SkillImpactData impactData, SkillImpactSource? source)
    {
        if (OwnActor.IsDied || m_kill is not null || Context.IsBattleFinish)
            return;

        damage.isDead = false;
        if (damage.addMP > FP.Zero)
            ProcessAddMp(damage);
        else
            ProcessDamage(caster, damage, impactData, source);

        NotifyView(caster, damage, impactData, source);
        ProcessImpactEffect(caster, damage, impactData, source);
        if (!damage.isDead)
            return;

        m_kill = (caster, source?.m_skillId ?? 0, impactData.m_shootId);
        if (OwnActor.IsDied)
            CreditKill();
    }

    /// <summary>Adds MP up to the maximum and writes the amount really added back to <see cref="DamageInfo.addMP"/>.</summary>
    private void ProcessAddMp(DamageInfo damage)
    {
        var data = OwnActor.ActorData;
        var mp = data.MP;
        data.MP = mp + damage.addMP * (FP.One + data.AttrData.ExtraMpRatio);
        damage.addMP = data.MP - mp;
    }

    private void ProcessDamage(ActorEntity? caster, DamageInfo damage, SkillImpactData impactData, SkillImpactSource? source)
    {
        var data = OwnActor.ActorData;
        var oldHp = data.HP;
        if (damage.damage > 0)
        {
            if (m_minImpactDurTime > FP.Zero)
            {
                if (m_lastImpactTime + m_minImpactDurTime > Context.time)
                {
                    damage.Reset();
                    return;
                }

                m_lastImpactTime = Context.time;
            }

            // Shields and other buffs reduce the damage here.
            ActorEntityEventHelper.SendProcessDamage(OwnActor, caster, damage, impactData, source);
        }

        ProcessElementDamage(damage, caster);
        if (OwnActor.IsDied || m_kill is not null)
        {
            // The element break has already killed the actor, so this hit does no damage.
            damage.damage = 0;
            return;
        }

        LoseHp(oldHp, damage, caster);
        if (damage.damage > 0 && ActorEntityHelper.Exists(caster))
        {
            caster.SumSkillDamage(source, damage.damage);
            if (!assistList.Contains(caster))
                assistList.Add(caster);
        }

        if (!damage.m_runtimeOption.m_useInvincibleDeathNum)
            return;

        damage.m_runtimeOption.m_useInvincibleDeathNum = false;
        data.InvincibleDeathNum--;
        BLogger.Info("no death block: {0}, left InvincibleDeathNum:{1}", damage.m_runtimeOption.m_noDeathBlock, data.InvincibleDeathNum);
    }

    /// <summary>
    /// Takes the damage from the HP. An element break may have changed them since <paramref name="oldHp"/>, so the reported loss
    /// is measured from the current HP.
    /// </summary>
    private void LoseHp(int oldHp, DamageInfo damage, ActorEntity? caster)
    {
        var data = OwnActor.ActorData;
        var maxHp = data.AttrData.MaxHP;
        var presentHp = data.HP;
        var hp = oldHp;
        var bars = data.HpCount;
        damage.isDead = !LifeBars.TrySubtract(ref hp, ref bars, maxHp, damage.damage);
        if (damage.isDead)
        {
            // The total of all remaining bars, calculated in 64 bits, because a boss may have more than an int can hold.
            damage.damage = (int)Math.Min(presentHp + (long)maxHp * Math.Max(0, data.HpCount - 1), int.MaxValue);
            Die(caster);
            return;
        }

        if (bars == data.HpCount)
            damage.damage = presentHp - hp;

        // A death uses up all bars, so an actor that was revived continues with one.
        data.SetHp(hp, Math.Max(bars, 1));
    }

    private void Die(ActorEntity? caster)
    {
        OwnActor.ActorData.SetHp(0, 0);
        OwnActor.KillCasterId = ActorEntityHelper.Exists(caster) ? caster.ActorID : 0;
        ActorEntityEventHelper.SendStateEvent(OwnActor, ActorStateEvent.Actor_Die);
    }

    private void OnStateChanged(ActorStateID old, ActorStateID state)
    {
        if (state == ActorStateID.Die && m_kill is not null)
            CreditKill();
    }

    private void CreditKill()
    {
        (var caster, var skillId, var shootId) = m_kill!.Value;
        m_kill = null;
        if (ActorEntityHelper.Exists(caster))
        {
            if (OwnActor is MonsterEntity && GetKillingPlayer(caster) is { } player)
                player.killMonsterNumber++;

            caster.Event.SendEvent(ActorEntityEventType.KillEntity, OwnActor);
        }

        Context.actorMgr.OnActorKill(caster, OwnActor, assistList);
        assistList.Clear();
        if (skillId != 0 && !ActorEntityHelper.IsDied(caster))
            caster.SkillCaster?.RepeatTriggerMgr.TriggerKillTargetEvent(skillId, shootId, OwnActor);
    }

    private static PlayerEntity? GetKillingPlayer(ActorEntity caster) =>
        (ActorEntityHelper.CheckActorCreatedByPlayerActor(caster) ? caster.GetOwnerEntity() : caster) as PlayerEntity;

    private void NotifyView(ActorEntity? caster, DamageInfo damage, SkillImpactData impactData, SkillImpactSource? source)
    {
        if (m_visualInter.OnSkillImpact is not { } callback)
            return;

        var casterId = ActorEntityHelper.Exists(caster) ? caster.ActorID : 0;
        try
        {
            callback(casterId, damage, impactData, source);
        }
        catch (Exception error)
        {
            VisualErrors.Report($"[Exception]SkillEntityImpactVisualInter.OnSkillImpact. actorId:{casterId}.", error);
        }
    }
}
