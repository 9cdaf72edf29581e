/*
 * Provides a small but lively battle whose course depends on its seed and input, so that runs can
 * be compared by hash. Start creates the context, registers this level and starts it; OnStart then
 * creates the players and a timer that keeps calling Spawn. Players strike through OnCmdSkill and
 * monsters through the listener added in OnActorCreate, and both end in HitNear. Deaths and
 * Relives let a test check that enough has happened.
 */
namespace BattleCore.Tests;

/// <summary>A test level in which monsters keep spawning and each skill damages the nearest enemies.</summary>
internal sealed class ArenaLevel(BattleContext context) : BattleLevelLogic(context)
{
    public const int Seed = 99;
    private const int c_maxMonsters = 12;
    /// <summary>
    /// Players are on SideAtk and monsters on SideDef. Each filter is given the side of the
    /// attacker, and true makes it match the opponents.
    /// </summary>
    private static readonly ActorEntitySideFilter s_monsters = new(ActorEntitySide.SideAtk, true);
    private static readonly ActorEntitySideFilter s_players = new(ActorEntitySide.SideDef, true);

    /// <summary>
    /// Reused for each search to avoid a new list per strike. A hit must not lead straight back
    /// into HitNear, because the loop there would still be reading this list.
    /// </summary>
    private readonly List<ActorEntity> m_near = [];
    private FTimer? m_spawnTimer;

    public int Deaths { get; private set; }

    public int Relives { get; private set; }

    public static StartLevelParam Param(int players)
    {
        var param = new StartLevelParam { LevelType = LevelLogicType.NormalLevelType, m_levelID = 1, m_needRecordInputSet = true };
        for (var i = 1; i <= players; i++)
        {
            var player = new PlayerCreateParam { roleId = (ulong)i, weaponID = 1, HP = 200, MP = 5 };
            player.m_baseAttrData.MaxHP = 200;
            player.m_baseAttrData.HpCount = 1;
            player.m_baseAttrData.MaxMP = 10;
            player.m_baseAttrData.MoveSpeed = 3;
            param.AddPlayerCreateParam(player);
        }

        return param;
    }

    public static Battle Start(BattleInput input, BattleStep step, int players = 1, bool supportJob = true)
    {
        var context = BattleCoreMgr.CreateContext(TestBattle.Fps, Seed, 0);
        context.IsSupportJob = supportJob;
        // The rules must be registered before StartLevel, which creates the level by its type.
        context.levelLogicFactory.Reg(LevelLogicType.NormalLevelType, context => new ArenaLevel(context));
        var battle = BattleCoreMgr.CreateBattle(context)!;
        Assert.True(battle.StartLevel(Param(players), input, step));
        return battle;
    }

    /// <summary>Returns a hash of all state that later frames depend on.</summary>
    public static ulong Hash(Battle battle)
    {
        var hash = 14695981039346656037;
        foreach (var actor in battle.Context.actorMgr.GetAllActors())
        {
            Mix(actor.ActorID);
            Mix((ulong)actor.CurrState);
            Mix((ulong)actor.ActorData.HP);
            Mix((ulong)actor.ActorData.MP.RawValue);
            Mix((ulong)actor.Position.x.RawValue);
            Mix((ulong)actor.Position.z.RawValue);
            Mix((ulong)actor.Forward.x.RawValue);
            Mix((ulong)actor.Forward.z.RawValue);
        }

        return hash;

        void Mix(ulong value) => hash = (hash ^ value) * 1099511628211;
    }

    public override void RelivePlayer(ActorEntity entity, FP hpPercent, uint cmdReliveType)
    {
        // Has to come before the base call, after which the actor may no longer be dead. Requests
        // for living players aren't counted.
        Relives += entity.IsDied ? 1 : 0;
        base.RelivePlayer(entity, hpPercent, cmdReliveType);
    }

    public override void OnCmdSkill(ActorEntity actor, uint skillID) => HitNear(actor, s_monsters, 2, 60);

    protected override bool OnStart()
    {
        // Subscribed before any actor exists, so that no monster misses its listener.
        Context.actorMgr.OnActorCreate += OnActorCreate;
        Context.actorMgr.OnActorDieAction += _ => Deaths++;
        for (var i = 0; i < m_startParam.GetPlayerCnt(); i++)
        {
            var data = ActorEntityCreateData.CreatePlayerCreateData(m_startParam.GetPlayerParam(i), ActorEntitySide.SideAtk);
            data.SetBornPos(new TSVector(i, 0, 0), TSVector.forward);
            // A player that can't be created makes the whole start fail.
            if (!ActorEntityHelper.Exists(Context.actorMgr.CreateActorEntity(data, i == 0)))
                return false;
        }

        Context.timerMgr.CreateLoopTimer(ref m_spawnTimer, "arena", FP.Half, Spawn);
        return true;
    }

    private void OnActorCreate(ActorEntity actor)
    {
        if (actor.ActorType == ActorEntityType.eMonster)
            actor.Event.AddEventListener<uint, UseActiveSkillEventParam>(ActorEntityEventType.UseActiveSkill, (_, _) => HitNear(actor, s_players, 1, 25));
    }

    private void Spawn()
    {
        // Returns before any random number is drawn. The draws below come from the context's
        // generator, first the kind and then the place, and changing their number or order changes
        // the rest of the run.
        if (Context.actorMgr.GetAllActorsBySide(ActorEntitySide.SideDef).Count >= c_maxMonsters)
            return;

        var data = ActorEntityCreateData.CreateMonsterCreateData(
            new MonsterCreateParam { m_monsterID = Context.random.Next(0, 4) == 0 ? TestTables.Charger : TestTables.Wolf }, ActorEntitySide.SideDef);
        var place = Context.random.RandomInsideCircle(5);
        data.SetBornPos(new TSVector(place.x, 0, place.y), TSVector.forward);
        Context.actorMgr.CreateActorEntity(data, isStartActor: false);
    }

    private void HitNear(ActorEntity actor, ActorEntitySideFilter side, int count, int damage)
    {
        // Finds at most count opponents within 3 units and puts them into m_near.
        Context.actorMgr.FindNearActorBySide(actor.Position, side, 3, count, ignoreActor: null, forSkillTarget: true, m_near);
        foreach (var target in m_near)
            TestBattle.Hit(target, damage, actor);
    }
}
