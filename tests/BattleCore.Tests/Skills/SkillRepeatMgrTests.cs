/*
 * Checks which skill elements SkillRepeatMgr notifies of a battle event. AddElement registers a
 * Listener for one skill with its trigger settings, the tests then call the Trigger methods by
 * hand, and each listener that is reached writes its name to m_heard. AssertHeard compares those
 * names and their order. The last test is about lifetime instead: how long the manager outlives
 * its actor.
 */
namespace BattleCore.Tests;

public sealed class SkillRepeatMgrTests : IDisposable
{
    private const uint c_main = 1;
    private const uint c_other = 2;
    private const uint c_third = 3;

    private readonly TestBattle m_battle = new();
    private readonly PlayerEntity m_hero;
    private readonly SkillRepeatMgr m_mgr;
    private readonly List<string> m_heard = [];

    public SkillRepeatMgrTests()
    {
        m_hero = m_battle.AddPlayer();
        m_mgr = m_hero.SkillCaster!.RepeatTriggerMgr;
        // Global elements hear the shots of this skill only, so it has to be set before any event.
        m_mgr.m_mainSkillId = c_main;
    }

    public void Dispose() => m_battle.Dispose();

    [Fact]
    public void Events_reach_the_skill_elements_that_listen_to_them()
    {
        AddElement(c_main, "shot 1", SkillRepeatTriggleEvent.ShootEvent, param => param.m_shootId = 1);
        // An ID of -1 matches every value, here the 7 of the kill event; "shot 1" above accepts
        // only 1.
        AddElement(c_main, "any kill", SkillRepeatTriggleEvent.KillTarget, param => param.m_shootId = -1);
        AddElement(c_main, "wall", SkillRepeatTriggleEvent.HitSceneEvent, param => param.m_maskItem = false);
        // It belongs to the other skill, but its global type lets it hear the main skill's shots,
        // whatever their ID.
        AddElement(c_other, "shots of the main skill", SkillRepeatTriggleEvent.ShootEvent, null, SkillElemTriggerType.TriggerGlobalRepeat);
        AddElement(c_other, "hit", SkillRepeatTriggleEvent.TriggerHitted, param => param.m_isMissTriggle = false, SkillElemTriggerType.TriggerGlobalRepeat);

        AssertHeard(() => m_mgr.TriggerShootEvent(c_main, CreateShot(1)), "shot 1", "shots of the main skill");
        AssertHeard(() => m_mgr.TriggerShootEvent(c_main, CreateShot(2)), "shots of the main skill");
        // Nobody hears this: "shot 1" is tied to the main skill although the ID fits, and the
        // global element ignores shots of other skills.
        AssertHeard(() => m_mgr.TriggerShootEvent(c_other, CreateShot(1)));
        AssertHeard(() => m_mgr.TriggerKillTargetEvent(c_main, 7, m_hero), "any kill");
        // The walker and bounder layers count as walls. A hit on an attack box doesn't, even with
        // the mask setting switched off.
        AssertHeard(() => HitScene(BattleLayer.WalkerLayer), "wall");
        AssertHeard(() => HitScene(BattleLayer.BounderLayer), "wall");
        AssertHeard(() => HitScene(BattleLayer.ColliderAtkBox));
        AssertHeard(() => m_mgr.TriggerOnHittedEvent(new DamageInfo { damage = 1 }), "hit");
        // With the miss setting off, a miss isn't reported. Negative damage isn't reported as a
        // hit either.
        AssertHeard(() => m_mgr.TriggerOnHittedEvent(new DamageInfo { damage = 1, isMiss = true }));
        AssertHeard(() => m_mgr.TriggerOnHittedEvent(new DamageInfo { damage = -1 }));

        void HitScene(int layer) => m_mgr.TriggerHitSceneEvent(c_main, 0, TSVector.forward, TSVector.zero, TSVector.back, layer);
    }

