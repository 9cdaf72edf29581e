using System.Text;
using System.Text.Json;
using System.Web;
using Engine;

namespace Q9Game;

/// <summary>
/// Simulates the host app of a mini-game on a desktop. Shared links are copied to the clipboard, pages open in the browser, and
/// recordings only have a duration. The game behaves as a web build meanwhile.
/// </summary>
public sealed partial class SimulatedMiniGameHost : IMiniGameLib, IPlatform
{
    private const string c_storage = "host ", c_unsayable = "badword", c_visits = "circle visits";
    private const int c_granted = 1, c_refused = 2;

    private Action<long>? m_touched;
    private float m_recordStart, m_recordEnd;

    /// <summary>Parameters of the link that opened the game, from the setting "link".</summary>
    public static Dictionary<string, string> Link
    {
        get
        {
            var query = HttpUtility.ParseQueryString(BaseConfigInfo.GetService("link"));
            return query.AllKeys.OfType<string>().ToDictionary(static key => key, key => query[key]!);
        }
    }

    /// <summary>Created at first use, when the game's own windows already exist.</summary>
    private HostScreen Screen => field = field.OrNull() ?? HostScreen.Make(OnTouch);

    /// <summary>Registers the simulated host if the setting for it is set.</summary>
    public static void Start()
    {
        if (BaseConfigInfo.Host.Length == 0 || MiniGameLib.IsMiniGame())
            return;

        var host = new SimulatedMiniGameHost();
        MiniGameLib.RegistImp(host);
        DPlatform.RegistImp(host);
        DZorAdLib.RegistImp(host);
        DWebGLLogReport.RegistImp(new WebGlLogReport());
        MiniGameLib.OnShowShareResult(Link);

        // A host counts as no desktop, where the player could choose his language.
        BaseConfigInfo.Overrides.TryAdd("ClientIsSupportMulti", "1");

        // Also as an override, because the configuration is read again later.
        if (BaseConfigInfo.VideoUrl.Length == 0)
            BaseConfigInfo.Overrides["video_cdnurl"] = BaseConfigInfo.VideoUrl = c_films;
    }

    public bool IsMiniGame() => true;

    public bool IsQQGame() => BaseConfigInfo.Host == "qq";

    public bool IsDyGame() => BaseConfigInfo.Host == "dy";

    public bool IsWebGLPlatform() => true;

    public bool IsWebGLMode() => WebServices.IsWebMode;

    public string GetPlatform() => OperatingSystem.IsMacOS() ? "mac" : "windows";

    public string GetSDKVersion() => "3.0.0";

    public string GetOpenID() => App.DeviceId;

    public string GetConfigText() => File.ReadAllText(Path.Combine(App.StreamingPath, AssetVersionMgr.ConfigNameOf("")));

    public void Quit() => App.Quit();

    public void ExitAppGame() => App.Quit();

    public void OnGameAppLoaded()
    {
        XGameStartup.DestroyStartupGo();

        // Creates the host's menu button.
        _ = Screen;
    }

    public string GetStorageSync(string key) => Preferences.Get(c_storage + key);

    public void SetStorageSync(string key, string data) => Preferences.Set(c_storage + key, data);

    public void GetWXMenuButtonBoundingClientRect(out int width, out int height, out int left, out int right, out int top, out int bottom)
    {
        (left, top, right, bottom) = HostScreen.MenuButtonEdges;
        width = right - left;
        height = bottom - top;
    }

    public int GetAxisHorizontal() => Math.Sign(Input.Axis("Horizontal"));

    public int GetAxisVertical() => Math.Sign(Input.Axis("Vertical"));

    public void SetClipboardData(string data, string tip) => DesktopChannel.Copy(data);

    /// <summary>Copies the title and the command-line argument with which a friend opens the link.</summary>
    public void ShareToWXList(string title, string imageUrl, string imageUrlId, string query, bool toCurrentGroup) =>
        DesktopChannel.Copy($"{title} --set \"link={query}\"");

