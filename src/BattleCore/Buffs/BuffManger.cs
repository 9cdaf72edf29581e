namespace BattleCore;

/// <summary>What a buff adds to the owner's attack against a target.</summary>
public delegate int AdjustDamageFunc(ActorEntity target);

/// <summary>What a buff adds to the owner's critical rate against a target.</summary>
public delegate FP AdjustCriptFunc(ActorEntity target);

/// <summary>
/// The buffs on an actor, each at most once, in the order in which they were first added: that order is part of the
/// simulation.
/// </summary>
public sealed partial class BuffManger : ActorEntityCmpt
{
    private readonly List<BufferItem> m_listBuff = [];
    private readonly List<AdjustDamageFunc> m_damageAdjustList = [];
    private readonly List<AdjustCriptFunc> m_critRatioAdjustList = [];
    private ActorAttrImpactMgr? m_impactMgr;

    public IReadOnlyList<BufferItem> Buffs => m_listBuff;

    public BuffMangerVisualInter VisualInter { get; } = new();

    /// <summary>The attribute changes that the buffs make.</summary>
    public ActorAttrImpactMgr ImpactMgr
    {
        get
        {
            if (m_impactMgr == null)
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
        if (m_impactMgr != null)
            OwnActor.ActorData.UnRegRuntimeAttrImpact(m_impactMgr);
        ClearAllBuff(fromDestroy: true);
        m_stateMgr.Destroy();
    }

    /// <param name="stackNum">The stack count of a stacking buff; 0 for one more.</param>
    /// <param name="promoteVal">Strengthens the buff's flat changes and its beats.</param>
    /// <returns>False when the buff is unknown or refused.</returns>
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

    /// <summary>Takes stacks away, and the buff with its last one.</summary>
    /// <param name="isRemove">Ends the buff first, so that what is left starts anew.</param>
    public void LoseBuff(int buffId, int lose, bool isRemove)
    {
        if (GetBuffItem(buffId) is not { } item)
            return;
        int left = item.BuffStackNum - lose;
        if (left < 1 || isRemove)
            RmvBuff(buffId);
        if (left > 0)
            AddBuff(buffId, OwnActor, item.m_fromRandomSkill, left);
    }

    /// <summary>Ends the buff within a frame, for callers that are at work in it.</summary>
    public void MarkBuffToRemove(int buffId) => GetBuffItem(buffId)?.MarkToFree();

    public BufferItem? GetBuffItem(int buffId)
    {
        foreach (BufferItem item in m_listBuff)
        {
            if (item.BuffID == buffId)
                return item;
        }

        return null;
    }

    public int GetBuffStackNum(int buffId) => GetBuffItem(buffId)?.BuffStackNum ?? 0;

    public void ClearAllBuff(bool fromDestroy)
    {
        foreach (BufferItem item in m_listBuff.ToArray())
        {
            if (fromDestroy)
                Free(item);
            else
                FreeAndTell(item);
        }

        if (fromDestroy)
            return;
        RefreshBuffAttr();
        UpdateBuffState();
    }

    /// <summary>A dead actor keeps the changes that it died with until the next change of its buffs.</summary>
    public void RefreshBuffAttr()
    {
        if (OwnActor.IsDied)
            return;
        ActorAttrImpactMgr impacts = ImpactMgr;
        impacts.ClearImpact();
        foreach (BufferItem item in m_listBuff)
        {
            foreach (ResAttrImpactData attr in item.m_attrConfig.AttrData)
                impacts.AddAttrImpact(attr, attr.AddType == (byte)ActorAttrAddType.ABSOLUTE_VAL ? item.m_promteVal : FP.Zero);
        }

        impacts.SetDirty();
    }

    public void AddDamageAdjustFunc(AdjustDamageFunc func) => m_damageAdjustList.Add(func);

    public void RemoveDamageAdjustFunc(AdjustDamageFunc func) => m_damageAdjustList.Remove(func);

    public void AddCritAdjustFunc(AdjustCriptFunc func) => m_critRatioAdjustList.Add(func);

    public void RemoveCritAdjustFunc(AdjustCriptFunc func) => m_critRatioAdjustList.Remove(func);

    /// <summary>What the buffs add to the owner's attack against a target.</summary>
    public int ProcessAtkVal(ActorEntity target)
    {
        int sum = 0;
        foreach (AdjustDamageFunc func in m_damageAdjustList)
            sum += func(target);
        return sum;
    }

    /// <summary>What the buffs add to the owner's critical rate against a target.</summary>
    public FP ProcessCritRatio(ActorEntity target)
    {
        FP sum = FP.Zero;
        foreach (AdjustCriptFunc func in m_critRatioAdjustList)
            sum += func(target);
        return sum;
    }

    /// <summary>Lets the buffs change an attribute of one of the owner's skills.</summary>
    public void ProcessSkillAttr(uint skillId, int attrDataType, ref FP value)
    {
        foreach (BufferItem item in m_listBuff)
            item.m_func?.CalNewAddSkillAttr(skillId, attrDataType, ref value);
    }

    /// <summary>Lets the newest wind change where the owner goes, and how fast.</summary>
    public void CheckWindBuffEffect(ref TSVector dir, ref FP speed)
    {
        for (int i = m_listBuff.Count - 1; i >= 0; i--)
        {
            if (m_listBuff[i].m_func?.CheckSpeedChangeByScene(ref dir, ref speed) == true)
                return;
        }
    }

    /// <summary>The owner has moved; only players tell.</summary>
    public void OnPosChanged()
    {
        for (int i = m_listBuff.Count - 1; i >= 0; i--)
            m_listBuff[i].m_func?.OnPosChanged();
    }

    internal void OnTriggerEffect(BufferItem item) =>
        CallVisual(VisualInter.OnBuffTriggerEffect, item, "OnBuffTriggerEffect. buffId", item.BuffID);

    private static void CallVisual<T>(Action<T>? hook, T arg, string what, object id)
    {
        try
        {
            hook?.Invoke(arg);
        }
        catch (Exception error)
        {
            VisualGuard.Report($"[Exception]BuffMangerVisualInter.{what}:{id}.", error);
        }
    }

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

    private void FreeAndTell(BufferItem item)
    {
        CallVisual(VisualInter.OnBuffRmv, item.BuffID, "OnBuffRmv. buffId", item.BuffID);
        Free(item);
        ActorEntityEventHelper.SendActorBuffRmv(OwnActor, item.BuffID);
    }

    /// <summary>Out of the list first: what ends with the buff may look for it, or add it again.</summary>
    private void Free(BufferItem item)
    {
        m_listBuff.Remove(item);
        item.Destroy();
    }

    private void OnStateChanged(ActorStateID old, ActorStateID state)
    {
        if (state != ActorStateID.Die || !Context.IsPvpBattle)
            return;
        foreach (BufferItem item in m_listBuff.FindAll(item => item.m_attrConfig.RemoveWhenDie == 1).Reverse<BufferItem>())
            RmvBuff(item.BuffID);
    }

    /// <summary>Whatever touches a sleeper wakes it.</summary>
    private void OnSkillImpacted(ActorEntity? caster, DamageInfo damage, SkillImpactData impactData, SkillImpactSource? source)
    {
        if (!IsBuffStateSet(BuffStateID.BUFF_STATE_SLEEP))
            return;
        foreach (BufferItem item in m_listBuff.FindAll(item => item.m_baseConfig.State.StateID == (int)BuffStateID.BUFF_STATE_SLEEP))
            FreeAndTell(item);
        RefreshBuffAttr();
        UpdateBuffState();
    }

    private void OnInvisible(bool invisible) =>
        CallVisual(VisualInter.OnVisibleChange, !invisible, "OnVisibleChange. invisible", invisible);
}
