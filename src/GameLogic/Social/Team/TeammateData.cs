using net;

namespace Q9Game;

/// <summary>Another member of the player's team.</summary>
/// <param name="entry">A copy, because it is stored.</param>
public sealed class TeammateData(CSBattleTeamPlayerEntry entry)
{
    public CSRoleBaseShowData Role => entry.RoleBaseData;

    public ulong RoleId => Role.RoleID;

    public uint WorldID => Role.WorldID;

    public string RoleName => Role.RoleName;

    public bool IsCaptain => entry.IsCaptain == 1;

    public bool IsWearWing => entry.IsWearWing == 1;

    public bool IsWearHorse => entry.IsWearHorse == 1;

    public int SeatIndex => entry.TeamIndex;

    /// <summary>The machine that he uses at the god tree.</summary>
    public CSPlayerShowShenJiEntry? ShenJi => entry.ShowShenJiList.FirstOrDefault();

    public uint SkillId => entry.ShowSkillList.FirstOrDefault()?.SkillID ?? 0;
}
