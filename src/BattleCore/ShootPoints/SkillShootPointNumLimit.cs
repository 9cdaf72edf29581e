namespace BattleCore;

/// <summary>How soon the same actor may be hit again by all that share the limit.</summary>
public sealed class SkillShootPointNumLimit
{
    private readonly List<(ActorEntity Actor, FP NextCanHitTime)> m_listRecord = [];
    private FP m_hitDurTime;

    /// <param name="hitDuration">Seconds between two hits.</param>
    public void Init(FP hitDuration) => m_hitDurTime = hitDuration;

    /// <summary>Whether the actor may be hit now; if so, that is his hit.</summary>
    public bool CheckHitRecord(FP nowTime, ActorEntity actor)
    {
        m_listRecord.RemoveAll(record => record.Actor.IsDestroyed);
        int index = m_listRecord.FindIndex(record => record.Actor == actor);
        if (index >= 0 && m_listRecord[index].NextCanHitTime > nowTime)
            return false;
        if (index >= 0)
            m_listRecord[index] = (actor, nowTime + m_hitDurTime);
        else
            m_listRecord.Add((actor, nowTime + m_hitDurTime));
        return true;
    }

    public void Destroy() => m_listRecord.Clear();
}
