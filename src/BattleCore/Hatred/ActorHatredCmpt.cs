/*
 * Adds up the damage that helpers deal to this actor, by owner, and turns it into a target at
 * intervals. ProcessDamage only raises the totals; once a period has passed, FixedUpdate converts
 * them to hatred, resets them and lets SelectTarget sort the list and set the actor's Target. If
 * the current target dies, OnActorDie chooses again at once from the last hatred values.
 */
namespace BattleCore;

/// <summary>
/// Lets a monster target the player whose pets and helpers damaged it most. Only the damage of the last period counts, weighted
/// by the player's distance.
/// </summary>
public sealed class ActorHatredCmpt : ActorEntityCmpt
{
    /// <summary>Shortest period in seconds.</summary>
    private static readonly FP s_minUpdateTime = 1;

    private readonly List<HatredData> m_hatredDataList = [];
    private HatredData? m_curHatredData;
    private FP m_updateDpsTime;
    private FP m_lastUpdateDpsTime;

    /// <summary>If it isn't None, skills aim at the actor's target.</summary>
    public HatredType CurHatredType => m_hatredDataList.Count > 0 ? HatredType.SelectTotalHatredVal : HatredType.None;

    /// <summary>The players whom the monster hates, and how much.</summary>
    public IEnumerable<(ActorEntity Actor, int Hatred)> Hated => m_hatredDataList.Select(static data => (data.Actor, data.Hatred));

    public override void Awake()
    {
        // The lower limit also keeps the division in GetHatred away from zero.
        m_updateDpsTime = TSMath.Max(s_minUpdateTime, ParamConfigMgr.Instance.GetFloatParam(FuncIdDef.ActorHatredUpdateTime));
        m_lastUpdateDpsTime = Context.time;
        Context.actorMgr.OnActorDieAction += OnActorDie;
        AddEventListener<ActorEntity?, DamageInfo, SkillImpactData, SkillImpactSource?>(ActorEntityEventType.ProcessDamage, ProcessDamage);
    }

    public override void FixedUpdate(FP deltaTime)
    {
        // The time of the last update stands still while the list is empty, so the first damage
        // after a long quiet time is evaluated in the next update instead of a period later.
        if (OwnActor.IsDied || CurHatredType == HatredType.None || Context.time - m_lastUpdateDpsTime < m_updateDpsTime)
            return;

        // Must come before SelectTarget, which doesn't check whether a player is alive. Living
        // players stay listed even if their hatred drops to 0.
        m_hatredDataList.RemoveAll(data => ActorEntityHelper.IsDied(data.Actor));
        foreach (var data in m_hatredDataList)
        {
            data.Hatred = GetHatred(data);
            data.TotalDamage = 0;
        }

        SelectTarget();
        m_lastUpdateDpsTime = Context.time;
    }

    public override void OnDestroy()
    {
        // The actor manager belongs to the battle's context and would otherwise go on calling this
        // component.
        Context.actorMgr.OnActorDieAction -= OnActorDie;
        m_hatredDataList.Clear();
    }

    private void ProcessDamage(ActorEntity? caster, DamageInfo damage, SkillImpactData impactData, SkillImpactSource? source)
    {
        if (OwnActor.IsDied || damage.damage < 1 || caster is null || !ActorEntityHelper.IsPlayersHelper(caster))
            return;

        // The damage counts for the helper's owner, not for the helper; without an owner, or with
        // a destroyed one, it is dropped.
        if (caster.GetOwnerEntity() is { IsDestroyed: false } owner)
            GetData(owner).TotalDamage += damage.damage;
    }

    /// <summary>
    /// Finds the owner's record by id or adds one, so that no player is listed twice.
    /// </summary>
    private HatredData GetData(ActorEntity owner)
    {
        foreach (var known in m_hatredDataList)
        {
            if (known.Actor.ActorID == owner.ActorID)
                return known;
        }

        var data = new HatredData(owner);
        m_hatredDataList.Add(data);
        return data;
    }

    private FP GetDistanceFactor(ActorEntity actor)
    {
        // The lookup gets the squared distance: 5 units are passed as 25. A factor of 0 or less
        // counts as 1, so it can't wipe out or reverse the hatred.
        var distance = TSVector.DistanceSquare(OwnActor.Position, actor.Position);
        var factor = MonsterCfgMgr.Instance.GetHatredDistanceParamByDistance(distance);
        return factor > FP.Zero ? factor : FP.One;
    }

    /// <summary>
    /// Damage per second times the distance factor: 900 damage in a period of 3 seconds at factor
    /// 0.5 gives 150.
    /// </summary>
    private int GetHatred(HatredData data) => (data.TotalDamage / m_updateDpsTime * GetDistanceFactor(data.Actor)).AsInt();

    private void SelectTarget()
    {
        m_hatredDataList.Sort(HatredData.MostHated);
        m_curHatredData = m_hatredDataList.Count > 0 ? m_hatredDataList[0] : null;
        // With an empty list the actor keeps the target it has.
        if (m_curHatredData is not null)
            OwnActor.Target = m_curHatredData.Actor;
    }

    private void OnActorDie(ActorEntity actor)
    {
        // Also returns while no target has been chosen, as null differs from any id. Other dead
        // players are dropped by FixedUpdate.
        if (m_curHatredData?.Actor.ActorID != actor.ActorID)
            return;

        m_hatredDataList.Remove(m_curHatredData);
        SelectTarget();
    }

    private sealed class HatredData(ActorEntity actor)
    {
        /// <summary>Sorts by hatred; of equals the smaller id counts.</summary>
        public static readonly Comparison<HatredData> MostHated = (a, b) =>
            a.Hatred != b.Hatred ? b.Hatred.CompareTo(a.Hatred) : a.Actor.ActorID.CompareTo(b.Actor.ActorID);

        public readonly ActorEntity Actor = actor;
        /// <summary>
        /// Damage since the last evaluation.
        /// </summary>
        public int TotalDamage;
        /// <summary>
        /// Result of the last evaluation; 0 for a player who was added after it.
        /// </summary>
        public int Hatred;
    }
}
