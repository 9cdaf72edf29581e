using BattleCore;
using Engine;

namespace Q9Game;

/// <summary>
/// Makes a picture of the battle's HUD translucent while a teammate, the escorted cart, a boss, an elite, a crowd or the mark of a coming blow is behind it.
/// It belongs on the background of a button or plate. What lies on that stays opaque, as a pale icon looks disabled.
/// </summary>
public sealed class SeeThrough : MeshEffect
{
    /// <summary>Opacity of a translucent picture, and change of the opacity in a second.</summary>
    private const float c_clearAlpha = 0.4f, c_fadePerSecond = 4;

    /// <summary>Seconds until the next look for actors. Once translucent the picture stays so for longer and doesn't flicker.</summary>
    private const float c_lookGap = 0.2f, c_clearTime = 0.5f;

    /// <summary>Number of common foes that count as much as a boss.</summary>
    private const int c_crowd = 3;

    /// <summary>Where on the screen each actor and mark is, and how many common foes it counts for.</summary>
    private static readonly List<(Rect Place, int Weight)> s_watched = [];

    /// <summary>The frame in which they were located.</summary>
    private static int s_frame;

    private float m_nextLook, m_alpha = 1;
    private bool m_isClear;

    /// <summary>The factor by which the picture's own opacity is multiplied.</summary>
    public float Alpha => m_alpha;

    public override void ModifyMesh(MeshBuilder mesh)
    {
        foreach (ref var vertex in mesh.Vertices)
            vertex.Color = vertex.Color with { A = (byte)(vertex.Color.A * m_alpha) };
    }

    protected override void Update()
    {
        // A ground may consist of two pictures, which have to change together.
        if (Transform.Parent?.SceneObject.Get<SeeThrough>() is { } ground)
        {
            Set(ref m_alpha, ground.m_alpha);
            return;
        }

        if (GameTime.unscaledTime >= m_nextLook)
        {
            m_isClear = IsHidingFight();
            m_nextLook = GameTime.unscaledTime + (m_isClear ? c_clearTime : c_lookGap);
        }

        var step = c_fadePerSecond * Clock.UnscaledDeltaTime;
        Set(ref m_alpha, m_alpha + Math.Clamp((m_isClear ? c_clearAlpha : 1) - m_alpha, -step, step));
    }

    private static bool IsFence(GameActor actor) =>
        actor.BindEntity is MonsterEntity { Cfg.Type: (byte)MonsterType.MonsterFenceType or (byte)MonsterType.MonsterSpecialFenceType };

    /// <summary>Notes where the actors and marks are, once in a frame for all pictures.</summary>
    private static void LocateFight()
    {
        if (s_frame == Clock.FrameCount)
            return;

        s_frame = Clock.FrameCount;
        s_watched.Clear();
        s_watched.AddRange(BlowMark.Places.Select(static place => (place, c_crowd)));
        foreach (var actor in ActorManager.Instance.Actors)
        {
            if (actor.GetActorType() is not (ActorType.eGamePlayer or ActorType.eEscortCar or ActorType.eMonster))
                continue;

            if (actor.IsCtrlActor || IsFence(actor))
                continue;

            var isCommon = actor is GameMonster foe && !foe.IsBoss() && !foe.IsElite();
            s_watched.Add((ScreenEdge.GetPlace(actor), isCommon ? 1 : c_crowd));
        }
    }

    private bool IsHidingFight()
    {
        LocateFight();
        var picture = ScreenEdge.GetPlace((RectTransform)Transform);
        var hidden = 0;
        foreach (var (place, weight) in s_watched)
        {
            if (picture.Intersect(place).Size is { X: > 0, Y: > 0 })
                hidden += weight;
        }

        return hidden >= c_crowd;
    }
}
