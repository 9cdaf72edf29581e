using System.Numerics;

namespace Q9Game;

/// <summary>Makes a monster translucent while it covers the local hero, so that the player sees both.</summary>
public sealed class OccluderFade : ActorCmpt
{
    private const float c_alpha = 0.45f, c_fadePerSecond = 4;

    /// <summary>Distance, in units, from which on nobody of a man's size covers the hero.</summary>
    private const float c_reach = 1.5f;

    /// <summary>Half the width of the hero's body, in units.</summary>
    private const float c_halfWidth = 0.18f;

    /// <summary>How many of the body's nine points it must cover to fade, and how many to stay so.</summary>
    private const int c_pointsToFade = 5, c_pointsToStay = 3;

    /// <summary>Heights of these points, as shares of the hero's.</summary>
    private static readonly float[] s_heights = [0.3f, 0.55f, 0.8f];

    private bool m_isFaded, m_isOneOfMany;
    private float m_alpha = 1;

    protected override void Awake() => RequestLoopLateUpdate();

    /// <summary>For monsters that come in crowds: each part of the body fades by itself, which costs nothing.</summary>
    public void FadeParts() => m_isOneOfMany = true;

    protected override void LateUpdate()
    {
        m_isFaded = CountCoveredPoints() >= (m_isFaded ? c_pointsToStay : c_pointsToFade);
        var goal = m_isFaded ? c_alpha : 1;
        if (m_alpha == goal) return;
        var step = c_fadePerSecond * GameTime.deltaTime;
        m_alpha += Math.Clamp(goal - m_alpha, -step, step);
        if (m_isOneOfMany) SetBodyAlpha(m_alpha);
        else m_actor.Display.SortingGroup.Alpha = m_alpha;
    }

    /// <summary>The body may serve another monster later.</summary>
    protected override void OnDestroy()
    {
        if (m_isOneOfMany && m_alpha < 1) SetBodyAlpha(1);
    }

    private void SetBodyAlpha(float alpha)
    {
        if (m_actor.Display.FindBodySkeleton() is { } body) body.Color = body.Color with { A = alpha };
    }

    /// <summary>The number of points of the hero's body that lie behind the monster.</summary>
    private int CountCoveredPoints()
    {
        if (ActorManager.Instance.CtrlActor is not { DisplayRoot: { } feet } hero || !IsDrawnOver(hero)) return 0;
        if (m_isOneOfMany && (m_actor.DisplayRoot is not { } place || Vector3.DistanceSquared(place.Position, feet.Position) > c_reach * c_reach)) return 0;
        if (m_actor.Display.FindBodySkeleton() is not { } body) return 0;
        var count = 0;
        foreach (var height in s_heights)
        {
            for (var side = -1; side <= 1; side++)
            {
                var point = feet.Position + new Vector3(side * c_halfWidth, 0, height * hero.Display.GetHpBarHeight());
                if (body.Covers(body.Transform.WorldToLocal(point).AsVector2())) count++;
            }
        }

        return count;
    }

    private bool IsDrawnOver(GameActor hero) =>
        m_actor is GameMonster monster && monster.IsFlyMonster() || m_actor.Display.SortingOrder >= hero.Display.SortingOrder;
}
