using net;

namespace Q9Game;

/// <summary>
/// Asks the player from time to time to allow messages from the mini-game host. The host only permits that during a touch, so a window
/// registers <see cref="OnWXTouch"/> for the next one.
/// </summary>
public sealed class WXSubscribeDataMgr : Singleton<WXSubscribeDataMgr>
{
    private const string c_path = "/subscribeMessage/subscribeMessage.php";
    private static readonly string[] s_answers = ["accept", "reject", "ban", "filter"];

    private CSNotifyWechatSubscribeCfg m_cfg = new();

    private static string Service => BaseConfigInfo.GetService("SubscribeUrl") is { Length: > 0 } url ? url : PlatformConfigMgr.Instance.ChannelPath;

    private static string[] Templates => BaseConfigInfo.GetService("SubscribeTemplates").Split(',', StringSplitOptions.RemoveEmptyEntries);

    public void UpdateWXSubscribeCfg(CSNotifyWechatSubscribeCfg cfg) => m_cfg = cfg;

    /// <summary>Whether asking for message permission is switched off: IsCloseAuth is 0 then.</summary>
    public bool GetIsSubscribeClose() => m_cfg.IsCloseAuth == 0;

    /// <summary>Whether there are message templates to ask for, and the interval since the last request has passed.</summary>
    public bool CheckCanSubscribe() => DataCenterSys.Instance.m_curPlayerData is not null && Templates.Length > 0
        && TimeUtil.GetServerSeconds() - (long)m_cfg.AllowAuthTimeRange >= ClientSaveData.Instance.GetSaveData<ActorSaveData>().LastSubscribeTime;

    public void OnWXTouch(long timeStamp)
    {
        if (timeStamp != 0 && CheckCanSubscribe() && !GetIsSubscribeClose())
            MiniGameLib.RequestSubscribeMessage(Templates, OnWXSubscripe);
    }

    private void OnWXSubscripe(string errCode, IReadOnlyDictionary<string, string> answers)
    {
        MiniGameLib.OffTouchSubscribe(OnWXTouch);
        var save = ClientSaveData.Instance.GetSaveData<ActorSaveData>();
        save.LastSubscribeTime = TimeUtil.GetServerSeconds();
        save.Save();
        var url = new HttpRequestUrl(Service + c_path)
            .AddParam("isNotSubscripe", "1")
            .AddParam("channalName", BaseConfigInfo.PlatformName)
            .AddParam("uin", $"{DataCenterSys.Instance.AuthMgr.CurrUin}")
            .AddParam("openID", MiniGameLib.GetOpenID());
        foreach (var answer in s_answers)
        {
            var templates = answers.Where(template => template.Value == answer).Select(static template => template.Key);
            url.AddParam(answer, string.Join(',', templates));
        }

        DHttpRequest.Request(url.UrlFullPath, static (result, text) =>
        {
            if (result != (int)CSMsgResult.NoError)
                DLogger.Warning("ErrCode:{0}ErrMsg:{1}", (CSMsgResult)result, text);
        });
    }
}
