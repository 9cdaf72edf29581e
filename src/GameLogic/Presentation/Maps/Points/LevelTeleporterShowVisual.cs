/*
 * Polls how long the teleporter has been loading for the controlled hero and shows that as a red
 * ring, on the base class's timer and at once on Refresh.
 */
using BattleCore;
using Engine;

namespace Q9Game;

/// <summary>Ring around a teleporter that fills up until it takes the player's hero along.</summary>
public sealed class LevelTeleporterShowVisual : LevelItemInfoShowVisual
{
    /// <summary>Id of the common effect.</summary>
    private const int c_ring = 1209;
    private const float c_size = 1.4f;

    private readonly TeleporterPos m_teleporter;

    public LevelTeleporterShowVisual(TeleporterPos teleporter, Transform fatherRoot)
        : base(fatherRoot)
    {
        m_teleporter = teleporter;
        m_occupyCircleProgress.OnInit(c_ring, fatherRoot.Position);
    }

    public override void Refresh() => Update();

    protected override void Update()
    {
        // A start time of zero means that nothing is loading; having no hero is treated the same
        // way, and the ring is hidden.
        var began = BattleCoreSys.Instance.GetCurrCtrlEntity() is { } hero ? m_teleporter.GetLoadingBeginTime(hero.ActorID) : FP.Zero;
        if (began == FP.Zero)
        {
            m_occupyCircleProgress.OnSetProgress(OccupyCircleState.CIRCLE_Hide, 0, c_size);
            return;
        }

        // Begun at 20 with a cast time of 4, the time 21 gives 0.25. Clamping keeps the ring full
        // if the time runs past the cast.
        var progress = ((m_teleporter.Context.time - began) / m_teleporter.GetCastTime()).AsFloat();
        m_occupyCircleProgress.OnSetProgress(OccupyCircleState.CIRCLE_RED, Math.Clamp(progress, 0, 1), c_size);
    }
}
