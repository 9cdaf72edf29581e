using ZorGame;

namespace BattleCore;

/// <summary>A flying bullet. It ends with its time, its range or its number of hits.</summary>
public sealed partial class FlyBullet : ShotBullet
{
    private FP m_shootRange;
    private FP m_shootFlyTime;
    private FP m_flyDistance;

    /// <summary>The flight has ended. The bullet stays in place until <see cref="m_waitFreeTime"/>.</summary>
    private bool m_reachDest;
    private FP m_waitFreeTime;

    /// <summary>Start of the next hit test.</summary>
    private TSVector m_lastCheckPos;

    /// <summary>Units per second.</summary>
    private TSVector m_currFlyVel;
    private bool m_isFlyBacking;

    /// <summary>The flight direction has changed, so the view's rotation has to follow.</summary>
    private bool m_isFlyDirChanged;
    private bool m_isFlying;
    private FP m_startFlyTime;

    public override string name => "FlyBullet";

    /// <summary>The caster's rotation at the start.</summary>
    public TSQuaternion m_casterQuaternion { get; private set; }

    public override EntityTypeDefine GetTypeId() => EntityTypeDefine.EntityFlyBullet;

    public override void SelfDestroy() => Context.pools.Free(this);

    /// <summary>Destroys the bullet in the next frame.</summary>
    public void MarkWaitDestroy()
    {
        m_reachDest = true;
        m_waitFreeTime = Context.time;
    }

    public override bool Update(FP nowTime, FP deltaTime)
    {
        if (m_reachDest)
        {
            if (nowTime > m_waitFreeTime)
                return false;

            FireArea(nowTime);
            return true;
        }

        if (!m_isFlying)
        {
            if (nowTime < m_startFlyTime)
                return true;

            m_isFlying = true;
            OnStartFly();
        }
        else if ((m_shootFlyTime != FP.Zero && nowTime > m_startFlyTime + m_shootFlyTime) || m_startFlyTime + BattleCoreConfig.MaxBulletLife < nowTime)
        {
            return false;
        }

        if (Context.IsPvpBattle && !m_isFlyBacking && m_pvpBulletDisapperTime >= FP.EN1 && m_startFlyTime + m_pvpBulletDisapperTime < nowTime)
            return EndFlight();

        if (m_currFlyVel.IsNearlyZero())
        {
            BLogger.Warning("fly bullet vel is zero. skillId:{0}", m_skillId);
            return false;
        }

        return Move(nowTime, deltaTime);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        StopRandomChangeDir();
        m_reflectedList.Clear();
        m_shareLimit = null;
        m_firstIgnorActor = m_lastHitActor = m_nextReflectHitActor = null;
    }

    /// <summary>Ends the outward flight: the bullet turns back to its caster or stops. False when it is to be destroyed at once.</summary>
    private bool EndFlight()
    {
        if (!m_bulletData.m_flyBack)
            return ReturnOnReached();

        m_isFlyBacking = true;
        m_isFlyDirChanged = true;
        return true;
    }

    /// <summary>Stops the bullet for its waiting time. False when it has none.</summary>
    private bool ReturnOnReached()
    {
        m_reachDest = true;
        m_waitFreeTime = Context.time + m_bulletData.m_stopDurTime;
        return m_bulletData.m_stopDurTime > FP.EN3;
    }

    private void SetPosition(in TSVector pos)
    {
        m_carriedArea?.SetPosition(pos);
        transform.position = pos;
    }

    private void SetForward(in TSVector forward)
    {
        m_carriedArea?.SetForward(forward);
        transform.SetForwardNormal(TSVecterNormalizeUtil.TSVectorNormalized(forward));
    }

    private void ChangeFlyForward(in TSVector dir)
    {
        if (!m_isFlyDirChanged || !m_bulletData.m_syncRotForward)
            return;

        m_isFlyDirChanged = false;
        SetForward(dir);
    }
}
