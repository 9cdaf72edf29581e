namespace BattleCore;

/// <summary>Returns the attack that a buff adds against a target.</summary>
public delegate int AdjustDamageFunc(ActorEntity target);

/// <summary>Returns the critical rate that a buff adds against a target.</summary>
public delegate FP AdjustCriptFunc(ActorEntity target);

/// <summary>
/// The buffs on an actor, at most one of each id. They are kept in the order of their first addition. This order, and the direction of each loop over them, are
/// part of the simulation.
/// </summary>
public sealed partial class BuffManger : ActorEntityCmpt
{
    private readonly List<BufferItem> m_listBuff = [];
    private readonly List<AdjustDamageFunc> m_damageAdjustList = [];
    private readonly List<AdjustCriptFunc> m_critRatioAdjustList = [];
    private ActorAttrImpactMgr? m_impactMgr;

    public IReadOnlyList<BufferItem> Buffs => m_listBuff;

    public BuffMangerVisualInter VisualInter { get; } = new();

    /// <summary>The attribute modifiers of all buffs.</summary>
    public ActorAttrImpactMgr ImpactMgr
    {
        get
        {
            if (m_impactMgr is null)
            {
                m_impactMgr = new ActorAttrImpactMgr("BuffMgr");
                OwnActor.ActorData.RegRuntimgAttrImpact(m_impactMgr);
            }

            return m_impactMgr;
        }
    }

    public override void Awake()
    {
        AddEventListener<ActorStateID, ActorStateID>(ActorEntityEventType.ActorStateChanged, OnStateChanged);
        AddEventListener<ActorEntity?, DamageInfo, SkillImpactData, SkillImpactSource?>(ActorEntityEventType.SkillImpacted, OnSkillImpacted);
        AddEventListener<bool>(ActorEntityEventType.BuffImpactInvsible, OnInvisible);
        m_stateMgr.Init(OwnActor);
        m_colliderVisible = !OwnActor.ConfigData.m_defaultNoCollider;
    }

    public override void OnVisualReady() =>
        OwnActor.SendVisualEvent(EntityVisualEvent.ACTOR_BUFF_VISUAL_BIND, new EntityBuffVisualBind(VisualInter), canMerged: false, syncSend: true);

    public override void OnDestroy()
    {
        if (m_impactMgr is not null)
            OwnActor.ActorData.UnRegRuntimeAttrImpact(m_impactMgr);

        ClearAllBuff(fromDestroy: true);
        m_stateMgr.Destroy();
    }

    /// <summary>Adds a buff. One that the actor has already restarts, lasts longer or stacks. Machines and retainers get no buffs.</summary>
    /// <param name="fromRandomSkill">Adds the buff without its ticks, counters and shields.</param>
    /// <param name="stackNum">The stack count of a stacking buff; 0 adds one stack.</param>
    /// <param name="promoteVal">Added to the buff's flat attribute changes and to the value of its ticks.</param>
    /// <returns>False when the buff is unknown or rejected.</returns>
    public bool AddBuff(int buffId, ActorEntity? caster, bool fromRandomSkill = false, int stackNum = 0, FP promoteVal = default)
    {
        if (IsDestroyed || OwnActor.ActorType is ActorEntityType.eShenJi or ActorEntityType.eMenKe)
            return false;

        if (GetBuffItem(buffId) is { } present)
            return AddAgain(present, stackNum);

        if (BuffConfigMgr.Instance.GetBuffConfig(buffId) is not { } config)
            return false;

        var item = new BufferItem(this, buffId, config, fromRandomSkill, stackNum, promoteVal);
        item.Create(caster);
        m_listBuff.Add(item);
        RefreshBuffAttr();
        UpdateBuffState();
        ActorEntityEventHelper.SendActorBuffAdd(OwnActor, item);
        CallVisual(VisualInter.OnBuffAdd, item, "OnBuffAdd. buffId", buffId);
        return true;
    }

    public void RmvBuff(int buffID)
    {
        if (GetBuffItem(buffID) is not { } item)
            return;

        CallVisual(VisualInter.OnBuffRmv, buffID, "OnBuffRmv. buffId", buffID);
        Free(item);
        RefreshBuffAttr();
        UpdateBuffState();
        ActorEntityEventHelper.SendActorBuffRmv(OwnActor, buffID);
    }

    /// <summary>Removes stacks. Without stacks left, the buff is removed. Otherwise it is added again with the rest, which its row may refuse.</summary>
    /// <param name="isRemove">Removes the buff first. The rest is then a new buff, cast by the owner and without an added value.</param>
    public void LoseBuff(int buffId, int lose, bool isRemove)
    {
        if (GetBuffItem(buffId) is not { } item)
            return;

        var left = item.BuffStackNum - lose;
        if (left < 1 || isRemove)
            RmvBuff(buffId);

        if (left > 0)
            AddBuff(buffId, OwnActor, item.m_fromRandomSkill, left);
    }

    /// <summary>Removes the buff by a one-frame timer, because the caller may be running inside the buff's own code.</summary>
    public void MarkBuffToRemove(int buffId) => GetBuffItem(buffId)?.MarkToFree();

    public BufferItem? GetBuffItem(int buffId)
    {
        foreach (var item in m_listBuff)
        {
            if (item.BuffID == buffId)
                return item;
        }

        return null;
    }

    public int GetBuffStackNum(int buffId) => GetBuffItem(buffId)?.BuffStackNum ?? 0;

    /// <summary>Removes all buffs. While the actor is destroyed, nobody is notified, and its attributes stay as they are.</summary>
    public void ClearAllBuff(bool fromDestroy)
    {
        foreach (var item in m_listBuff.ToArray())
        {
            if (fromDestroy)
                Free(item);
            else
                FreeAndNotify(item);
        }

        if (fromDestroy)
            return;

        RefreshBuffAttr();
        UpdateBuffState();
    }

