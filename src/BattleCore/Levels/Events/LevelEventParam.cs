namespace BattleCore;

/// <summary>Skills from which a player can choose.</summary>
public sealed class LevelEventParam
{
    public ulong RoleId;
    public uint GID; // id of the offer
    public readonly List<int> SkillList = []; // library ids
    public int skillCount;
    public uint canLearnNum; // always 1
    public uint stageId; // nothing sets or reads it: in levels with stages, skills are sold
}
