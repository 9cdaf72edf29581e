namespace BattleCore;

/// <summary>The resources that a battle will need, without duplicates and in the order in which they were found. Use one object per collection.</summary>
public sealed class BattleCacheMetaData
{
    /// <summary>Skills that have been visited: skills can summon monsters that have the same skills.</summary>
    private readonly HashSet<uint> m_mergeSkill = [];
    private readonly HashSet<uint> m_mergeMonsterId = [];

    public List<string> m_prefabList { get; } = [];

    public List<int> m_soundList { get; } = [];

    public List<int> m_buffList { get; } = [];

    public List<uint> m_modelIdList { get; } = [];

    /// <summary>Ids of map items.</summary>
    public List<uint> m_obstacleList { get; } = [];

    public void AddPrefabPath(params ReadOnlySpan<string?> paths)
    {
        foreach (var path in paths)
        {
            if (!string.IsNullOrEmpty(path))
                AddOnce(m_prefabList, path);
        }
    }

    public void AddSound(int soundId)
    {
        if (soundId > 0)
            AddOnce(m_soundList, soundId);
    }

    public void AddBuff(int buffId)
    {
        if (buffId > 0)
            AddOnce(m_buffList, buffId);
    }

    public void AddModelId(uint modelId) => AddOnce(m_modelIdList, modelId);

    public void AddObstacle(uint obstacleId) => AddOnce(m_obstacleList, obstacleId);

    /// <summary>Marks a skill as visited. False if it was visited before, and for id 0.</summary>
    internal bool BeginSkill(uint skillId) => skillId != 0 && m_mergeSkill.Add(skillId);

    /// <summary>Marks a monster as visited. False if it was visited before, and for id 0.</summary>
    internal bool BeginMonster(uint monsterId) => monsterId != 0 && m_mergeMonsterId.Add(monsterId);

    private static void AddOnce<T>(List<T> list, T item)
    {
        if (!list.Contains(item))
            list.Add(item);
    }
}
