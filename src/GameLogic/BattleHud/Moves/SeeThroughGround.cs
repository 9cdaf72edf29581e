using BattleCore;
using Engine;

namespace Q9Game;

/// <summary>
/// Turns the ground of a battle's button translucent while a teammate, the escorted cart, a boss, an elite or a crowd is behind it. All else on the
/// button stays, as a pale one looks as if it couldn't be used.
/// </summary>
/// <param name="setAlpha">Sets the ground's opacity; called in every frame.</param>
internal sealed class SeeThroughGround(RectTransform button, Action<float> setAlpha)
{
    private const float c_clearAlpha = 0.4f, c_fadePerSecond = 4;

    /// <summary>Seconds until the next look for actors. Once translucent the ground stays so for longer and doesn't flicker.</summary>
    private const float c_lookGap = 0.2f, c_clearTime = 0.5f;

    /// <summary>Number of common foes that count as much as a boss.</summary>
    private const int c_crowd = 3;

    private readonly List<GameActor> m_behind = [];
    private float m_nextLook, m_alpha = 1;
    private bool m_isClear;

    public void Update()
    {
        if (GameTime.time >= m_nextLook)
        {
            m_isClear = IsHidingActors();
            m_nextLook = GameTime.time + (m_isClear ? c_clearTime : c_lookGap);
        }

        var step = c_fadePerSecond * GameTime.deltaTime;
        m_alpha += Math.Clamp((m_isClear ? c_clearAlpha : 1) - m_alpha, -step, step);
        setAlpha(m_alpha);
    }

    private static bool IsFence(GameActor actor) =>
        actor.BindEntity is MonsterEntity { Cfg.Type: (byte)MonsterType.MonsterFenceType or (byte)MonsterType.MonsterSpecialFenceType };

    private bool IsHidingActors()
    {
        m_behind.Clear();
        ActorManager.Instance.GetActorsByType(ActorType.eGamePlayer, m_behind);
        ActorManager.Instance.GetActorsByType(ActorType.eEscortCar, m_behind);
        ActorManager.Instance.GetActorsByType(ActorType.eMonster, m_behind);
        var place = ScreenEdge.GetPlace(button);
        m_behind.RemoveAll(actor => actor.IsCtrlActor || IsFence(actor) || place.Intersect(ScreenEdge.GetPlace(actor)).Size is not { X: > 0, Y: > 0 });
        return m_behind.Count >= c_crowd || m_behind.Exists(static actor => actor is not GameMonster foe || foe.IsBoss() || foe.IsElite());
    }
}
