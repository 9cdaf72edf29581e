using net;
using ResDef;

namespace Q9Game;

/// <summary>
/// Knows which videos the player may watch for a reward, plays them, and asks the server for the reward. A player with free
/// tickets may spend one instead.
/// </summary>
public sealed partial class AdDataMgr : DataCenterModule<AdDataMgr>
{
    private readonly Dictionary<int, CSAdTypeDataEntry> m_dictAdData = [];
    private readonly Dictionary<int, CSAdConfigEntry> m_dictAdCfg = [];

    public override void Init()
    {
        GameClient.Instance.ListenWithCopy<CSNotifyAdData>(HandleNotifyAdData);
        GameClient.Instance.ListenWithCopy<CSNotifyAdConfig>(HandleNotifyAdConfigData);
        GameClient.Instance.RegCmdHandle(Command<CSWatchAdRewardRes>.Id, OnADAwardShow);
        DZorAdLib.Init(this);
    }

    public override void OnRoleLogout()
    {
        m_dictAdData.Clear();
        m_dictAdCfg.Clear();
        m_dictAdLastTime.Clear();
    }

    public CSAdTypeDataEntry? GetAdData(AdType adType) => m_dictAdData.GetValueOrDefault((int)adType);

    public CSAdConfigEntry? GetAdConfigDataEntry(AdType adType) => m_dictAdCfg.GetValueOrDefault((int)adType);

    public bool CanShowAd(AdType adType) => ActivityDataMgr.Instance.IsActivtyOpen(ActivityType.ACTIVITY_TYPE_WATCH_AD)
        && GetAdConfigDataEntry(adType) is { IsClose: 0 } && (DPlatform.IsPcOrEditorPlatform() || DZorAdLib.HaveAdLib());

    /// <summary>How many videos are left today. Negative if the server has counted more than the limit.</summary>
    public int GetADRemainCnt(AdType adType) =>
        CanShowAd(adType) ? GetAdConfigDataEntry(adType)!.DailyMaxWatchNum - (GetAdData(adType)?.DailyWatchNum ?? 0) : 0;

    /// <summary>Whether a video of this type is left today. Only those from stamina to chests have a red dot.</summary>
    public bool CheckRedPoint(AdType adType) => adType is >= AdType.AD_TYPE_STMA and <= AdType.AD_TYPE_BOX && GetADRemainCnt(adType) > 0;

    /// <summary>Whether the home screen shows the button for the video rewards on this platform.</summary>
    public bool CheckHasOpen()
    {
        const int androidOnly = 1, notAndroid = 2;
        if (DPlatform.IsPcOrEditorPlatform())
            return true;

        return GetAdConfigDataEntry(AdType.AD_TYPE_VIDEO)?.OpenType switch
        {
            androidOnly => ZorPlatform.m_isAndroid,
            notAndroid => !ZorPlatform.m_isAndroid,
            _ => true,
        };
    }

    private void HandleNotifyAdData(CSNotifyAdData push)
    {
        m_dictAdData.Clear();
        foreach (var entry in push.AdTypeDataList)
            m_dictAdData[entry.AdType] = entry;

        GameEvent.Get<IADLogic>().OnADDataChange();
    }

    private void HandleNotifyAdConfigData(CSNotifyAdConfig push)
    {
        foreach (var entry in push.AdTypeConfigList)
            m_dictAdCfg[entry.AdType] = entry;

        GameEvent.Get<IADLogic>().AdCfgChg();
    }
}
