using System.Diagnostics.CodeAnalysis;

namespace BattleCore;

/// <summary>Plays a level's waves of monsters one after the other, and knows the monsters that live.</summary>
public sealed class LevelMonsterMgr(BattleLevelLogic logic)
{
    private readonly BattleLevelLogic m_ownLogic = logic;
    private readonly List<ActorEntity> m_monsters = [];
    private readonly List<LevelWaveConfig> m_levelWaveConfigs = [];
    private uint m_levelID;

    public void Init(uint levelID) => InitByDiyLevelWave(levelID, LevelCfgMgr.Instance.GetLevelWaves(levelID));

    /// <summary>For modes that choose their own waves.</summary>
    public void InitByDiyLevelWave(uint levelID, List<LevelWaveConfig>? rows)
    {
        m_levelID = levelID;
        m_levelWaveConfigs.Clear();
        m_levelWaveConfigs.AddRange(rows ?? []);
    }

    /// <param name="startWave">Counted from 1.</param>
    public void StartSpawn(int startWave)
    {
    }

    public void OnUpdate()
    {
    }

    public void OnActorCreate(ActorEntity actor)
    {
        if (actor.ActorType == ActorEntityType.eMonster)
            m_monsters.Add(actor);
    }

    public void OnActorDie(ActorEntity actor) => m_monsters.Remove(actor);

    /// <summary>Sends the monsters after the players who are left.</summary>
    public void RediscoverTargetActor(ActorEntity deadPlayer)
    {
        foreach (ActorEntity monster in m_monsters)
        {
            if (!ActorEntityHelper.IsDied(monster) && m_ownLogic.Context.actorMgr.GetClosePlayer(monster, deadPlayer) is { } player)
                monster.Target = player;
        }
    }

    public List<ActorEntity> GetMonsterList() => m_monsters;

    /// <summary>Seconds on the wave clock.</summary>
    public FP GetRunTime() => FP.Zero;

    /// <summary>When the last wave comes.</summary>
    public FP GetMaxRunTime() => GetLastWaveConfig(1)?.TriggerTime ?? FP.Zero;

    /// <summary>Waves started.</summary>
    public int GetEndlessWaveCount() => 0;

    /// <summary>Waves played to their end.</summary>
    public int GetCurLevelPlayWaveCount() => 0;

    /// <summary>The so-many-th row from the end.</summary>
    public LevelWaveConfig? GetLastWaveConfig(int n) =>
        n > 0 && n <= m_levelWaveConfigs.Count ? m_levelWaveConfigs[^n] : null;

    public LevelWaveConfig? GetCurWaveCfg() => null;

    /// <summary>Jumps to a wave, counted from 0.</summary>
    public void ToWaveMonsterByIndex(int index)
    {
    }

    public void TriggerSkillEvent(ActorEntity actor, uint skill)
    {
    }

    public void TriggerOccupyStartEvent(ActorEntity actor, uint pointIndex)
    {
    }

    public void TriggerOccupyEndEvent(ActorEntity actor, uint pointIndex)
    {
    }

    public void TriggerOccupyAllEndEvent()
    {
    }

    public void FreeFrontWaves()
    {
    }

    public void FreeFrontMonsters()
    {
    }

    public void FreeMonstersByMonsterType(uint type)
    {
    }

    public void DestroyAll() => m_monsters.Clear();

    public bool GetLevelWavesBorder(out TSVector centerPos, [NotNullWhen(true)] out BornPoolConfig? bornConfig)
    {
        centerPos = TSVector.zero;
        bornConfig = null;
        return false;
    }
}
