/*
 * Remembers for each cooldown group when it was last used: the first RecordGCD adds an entry with
 * the duration from the table, later ones renew its time, and IsInGCD compares that time with the
 * battle's clock.
 */
namespace BattleCore;

/// <summary>Cooldowns that an actor's triggered skills share, by group.</summary>
public sealed class SkillGCDMgr(BattleContext context)
{
    private readonly List<GCDData> m_gcdDatas = [];

    public GCDData? GetGCDData(uint groupID)
    {
        foreach (var data in m_gcdDatas)
        {
            if (data.GroupID == groupID)
                return data;
        }

        return null;
    }

    /// <summary>
    /// A group that was never recorded isn't in cooldown.
    /// </summary>
    public bool IsInGCD(uint groupID) => GetGCDData(groupID)?.IsInGCD(context.time) ?? false;

    /// <summary>Starts the group's cooldown. A group without a table row has none.</summary>
    public void RecordGCD(uint groupID)
    {
        if (GetGCDData(groupID) is { } data)
            data.LastCastTime = context.time;
        else if (SkillConfigMgr.Instance.GetSkillGCDCfg(groupID) is { } config)
            m_gcdDatas.Add(new GCDData(groupID, config.CD, context.time));
    }
}

public sealed class GCDData(uint groupID, FP cdTime, FP lastCastTime)
{
    public uint GroupID { get; } = groupID;

    public FP CDTime { get; } = cdTime;

    public FP LastCastTime { get; set; } = lastCastTime;

    /// <summary>
    /// The end is exclusive: after a cast at 10 with a cooldown of 2, 11.9 is blocked and 12 is
    /// free.
    /// </summary>
    public bool IsInGCD(FP nowTime) => nowTime < LastCastTime + CDTime;
}
