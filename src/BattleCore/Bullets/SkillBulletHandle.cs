namespace BattleCore;

/// <summary>Fires the bullets of a skill element in volleys. Beams end with the element, other bullets continue.</summary>
public sealed class SkillBulletHandle(SkillElemBullet elemData) : SkillShootBaseHandle<SkillElemBullet>(elemData)
{
    private readonly List<BoundRay> m_listBindBullet = [];
    private int m_seqFireIndex;
    private FTimer? m_fireSeqTimer;

    /// <summary>Range of the next volley relative to the first one's.</summary>
    private FP m_distanceRatio = FP.One;

    /// <summary>Fires one volley.</summary>
    /// <param name="rays">Receives the beams, which the caller has to end.</param>
    /// <param name="currBulletIndex">Index of the direction to fire, for groups that fire one direction at a time.</param>
    /// <returns>The number of directions left to fire.</returns>
    public static int CreateBullet(in CreateBulletBaseParam baseParam, in CreatFlyBulletParam flyParam, List<BoundRay>? rays, int currBulletIndex) =>
        new SkillBulletVolley(baseParam, flyParam, rays).Fire(currBulletIndex);

    public override void OnStart(SkillPlayData playData, SkillTriggleEvent eventType)
    {
        var data = ElemData.m_bulletData;
        if (CreateBulletInst(0) >= 1)
        {
            m_seqFireIndex++;
            Context.timerMgr.CreateLoopTimer(ref m_fireSeqTimer, "Bullet", data.m_seqTimeBulletInterval, FireForDirSeq);
        }
        else if (data.m_seqTimeBulletNum >= 1)
        {
            Context.timerMgr.CreateLoopTimer(ref m_fireSeqTimer, "Bullet", data.m_seqTimeBulletInterval, FireForFullSeq);
        }
    }

    public override void OnStop() => OnDestroy();

    public override void OnDestroy()
    {
        Context.timerMgr.DestroyTimer(ref m_fireSeqTimer);
        foreach (var ray in m_listBindBullet)
            ray.End();

        m_listBindBullet.Clear();
    }

    private void FireForFullSeq()
    {
        CreateBulletInst(0);
        if (++m_seqFireIndex >= ElemData.m_bulletData.m_seqTimeBulletNum)
            Context.timerMgr.DestroyTimer(ref m_fireSeqTimer);
    }

    private void FireForDirSeq()
    {
        if (CreateBulletInst(m_seqFireIndex++) < 1)
            Context.timerMgr.DestroyTimer(ref m_fireSeqTimer);
    }

    /// <summary>Fires one volley and returns the number of directions left to fire.</summary>
    private int CreateBulletInst(int bulletIndex)
    {
        var position = ElemData.m_bulletData.m_position;
        var source = position.m_type switch
        {
            SkillElemPositionType.FromCaster => CasterActor,
            SkillElemPositionType.FromTarget => m_playData.m_targetActor,
            _ => null,
        };
        if (!ActorEntityHelper.Exists(source))
            return 0;

        var fly = CreatFlyBulletParam.CreateParam(ElemData, null);
        fly.initPos = source.DmPoint!.GetDummyPosition(position.m_shootPoint, position.m_posOffset, position.m_isGlobalPos);
        fly.initForward = source.Forward;
        fly.hasDestPos = m_playData.TryGetDestPosition(out fly.destPos);
        fly.target = ActorEntityHelper.IsDied(m_playData.m_targetActor) ? null : m_playData.m_targetActor;
        fly.rangeRatio = m_distanceRatio;
        m_distanceRatio *= ElemData.m_bulletData.m_seqDistanceRatio;
        return CreateBullet(Context.bulletMgr.CreateBaseParam(CasterActor, m_skillId, m_damageAttr), fly, m_listBindBullet, bulletIndex);
    }
}
