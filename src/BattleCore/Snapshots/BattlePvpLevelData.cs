namespace BattleCore;

/// <summary>Data about each player in a PvP level. Empty, because there is no such level.</summary>
public sealed class BattlePvpLevelData
{
    public readonly List<BattlePvpPlayerInfo> PlayerBattleInfos = [];

    public void Reset() => PlayerBattleInfos.Clear();

    public BattlePvpPlayerInfo? GetPlayerBattleInfo(ulong roleId)
    {
        foreach (var info in PlayerBattleInfos)
        {
            if (info.RoleId == roleId)
                return info;
        }

        return null;
    }
}
