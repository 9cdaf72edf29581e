namespace BattleCore;

/// <summary>Keeps areas and bullets from hitting the same actor too often.</summary>
public sealed class SkillShootPointNumLimit
{
    private readonly List<(ActorEntity Actor, FP NextCanHitTime)> m_listRecord = [];
    private FP m_hitDurTime;

    public void Init(FP hitDuration) => m_hitDurTime = hitDuration;

    /// <summary>Whether the actor can be hit again. If so, that hit counts.</summary>
    public bool CheckHitRecord(FP nowTime, ActorEntity actor)
    {
        for (int i = 0; i < m_listRecord.Count;)
        {
            (ActorEntity hit, FP nextCanHitTime) = m_listRecord[i];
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
