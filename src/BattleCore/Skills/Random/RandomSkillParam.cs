namespace BattleCore;

/// <summary>A request to offer skills to a player.</summary>
/// <param name="LearnNum">How many skills a box grants.</param>
public sealed record RandomSkillParam(RandomSkillEventType Type, int LearnNum = 0);

public enum RandomSkillEventType
{
    /// <summary>One of three at a new level.</summary>
    RandomSkillNormal = 1,

    /// <summary>All that a box grants.</summary>
    RandomSkillBox,
    RandomSkillShop,
}

/// <summary>Library skills that a box grants; one that appears twice rises by two levels.</summary>
public sealed class LevelBoxEventParam
{
    public ulong RoleId;
    public uint GID; // of the offer
    public readonly List<int> WillLearnSkillList = [];
}

/// <summary>A whole set of skills to start with, drawn by chance.</summary>
public sealed class BattleRollSkillEventParam
{
    public uint RollSkillEventGID;
    public readonly List<LevelBoxSkillData> SkillList = [];
}
