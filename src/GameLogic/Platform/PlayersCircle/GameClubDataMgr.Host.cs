using System.Collections;
using Engine;

namespace Q9Game;

/// <summary>
/// Gets the player's club data from the mini-game host and uploads it. It is encrypted for the game's server, so the client can't read it.
/// </summary>
public sealed partial class GameClubDataMgr
{
    /// <summary>Results that OpenSetting passes to its callback.</summary>
    public const int SettingsClosed = 0, SettingsOpened = 1, TermsRefused = 2;

    private const string c_scope = "scope.gameClubData";
    private const int c_undecided = 0, c_granted = 1; // answers about the access

    /// <summary>The first versions of the host that provide club data, and that ask players to accept its privacy terms.</summary>
    private static readonly Version s_dataVersion = new(2, 25, 4), s_privacyVersion = new(2, 32, 3);

    /// <summary>Whether the player has granted access. Isn't reset while the game runs.</summary>
    private bool m_authorizeState;

    private static bool IsHosted => MiniGameLib.IsMiniGame() && DPlatform.IsWebGLPlatform();

    /// <summary>Whether the host's version provides club data.</summary>
    public static bool CheckWXSDKVersion() => IsHosted && IsHostFrom(s_dataVersion);

    /// <param name="doAuthorize">Whether the player is asked for access if he hasn't granted it.</param>
    public void DownloadWXGameClubData(bool doAuthorize)
    {
        if (m_authorizeState)
            OnAuthorized(c_granted);
        else if (doAuthorize)
            WXAuthorize(OnAuthorized);
    }

    /// <summary>Requests access to the club data. If the player has refused it before, opens the host's settings.</summary>
    /// <param name="callback">Receives one of the constants above; isn't called if the player grants the access.</param>
    public void OpenSetting(Action<int> callback)
    {
        if (m_authorizeState || !IsHosted)
            return;

        if (!IsHostFrom(s_privacyVersion))
        {
            Open();
            return;
        }

        MiniGameLib.GetPrivacySetting(state =>
        {
            const int isSettled = 0, needsConsent = 1;
            if (state == isSettled)
                Open();
            else if (state == needsConsent)
                MiniGameLib.RequirePrivacyAuthorize(isAccepted => Accept(isAccepted));
        });

        void Accept(bool isAccepted)
        {
            if (isAccepted)
                Open();
            else
                callback(TermsRefused);
        }

        void Open() => WXAuthorize(state =>
        {
            if (state == c_granted)
                OnAuthorized(state);
            else
                MiniGameLib.OpenSetting(isOpened => callback(isOpened ? SettingsOpened : SettingsClosed), withSubscriptions: false);
        });
    }

    private static bool IsHostFrom(Version version) => Version.TryParse(MiniGameLib.GetSDKVersion(), out var host) && host >= version;

    /// <summary>Asks the player for access, unless he has decided before, and passes his decision on.</summary>
    private static void WXAuthorize(Action<int> callback)
    {
        if (!IsHosted)
            return;

        MiniGameLib.GetAuthorizeSetting(c_scope, state =>
        {
            if (state == c_undecided)
                MiniGameLib.Authorize(c_scope, callback);
            else
                callback(state);
        });
    }

    private void OnAuthorized(int state)
    {
        m_authorizeState |= state == c_granted;
        GameEvent.Get<IGameClubUI>().UpdateGameClubAuthorizeStaus(m_authorizeState);
        if (!m_authorizeState || !CheckWXSDKVersion())
            return;

        MiniGameLib.GetGameClubData(m_typeKeyDic, static (data, iv, signature) =>
            CoroutineMgr.Instance.StartGlobalCoroutine("UploadWXGameClubData", UploadClubData(data, iv, signature)));
    }

    private static IEnumerator UploadClubData(string encryptedData, string iv, string signature)
    {
        if (encryptedData.Length == 0 || DataCenterSys.Instance.m_curPlayerData is not { } player)
            yield break;

        var url = new HttpRequestUrl(PlatformConfigMgr.Instance.WXUploadGameClubDataPath)
            .AddParam("roleID", $"{player.roleid}").AddParam("worldID", $"{player.WorldID}")
            .AddParam("signature", signature).AddParam("iv", iv).AddParam("appID", DataCenterSys.Instance.AuthMgr.MiniGameAppID)
            .AddParam("uin", $"{DataCenterSys.Instance.CurrAccount.m_uin}");
        using var request = WebRequest.Post(url.UrlFullPath, encryptedData);
        yield return request;
        if (request.Error.Length > 0)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_GAME_CLUB_REPORTED_DATA_FAIL);
    }
}
