/*
 * Creates a wave's monsters from its pool row and follows their deaths until the end condition of
 * the wave's row holds. LevelWave calls Init once, then Finish in each frame, and OnUpdate only
 * while Finish is false. A spawn runs from OnUpdate through SpawnMonster, for pairs also
 * SpawnForPair, and SpawnMonsterNormal to BronMonster, which records the monster in m_monster; a
 * boss pauses for a frame in m_CurBronBossData. Deaths come back through OnActorDie, and its
 * counter feeds Finish and the dead percentage that other waves can wait for.
 */
using ZorGame;

namespace BattleCore;

/// <summary>
/// Spawns the monsters of one wave: for each player who is alone, and for each pair of players who are together. Spawns more at
/// intervals and decides when the wave has ended.
/// </summary>
public sealed class WaveRefresh : FMemPoolObject
{
    private const int c_oneFrameMaxCreateNum = 100; // monsters

    private readonly List<WaveMonsterConfig> m_listMonster = []; // kinds of monsters, which appear in turn
    private readonly List<ActorEntity> m_monster = []; // the living ones
    private readonly List<uint> m_roleSpawnMonsterCache = []; // ids of players who share a monster with another one

    // Set while the spawner is in use.
    private BattleLevelLogic m_ownLogic = null!;
    private LevelWaveConfig m_curWaveBaseConfig = null!;
    private LevelBronHelp m_bornHelp = null!;
    private LevelBronHelp m_bornHelpTeam = null!; // for pairs of players
    private WavePoolConfig? m_curWaveConfig;

    private uint m_gid;
    private FP m_startTime;
    private FP m_intelval; // seconds between spawns
    private FP m_refreshMonsterTime; // seconds since the last spawn
    private FP m_monsterNumMax; // number of monsters that belong to the wave
    private bool m_startRuning;
    private bool m_isTriggerTimeOverEvent;
    private bool m_isKillMonsterById; // the monster whose death ends the wave is dead
    private int m_curMonsterIndex;
    private int m_hesmonsterNumMax; // number created so far
    private int m_dieMonsterCount;
    private BossBronData? m_CurBronBossData; // appears in the next frame

    private BattleContext Context => m_ownLogic.Context;

    /// <summary>
    /// With nothing to spawn this is 0 &gt;= 0, so an empty wave counts as killed from the start.
    /// </summary>
    private bool IsAllKilled => m_dieMonsterCount >= m_monsterNumMax;

    /// <summary>
    /// False without a pool row, because the duration comes from that row.
    /// </summary>
    private bool IsTimeOver => m_curWaveConfig is not null && Context.time - m_startTime >= m_curWaveConfig.Time;

    /// <summary>
    /// Clears what an earlier wave left behind. LoadPool can return before it sets the interval and
    /// the number of monsters, and it only appends to m_listMonster, so these must start out empty.
    /// </summary>
    public void InitFromPool()
    {
        m_listMonster.Clear();
        m_monster.Clear();
        m_curWaveConfig = null;
        m_CurBronBossData = null;
        m_intelval = m_monsterNumMax = FP.Zero;
        m_isTriggerTimeOverEvent = m_isKillMonsterById = false;
        m_curMonsterIndex = m_hesmonsterNumMax = m_dieMonsterCount = 0;
    }

    /// <summary>Starts spawning. Without a row for its pool or its monsters, the wave is empty.</summary>
    public void Init(BattleLevelLogic logic, uint gid, LevelWaveConfig cfg)
    {
        m_ownLogic = logic;
        m_gid = gid;
        m_curWaveBaseConfig = cfg;
        m_bornHelp = new LevelBronHelp(logic);
        m_bornHelpTeam = new LevelBronHelp(logic);
        Context.actorMgr.OnActorDieAction += OnActorDie;
        LoadPool(cfg.WavePoolID);
        m_startTime = Context.time;
        // Starts with a full interval, so that the first OnUpdate spawns at once. LoadPool has to
        // run before this, as it sets the interval.
        m_refreshMonsterTime = m_intelval;
        m_startRuning = true;
    }