    [Fact]
    public void Skill_elements_can_be_removed_during_an_event()
    {
        // The first element removes the second skill while the event is being passed on. The
        // second must then stay silent, although it was registered when the event began, and the
        // third must not be skipped because the collection shrank.
        AddElement(
            c_main, "first", SkillRepeatTriggleEvent.TriggerHitted, null, SkillElemTriggerType.TriggerGlobalRepeat, () => m_mgr.DestroyRepeatSkill(c_other));
        AddElement(c_other, "second", SkillRepeatTriggleEvent.TriggerHitted, null, SkillElemTriggerType.TriggerGlobalRepeat);
        AddElement(c_third, "third", SkillRepeatTriggleEvent.TriggerHitted, null, SkillElemTriggerType.TriggerGlobalRepeat);
        AssertHeard(() => m_mgr.TriggerOnHittedEvent(new DamageInfo()), "first", "third");
        // The first element now asks to remove a skill that is already gone, which must change
        // nothing.
        AssertHeard(() => m_mgr.TriggerOnHittedEvent(new DamageInfo()), "first", "third");
    }

    [Fact]
    public void Triggered_skills_of_a_removed_actor_end_with_his_last_bullet()
    {
        m_battle.RunTo(1);
        // Stands for one bullet in flight. While this count is above 0, the manager survives the
        // removal of its actor.
        m_mgr.AddBulletCnt();
        m_battle.Context.actorMgr.DestroyActor(m_hero);
        m_battle.RunTo(3);
        Assert.False(m_mgr.m_destroy);
        m_mgr.DecBulletCnt();
        // The count is 0 now, so the next frame destroys the manager and takes it off the waiting
        // list.
        m_battle.RunTo(4);
        Assert.True(m_mgr.m_destroy);
        Assert.Empty(m_battle.Context.waitFreeRepeatMgrs);
    }

    private SkillTriggleShootData CreateShot(int id) => new(m_hero, id, TSVector.forward, null);

    private void AssertHeard(Action action, params string[] heard)
    {
        // Cleared first, so each check sees only the names from its own action.
        m_heard.Clear();
        action();
        Assert.Equal(heard, m_heard);
    }

    private void AddElement(
        uint skillId, string name, SkillRepeatTriggleEvent eventType, Action<SkillRepeatTriggleParam>? more = null,
        SkillElemTriggerType type = SkillElemTriggerType.TriggerTypeRepeat, Action? then = null)
    {
        // Only the trigger settings of this element are used; what happens on the event is decided
        // by the Listener. The event type is set before more runs, so a test can still adjust the
        // rest.
        var elem = new SkillElemClear { m_triggerType = type };
        elem.m_triggleRepeat.m_eventType = eventType;
        more?.Invoke(elem.m_triggleRepeat);
        // Called for each element, even if the skill already exists. Earlier elements remain,
        // which is why one skill can have several listeners in the first test.
        m_mgr.CreateRepeatSkill(skillId, 0, null, new SkillBaseConfg());
        var playData = m_mgr.FindRepeatPlayData(skillId)!;
        var listener = new Listener(elem, () =>
        {
            m_heard.Add(name);
            then?.Invoke();
        });
        playData.AddElementHandle(listener);
        // Must come after all trigger settings have been made, as the listener is connected to the
        // skill's play data here.
        listener.Init(playData, new SkillBaseConfg());
    }

    /// <summary>
    /// All four callbacks do the same, so a name in m_heard tells which element was reached, not
    /// through which callback.
    /// </summary>
    private sealed class Listener(SkillElemClear elem, Action heard) : SkillTemplateRepeatHandle<SkillElemClear>(elem)
    {
        public override void OnShootTarget(ActorEntity caster, SkillTriggleShootData shootData) => heard();

        public override void OnKillTarget(ActorEntity caster, ActorEntity target) => heard();

        public override void OnHitScene(ActorEntity caster, HitWallTriggerData hitData) => heard();

        public override void OnHitted(ActorEntity owner) => heard();
    }
}
