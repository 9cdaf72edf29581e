namespace BattleCore;

/// <summary>Skills of which a player may choose.</summary>
public sealed class LevelEventParam
{
    public ulong RoleId;
    public uint GID; // of the offer
    public readonly List<int> SkillList = []; // library ids
    public int skillCount;
    public uint canLearnNum, stageId;
}