    public void OnUpdate()
    {
        if (!m_startRuning || m_curWaveConfig is null)
            return;

        // A waiting boss comes before everything else and takes up the whole update; the spawn
        // interval doesn't advance in that frame.
        if (m_CurBronBossData is { } boss)
        {
            m_CurBronBossData = null;
            BronMonster(boss.m_data, boss.m_pos, boss.m_targer);
            return;
        }

        // Counts living monsters, not created ones, so a monster that dies early is replaced. It
        // can be negative, because one pass of SpawnMonster may create several.
        var remaining = m_monsterNumMax - m_monster.Count;
        if (remaining <= FP.Zero)
        {
            // Without a loop, spawning stops for good once the full number is alive at the same
            // time. With a loop, the wave keeps checking and refills after deaths.
            m_startRuning = m_curWaveConfig.Isloop == 1;
            return;
        }

        m_refreshMonsterTime += Context.deltaTime;
        if (m_refreshMonsterTime < m_intelval)
            return;

        m_refreshMonsterTime = FP.Zero;
        var count = TSMath.Min(NextCount(m_curWaveConfig, remaining), remaining);
        // Counts passes, not monsters: a pass can create one for each lone player and each pair. A
        // fraction rounds up, so a count of 2.5 gives the passes 0, 1 and 2.
        for (var i = 0; i < count; i++)
            SpawnMonster(m_curWaveConfig);
    }

    /// <summary>Whether the wave has ended, as its row says. When its time is over, the level is notified first.</summary>
    public bool Finish()
    {
        var endType = (WaveEndType)m_curWaveBaseConfig.EndType;
        // For LevelEvent, OnDoTimeOverEvent is called again in each frame until it returns true.
        // The other end types set the flag without calling it.
        if (!m_isTriggerTimeOverEvent && IsTimeOver)
            m_isTriggerTimeOverEvent = endType != WaveEndType.LevelEvent || m_ownLogic.OnDoTimeOverEvent();

        return endType switch
        {
            WaveEndType.TimeOver => (WaveEventFuncType)m_curWaveBaseConfig.EndParam switch
            {
                WaveEventFuncType.WAVE_TYPE_KILL_ALL_MONSTER_THISID => IsAllKilled,
                WaveEventFuncType.WAVE_TYPE_KILLALL_AND_TIMEOVER_THISID => IsAllKilled && IsTimeOver,
                _ => IsTimeOver,
            },
            WaveEndType.KillAll or WaveEndType.KillAllInPassing => IsAllKilled,
            WaveEndType.KillOne => m_isKillMonsterById,
            WaveEndType.LevelEvent => IsTimeOver && m_ownLogic.CheckIsCompeletedTimeOverEvent(),
            _ => false,
        };
    }

    /// <summary>Called at the end of the wave: removes the monsters that are far from all players.</summary>
    public void TimeOverCheckDestoryMonster()
    {
        if (m_curWaveConfig is not { OutEyeOutTimeDestroy: 1 } cfg)
            return;

        // Runs backwards, so that removing an entry doesn't shift those still to be checked.
        for (var i = m_monster.Count - 1; i >= 0; i--)
        {
            var monster = m_monster[i];
            if (ActorEntityHelper.IsDied(monster) || IsNearPlayer(monster, cfg.OutEyeOutDis))
                continue;

            // Removed before the kill, because OnActorDie counts only monsters that are still in
            // the list. This keeps the cleanup out of the dead percentage that LevelWave reads
            // next.
            m_monster.RemoveAt(i);
            LevelMonsterMgr.KillWithoutDrop(monster);
        }
    }

