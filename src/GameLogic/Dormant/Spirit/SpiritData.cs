/*
 * Keeps the pushed records of spirits, skill slots, skills and formations in four dictionaries,
 * and derives attribute sums from them. The Update methods bring a push in through MergeEntries,
 * which replaces or patches what is held. The attribute properties look up the config rows of the
 * held records and build a new sum on every read, so a read after a push sees the new state, and
 * repeated reads repeat the work.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>A spirit. For one that the player doesn't have, level and star are 1.</summary>
public sealed record SpiritInfo(uint SpiritId, bool IsActive = false, bool IsWear = false, uint Level = 1, uint StarLv = 1)
{
    /// <summary>
    /// Looked up on every read; a level without a row gives an empty array.
    /// </summary>
    public ResAttrImpactData[] LevelAttrs => SpiritConfigMgr.Instance.GetSpiritLevelConfig(SpiritId, Level)?.AttrList ?? [];

    public ResAttrImpactData[] StarAttrs => SpiritConfigMgr.Instance.GetSpiritUpStarLvConfig(SpiritId, StarLv)?.AttrList ?? [];
}

/// <summary>A player's spirits with their skills and formations. Stores the records that it receives.</summary>
/// <param name="playerAttrs">The player's attributes, which some formations increase by a percentage.</param>
public sealed class SpiritData(ActorAttrImpactMgr playerAttrs)
{
    private readonly Dictionary<uint, SpiritInfo> m_spirits = [];
    private readonly Dictionary<int, CSSpiritSkillSlotEntry> m_slots = [];
    private readonly Dictionary<uint, CSSpiritSkillEntry> m_skills = [];
    private readonly Dictionary<int, CSSpiritFormatEntry> m_formats = [];

    public ActorAttrImpactMgr LevelAttrs => SumAttributes("SpiritDataLv", m_spirits.Values.SelectMany(static spirit => spirit.LevelAttrs));

    public ActorAttrImpactMgr StarAttrs => SumAttributes("SpiritDataStep", m_spirits.Values.SelectMany(static spirit => spirit.StarAttrs));

    public ActorAttrImpactMgr FormatAttrs
    {
        get
        {
            var formats = m_formats.Keys.Select(SpiritConfigMgr.Instance.GetSpiritFormatConfig);
            return SumAttributes("SpiritDataFormat", formats.SelectMany(static format => format?.AttrList ?? []));
        }
    }

    /// <summary>Bonus of complete formations: percentages of their members' attributes and of the player's.</summary>
    public ActorAttrImpactMgr FormatAdditionAttrs
    {
        get
        {
            var sum = new ActorAttrImpactMgr("SpiritDataFormatAddition");
            foreach (var format in m_formats.Values)
            {
                // A formation without a config row is skipped, as its required count and
                // percentages are unknown.
                if (SpiritConfigMgr.Instance.GetSpiritFormatConfig(format.FormatID) is not { } cfg)
                    continue;

                // The counts must match exactly: with 2 of 3 required spirits, a formation adds
                // nothing here.
                if (format.SpiritCnt == cfg.RequiredSpiritCnt)
                    AddPercentages(sum, format, cfg);
            }

            return sum;
        }
    }

    public void UpdateSpiritData(CSNotifySpiritData data)
    {
        MergeEntries(m_spirits, data.IsAll, data.SpiritList.Select(InfoOf), static spirit => spirit.SpiritId);
        // Gives every spirit of the table that has no record an inactive entry, so GetSpiritInfo
        // finds it too. This must follow the merge, because a full push clears the dictionary;
        // TryAdd leaves pushed entries alone.
        foreach (var cfg in SpiritConfigMgr.Instance.GetSpiritBaseConfigs())
            m_spirits.TryAdd(cfg.SpiritID, new(cfg.SpiritID));

        static SpiritInfo InfoOf(CSSpiritEntry entry) => new(entry.SpiritID, IsActive: true, entry.IsWear != 0, entry.Level, entry.StarLevel);
    }

    public void UpdateSpiritSkillSlotData(CSNotifySpiritSkillSlotData data) =>
        MergeEntries(m_slots, data.IsAll, data.SlotList, static slot => slot.SkillSlot);

    public void UpdateSpiritSkillBagData(CSNotifySpiritSkillBagData data)
    {
        MergeEntries(m_skills, data.IsAll, data.SkillList, static skill => skill.SkillID);
        // A full push has just rebuilt the bag from its own list, so its deletions are not looked
        // at.
        if (data.IsAll != 0)
            return;

        // Runs after the merge, so a skill that is in both lists of a partial push ends up
        // removed.
        foreach (var skill in data.DelSkillList)
            m_skills.Remove(skill.SkillID);
    }

    public void UpdateSpiritFormatData(CSNotifySpiritFormatData data) =>
        MergeEntries(m_formats, data.IsAll, data.FormatList, static format => format.FormatID);

    public SpiritInfo? GetSpiritInfo(uint spiritId) => m_spirits.GetValueOrDefault(spiritId);

    public CSSpiritSkillSlotEntry? GetSpiritSkillSlotEntry(int skillSlot) => m_slots.GetValueOrDefault(skillSlot);

    public CSSpiritSkillEntry? GetSpiritSkillBagEntry(uint skillId) => m_skills.GetValueOrDefault(skillId);

    /// <summary>
    /// Takes the entries as the whole set if isAll isn't 0, and otherwise as changes by key. If 1
    /// and 2 are held, a partial push of 2 and 3 leaves the old 1 and the new 2 and 3; a full push
    /// leaves just 2 and 3. Of entries with the same key, the last one wins.
    /// </summary>
    private static void MergeEntries<TKey, T>(Dictionary<TKey, T> held, byte isAll, IEnumerable<T> entries, Func<T, TKey> keyOf) where TKey : notnull
    {
        if (isAll != 0)
            held.Clear();

        foreach (var entry in entries)
            held[keyOf(entry)] = entry;
    }

    private static ActorAttrImpactMgr SumAttributes(string name, IEnumerable<ResAttrImpactData> attrs)
    {
        var sum = new ActorAttrImpactMgr(name);
        // Entries with a value of 0 or less are left out of the sum.
        sum.AddAttrImpact([.. attrs.Where(static attr => attr.Value > 0)], 1);
        return sum;
    }

    private void AddPercentages(ActorAttrImpactMgr sum, CSSpiritFormatEntry format, SpiritFormatConfig cfg)
    {
        // Members count with their level attributes, not their star attributes; an ID without an
        // entry adds nothing.
        foreach (var id in format.SpiritIdList)
            sum.AddAttrImpact(GetSpiritInfo((uint)id)?.LevelAttrs ?? [], cfg.GiveAttrPercent);

        foreach (var share in cfg.AttrList.Where(static attr => attr.AddType == (byte)ActorAttrAddType.SUM_PERCENT_VAL))
        {
            // An attribute that the player doesn't have can't be increased by a share, so it is
            // skipped.
            if (playerAttrs.GetOneTypeData((ActorAttrDataType)share.DataType) is not { } own)
                continue;

            // The share multiplies the player's value as it stands, with no division by 100: a
            // share of 2 on a value of 300 adds 600.
            sum.AddAttrImpact(own.m_dataType, own.m_addType, share.Value * own.m_value);
        }
    }
}
