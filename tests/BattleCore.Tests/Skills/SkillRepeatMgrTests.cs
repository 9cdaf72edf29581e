namespace BattleCore.Tests;

public sealed class SkillRepeatMgrTests : IDisposable
{
    private const uint Main = 1;
    private const uint Other = 2;
    private const uint Third = 3;

    private readonly TestBattle m_battle = new();
    private readonly PlayerEntity m_hero;
    private readonly SkillRepeatMgr m_mgr;
    private readonly List<string> m_heard = [];

    public SkillRepeatMgrTests()
    {
        m_hero = m_battle.AddPlayer();
        m_mgr = m_hero.SkillCaster!.RepeatTriggerMgr;
        m_mgr.m_mainSkillId = Main;
    }

    public void Dispose() => m_battle.Dispose();

    [Fact]
    public void Events_reach_the_elements_that_wait_for_them()
    {
        Add(Main, "shot 1", SkillRepeatTriggleEvent.ShootEvent, param => param.m_shootId = 1);
        Add(Main, "any kill", SkillRepeatTriggleEvent.KillTarget, param => param.m_shootId = -1);
        Add(Main, "wall", SkillRepeatTriggleEvent.HitSceneEvent, param => param.m_maskItem = false);
        Add(Other, "shots of the main skill", SkillRepeatTriggleEvent.ShootEvent, null, SkillElemTriggerType.TriggerGlobalRepeat);
        Add(Other, "hit", SkillRepeatTriggleEvent.TriggerHitted, param => param.m_isMissTriggle = false, SkillElemTriggerType.TriggerGlobalRepeat);

        Expect(() => m_mgr.TriggerShootEvent(Main, Shot(1)), "shot 1", "shots of the main skill");
        Expect(() => m_mgr.TriggerShootEvent(Main, Shot(2)), "shots of the main skill");
        Expect(() => m_mgr.TriggerShootEvent(Other, Shot(1)));
        Expect(() => m_mgr.TriggerKillTargetEvent(Main, 7, m_hero), "any kill");
        Expect(() => HitScene(BattleLayer.WalkerLayer), "wall");
        Expect(() => HitScene(BattleLayer.BounderLayer), "wall");
        Expect(() => HitScene(BattleLayer.ColliderAtkBox));
        Expect(() => m_mgr.TriggerOnHittedEvent(new DamageInfo { damage = 1 }), "hit");
        Expect(() => m_mgr.TriggerOnHittedEvent(new DamageInfo { damage = 1, isMiss = true }));
        Expect(() => m_mgr.TriggerOnHittedEvent(new DamageInfo { damage = -1 }));

        void HitScene(int layer) => m_mgr.TriggerHitSceneEvent(Main, 0, TSVector.forward, TSVector.zero, TSVector.back, layer);
    }

    [Fact]
    public void An_element_may_take_others_away_while_an_event_is_delivered()
    {
        Add(Main, "first", SkillRepeatTriggleEvent.TriggerHitted, null, SkillElemTriggerType.TriggerGlobalRepeat, () => m_mgr.DestroyRepeatSkill(Other));
        Add(Other, "second", SkillRepeatTriggleEvent.TriggerHitted, null, SkillElemTriggerType.TriggerGlobalRepeat);
        Add(Third, "third", SkillRepeatTriggleEvent.TriggerHitted, null, SkillElemTriggerType.TriggerGlobalRepeat);
        Expect(() => m_mgr.TriggerOnHittedEvent(new DamageInfo()), "first", "third");
        Expect(() => m_mgr.TriggerOnHittedEvent(new DamageInfo()), "first", "third");
    }

    [Fact]
    public void It_waits_for_the_last_bullet_of_an_actor_who_is_gone()
    {
        m_battle.RunTo(1);
        m_mgr.AddBulletCnt();
        m_battle.Context.actorMgr.DestroyActor(m_hero);
        m_battle.RunTo(3);
        Assert.False(m_mgr.m_destroy);
        m_mgr.DecBulletCnt();
        m_battle.RunTo(4);
        Assert.True(m_mgr.m_destroy);
        Assert.Empty(m_battle.Context.waitFreeRepeatMgrs);
    }

    private SkillTriggleShootData Shot(int id) => new(m_hero, id, TSVector.forward, null);

    private void Expect(Action action, params string[] heard)
    {
        m_heard.Clear();
        action();
        Assert.Equal(heard, m_heard);
    }

    private void Add(
        uint skillId, string name, SkillRepeatTriggleEvent eventType, Action<SkillRepeatTriggleParam>? more = null,
        SkillElemTriggerType type = SkillElemTriggerType.TriggerTypeRepeat, Action? then = null)
    {
        var elem = new SkillElemClear { m_triggerType = type };
        elem.m_triggleRepeat.m_eventType = eventType;
        more?.Invoke(elem.m_triggleRepeat);
        m_mgr.CreateRepeatSkill(skillId, 0, null, new SkillBaseConfg());
        SkillRepeatPlayData playData = m_mgr.FindRepeatPlayData(skillId)!;
        var listener = new Listener(elem, () =>
        {
            m_heard.Add(name);
            then?.Invoke();
        });
        playData.AddElementHandle(listener);
        listener.Init(playData, new SkillBaseConfg());
    }

    private sealed class Listener(SkillElemClear elem, Action heard) : SkillTemplateRepeatHandle<SkillElemClear>(elem)
    {
        public override void OnShootTarget(ActorEntity caster, SkillTriggleShootData shootData) => heard();

        public override void OnKillTarget(ActorEntity caster, ActorEntity target) => heard();

        public override void OnHitScene(ActorEntity caster, HitWallTriggerData hitData) => heard();

        public override void OnHitted(ActorEntity owner) => heard();
    }
}