    /// <summary>
    /// The maximum is an FP, so the division keeps its fraction: 3 dead of 12 give 0.25. A looping
    /// wave replaces its dead and can exceed 1, as with 15 dead of 12.
    /// </summary>
    public FP GetCurWaveDieMonstePercent() => m_monsterNumMax > FP.Zero ? m_dieMonsterCount / m_monsterNumMax : FP.Zero;

    public void Destroy()
    {
        m_startRuning = false;
        // The object returns to a pool, so a handler left behind would count the deaths of later
        // battles' actors and be added twice by the next Init.
        Context.actorMgr.OnActorDieAction -= OnActorDie;
        m_bornHelp.Destroy();
        m_bornHelpTeam.Destroy();
        m_monster.Clear();
    }

    private void LoadPool(uint poolId)
    {
        var levelCfgMgr = LevelCfgMgr.Instance;
        m_curWaveConfig = levelCfgMgr.GetWavePoolConfig(poolId);
        if (m_curWaveConfig is not { } cfg)
        {
            BLogger.Fatal("找不到波次库,not find poolID ：{0} ", poolId);
            return;
        }

        // If the monsters are missing, the pool row stays set, so the wave can still end by its
        // time. The maximum stays zero, which keeps SpawnMonster from indexing the empty list.
        if (levelCfgMgr.GetWaveMonsterList(cfg.MonsterPoolID) is not { } monsters)
        {
            BLogger.Fatal("找不到波次怪物库,not find monsterPoolID ：{0} ", cfg.MonsterPoolID);
            return;
        }

        m_listMonster.AddRange(monsters);
        m_monsterNumMax = cfg.MonsterNum;
        m_intelval = cfg.Interval;
        var recordMode = (BornRecordMode)cfg.MonsterBornPos;
        m_bornHelp.Init(cfg.BornPosID, cfg.MonsterNum, recordMode, poolId);
        m_bornHelpTeam.Init(cfg.TeamBornPosID, cfg.MonsterNum, recordMode, poolId);
    }

    /// <summary>Returns the number of monsters to spawn next. Once all have been created, it can depend on how many are missing.</summary>
    private FP NextCount(WavePoolConfig cfg, FP remaining)
    {
        if (cfg.DynamicLoopNum <= FP.Zero || m_hesmonsterNumMax < m_monsterNumMax)
            return Math.Min(c_oneFrameMaxCreateNum, cfg.SingleNum);

        // The number created never falls, so once this branch is reached the dynamic interval
        // holds for the rest of the wave.
        m_intelval = cfg.DynamicMonsterTime;
        // With 5 monsters missing, a time of 4 and a loop number of 2, this is 5 / 4 * 2 = 2.5,
        // unless the cap is lower.
        return TSMath.Min(
            remaining / cfg.DynamicMonsterTime * cfg.DynamicLoopNum,
            Math.Min(c_oneFrameMaxCreateNum, cfg.DynamicMonsterMaxNum));
    }

    private void SpawnMonster(WavePoolConfig cfg)
    {
        if (m_curMonsterIndex >= m_listMonster.Count)
            m_curMonsterIndex = 0;

        // Advances once per pass, so monsters from the same pass are of one kind, even if there
        // are several. Three kinds appear as 0, 1, 2, 0.
        var row = m_listMonster[m_curMonsterIndex++];
        var monsterCfg = MonsterCfgMgr.Instance.GetMonsterCfg(row.MonsterID);

        // Bosses and fences can appear in the players' view.
        var canBeSeen = monsterCfg is { IsBoss: 1 } or { Type: (byte)MonsterType.MonsterFenceType };
        var checkIsBox = !canBeSeen;
        var players = Context.actorMgr.GetPlayerEntityList();
        m_roleSpawnMonsterCache.Clear();
        for (var i = 0; i < players.Count; i++)
        {
            var player = players[i];
            if (ActorEntityHelper.IsDied(player))
                continue;

            var pos = TSVector.zero;
            var center = TSVector.zero;
            // In this mode the pass ends with the first living player for whom a position is
            // found. If none is found for a player, the code below still tries pairs and the
            // player alone.
            if (cfg.SheerMonsterNum == 1 && m_bornHelp.GetBronVector(player, ref pos, ref center, checkIsBox))
            {
                SpawnMonsterNormal(cfg, row, monsterCfg, pos, center, player);
                return;
            }

            // Starting at i + 1 visits each pair once. Three players who are all together form
            // three pairs and get three monsters, while two together and one apart get two.
            for (var j = i + 1; j < players.Count; j++)
                SpawnForPair(cfg, row, monsterCfg, player, players[j], checkIsBox);

            if (!m_roleSpawnMonsterCache.Contains(player.ActorID) && m_bornHelp.GetBronVector(player, ref pos, ref center, checkIsBox))
                SpawnMonsterNormal(cfg, row, monsterCfg, pos, center, player);
        }
    }

