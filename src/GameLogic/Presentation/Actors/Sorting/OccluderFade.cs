using System.Numerics;

namespace Q9Game;

/// <summary>Makes a boss or elite monster translucent while it covers the local hero, so that the player sees both.</summary>
public sealed class OccluderFade : ActorCmpt
{
    private const float c_alpha = 0.45f, c_fadePerSecond = 4;

    /// <summary>Half the width of the hero's body, in units.</summary>
    private const float c_halfWidth = 0.18f;

    /// <summary>How many of the body's nine points it must cover to fade, and how many to stay so.</summary>
    private const int c_pointsToFade = 5, c_pointsToStay = 3;

    private static readonly float[] s_heights = [0.3f, 0.55f, 0.8f];

    private bool m_isFaded;

    protected override void Awake() => RequestLoopLateUpdate();

    protected override void LateUpdate()
    {
        m_isFaded = CountCoveredPoints() >= (m_isFaded ? c_pointsToStay : c_pointsToFade);
        var group = m_actor.Display.SortingGroup;
        var step = c_fadePerSecond * GameTime.deltaTime;
        group.Alpha += Math.Clamp((m_isFaded ? c_alpha : 1) - group.Alpha, -step, step);
    }

    /// <summary>The number of points of the hero's body that lie behind the monster.</summary>
    private int CountCoveredPoints()
    {
        if (ActorManager.Instance.CtrlActor is not { DisplayRoot: { } feet } hero || !IsDrawnOver(hero)) return 0;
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
