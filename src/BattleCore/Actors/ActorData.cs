using ZorGame;

namespace BattleCore;

/// <summary>
/// An actor's current values. Its final attributes are the base attributes, changed by all permanent modifiers in the order of
/// their registration, then by all temporary ones.
/// </summary>
public sealed class ActorData : ActorEntityCmpt
{
    public const int BianShenSlots = 4;

    // Boxed once, because MP events are frequent.
    private static readonly object s_true = true;
    private static readonly object s_false = false;

    private readonly List<ActorAttrImpactMgr> m_listImpact = [];
    private readonly List<ActorAttrImpactMgr> m_listRuntimeImpact = [];

    /// <summary>Attributes after the permanent modifiers only.</summary>
    private readonly ActorAttrData m_runtimeBase = new();
    private bool m_baseChanged = true;
    private bool m_runtimeChanged = true;
    private int m_hp;
    private int m_hpCount;
    private FP m_mp;
    private int m_shiled;
    private int m_noDeathCount;
    private int m_invincibleDeathNum;
    private int m_totalUseZhaoShiNum;

    /// <summary>Final attributes, after all modifiers.</summary>
    public ActorAttrData AttrData { get; } = new();

    /// <summary>Base attributes, before all modifiers.</summary>
    public ActorAttrData m_baseData { get; } = new();

    /// <summary>Remaining HP as a fraction of all HP bars.</summary>
    public FP HpPercent { get; private set; }

    /// <summary>Revivals left that need no request.</summary>
    public int AutoReliveCnt { get; set; }

    /// <summary>Revivals so far, requested or not.</summary>
    public int TotalReliveCnt { get; set; }

    /// <summary>Revivals that the player requested.</summary>
    public int AskedReliveCnt { get; set; }

    /// <summary>What <see cref="InvincibleDeathNum"/> started with.</summary>
    public int TotalInvincibleDeathNum { get; set; }

    public int Exp { get; set; }

    public int ExpLevel { get; set; }

    public BianShenEntry?[] BianShenEntrys { get; } = new BianShenEntry?[BianShenSlots];

    public List<uint> m_learnBianShenSkillIdList { get; } = [];

    public List<uint> m_activeFiveElemSkillIdList { get; } = [];

    /// <summary>Toughness by <see cref="ElementType"/>. Null for elements that can't be broken.</summary>
    public ElementToughness?[] Elements { get; } = new ElementToughness?[(int)ElementType.Count];

    /// <summary>HP of the current bar. The setter doesn't clamp.</summary>
    public int HP
    {
        get => m_hp;
        set
        {
            if (m_hp == value)
                return;

            var isDecrease = value < m_hp;
            m_hp = value;
            RefreshHpPercent();
            ActorEntityEventHelper.SendHpChg(OwnActor, HpPercent, isDecrease);
            if (isDecrease)
                OwnActor.SendVisualEvent(EntityVisualEvent.PLAYER_ENTITY_DECREASE_HP);
        }
    }

    /// <summary>Remaining HP bars, including the current one.</summary>
    public int HpCount
    {
        get => m_hpCount;
        set
        {
            if (m_hpCount == value)
                return;

            m_hpCount = value;
            RefreshHpPercent();
        }
    }

    /// <summary>Clamped to 0 and the maximum. The change event is raised even when clamping leaves the value unchanged.</summary>
    public FP MP
    {
        get => m_mp;
        set
        {
            var changed = m_mp != value;
            var decreased = m_mp > value;
            m_mp = value < FP.Zero ? FP.Zero : TSMath.Min(value, AttrData.MaxMP);
            if (!changed)
                return;

            ActorEntityEventHelper.SendMpChg(OwnActor);
            OwnActor.SendVisualEvent(EntityVisualEvent.PLAYER_ENTITY_MP_CHG, decreased ? s_true : s_false);
        }
    }

    /// <summary>Damage that the shield will still absorb.</summary>
    public int Shield
    {
        get => m_shiled;
        set
        {
            if (m_shiled == value)
                return;

            var old = m_shiled;
            m_shiled = value;
            BLogger.Info("---------------shield value: {0}", value);
            ActorEntityEventHelper.SendShieldChg(OwnActor, old, value);
        }
    }

    /// <summary>Deaths that <see cref="BuffKeepNoDeathFunc"/> will still prevent.</summary>
    public int NoDeathCount
    {
        get => m_noDeathCount;
        set
        {
            if (m_noDeathCount == value)
                return;

            var old = m_noDeathCount;
            m_noDeathCount = value;
            ActorEntityEventHelper.SendNoDeathChg(OwnActor, old, value);
        }
    }

    /// <summary>Deaths that <see cref="BuffFuncAddNoDieNumAndEffectID"/> will still prevent.</summary>
    public int InvincibleDeathNum
    {
        get => m_invincibleDeathNum;
        set
        {
            if (m_invincibleDeathNum == value)
                return;

            var old = m_invincibleDeathNum;
            m_invincibleDeathNum = value;
            ActorEntityEventHelper.SendInvincibleDeathChg(OwnActor, old, value);
        }
    }

    /// <summary>Special moves that count towards the next use of a transformation.</summary>
    public int TotalUseZhaoShiNum
    {
        get => m_totalUseZhaoShiNum;
        set
        {
            if (m_totalUseZhaoShiNum == value)
                return;

            m_totalUseZhaoShiNum = value;
            BLogger.Info("---------------TotalUseZhaoShiNum value: {0}", value);
        }
    }