    public void SensitiveWordCheck(string str, Action<bool> cb) => EngineLoop.Post(() => cb(str.Contains(c_unsayable, StringComparison.OrdinalIgnoreCase)));

    public void getAccountInfoSync(Action<string> cb) => cb("develop");

    public void NavigateToMiniProgram(string appId, string path, IReadOnlyDictionary<string, string> extraData, string envVersion) => OpenCustomerService();

    public void OpenCustomerService() => ChannelService.ShowCustomerService();

    /// <summary>Opens the community page and reports the visit to the server.</summary>
    public void QQOpenGuildProfile(string id)
    {
        ChannelService.ShowCommunity();
        ChannelService.Post("guild", [.. "seen"u8], static _ => { });
    }

    public void GetPrivacySetting(Action<int> cb) => cb(0);

    public void GetAuthorizeSetting(string scope, Action<int> cb) => cb(int.TryParse(GetStorageSync(scope), out var state) ? state : 0);

    /// <summary>Asks the player for a permission. Only consent is stored, as there are no settings to undo a refusal.</summary>
    public void Authorize(string scope, Action<int> cb) => Screen.AskPlayer(HostText.AskForGameClub, isAllowed =>
    {
        if (isAllowed)
            SetStorageSync(scope, $"{c_granted}");

        cb(isAllowed ? c_granted : c_refused);
        if (isAllowed)
            MiniGameLib.MiniOnShowCallBack();
    });

    public void OpenSetting(Action<bool> cb, bool withSubscriptions) => cb(false);

    /// <summary>Opens the game club's page, counts the visit, and tells the game at once that the player is back.</summary>
    public void OpenPage(string openLink)
    {
        SetStorageSync(c_visits, $"{Visits + 1}");
        ChannelService.ShowCommunity();
        EngineLoop.Post(MiniGameLib.MiniOnShowCallBack);
    }

    public void GetGameClubData(IReadOnlyDictionary<int, string> typeKeyDic, Action<string, string, string> cb)
    {
        var data = JsonSerializer.Serialize(typeKeyDic.Keys.ToDictionary(static type => type, _ => Visits));
        var (time, signature) = ChannelService.Sign(Encoding.UTF8.GetBytes(data));
        cb(data, time, signature);
    }

    public void CreateGameClubButton(float ratioX, float ratioY) => Screen.ShowGameClubButton(new(ratioX, ratioY), () => OpenPage(""));

    public void HideGameClubButton() => Screen.HideGameClubButton();

    public void OnTouchSubscribe(Action<long> cb) => m_touched += cb;

    public void OffTouchSubscribe(Action<long> cb) => m_touched -= cb;

    public void RequestSubscribeMessage(string[] tmplIds, Action<string, IReadOnlyDictionary<string, string>> cb) =>
        Screen.AskPlayer(HostText.AskForReminders, isAllowed => cb("", tmplIds.ToDictionary(static id => id, _ => isAllowed ? "accept" : "reject")));

    public void DYStartRecord(Action<int, string, string> cb) => m_recordStart = m_recordEnd = GameTime.unscaledTime;

    public void DYStopRecord(Action<int, string, string> cb) => m_recordEnd = GameTime.unscaledTime;

    public int GetRecordDuration() => (int)((m_recordEnd - m_recordStart) * 1000);

    public void DYShareRecordVideo(Action<string, IReadOnlyDictionary<string, object>> cb) =>
        cb(Clipboard.Write(G.R(TextDefine.ID_HOST_RECORDING, GetRecordDuration() / 1000)) ? "" : "clipboard", new Dictionary<string, object>());

    private int Visits => int.TryParse(GetStorageSync(c_visits), out var visits) ? visits : 0;

    private void OnTouch() => m_touched?.Invoke(DateTimeOffset.UtcNow.ToUnixTimeMilliseconds());
}
