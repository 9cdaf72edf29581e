using System.Numerics;
using BattleCore;

namespace Q9Game;

/// <summary>A dummy point with an offset along its axes. Without a point, the offset is the position in the world.</summary>
public readonly record struct EffectVisualDummyParam(DummyPoint m_pos, Vector3 m_posOffset)
{
    public EffectVisualDummyParam()
        : this(DummyPoint.DM_ACTOR_S_ROOT, Vector3.Zero)
    {
    }
}
