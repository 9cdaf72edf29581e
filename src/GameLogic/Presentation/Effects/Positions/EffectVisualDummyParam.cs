using System.Numerics;
using BattleCore;

namespace Q9Game;

/// <summary>A point of a figure and an offset along its axes; for a fixed place, the place.</summary>
public readonly record struct EffectVisualDummyParam(DummyPoint m_pos, Vector3 m_posOffset)
{
    public EffectVisualDummyParam()
        : this(DummyPoint.DM_ACTOR_S_ROOT, Vector3.Zero)
    {
    }
}
