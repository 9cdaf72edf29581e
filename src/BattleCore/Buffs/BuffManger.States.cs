/*
 * Turns the buffs in m_listBuff into one flag per state, and the flags into what the actor may do.
 * UpdateBuffState has to run after the list changes: it rebuilds the flags, reports differences
 * from m_oldBuffState and lets ApplyForbidRules combine the table's rules into the mute, walk and
 * collider fields. The queries read these cached fields, so they reflect the last run.
 */
namespace BattleCore;

/// <summary>The buffs' states on the actor and what they forbid and allow.</summary>
public sealed partial class BuffManger
{
    private readonly bool[] m_buffState = new bool[(int)BuffStateID.BUFF_STATE_MAX];
    private readonly FP[] m_buffStateParam = new FP[(int)BuffStateID.BUFF_STATE_MAX];

    /// <summary>The states that listeners were last notified of.</summary>
    private readonly bool[] m_oldBuffState = new bool[(int)BuffStateID.BUFF_STATE_MAX];
    private readonly BuffStateMgr m_stateMgr = new();
    private bool m_muteMove;
    private bool m_muteSkill;
    private bool m_muteDamage;
    private bool m_translate;
    private bool m_walkOnBox;
    private bool m_walkOnWater;
    private bool m_colliderVisible = true;

    /// <summary>The view reads the parameters of states from it.</summary>
    public BuffStateMgr StateMgr => m_stateMgr;

    /// <summary>
    /// The unsigned cast turns a negative id into a huge number, so one comparison rejects both
    /// ends of the range.
    /// </summary>
    public bool IsBuffStateSet(BuffStateID state) => (uint)state < (uint)m_buffState.Length && m_buffState[(int)state];

    public bool CanMove() => !m_muteMove && !OwnActor.ConfigData.m_noMove;

    public bool CanBePushMoved() => CanMove() && !OwnActor.ConfigData.m_noPushMoved;

    public bool CanSkill() => !m_muteSkill;

    public bool CanBeDamaged() => !m_muteDamage;

    public bool CanWalkOnWater() => m_walkOnWater;

    public bool CanWalkOnBox() => m_walkOnBox;

    /// <summary>Whether hits can knock the actor back: not while a skill is moving it.</summary>
    public bool CanBeBackOff() => !m_translate;

    public bool IsColliderVisible() => m_colliderVisible;

    /// <summary>
    /// Independent of the buffs: recalculating the states leaves this flag alone.
    /// </summary>
    public void SetTranslateState(bool translate) => m_translate = translate;

    public void NotifyBuffStateChange(BuffStateID state, bool set) => ActorEntityEventHelper.SendBuffStateChanged(OwnActor, state, set);

    /// <summary>
    /// Recalculates the states from the buffs and raises an event for each that changed. Listeners may add or remove buffs, which
    /// calls this again; each change is still raised only once.
    /// </summary>
    public void UpdateBuffState()
    {
        Array.Clear(m_buffState);
        foreach (var item in m_listBuff)
        {
            var state = item.m_baseConfig.State;
            if (state.StateID is 0 or >= (int)BuffStateID.BUFF_STATE_MAX)
                continue;

            m_buffState[state.StateID] = true;
            // If several buffs set the same state, the parameter of the last one in the list wins.
            m_buffStateParam[state.StateID] = state.StateParam;
        }

        for (var id = BuffStateID.BUFF_STATE_NONE + 1; id < BuffStateID.BUFF_STATE_MAX; id++)
        {
            var set = m_buffState[(int)id];
            if (m_oldBuffState[(int)id] == set)
                continue;

            // Recorded before the event, so that a nested call from a listener sees no difference
            // here and doesn't raise it again.
            m_oldBuffState[(int)id] = set;
            if (set)
                m_stateMgr.SetState(id, m_buffStateParam[(int)id]);
            else
                m_stateMgr.ClrState(id);

            NotifyBuffStateChange(id, set);
        }

        // Until this runs, CanMove and the other queries still give the answers of the previous
        // run, even to listeners of the events above.
        ApplyForbidRules();
    }

    private void ApplyForbidRules()
    {
        // Collected in locals, because the old field values are needed below to detect changes.
        bool muteMove = false, walkOnWater = false, walkOnBox = false;
        var colliderVisible = !OwnActor.ConfigData.m_defaultNoCollider;
        m_muteSkill = false;
        m_muteDamage = false;
        for (var id = BuffStateID.BUFF_STATE_NONE + 1; id < BuffStateID.BUFF_STATE_MAX; id++)
        {
            if (!m_buffState[(int)id] || BuffConfigMgr.Instance.GetBuffForbidRule(id) is not { } rule)
                continue;

            muteMove |= rule.MoveForbid != 0;
            m_muteSkill |= rule.SkillForbid != 0;
            m_muteDamage |= rule.DamageForbid != 0;
            walkOnWater |= rule.WalkOnWater != 0;
            walkOnBox |= rule.WalkOnBox != 0;
            // The rules apply in ascending state id and the last one with a collider setting wins:
            // NoCollider from state 3 is overruled by ForceCollider from state 7. Within one rule,
            // NoCollider wins.
            if (rule.NoCollider != 0)
                colliderVisible = false;
            else if (rule.ForceCollider != 0)
                colliderVisible = true;
        }

        var moveChanged = m_muteMove != muteMove;
        var maskChanged = m_walkOnWater != walkOnWater || m_walkOnBox != walkOnBox;
        var colliderChanged = m_colliderVisible != colliderVisible;
        // All fields are stored before anyone is notified, so a callback reads a complete new set
        // of values.
        m_muteMove = muteMove;
        m_walkOnWater = walkOnWater;
        m_walkOnBox = walkOnBox;
        m_colliderVisible = colliderVisible;
        if (moveChanged)
            ActorEntityEventHelper.SendCanMoveChanged(OwnActor);

        if (maskChanged)
            OwnActor.RefreshMoveColliderMask();

        if (colliderChanged)
            OwnActor.RefreshColliderVisible();
    }
}
