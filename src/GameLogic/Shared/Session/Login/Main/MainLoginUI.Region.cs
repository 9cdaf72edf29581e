/*
 * Decides what the title screen offers in each region: the extra buttons, the notice at the bottom
 * and the way to change the account. BindRegion is called while the window binds its members and
 * sets what depends only on the build. RefreshRegion runs with each refresh of the server info,
 * because its links also depend on the selected server.
 */
using Engine;

namespace Q9Game;

/// <summary>The differences between the editions for the regions of the world.</summary>
public sealed partial class MainLoginUI
{
    private Button m_btnGlobal, m_btnLanguage, m_btnAgeTips, m_btnFacebook, m_btnNaver;

    private static LocalAreaType Area => BaseConfigInfo.LocalAreaType;

    /// <summary>Text that a channel must show to all players in China; empty for most channels.</summary>
    private static string Annotation => Area == LocalAreaType.CN && AnnotationId is not 0 and var id ? G.R((TextDefine)id) : "";

    /// <summary>
    /// Looks in three places, and the first that gives an answer wins: the SDK's setting, the
    /// build's own configuration, then a default for the platform. 0 means that there is no text.
    /// </summary>
    private static int AnnotationId
    {
        get
        {
            // A setting that is present but isn't a number ends the search with 0, so "abc" shows
            // no text even on a platform with a default.
            if (DZorLib.GetSdkCfg("AnnotationTextID") is { Length: > 0 } given)
                return int.TryParse(given, out var id) ? id : 0;

            // The build's own number counts only in mini-games and on PC or in the editor.
            // Elsewhere it is taken as 0, and the platform decides.
            var own = MiniGameLib.IsMiniGame() || ZorPlatform.m_isPcOrEditor ? BaseConfigInfo.AnnotationTextID : 0;
            if (own != 0)
                return own;

            return PlatformNameDefine.IsPlatformArea1(BaseConfigInfo.PlatformName) ? (int)TextDefine.ID_LABEL_LOGIN_PLAY_FAIR_AND_REST
                : PlatformNameDefine.IsPlatformArea4(BaseConfigInfo.PlatformName) ? (int)TextDefine.ID_LABEL_LOGIN_PLAY_FAIR : 0;
        }
    }

    private static void SwitchAccount()
    {
        var account = DataCenterSys.Instance.AuthMgr;
        // The order of the cases matters. Builds without the SDK come first, then the regions, so
        // a player in TW gets the SDK's switch message even if he is already logged in.
        if (!ZorPlatform.m_isSdk && account.IsAuthSuccess)
            account.OnPlatformLogout();
        else if (!ZorPlatform.m_isSdk)
            UISys.Mgr.GetWindow<MainLoginUI>()?.ShowAuthUI();
        else if (Area is LocalAreaType.TW or LocalAreaType.INDO)
            DZorLib.DealMessage(SdkMessage.SwitchAccount, "");
        else if (Area == LocalAreaType.US)
            DZorLib.DealMessage(SdkMessage.ChannelMenu, "");
        else if (account.IsAuthSuccess || BaseConfigInfo.PlatformName == PlatformNameDefine.PLATFORM_NAME_GUANWANG)
            DZorLib.GameToPlatformLogout();
        else
            DZorLib.Login();
    }

    private static void ShowAgeTips()
    {
        if (Area != LocalAreaType.KR)
            UISys.Mgr.ShowWindowAsync<AgeTipsUI>();
    }

    private void BindRegion()
    {
        m_btnGlobal.Clicked.Add(static () => UISys.Mgr.ShowWindowAsync<GlobalRegionUI>());
        m_btnLanguage.Clicked.Add(GameEvent.Get<ILanguageUI>().ShowLanguageUI);
        m_btnAgeTips.Clicked.Add(ShowAgeTips);
        m_btnFacebook.Clicked.Add(static () => DealMessageUtil.Instance.DealMessageFuc("FBJump", BaseConfigInfo.GetService("SocialPage")));
        m_btnNaver.Clicked.Add(static () => DealMessageUtil.Instance.DealMessageFuc("Q9KRAssociation"));
        m_btnGlobal.SceneObject.SetActive(GlobalRegionSys.Instance.IsNeedLoadGlobal());
        m_btnLanguage.SceneObject.SetActive(GlobalRegionSys.Instance.IsNeedLoadGlobal());
        m_btnAgeTips.SceneObject.SetActive(Area is LocalAreaType.CN or LocalAreaType.US or LocalAreaType.INDO or LocalAreaType.KR);
    }

    /// <summary>Shows the links to the game's pages elsewhere, but not on servers for store reviewers.</summary>
    private void RefreshRegion()
    {
        // The pattern also holds when no server is selected, so the links are visible before the
        // directory is loaded.
        var showsLinks = ZorPlatform.m_isSdk && SelectedWorld is not { IsPingShen: true };
        m_btnFacebook.SceneObject.SetActive(showsLinks && Area == LocalAreaType.TW);
        m_btnNaver.SceneObject.SetActive(showsLinks && Area == LocalAreaType.KR);
    }
}
