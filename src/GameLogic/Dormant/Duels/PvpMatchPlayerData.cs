using net;

namespace Q9Game;

/// <summary>A player in a matchmade team or battle.</summary>
public sealed class PvpMatchPlayerData(MatchPlayerData data, MatchTeamPlayerStatus status)
{
    public MatchPlayerData SvrData { get; } = ProtoUtil.Copy(data)!;

    public MatchTeamPlayerStatus Status { get; set; } = status;

    public ulong RoleId => SvrData.RoleBaseShowData.RoleID;
}
