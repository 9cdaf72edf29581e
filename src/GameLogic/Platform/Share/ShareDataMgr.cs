/*
 * Finds the reward for the player's next share and claims it after a successful one. The tiers and
 * the player's share count arrive in separate messages, and FindReward combines them for the
 * public queries. Init registers this object with DZorShareLib, which reports a share's outcome
 * through OnSuccess or OnError. Success only sends a request through ShareNetMgr.
 */
using System.Diagnostics;
using net;

namespace Q9Game;

/// <summary>
/// The rewards for sharing the game. They come in tiers: each applies until the player has shared the game a number of times.
/// </summary>
public sealed class ShareDataMgr : DataCenterModule<ShareDataMgr>, ShareCallbackInterface
{
    /// <summary>
    /// Stands for the player's own count; real counts start at 0, so the two can't be confused.
    /// </summary>
    private const int c_actualCount = -1;

    private CSShareTextConfigData? m_shareTextConfigData;
    private CSSharedData? m_curShareActData;

    public uint? CurShareActivityId => m_curShareActData?.ActivityID;

    public override void Init() => DZorShareLib.Init(this);

    public override void OnRoleLogout()
    {
        m_shareTextConfigData = null;
        m_curShareActData = null;
    }

    public void UpdateShareTextConfig(CSShareTextConfigData config)
    {
        m_shareTextConfigData = config;
        GameEvent.Get<IShareUI>().UpdateShareData();
    }

    public void UpdateShareData(CSSharedData entry)
    {
        m_curShareActData = entry;
        // Facebook alone decides whether the button is hidden. The hiding is raised before the
        // general update.
        if (!CheckHaveShareCount(SharePlatformType.SHARE_PLATFORM_TYPE_FACEBOOK))
            GameEvent.Get<IShareUI>().HideShareBtn();

        GameEvent.Get<IShareUI>().UpdateShareData();
    }

    /// <summary>Whether another share on this platform is rewarded.</summary>
    public bool CheckHaveShareCount(SharePlatformType type) => GetShareTextConfigEntry(type) is not null;

    /// <summary>The tier of the next share.</summary>
    public CSShareTextConfigEntry? GetShareTextConfigEntry(SharePlatformType type) => FindReward(type, c_actualCount).Tier;

    /// <summary>The reward of the next share.</summary>
    /// <param name="sharedTimes">Number of previous shares; -1 for the player's actual number.</param>
    public CSPlatformEntry? GetPlatformEntry(SharePlatformType type, int sharedTimes = c_actualCount) => FindReward(type, sharedTimes).Platform;

    public void OnSuccess()
    {
        // Without activity data there is no ID to claim for, so the success is ignored.
        if (m_curShareActData is null)
            return;

        ShareNetMgr.Instance.ShareSucceedRewardReq(
            m_curShareActData.ActivityID,
            DPlatform.IsInstantGame() ? SharePlatformType.SHARE_PLATFORM_TYPE_DOUYIN : SharePlatformType.SHARE_PLATFORM_TYPE_FACEBOOK);
    }

    public void OnError(int errCode, string error)
    {
        UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_SHARE_ACTIVE_FAIL);
        // The player gets the tip for each error, but only codes of 0 or below are also reported.
        if (errCode <= 0)
            DCrashReport.ReportException("share failed", $"code:{errCode},msg:{error}", new StackTrace().ToString());
    }

    private (CSShareTextConfigEntry? Tier, CSPlatformEntry? Platform) FindReward(SharePlatformType type, int sharedTimes)
    {
        // Until both messages have arrived there is no reward, so CheckHaveShareCount returns
        // false.
        if (m_shareTextConfigData is null || m_curShareActData is null)
            return default;

        if (sharedTimes == c_actualCount)
            sharedTimes = m_curShareActData.SharedTimes;

        // Takes the first match in the order of the settings, so the tiers must be listed with
        // rising ShareTimes. With tiers of 1, 3 and 5 and 3 previous shares, the tiers 1 and 3 are
        // over and 5 applies.
        foreach (var tier in m_shareTextConfigData.CfgList.Where(tier => tier.ShareTimes > sharedTimes))
        {
            // A tier that doesn't name the platform is passed over, and a later one may still
            // match.
            if (Array.Find(tier.PlatformList, platform => platform.PlatformID == (int)type) is { } found)
                return (tier, found);
        }

        return default;
    }
}
