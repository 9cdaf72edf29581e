using BattleCore;
using Engine;

namespace Q9Game;

/// <summary>
/// Makes a picture over the battlefield translucent while a teammate, the escorted cart, a boss, an elite, a crowd, the mark of a coming blow or a goal is
/// behind it. It belongs on the background of whatever lies there, and is opaque under the pointer. What lies on it stays opaque, as a pale icon looks
/// disabled; texts need an outline.
/// </summary>
public sealed class SeeThrough : MeshEffect, IPointerEnter, IPointerExit
{
    /// <summary>Change of the opacity in a second: fast away from whoever may strike from behind, and slowly back, which then goes unnoticed.</summary>
    private const float c_fadeOutSpeed = 4, c_fadeInSpeed = 1;

    /// <summary>Seconds between two checks, which all pictures make in the same frame.</summary>
    private const float c_checkInterval = 0.2f;

    /// <summary>Seconds for which a picture stays translucent once nothing is behind it. It would blink while a fight moves along its edge.</summary>
    private const float c_clearTime = 1.5f;

    /// <summary>How far a teammate's name reaches below his feet, in units of the field.</summary>
    private const float c_nameDepth = 0.9f;

    /// <summary>Highest <see cref="ClearAlpha"/> through which a name can be read.</summary>
    private const float c_readable = 0.5f;

    /// <summary>Number of common foes that count as much as a boss.</summary>
    private const int c_crowd = 3;

    /// <summary>Where on the screen each actor and mark is, and how many common foes it counts for.</summary>
    private static readonly List<(Rect Place, int Weight)> s_watched = [];

    /// <summary>Where on the screen the teammates are, with their names.</summary>
    private static readonly List<Rect> s_named = [];

    /// <summary>Number of the check for which they were located.</summary>
    private static int s_check;

    /// <summary>The picture's last check; -1 before the first.</summary>
    [Transient] private int m_check = -1;

    /// <summary>The picture on the parent, whose opacity this one shares.</summary>
    [Transient] private SeeThrough? m_ground;

    [Transient] private float m_clearUntil, m_alpha = 1;
    [Transient] private bool m_isPointedAt;

    /// <summary>Opacity of the picture while it is translucent. Cards that have to be read meanwhile need more than the ground of a button.</summary>
    public float ClearAlpha { get; set; } = 0.4f;

    /// <summary>The factor by which the picture's own opacity is multiplied.</summary>
    public float Alpha => m_alpha;

    public override void ModifyMesh(MeshBuilder mesh)
    {
        foreach (ref var vertex in mesh.Vertices)
            vertex.Color = vertex.Color with { A = (byte)(vertex.Color.A * m_alpha) };
    }

    /// <summary>A pointer that drags something, such as the stick, only passes.</summary>
    void IPointerEnter.OnPointerEnter(PointerEvent e) => m_isPointedAt = !e.IsDragging;

    void IPointerExit.OnPointerExit(PointerEvent e) => m_isPointedAt = false;

    protected override void Update()
    {
        var now = GameTime.unscaledTime;
        var check = (int)(now / c_checkInterval);
        var isNew = m_check < 0;
        if (check != m_check)
        {
            m_check = check;
            m_ground = Transform.Parent?.SceneObject.Get<SeeThrough>();
            if (m_ground is null && IsHidingFight(check))
                m_clearUntil = now + c_clearTime;
        }

        // Pictures that belong together have to change together. A single pale card looks disabled.
        if (m_ground is not null)
        {
            Set(ref m_alpha, m_ground.m_alpha);
            return;
        }

        // A picture that opens over somebody is translucent at once.
        var target = now < m_clearUntil && !m_isPointedAt ? ClearAlpha : 1;
        var passed = Clock.UnscaledDeltaTime;
        Set(ref m_alpha, isNew ? target : m_alpha + Math.Clamp(target - m_alpha, -c_fadeOutSpeed * passed, c_fadeInSpeed * passed));
    }

    /// <summary>The picture begins anew when it is shown again. A button that closes its own window is never left by the pointer.</summary>
    protected override void OnDisable() => (m_check, m_clearUntil, m_alpha, m_isPointedAt) = (-1, 0, 1, false);

    private static bool IsFence(GameActor actor) =>
        actor.BindEntity is MonsterEntity { Cfg.Type: (byte)MonsterType.MonsterFenceType or (byte)MonsterType.MonsterSpecialFenceType };

    /// <summary>Notes where the actors and marks are, once in a check for all pictures.</summary>
    private static void LocateFight(int check)
    {
        if (s_check == check)
            return;

        s_check = check;
        s_watched.Clear();
        s_named.Clear();
        s_watched.AddRange(KeptInSight.Places.Select(static place => (place, c_crowd)));
        foreach (var actor in ActorManager.Instance.Actors)
        {
            if (actor.GetActorType() is not (ActorType.eGamePlayer or ActorType.eEscortCar or ActorType.eMonster))
                continue;

            // Of a foe who has fallen or still comes there is nothing to see.
            if (actor.IsCtrlActor || IsFence(actor) || actor is GameMonster { BindEntity: { IsDied: true } or { IsAppear: true } })
                continue;

            var isCommon = actor is GameMonster foe && !foe.IsBoss() && !foe.IsElite();
            s_watched.Add((BattleView.GetPlace(actor), isCommon ? 1 : c_crowd));
            if (actor is GamePlayer)
                s_named.Add(BattleView.GetPlace(actor, c_nameDepth));
        }
    }

    private bool IsHidingFight(int check)
    {
        LocateFight(check);
        var picture = BattleView.GetPlace((RectTransform)Transform);
        var hidden = 0;
        foreach (var (place, weight) in s_watched)
        {
            if (Covers(place))
                hidden += weight;
        }

        return hidden >= c_crowd || (ClearAlpha <= c_readable && s_named.Exists(Covers));

        bool Covers(Rect place) => picture.Intersect(place).Size is { X: > 0, Y: > 0 };
    }
}
