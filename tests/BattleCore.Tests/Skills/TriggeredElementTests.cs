/*
 * Checks what skill elements do when they are bound to a reported bullet hit, and where they act.
 * Each test builds one element, lets TriggerByHit tie it to c_shootId and gives it to PlayAndHit,
 * which registers it with the player's repeat manager, reports a hit on m_target and lets the
 * battle run on. The report itself costs the target no HP, so the wounds measured come from the
 * element. xUnit creates a new instance for each case, so no battle is shared.
 */
namespace BattleCore.Tests;

/// <summary>Tests skill elements that are triggered by a hit. The hero stands at the origin, the target 3 units ahead.</summary>
public sealed class TriggeredElementTests : IDisposable
{
    private const uint c_skill = TestTables.Strike;
    /// <summary>
    /// Ties the reported hit to the element waiting for it. Follow-up attacks use c_shootId + 1, so
    /// their own hits don't carry the id that would trigger the element again.
    /// </summary>
    private const int c_shootId = 1;

    private readonly BulletBattle m_battle = new();
    private readonly MonsterEntity m_target;

    public TriggeredElementTests()
    {
        m_target = m_battle.AddTarget(0, 3);
        m_battle.RunFor(1);
    }

    public void Dispose() => m_battle.Dispose();

    /// <summary>
    /// The second value is the target's z at the end, not the way it covers. It starts at 3 and
    /// moves by m_maxDis = 1, which gives 3 - 1 = 2 towards the hero and 3 + 1 = 4 away from him.
    /// </summary>
    [Theory]
    [InlineData(SkillMoveDestType.SKILL_MOVE_TO_CASTER, 2)]
    [InlineData(SkillMoveDestType.SKILL_MOVE_AWAY, 4)]
    public void A_triggered_movement_moves_the_target_by_its_distance(SkillMoveDestType way, int distance)
    {
        PlayAndHit(new SkillDispData
        {
            m_allElemTranslate = [TriggerByHit(new SkillElemTranslate
            {
                m_transParam = { m_actorType = SkillMoveActorType.SKILL_MOVE_TARGET, m_destType = way, m_initSpeed = 4, m_maxDis = 1 },
            })],
        });
        Assert.Equal(distance, m_target.Position.z.AsFloat(), 0.01f);
    }

    [Fact]
    public void A_triggered_summon_appears_at_the_target()
    {
        var call = new SkillElemSummonNpc { m_npcResID = TestTables.Fence, m_summonNpcCount = 2, m_shootID = c_shootId };
        PlayAndHit(new SkillDispData { m_allElemSummonNpc = [TriggerByHit(call)] });
        Assert.Equal([3f, 3f], GetSummoned().Select(helper => helper.Position.z.AsFloat()));
    }

    [Fact]
    public void A_triggered_clear_removes_enemy_bullets()
    {
        var enemy = m_battle.Bullets.CreateBaseParam(m_target, TestTables.Bite, m_battle.Base.attrData);
        var fly = CreatFlyBulletParam.CreateParam(new SkillElemBullet { m_bulletData = { m_initMoveSpeed = FP.EN1 } }, null);
        (fly.initPos, fly.initForward) = (m_target.Position, TSVector.back);
        // The bullet starts at the target and flies slowly back towards the hero, 3 units away, so
        // that it is still in the air when the clear is triggered.
        m_battle.Bullets.CreateFlyBullet(enemy, fly);
        PlayAndHit(new SkillDispData { m_allElemClear = [TriggerByHit(new SkillElemClear())] });
        Assert.Empty(m_battle.Bullets.m_listBullet);
    }

    /// <summary>There are three more enemies: to the left of the target, farther ahead, and behind the hero.</summary>
    [Theory]
    [InlineData(SkillElemPositionType.FromCaster, SkillBulletFireDir.FireAsCasterForward, 40, 0, 0, 0)]
    [InlineData(SkillElemPositionType.FromCaster, SkillBulletFireDir.FireToTarget, 40, 0, 0, 0)]
    [InlineData(SkillElemPositionType.FromTarget, SkillBulletFireDir.FireAsInDir, 0, 0, 40, 0)]
    [InlineData(SkillElemPositionType.FromTarget, SkillBulletFireDir.FireAsNearEnemy, 0, 40, 0, 0)]
    public void A_triggered_bullet_starts_and_flies_as_configured(SkillElemPositionType from, SkillBulletFireDir direction, params int[] wounds)
    {
        // The order matches the columns of wounds. Seen from the target at (0, 3), the left enemy
        // is 2 away, the far one 4 and the one behind the hero 6, so FireAsNearEnemy must pick the
        // left one.
        MonsterEntity[] all = [m_target, m_battle.AddTarget(-2, 3), m_battle.AddTarget(0, 7), m_battle.AddTarget(0, -3)];
        var elem = new SkillElemBullet
        {
            m_bulletData = { m_position = { m_type = from, m_fireDir = direction } },
            m_impactData = { m_shootId = c_shootId + 1 },
        };
        PlayAndHit(new SkillDispData { m_allElemBullet = [TriggerByHit(elem)] });
        // Each monster starts with 100 HP and a bullet takes 40. A bullet from the hero ends at
        // the target and never reaches the enemy at z = 7, while one from the target leaves the
        // target itself unhurt.
        Assert.Equal(wounds, all.Select(actor => 100 - actor.ActorData.HP));
    }

    [Fact]
    public void Triggered_lightning_jumps_on_from_the_target()
    {
        var next = m_battle.AddTarget(0, 5);
        var elem = new SkillElemLightChain { m_impactData = { m_shootId = c_shootId + 1 } };
        var place = elem.m_chainData.m_position;
        (place.m_type, place.m_targetType) = (SkillElemPositionType.FromTarget, SkillLightChainFireTarget.NearestTarget);
        PlayAndHit(new SkillDispData { m_allElemLightChain = [TriggerByHit(elem)] });
        Assert.Equal((100, 60), (m_target.ActorData.HP, next.ActorData.HP));
    }

    private static T TriggerByHit<T>(T elem) where T : SkillElemData
    {
        // Both the event type and the shoot id must match what PlayAndHit reports.
        elem.m_triggerType = SkillElemTriggerType.TriggerTypeRepeat;
        (elem.m_triggleRepeat.m_eventType, elem.m_triggleRepeat.m_shootId) = (SkillRepeatTriggleEvent.ShootEvent, c_shootId);
        return elem;
    }

    private void PlayAndHit(SkillDispData disp)
    {
        var mgr = m_battle.Player.SkillCaster!.RepeatTriggerMgr;
        // The elements must be registered before the event is sent, and under the same skill id,
        // because the event is what sets them off.
        mgr.CreateRepeatSkill(c_skill, 0, disp, new SkillBaseConfg { AttrDamageData = m_battle.Base.attrData });
        mgr.TriggerShootEvent(c_skill, new SkillTriggleShootData(m_target, c_shootId, TSVector.forward, null));
        m_battle.RunFor(2);
    }

    /// <summary>
    /// Summoned helpers join the hero's side, so they are the attackers other than the player.
    /// </summary>
    private IEnumerable<ActorEntity> GetSummoned() =>
        m_battle.Battle.Context.actorMgr.GetAllActorsBySide(ActorEntitySide.SideAtk).Where(actor => actor != m_battle.Player);
}
