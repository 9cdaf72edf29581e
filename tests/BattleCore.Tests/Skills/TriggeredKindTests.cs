/*
 * Checks how a skill goes on after one of its shots has struck: it may push, summon, clear, shoot
 * again or send lightning. Answer makes an element wait for the shot with ShootId, and Strike
 * registers the element, reports that shot as having struck m_victim and runs the battle so that
 * the effect can show. The tests then read positions, HP or the list of bullets. The constructor
 * places the victim and runs the battle once before a test adds anything else.
 */
namespace BattleCore.Tests;

/// <summary>What the elements of a skill do when somebody has been struck. The hero stands in the middle, his victim 3 units ahead.</summary>
public sealed class TriggeredKindTests : IDisposable
{
    private const uint Skill = TestTables.Strike;
    /// <summary>
    /// Must be the same in the element's trigger and in the reported shot. Attacks made by the
    /// elements use ShootId + 1 to keep their hits apart from the one that set them off.
    /// </summary>
    private const int ShootId = 1;

    private readonly Shots m_shots = new();
    private readonly MonsterEntity m_victim;

    public TriggeredKindTests()
    {
        m_victim = m_shots.AddTarget(0, 3);
        m_shots.Run(1);
    }

    public void Dispose() => m_shots.Dispose();

    /// <summary>
    /// The numbers are final z positions: from 3, a move of 1 ends at 2 when it goes to the caster
    /// and at 4 when it goes away from him.
    /// </summary>
    [Theory]
    [InlineData(SkillMoveDestType.SKILL_MOVE_TO_CASTER, 2)]
    [InlineData(SkillMoveDestType.SKILL_MOVE_AWAY, 4)]
    public void It_moves_the_victim_as_far_as_told(SkillMoveDestType way, int distance)
    {
        Strike(new SkillDispData
        {
            m_allElemTranslate = [Answer(new SkillElemTranslate
            {
                m_transParam = { m_actorType = SkillMoveActorType.SKILL_MOVE_TARGET, m_destType = way, m_initSpeed = 4, m_maxDis = 1 },
            })],
        });
        Assert.Equal(distance, m_victim.Position.z.AsFloat(), 0.01f);
    }

    [Fact]
    public void It_calls_help_where_the_victim_stands()
    {
        var call = new SkillElemSummonNpc { m_npcResID = TestTables.Fence, m_summonNpcCount = 2, m_shootID = ShootId };
        Strike(new SkillDispData { m_allElemSummonNpc = [Answer(call)] });
        // Two helpers are ordered, so two equal values also prove the count. Their z is the
        // victim's 3 and not the hero's 0.
        Assert.Equal([3f, 3f], Mine().Select(helper => helper.Position.z.AsFloat()));
    }

    [Fact]
    public void It_clears_the_air_of_the_other_sides_shots()
    {
        // The shot belongs to the victim, so it is hostile to the hero whose skill does the
        // clearing.
        CreateBulletBaseParam enemy = m_shots.Bullets.CreateBaseParam(m_victim, TestTables.Bite, m_shots.Base.attrData);
        var fly = CreatFlyBulletParam.CreateParam(new SkillElemBullet { m_bulletData = { m_initMoveSpeed = FP.EN1 } }, null);
        (fly.initPos, fly.initForward) = (m_victim.Position, TSVector.back);
        m_shots.Bullets.CreateFlyBullet(enemy, fly);
        Strike(new SkillDispData { m_allElemClear = [Answer(new SkillElemClear())] });
        Assert.Empty(m_shots.Bullets.m_listBullet);
    }

    /// <summary>Three more stand around: to the left of the victim, farther ahead, and behind the hero.</summary>
    [Theory]
    [InlineData(SkillElemPositionType.FromCaster, SkillBulletFireDir.FireAsCasterForward, 40, 0, 0, 0)]
    [InlineData(SkillElemPositionType.FromCaster, SkillBulletFireDir.FireToTarget, 40, 0, 0, 0)]
    [InlineData(SkillElemPositionType.FromTarget, SkillBulletFireDir.FireAsInDir, 0, 0, 40, 0)]
    [InlineData(SkillElemPositionType.FromTarget, SkillBulletFireDir.FireAsNearEnemy, 0, 40, 0, 0)]
    public void It_shoots_on(SkillElemPositionType from, SkillBulletFireDir direction, params int[] wounds)
    {
        // Wounds are compared in this order. The first two cases shoot from the hero and hit the
        // victim at z = 3. From the victim, the strike's direction leads to the one at z = 7, and
        // the nearest enemy is the one 2 units to the left, not the one 4 units ahead.
        MonsterEntity[] all = [m_victim, m_shots.AddTarget(-2, 3), m_shots.AddTarget(0, 7), m_shots.AddTarget(0, -3)];
        var elem = new SkillElemBullet { m_bulletData = { m_position = { m_type = from, m_fireDir = direction } }, m_impactData = { m_shootId = ShootId + 1 } };
        Strike(new SkillDispData { m_allElemBullet = [Answer(elem)] });
        Assert.Equal(wounds, all.Select(actor => 100 - actor.ActorData.HP));
    }

    [Fact]
    public void Lightning_jumps_on_from_the_victim()
    {
        MonsterEntity next = m_shots.AddTarget(0, 5);
        var elem = new SkillElemLightChain { m_impactData = { m_shootId = ShootId + 1 } };
        SkillLightChainPosition place = elem.m_chainData.m_position;
        (place.m_type, place.m_targetType) = (SkillElemPositionType.FromTarget, SkillLightChainFireTarget.NearestTarget);
        Strike(new SkillDispData { m_allElemLightChain = [Answer(elem)] });
        // The chain starts at the victim but doesn't hurt him: he keeps 100 HP, and the next one,
        // 2 units farther on, drops to 100 - 40 = 60.
        Assert.Equal((100, 60), (m_victim.ActorData.HP, next.ActorData.HP));
    }

    private static T Answer<T>(T elem) where T : SkillElemData
    {
        elem.m_triggerType = SkillElemTriggerType.TriggerTypeRepeat;
        (elem.m_triggleRepeat.m_eventType, elem.m_triggleRepeat.m_shootId) = (SkillRepeatTriggleEvent.ShootEvent, ShootId);
        return elem;
    }

    private void Strike(SkillDispData disp)
    {
        SkillRepeatMgr mgr = m_shots.Player.SkillCaster!.RepeatTriggerMgr;
        mgr.CreateRepeatSkill(Skill, 0, disp, new SkillBaseConfg { AttrDamageData = m_shots.Base.attrData });
        // TSVector.forward is the direction of the strike. Elements that fire along it, such as
        // FireAsInDir, fly towards greater z.
        mgr.TriggerShootEvent(Skill, new SkillTriggleShootData(m_victim, ShootId, TSVector.forward, null));
        m_shots.Run(2);
    }

    /// <summary>
    /// The player is on the attacking side, too, and has to be left out to get just the summoned
    /// helpers.
    /// </summary>
    private IEnumerable<ActorEntity> Mine() =>
        m_shots.Battle.Context.actorMgr.GetAllActorsBySide(ActorEntitySide.SideAtk).Where(actor => actor != m_shots.Player);
}
