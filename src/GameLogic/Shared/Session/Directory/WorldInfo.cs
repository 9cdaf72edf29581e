namespace Q9Game;

/// <summary>A game server in the server list.</summary>
public sealed class WorldInfo(DJsonData json)
{
    private const string c_stopped = "dl_img_zt002", c_busy = "dl_img_zt003", c_running = "dl_img_zt001";

    private readonly string[] m_state = ReadText(json, "state").Split('|');

    public readonly int world_id = json.GetIntDataByKey("world_id");
    public readonly string name = ReadText(json, "world_name"), host = ReadText(json, "conn_ip");
    public readonly int port = json.GetIntDataByKey("conn_port");

    /// <summary>From this time on, in seconds since 1970, only accounts with a role on this server may enter. 0 means no limit.</summary>
    public readonly uint uin_open_time = (uint)json.GetInt64DataByKey("uin_open_time");

    /// <summary>Message for accounts that uin_open_time keeps out.</summary>
    public readonly string enter_svr_notice = ReadText(json, "enter_svr_notice");

    /// <summary>Whether the server is for store reviewers.</summary>
    public readonly bool IsPingShen = json.GetInt64DataByKey("ispingshen") == 1;

    /// <summary>Whether the server is for reviewers of a mini-game host.</summary>
    public bool IsWebGLPingShen => IsPingShen && DPlatform.IsWebGLPlatform();

    /// <summary>Whether the shop is hidden, because a store is reviewing the mini-game.</summary>
    public bool IsNotCanShowShop => IsWebGLPingShen && MiniGameLib.IsIosPlatform;

    public bool IsOpen => m_state.Contains("open");

    public bool IsRunning => m_state.Contains("run");

    public bool IsNew => m_state.Contains("new");

    public bool IsHot => m_state.Contains("hot");

    public string StateText => G.R(this switch
    {
        { IsOpen: false } => TextDefine.ID_LABEL_SVR_STATE_NOT_OPEN,
        { IsRunning: false } => TextDefine.ID_LABEL_SVR_STATE_MAINTENANCE,
        { IsNew: true } => TextDefine.ID_LABEL_SVR_STATE_NEW,
        { IsHot: true } => TextDefine.ID_LABEL_SVR_STATE_HOT,
        _ => TextDefine.ID_LABEL_SVR_STATE_NORMAL,
    });

    public string StateIconName
    {
        get
        {
            if (!IsOpen && !IsRunning)
                return c_stopped;

            return IsHot ? c_busy : c_running;
        }
    }

    /// <param name="tipsText">The reason why it can't be entered.</param>
    public bool CanEnter(out string tipsText)
    {
        var canEnter = IsOpen && IsRunning;
        tipsText = canEnter ? "" : G.R(IsOpen ? TextDefine.ID_TIPS_SVR_STATE_MAINTENANCE : TextDefine.ID_TIPS_SVR_STATE_NOT_OPEN);
        return canEnter;
    }

    /// <summary>Reports this server's id and name to the channel's SDK.</summary>
    public void ReportToSdk()
    {
        DZorLib.DealMessage(SdkMessage.WorldId, $"{world_id}");
        DZorLib.DealMessage(SdkMessage.WorldName, name);
    }

    private static string ReadText(DJsonData json, string key) => json.GetStringDataByKey(key) ?? "";
}

/// <summary>A group of servers with consecutive numbers, shown under one button.</summary>
/// <param name="AreaIdx">Index of the group, from 1.</param>
public sealed record ServerAreaData(int AreaIdx, IReadOnlyList<WorldInfo> ListServer);

/// <summary>The account's role on a server.</summary>
public sealed record AccoundLoginInfo(int m_worldID, int m_playerLevel, string m_playerName);
