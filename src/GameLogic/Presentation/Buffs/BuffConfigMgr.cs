/*
 * Joins the tables of buffs, levels and visuals into one BuffConfigClient per buff while the
 * singleton is constructed, and answers lookups from the result. Levels are keyed by buff and
 * stack size together, visuals by their own ID. GetBuffVisualConfig goes through the joined
 * config, whereas GetBuffAttrConfig reads the level table directly.
 */
using ResDef;

namespace Q9Game;

/// <summary>Config of buffs: texts, levels and visuals.</summary>
public sealed class BuffConfigMgr : Singleton<BuffConfigMgr>
{
    private readonly ResDictionary<int, BuffVisualConfig> m_dictBuffVisualConfig = new(static cfg => cfg.BuffVisualID);
    private readonly ResDictionary<ulong, BuffAttrConfig> m_allBuffAttrConfig = new(static cfg => GetKey(cfg.BuffID, cfg.StackNum));
    private readonly Dictionary<int, BuffConfigClient> m_dictBuffConfig = [];

    /// <summary>
    /// Buffs without levels are left out, so GetBuffConfig returns null for them as for unknown
    /// IDs.
    /// </summary>
    public BuffConfigMgr()
    {
        foreach (var row in ResBinUtil.ReadResBin<BuffConfig>() ?? [])
        {
            if (CreateClientConfig(row) is { } client)
                m_dictBuffConfig.Add(row.BuffID, client);
        }
    }

    public BuffConfigClient? GetBuffConfig(int buffId) => m_dictBuffConfig.GetValueOrDefault(buffId);

    /// <summary>
    /// Finds only a level that starts at exactly this stack size, unlike FindAttr, which also
    /// accepts a lower one.
    /// </summary>
    public BuffAttrConfig? GetBuffAttrConfig(int buffId, int stackNum) => m_allBuffAttrConfig.Data.GetValueOrDefault(GetKey(buffId, stackNum));

    /// <summary>The visuals of a buff: the same for all stacks, or those of the stack's level.</summary>
    public BuffVisualConfig? GetBuffVisualConfig(int buffId, int stackNum)
    {
        if (GetBuffConfig(buffId) is not { listVisualConfig: { Count: > 0 } looks } client)
            return null;

        // A buff with visuals of its own has none for its levels.
        return client.buffConfig.BuffVisualID > 0 ? looks[0] : looks.Find(look => look.BuffVisualID == client.FindAttr(stackNum).EffectID);
    }

    private static ulong GetKey(int buffId, int stackNum) => ResBinUtil.Make64Key((uint)buffId, (uint)stackNum);

    private BuffConfigClient? CreateClientConfig(BuffConfig row)
    {
        List<BuffAttrConfig> levels = [];
        // Counts up from 1 and ends at the first size without a row: rows for 1, 2 and 4 give the
        // levels 1 and 2. The ascending order is what FindAttr relies on.
        for (var stack = 1; GetBuffAttrConfig(row.BuffID, stack) is { } level; stack++)
            levels.Add(level);

        if (levels.Count == 0)
        {
            DLogger.Fatal("Inalid buff config, no attr config, BuffID[{0}]", row.BuffID);
            return null;
        }

        // IDs of 0 or less and IDs without a row become null here and are dropped below.
        var looks = levels.Select(static level => level.EffectID).Append(row.BuffVisualID)
            .Select(id => id > 0 ? m_dictBuffVisualConfig.Data.GetValueOrDefault(id) : null);
        return new(row, levels, [.. looks.OfType<BuffVisualConfig>()]);
    }
}
