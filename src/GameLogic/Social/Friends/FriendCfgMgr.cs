using ResDef;

namespace Q9Game;

/// <summary>Limits for friends and their gifts; all 0 if the table is empty.</summary>
public sealed class FriendCfgMgr : Singleton<FriendCfgMgr>
{
    private readonly ResList<FriendConfig> m_friendConfig = new();

    private FriendConfig? Row => m_friendConfig.Data.Count > 0 ? m_friendConfig.Data[0] : null;

    /// <summary>Returns how many gifts a player can send each day.</summary>
    public uint GetSendMaxCnt() => Row?.DailyTiLiCntLimit ?? 0;

    /// <summary>Returns how many gifts a player can claim each day.</summary>
    public uint GetMaxGetTiLi() => Row?.DailyTiLiMaxCnt ?? 0;

    /// <summary>Returns how many gifts a player can send to the same friend each day.</summary>
    public uint GetMaxSendTiLiCnt() => Row?.SendOnePlayerTiLiLimit ?? 0;

    /// <summary>Returns the stamina in one gift.</summary>
    public uint GetSendTiLiVal() => Row?.SendTiLiVal ?? 0;

    public uint GetFriendMaxLimitCnt() => Row?.FriendCntLimit ?? 0;

    public uint GetBlackMaxLimitCnt() => Row?.BlackCntLimit ?? 0;
}
