namespace Q9Game;

/// <summary>A game server of the directory.</summary>
public sealed class WorldInfo(DJsonData json)
{
    private const string c_stopped = "dl_img_zt002", c_busy = "dl_img_zt003", c_running = "dl_img_zt001";

    private readonly string[] m_state = Text(json, "state").Split('|');

    public readonly int world_id = json.GetIntDataByKey("world_id");
    public readonly string name = Text(json, "world_name"), host = Text(json, "conn_ip");
    public readonly int port = json.GetIntDataByKey("conn_port");

    /// <summary>Seconds since 1970; later on, only accounts that have a role here may enter. 0 lets everyone in.</summary>
    public readonly uint uin_open_time = (uint)json.GetInt64DataByKey("uin_open_time");

    /// <summary>Message for accounts that uin_open_time keeps out.</summary>
    public readonly string enter_svr_notice = Text(json, "enter_svr_notice");

    /// <summary>Serves those who examine the game for a store.</summary>
    public readonly bool IsPingShen = json.GetInt64DataByKey("ispingshen") == 1;

    public bool IsWebGLPingShen => IsPingShen && DPlatform.IsWebGLPlatform();

    /// <summary>A store that reviews the mini-game must not see anything for sale.</summary>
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
            if (!IsOpen && !IsRunning) return c_stopped;
            return IsHot ? c_busy : c_running;
        }
    }

    /// <param name="tipsText">Why not.</param>
    public bool CanEnter(out string tipsText)
    {
        var canEnter = IsOpen && IsRunning;
        tipsText = canEnter ? "" : G.R(IsOpen ? TextDefine.ID_TIPS_SVR_STATE_MAINTENANCE : TextDefine.ID_TIPS_SVR_STATE_NOT_OPEN);
        return canEnter;
    }

    /// <summary>The channel keeps account of where its players are.</summary>
    public void TellChannel()
    {
        DZorLib.DealMessage(SdkMessage.WorldId, $"{world_id}");
        DZorLib.DealMessage(SdkMessage.WorldName, name);
    }

    private static string Text(DJsonData json, string key) => json.GetStringDataByKey(key) ?? "";
}

/// <summary>Servers whose numbers follow each other; the player finds them under one button.</summary>
/// <param name="AreaIdx">Counts from 1.</param>
public sealed record ServerAreaData(int AreaIdx, IReadOnlyList<WorldInfo> ListServer);

/// <summary>The account's role on a server.</summary>
public sealed record AccoundLoginInfo(int m_worldID, int m_playerLevel, string m_playerName);