    public override void OnDestroy()
    {
        DetachAll(m_listImpact);
        DetachAll(m_listRuntimeImpact);
        TotalReliveCnt = AskedReliveCnt = 0;
        Array.Clear(Elements);
    }

    /// <summary>Sets the HP and the bars together, so that no listener sees a percentage of new HP in an old bar.</summary>
    public void SetHp(int hp, int hpCount)
    {
        if (m_hp == hp)
        {
            HpCount = hpCount;
            return;
        }

        m_hpCount = hpCount;
        HP = hp;
    }

    /// <summary>Registers permanent modifiers. They take effect with the next <see cref="RefreshAttr"/>.</summary>
    public void RegAttrImpact(ActorAttrImpactMgr impactMgr)
    {
        impactMgr.m_changed = MarkBaseImpactDirty;
        m_listImpact.Add(impactMgr);
        m_baseChanged = true;
    }

    /// <summary>Registers temporary modifiers. They take effect with the next <see cref="RefreshAttr"/>.</summary>
    public void RegRuntimgAttrImpact(ActorAttrImpactMgr impactMgr)
    {
        impactMgr.m_changed = MarkRuntimeImpactDirty;
        m_listRuntimeImpact.Add(impactMgr);
        m_runtimeChanged = true;
    }

    public void UnRegRuntimeAttrImpact(ActorAttrImpactMgr impactMgr)
    {
        if (!m_listRuntimeImpact.Remove(impactMgr))
            return;

        impactMgr.m_changed = null;
        m_runtimeChanged = true;
    }

    /// <summary>Recalculates the attributes immediately, after a change of base attributes or permanent modifiers.</summary>
    public void MarkBaseImpactDirty()
    {
        m_baseChanged = true;
        RefreshAttr();
    }

    /// <summary>Recalculates the attributes immediately, after a change of temporary modifiers.</summary>
    public void MarkRuntimeImpactDirty()
    {
        m_runtimeChanged = true;
        RefreshAttr();
    }

    /// <summary>Recalculates the final attributes and notifies the parts that depend on the speed. The HP grow with their maximum.</summary>
    public void RefreshAttr()
    {
        var oldSpeed = AttrData.MoveSpeed;
        var oldMaxHP = AttrData.MaxHP;
        if (m_baseChanged)
        {
            AttrData.Set(m_baseData);
            ApplyImpacts(m_listImpact);
            m_runtimeBase.Set(AttrData);
            ApplyImpacts(m_listRuntimeImpact);
        }
        else if (m_runtimeChanged)
        {
            AttrData.Set(m_runtimeBase);
            ApplyImpacts(m_listRuntimeImpact);
        }

        m_baseChanged = false;
        m_runtimeChanged = false;
        if (AttrData.MoveSpeed != oldSpeed)
            ActorEntityEventHelper.SendMoveSpeedChanged(OwnActor);

        var newMaxHP = AttrData.MaxHP;
        if (newMaxHP > oldMaxHP)
            ActorEntityHelper.DirectAddHp(OwnActor, newMaxHP - oldMaxHP);
        else if (newMaxHP < oldMaxHP && m_hp > newMaxHP)
            ActorEntityHelper.DirectAddHp(OwnActor, newMaxHP - m_hp);
    }

    public BianShenEntry? GetBianShenEntry(uint bianShenType) =>
        Array.Find(BianShenEntrys, entry => entry is not null && entry.m_bianShenType == bianShenType);

    public void AddLearnBianShenSkillId(uint skillId) => AddOnce(m_learnBianShenSkillIdList, skillId);

    public void AddLearnFiveElemSkillId(uint skillId) => AddOnce(m_activeFiveElemSkillIdList, skillId);

    public ElementToughness? GetElementToughness(ElementType type) => type < ElementType.Count ? Elements[(int)type] : null;

    public FP GetElementRecoverTime(ElementType type) => type switch
    {
        ElementType.ELE_METAL => AttrData.MetalToughnessRecoverTime,
        ElementType.ELE_WOOD => AttrData.WoodToughnessRecoverTime,
        ElementType.ELE_WATER => AttrData.WaterToughnessRecoverTime,
        ElementType.ELE_FIRE => AttrData.FireToughnessRecoverTime,
        _ => FP.Zero,
    };

    private static void AddOnce(List<uint> list, uint id)
    {
        if (!list.Contains(id))
            list.Add(id);
    }

    private static void DetachAll(List<ActorAttrImpactMgr> list)
    {
        foreach (var impactMgr in list)
            impactMgr.m_changed = null;

        list.Clear();
    }

    private void ApplyImpacts(List<ActorAttrImpactMgr> list)
    {
        foreach (var impactMgr in list)
            impactMgr.RefreshFinalAttr(AttrData);
    }

    private void RefreshHpPercent()
    {
        FP count = AttrData.HpCount;
        var percent = AttrData.MaxHP == 0 ? FP.One : (FP)(m_hpCount - 1) / count + (FP)m_hp / AttrData.MaxHP / count;
        HpPercent = TSMath.Clamp01(percent);
        OwnActor.OnCheckHpPercentChange();
    }
}