    /// <summary>Spawns one monster for two players who are together. Its target is the nearer one.</summary>
    private void SpawnForPair(WavePoolConfig cfg, WaveMonsterConfig row, MonsterCfg? monsterCfg, ActorEntity player, ActorEntity other, bool checkIsBox)
    {
        // The limits apply to each axis separately, so the area is a rectangle, and a distance
        // equal to the limit still counts as together.
        if (ActorEntityHelper.IsDied(other)
            || FP.Abs(other.Position.x - player.Position.x) > cfg.TeamDisX
            || FP.Abs(other.Position.z - player.Position.z) > cfg.TeamDisY)
        {
            return;
        }

        // Both are marked before a position is sought, so if none is found, neither gets a monster
        // of their own in this pass.
        m_roleSpawnMonsterCache.Add(player.ActorID);
        m_roleSpawnMonsterCache.Add(other.ActorID);
        var distance = TSVector.Distance(player.Position, other.Position);
        var dir = other.Position - player.Position;
        // Two players on the same spot have no direction; it stays zero and the middle is the
        // player's own position.
        if (distance > FP.Zero)
            dir.Normalize();

        var middle = player.Position + dir * (distance * FP.EN1 * 5); // not exactly a half: other rounding changes battles
        var pos = TSVector.zero;
        var center = TSVector.zero;
        if (!m_bornHelpTeam.GetBronVector(player, middle, ref pos, ref center, checkIsBox))
            return;

        // Negative means that the first player is nearer. The random generator is used only for a
        // tie.
        var order = TSVector.Distance(player.Position, pos).CompareTo(TSVector.Distance(other.Position, pos));
        if (order == 0)
            order = Context.random.Next(-1, 1);

        SpawnMonsterNormal(cfg, row, monsterCfg, pos, center, order < 0 ? player : other);
    }

