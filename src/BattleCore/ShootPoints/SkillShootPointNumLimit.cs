namespace BattleCore;

/// <summary>Limits how often areas and bullets hit the same actor.</summary>
public sealed class SkillShootPointNumLimit
{
    private readonly List<(ActorEntity Actor, FP NextCanHitTime)> m_listRecord = [];
    private FP m_hitDurTime;

    public void Init(FP hitDuration) => m_hitDurTime = hitDuration;

    /// <summary>Whether the actor can be hit again. If so, records the hit.</summary>
    public bool CheckHitRecord(FP nowTime, ActorEntity actor)
    {
        for (var i = 0; i < m_listRecord.Count;)
        {
            (var hit, var nextCanHitTime) = m_listRecord[i];
            if (hit.IsDestroyed)
            {
                m_listRecord.RemoveBySwap(i);
                continue;
            }

            if (ReferenceEquals(hit, actor))
            {
                if (nextCanHitTime > nowTime)
                    return false;

                m_listRecord[i] = (actor, nowTime + m_hitDurTime);
                return true;
            }

            i++;
        }

        m_listRecord.Add((actor, nowTime + m_hitDurTime));
        return true;
    }

    public void Destroy() => m_listRecord.Clear();
}
