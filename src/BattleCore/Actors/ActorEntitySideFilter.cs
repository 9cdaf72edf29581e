namespace BattleCore;

/// <summary>The sides that a search or a hit includes: one, all but one, or all.</summary>
public struct ActorEntitySideFilter(ActorEntitySide side, bool filterEnemy)
{
    /// <summary>Match every actor, including those without a side. Nothing sets it so far.</summary>
    public bool MatchAllSide;

    public ActorEntitySide m_side = side;

    /// <summary>Match every side except <see cref="m_side"/>.</summary>
    public bool m_filterEnemy = filterEnemy;

    public readonly bool IsMatch(ActorEntitySide side)
    {
        if (MatchAllSide)
            return true;

        if (side == ActorEntitySide.SideNone)
            return false;

        return m_filterEnemy ? side != m_side : side == m_side;
    }

    /// <summary>Collision tag to ignore, so that an attack passes through the shields of its own side; 0 for none.</summary>
    public readonly int GetExceptTag() => m_filterEnemy ? ActorEntityLayer.PvpTag(m_side) : 0;
}