    private void SpawnMonsterNormal(WavePoolConfig cfg, WaveMonsterConfig row, MonsterCfg? monsterCfg, in TSVector pos, in TSVector center, ActorEntity target)
    {
        if (monsterCfg is null)
            return;

        // The drop values are taken together from one source: a drop pool in the wave's pool row
        // replaces all three of the monster row.
        var hasPoolDrop = cfg.DropItemPoolID != 0;
        // ActorWaveCmpt reads the life time, the distance, the position to move to and the owner
        // from these parameters. The owner is the target player, from whom it measures the
        // distance at birth.
        var data = ActorEntityCreateData.CreateMonsterCreateData(
            new MonsterCreateParam
            {
                m_monsterID = row.MonsterID,
                m_wavePoolID = cfg.WavePoolID,
                m_wavePoolGID = m_gid,
                m_dropItemGroupID = hasPoolDrop ? cfg.DropItemPoolID : row.DropItemPoolID,
                m_dropItemCount = hasPoolDrop ? cfg.DropItemCount : row.DropItemCount,
                m_dropItemRatio = hasPoolDrop ? cfg.DropItemRatio : row.DropItemRatio,
                m_lifeTIme = cfg.MonsterLifeTime,
                m_outDisByPlayer = cfg.OutPlayerByDis,
                m_moveBornPosID = cfg.MoveBornPosID,
                m_hpAddRate = cfg.HpRatio,
                m_atkAddRate = cfg.AtkRatio,
                m_damageReduceRate = cfg.DefRatio,
                m_bronCentrPos = center,
                m_ownerActorID = target.ActorID,
            },
            ActorEntitySide.SideDef);
        if (monsterCfg.IsRoyal == 1)
            SetRoyalRival(data);

        if (monsterCfg.IsBoss != 1)
        {
            BronMonster(data, pos, target);
            return;
        }

        // The boss's position is shown one frame before it is created.
        if (ModelConfigMgr.Instance.GetModelConfig(monsterCfg.ModelID) is null)
            return;

        m_ownLogic.SendVisualEvent(EntityVisualEvent.LEVEL_BOSS_SHOW_POS, new LevelShowBossPosData(pos, monsterCfg.ModelID), canMerged: false);
        // Only BronMonster adds to m_monster and to the number created, so a boss that waits here
        // still counts as missing.
        m_CurBronBossData = new BossBronData(data, pos, target);
    }

    /// <summary>Gives the monster the rival's appearance, in the chatelain's level.</summary>
    private void SetRoyalRival(ActorEntityCreateData data)
    {
        if (m_ownLogic.LevelID == RoyalBattleCfgMgr.Instance.GetIntParam(RoyalBattleFuncID.ChatelainLevelID)
            && m_ownLogic.m_startParam.m_royalBattleParam is { } royal)
        {
            data.SetPlayerBoss(royal.RivalShowData);
        }
    }

    private void BronMonster(ActorEntityCreateData data, in TSVector pos, ActorEntity target)
    {
        // Has to be set before the actor is created, as ActorWaveCmpt uses the birth position when
        // it awakes.
        data.SetBornPos(pos, TSVector.forward);
        // If creation fails, no counter changes, so the monster still counts as missing and a
        // later spawn can make up for it.
        if (Context.actorMgr.CreateActorEntity(data, isStartActor: false) is not { } monster)
            return;

        m_hesmonsterNumMax++;
        m_monster.Add(monster);
        // A boss is created a frame after its target was chosen, so the target may no longer be
        // valid.
        if (ActorEntityHelper.CanBeSelectAsTarget(target))
            monster.Target = target;

        // In escort levels the player's car takes precedence, even over a target that has just
        // been set.
        if (m_ownLogic.m_levelLogicType == LevelLogicType.JianghuEscortLevelType && target is PlayerEntity { EscortCarEntity: { } car })
            monster.Target = car;
    }

    /// <summary>
    /// Hears of deaths from the actor manager, including actors that don't belong to this wave;
    /// removal from m_monster tells whether the death counts here.
    /// </summary>
    private void OnActorDie(ActorEntity actor)
    {
        if (m_monster.Remove(actor))
            m_dieMonsterCount++;

        // Compares the id only, so a monster with this id from another wave also sets the flag.
        // Finish reads it only for KillOne, which makes a match under other end types harmless.
        m_isKillMonsterById |= m_curWaveBaseConfig.EndParam > 0 && actor.ActorCfgID == m_curWaveBaseConfig.EndParam;
    }

    /// <summary>
    /// Takes the square of the distance, which avoids a root. OutEyeOutDis is passed in unchanged,
    /// so a value of 100 there means 10 units.
    /// </summary>
    private bool IsNearPlayer(ActorEntity monster, FP distanceSqr)
    {
        foreach (var player in Context.actorMgr.GetPlayerEntityList())
        {
            if (TSVector.DistanceSquare(player.Position, monster.Position) <= distanceSqr)
                return true;
        }

        return false;
    }
}
