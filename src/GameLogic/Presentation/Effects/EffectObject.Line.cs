using System.Numerics;
using BattleCore;

namespace Q9Game;

/// <summary>Effects that reach from one place to another: beams, lightning.</summary>
public sealed partial class EffectObject
{
    /// <summary>Length of a line in units if its skill sets none.</summary>
    private const float c_defaultLength = 100;

    private ILineRenderController? m_lineRender;
    private float m_lineMaxDistance;

    /// <summary>Layers that reflect the line; 0 for none.</summary>
    private int m_lineColliderLayer;
    private int m_lineColliderCount;

    /// <param name="colliderCount">Number of segments of a line that colliders reflect; 0 for a straight line.</param>
    internal void CreateLineEffect(
        string effectPath, EffectPos effectPos, Quaternion localRot, Vector3 scale, bool syncRot, int colliderLayer, int colliderCount,
        float maxDistance, SkillEffectSortlayer sortlayer)
    {
        m_effectType = EffectObjectType.LineRender;
        m_lineColliderLayer = colliderLayer;
        m_lineColliderCount = colliderCount;
        m_lineMaxDistance = maxDistance > 0 ? maxDistance : c_defaultLength;
        SetFollowedPos(effectPos, localRot, syncRot);
        LoadEffect(effectPath, scale, sortlayer);
    }

    private void UpdateLineTarget()
    {
        if (m_lineRender is null)
            return;

        var point = m_trans.LocalPosition;
        var direction = m_trans.Forward;
        m_lineRender.BeginSetPoint();
        m_lineRender.AddPoint(point);
        if (m_lineColliderLayer == 0 || m_lineColliderCount <= 0)
        {
            m_lineRender.AddPoint(point + (direction * m_lineMaxDistance));
            m_lineRender.EndSetPoint();
            return;
        }

        // After a miss, all remaining points lie at the line's end.
        for (var i = 0; i < m_lineColliderCount; i++)
        {
            if (BattleCoreUtil.Raycast(point, direction, m_lineMaxDistance, m_lineColliderLayer, out var hit, out var normal))
            {
                point = hit;
                direction = Vector3.Reflect(direction, normal);
                m_lineRender.AddPoint(hit);
            }
            else
            {
                m_lineRender.AddPoint(point + (direction * m_lineMaxDistance));
            }
        }

        m_lineRender.EndSetPoint();
    }
}
