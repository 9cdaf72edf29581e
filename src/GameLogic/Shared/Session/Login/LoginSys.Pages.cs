namespace Q9Game;

/// <summary>Terms, privacy policy, announcements, and the reason why a server is closed.</summary>
public sealed partial class LoginSys
{
    /// <summary>Channels whose players needn't agree to the terms, besides those in the settings of the deployment.</summary>
    private static readonly string[] s_exemptChannels = ["guanwang", "guanwang_small", "Q9_app_and_350", "GZ_Q9_tt_pvlo"];

    /// <summary>Whether the player hasn't seen the terms yet. Always false in a mini-game, which doesn't show them unasked.</summary>
    public bool IsFirstOpenUserPrivacy() => !MiniGameLib.IsMiniGame() && m_saveData.Login_IsFirstOpenUserPrivacy == 0;

    public void SetFirstOpenUserPrivacy(bool isFirst)
    {
        m_saveData.Login_IsFirstOpenUserPrivacy = isFirst ? 0 : 1;
        m_saveData.Save();
    }

    public bool IsAgreeUserPrivacy() => m_saveData.Login_SetAgreeUserPrivacy == 1;

    public void SetAgreeUserPrivacy(bool isAgreed)
    {
        m_saveData.Login_SetAgreeUserPrivacy = isAgreed ? 1 : 0;
        m_saveData.Save();
    }

    public void SetIsConsentAgreement(bool isGiven)
    {
        m_saveData.Login_IsConsentAgreement = isGiven ? 1 : 0;
        m_saveData.Save();
    }

    /// <summary>Whether this build demands agreement to the terms before the login.</summary>
    public bool CheckNeedUserPrivacy()
    {
        if (BaseConfigInfo.LocalAreaType is LocalAreaType.TW or LocalAreaType.VN or LocalAreaType.KR)
            return false;

        if (DPlatform.IsIosPlatform() || ZorPlatform.m_isPcOrEditor)
            return true;

        var others = BaseConfigInfo.GetService("ChannelsWithoutTerms").Split(',', StringSplitOptions.RemoveEmptyEntries);
        return DZorLib.IsSDKVersion() && !s_exemptChannels.Concat(others).Contains(BaseConfigInfo.PlatformName);
    }

    /// <summary>Requests the terms or the privacy policy, and shows them.</summary>
    /// <param name="openType">"user" for the terms, "yinsi" for the privacy policy.</param>
    public void LoadUserPrivacy(string openType)
    {
        var url = new HttpRequestUrl(PlatformConfigMgr.Instance.UserPrivacyPath).AddParam("openType", openType)
            .AddParam("channelname", PlatformConfigMgr.Instance.PackageName);
        DHttpRequest.Request(url.UrlFullPath, static (result, text) =>
        {
            if (result != 0 || DJson.Deserialize(text) is not { } page)
                return;

            var content = page.GetStringDataByKey("content");
            if (string.IsNullOrEmpty(content))
                content = page.GetStringDataByKey("content_url");

            if (!string.IsNullOrEmpty(content))
                GameEvent.Get<ILoginUI>().ShowUserPrivacyUI(page.GetStringDataByKey("title") ?? "", content);
        });
    }

    /// <summary>Requests the announcements, and shows them if there are any.</summary>
    public void LoadNotify()
    {
        var url = new HttpRequestUrl(PlatformConfigMgr.Instance.NoticeUrl).AddParam("cid", DZorLib.GetStatisticsName())
            .AddParam("ver", BaseConfigInfo.Version).AddParam("channelname", PlatformConfigMgr.Instance.DirChannelName);
        DHttpRequest.Request(url.UrlFullPath, static (result, text) =>
        {
            if (result == 0 && DJson.Deserialize(text)?.GetJsonDataByKey("list") is { ArrayCount: > 0 })
                GameEvent.Get<ILoginUI>().ShowNotifyUI(text);
        });
    }

    /// <summary>Shows the reason why a server is closed.</summary>
    public void RequestServerStopReason(int worldId)
    {
        var url = new HttpRequestUrl(PlatformConfigMgr.Instance.StopReasonPath).AddParam("worldid", $"{worldId}");
        DHttpRequest.Request(url.UrlFullPath, static (result, text) =>
        {
            var reason = result == 0 ? DJson.Deserialize(text)?.GetStringDataByKey("stop_reason") : null;
            UISys.Mgr.ShowTipMsg(reason ?? G.R(TextDefine.ID_TEXT_SELECT_SERVER_DOWN));
        });
    }
}
