namespace BattleCore;

/// <summary>A request for a skill offer.</summary>
/// <param name="LearnNum">Number of skills that a box grants.</param>
public sealed record RandomSkillParam(RandomSkillEventType Type, int LearnNum = 0);

public enum RandomSkillEventType
{
    /// <summary>The player chooses one of three skills at a new battle level.</summary>
    RandomSkillNormal = 1,

    /// <summary>The player gets all skills of a box.</summary>
    RandomSkillBox,
    RandomSkillShop,
}

/// <summary>The library skills that a box grants. One that appears twice rises by two levels.</summary>
public sealed class LevelBoxEventParam
{
    public ulong RoleId;
    public uint GID; // id of the offer
    public readonly List<int> WillLearnSkillList = [];
}

/// <summary>A random set of initial skills.</summary>
public sealed class BattleRollSkillEventParam
{
    public uint RollSkillEventGID;
    public readonly List<LevelBoxSkillData> SkillList = [];
}
