using Engine;

namespace Q9Game;

/// <summary>Shows teammates through a boss who hides them.</summary>
public sealed class MatesBehindCmpt : ActorCmpt
{
    /// <summary>Above that of the boss's own parts.</summary>
    private const int c_sortingOrder = 100;

    private FiguresBehind m_mates = null!;

    protected override void Awake()
    {
        m_mates = new SceneObject("Mates", m_actor.DisplayRoot).Add<FiguresBehind>();
        m_mates.SortingOrder = c_sortingOrder;
        RequestLoopLateUpdate();
    }

    protected override void LateUpdate()
    {
        m_mates.Others.Clear();
        foreach (var actor in ActorManager.Instance.Actors)
        {
            if (actor is GamePlayer { IsCtrlActor: false })
                m_mates.Others.Add(actor.Display.SortingGroup);
        }
    }
}