    /// <summary>Recalculates the buffs' attribute modifiers. Does nothing for a dead actor, which keeps its last modifiers.</summary>
    public void RefreshBuffAttr()
    {
        if (OwnActor.IsDied)
            return;

        var impacts = ImpactMgr;
        impacts.ClearImpact();
        foreach (var item in m_listBuff)
        {
            foreach (var attr in item.m_attrConfig.AttrData)
                impacts.AddAttrImpact(attr, attr.AddType == (byte)ActorAttrAddType.ABSOLUTE_VAL ? item.m_promteVal : FP.Zero);
        }

        impacts.SetDirty();
    }

    public void AddDamageAdjustFunc(AdjustDamageFunc func) => m_damageAdjustList.Add(func);

    public void RemoveDamageAdjustFunc(AdjustDamageFunc func) => m_damageAdjustList.Remove(func);

    public void AddCritAdjustFunc(AdjustCriptFunc func) => m_critRatioAdjustList.Add(func);

    public void RemoveCritAdjustFunc(AdjustCriptFunc func) => m_critRatioAdjustList.Remove(func);

    /// <summary>Returns the attack that the buffs add against a target.</summary>
    public int ProcessAtkVal(ActorEntity target)
    {
        var sum = 0;
        foreach (var func in m_damageAdjustList)
            sum += func(target);

        return sum;
    }

    /// <summary>Returns the critical rate that the buffs add against a target.</summary>
    public FP ProcessCritRatio(ActorEntity target)
    {
        var sum = FP.Zero;
        foreach (var func in m_critRatioAdjustList)
            sum += func(target);

        return sum;
    }

    /// <summary>Applies the buffs to an attribute of one of the owner's skills.</summary>
    public void ProcessSkillAttr(uint skillId, int attrDataType, ref FP value)
    {
        foreach (var item in m_listBuff)
            item.m_func?.CalNewAddSkillAttr(skillId, attrDataType, ref value);
    }

    /// <summary>Lets the wind buff that was added last change the owner's direction and speed.</summary>
    public void CheckWindBuffEffect(ref TSVector dir, ref FP speed)
    {
        for (var i = m_listBuff.Count - 1; i >= 0; i--)
        {
            if (m_listBuff[i].m_func?.CheckSpeedChangeByScene(ref dir, ref speed) == true)
                return;
        }
    }

    /// <summary>Notifies the buffs that the owner has moved. Called for players only.</summary>
    public void OnPosChanged()
    {
        for (var i = m_listBuff.Count - 1; i >= 0; i--)
            m_listBuff[i].m_func?.OnPosChanged();
    }

    internal void OnTriggerEffect(BufferItem item) =>
        CallVisual(VisualInter.OnBuffTriggerEffect, item, "OnBuffTriggerEffect. buffId", item.BuffID);

    private static void CallVisual<T>(Action<T>? hook, T arg, string logText, object id)
    {
        try
        {
            hook?.Invoke(arg);
        }
        catch (Exception error)
        {
            VisualErrors.Report($"[Exception]BuffMangerVisualInter.{logText}:{id}.", error);
        }
    }

    /// <summary>Adds a buff that the actor has already. False when its row forbids that.</summary>
    private bool AddAgain(BufferItem item, int stackNum)
    {
        if (item.IsRefusedAgain)
            return false;

        item.ReplaceAdd(stackNum);
        if (!item.IsStacking)
            return true;

        RefreshBuffAttr();
        if (item.m_attrConfig.EffectID > 0)
            CallVisual(VisualInter.OnBuffTriggerStackEffect, item, "OnBuffTriggerStackEffect. buffId", item.BuffID);

        return true;
    }

    /// <summary>Removes the buff. Unlike <see cref="RmvBuff"/>, notifies listeners before the caller recalculates the attributes.</summary>
    private void FreeAndNotify(BufferItem item)
    {
        CallVisual(VisualInter.OnBuffRmv, item.BuffID, "OnBuffRmv. buffId", item.BuffID);
        Free(item);
        ActorEntityEventHelper.SendActorBuffRmv(OwnActor, item.BuffID);
    }

    /// <summary>Removes the buff from the list before destroying it, because its end may search for the buff or add it again.</summary>
    private void Free(BufferItem item)
    {
        m_listBuff.Remove(item);
        item.Destroy();
    }

    /// <summary>In PvP, removes the buffs that end with their owner. Elsewhere a dead actor keeps all.</summary>
    private void OnStateChanged(ActorStateID old, ActorStateID state)
    {
        if (state != ActorStateID.Die || !Context.IsPvpBattle)
            return;

        foreach (var item in m_listBuff.FindAll(item => item.m_attrConfig.RemoveWhenDie == 1).Reverse<BufferItem>())
            RmvBuff(item.BuffID);
    }

    /// <summary>Any hit or heal removes the actor's sleep buffs.</summary>
    private void OnSkillImpacted(ActorEntity? caster, DamageInfo damage, SkillImpactData impactData, SkillImpactSource? source)
    {
        if (!IsBuffStateSet(BuffStateID.BUFF_STATE_SLEEP))
            return;

        foreach (var item in m_listBuff.FindAll(item => item.m_baseConfig.State.StateID == (int)BuffStateID.BUFF_STATE_SLEEP))
            FreeAndNotify(item);

        RefreshBuffAttr();
        UpdateBuffState();
    }

    private void OnInvisible(bool invisible) =>
        CallVisual(VisualInter.OnVisibleChange, !invisible, "OnVisibleChange. invisible", invisible);
}
