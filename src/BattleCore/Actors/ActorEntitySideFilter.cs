namespace BattleCore;

/// <summary>The sides that a search or a hit may touch: one, all but one, or every one.</summary>
public struct ActorEntitySideFilter(ActorEntitySide side, bool filterEnemy)
{
    /// <summary>Matches actors without a side too.</summary>
    public bool MatchAllSide;

    public ActorEntitySide m_side = side;

    /// <summary>Match every side but <see cref="m_side"/>.</summary>
    public bool m_filterEnemy = filterEnemy;

    public readonly bool IsMatch(ActorEntitySide side)
    {
        if (MatchAllSide)
            return true;
        return side != ActorEntitySide.SideNone && (side == m_side) != m_filterEnemy;
    }

    /// <summary>The collision tag that a query with this filter passes through: that of its own side's shields.</summary>
    public readonly int GetExceptTag() => m_filterEnemy ? ActorEntityLayer.PvpTag(m_side) : 0;
}
