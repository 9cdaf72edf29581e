using ResDef;

namespace Q9Game;

/// <summary>The list of servers, and the one that the player has selected.</summary>
public sealed partial class WorldDirMgr
{
    private int m_selectWorldID, m_loginWorld;
    private bool m_needRefreshSelect = true;
    private bool m_isLoading;

    /// <summary>Running servers first, and new ones first among these.</summary>
    public List<WorldInfo> worldList { get; private set; } = [];

    /// <summary>Whether the login may continue without input, because there is no choice to make.</summary>
    public bool CanAutoLogin { get; private set; }

    /// <summary>Id of the server that the player has selected. Setting another one raises <see cref="ILoginUI.OnCurrDirChanged"/>.</summary>
    public int SelectWorldId
    {
        get => m_selectWorldID;
        set
        {
            if (value == m_selectWorldID)
                return;

            if (GetWorldInfo(value) is not null)
                m_selectWorldID = value;

            DEventLogReport.EndSelectServer();
            GameEvent.Get<ILoginUI>().OnCurrDirChanged();
        }
    }

    /// <summary>Id of the server that the session logs in to. Setting another one reports it to the channel's SDK.</summary>
    public int LoginWorldId
    {
        get => m_loginWorld;
        set
        {
            if (value == m_loginWorld || GetWorldInfo(value) is not { } world)
                return;

            m_loginWorld = value;
            world.ReportToSdk();
        }
    }

    /// <summary>Requests the list again, even if an earlier request hasn't been answered.</summary>
    /// <param name="refreshSelect">Whether a default server is selected afterwards.</param>
    public void LoadDir(bool refreshSelect)
    {
        m_isLoading = false;
        m_needRefreshSelect |= refreshSelect;
        StartLoadDir();
    }

    /// <summary>Requests the list, unless a request is running.</summary>
    public void StartLoadDir()
    {
        DZorLib.DealMessage(SdkMessage.ServerListRequested, "");
        DEventLogReport.StartGetServerList();
        if (m_isLoading)
            return;

        m_isLoading = true;
        GameEvent.Get<ICommUI>().ShowWaitUI(WaitId.ServerDirectory);
        DHttpRequest.Request(DirectoryUrl.Build(PlatformConfigMgr.Instance.DirUrlPath), OnDirLoad, recordLog: true);
    }

    public WorldInfo? GetWorldInfo(int worldId) => worldList.Find(world => world.world_id == worldId);

    public WorldInfo? LoginWorld => GetWorldInfo(LoginWorldId);

    /// <summary>Whether the player's server hides the shop, because a store is reviewing the mini-game.</summary>
    public bool IsShopHidden => LoginWorld is { IsNotCanShowShop: true };

    public List<WorldInfo> GetAllHaveRoleDataSvrInfo() => FilterForDisplay(world => GetAccoundSvrLoginInfo(world.world_id) is not null);

    public List<WorldInfo> GetAllRecommendSvrInfo() => FilterForDisplay(static world => world.IsNew);

    /// <summary>Groups the servers by their numbers. A parameter says how many numbers are in a group; 0 puts all into one.</summary>
    public List<ServerAreaData> GetServerAreaList()
    {
        var span = ParamConfigMgr.Instance.GetIntParam(FuncIdDef.SelectSvrGroupSpan);
        return [.. worldList.GroupBy(world => world.world_id == 0 || span == 0 ? 1 : ((world.world_id - 1) / span) + 1)
            .OrderBy(static area => area.Key).Select(static area => new ServerAreaData(area.Key, [.. area]))];
    }

    public ServerAreaData? GetSvrAreaData(int areaIdx) => GetServerAreaList().Find(area => area.AreaIdx == areaIdx);

    public WorldInfo? GetLastOpenWorldInfo() =>
        worldList.Where(static world => world.IsNew).MaxBy(static world => world.world_id) ?? worldList.MaxBy(static world => world.world_id);

    private List<WorldInfo> FilterForDisplay(Func<WorldInfo, bool> isShown) =>
        [.. worldList.Where(isShown).OrderByDescending(static world => world.IsNew).ThenByDescending(static world => world.world_id)];

    private void OnDirLoad(int result, string text)
    {
        m_isLoading = false;
        GameEvent.Get<ICommUI>().FinWaitUI(WaitId.ServerDirectory);

        // An empty reply means that the list hasn't changed.
        var isKnown = text.Length == 0 && worldList.Count > 0;
        if (result != 0 || !(isKnown || ParseDirJson(text)))
        {
            AskToRetry();
            return;
        }

        if (m_needRefreshSelect)
            SelectDefaultServer();

        GameEvent.Get<ILoginUI>().OnLoadDirResult(CSMsgResult.NoError);
        GameEvent.Get<ILoginUI>().OnLoadDirSuccess();
        DZorLib.DealMessage(SdkMessage.ServerListLoaded, "");
        DEventLogReport.EndGetServerList();
    }

    private void AskToRetry() => GameEvent.Get<IShopUI>().ShowNotEnoughConfirmUI(new()
    {
        m_titleId = TextDefine.ID_TITLE_DIR_FAILED,
        m_contenId = TextDefine.ID_LABEL_DIR_FAILED,
        BtnText = G.R(TextDefine.ID_BTN_DIR_FAILED),
        m_confirmCallback = StartLoadDir,
    });

    /// <summary>Returns the server that the player of a mini-game chose to switch to, and clears that choice.</summary>
    private WorldInfo? ConsumeSwitchTarget(LoginSaveData save)
    {
        if (!MiniGameLib.IsMiniGame() || save.m_switchLoginSvrId < 1 || GetWorldInfo(save.m_switchLoginSvrId) is not { } world)
            return null;

        save.m_switchLoginSvrId = LoginSaveData.None;
        save.Save();
        return world;
    }

    /// <summary>Selects the server that the player has most likely come for: the one of his last login, or else a new one.</summary>
    private void SelectDefaultServer()
    {
        var save = ClientSaveData.Instance.GetSaveData<LoginSaveData>();
        var visited = LastVisitWorldIdList.Select(GetWorldInfo).FirstOrDefault(static world => world is not null);
        var played = m_dicLoginInfo.Values.Where(static role => role.m_playerLevel >= 1).Select(role => GetWorldInfo(role.m_worldID));
        var chosen = ConsumeSwitchTarget(save)
            ?? GetWorldInfo(save.m_lastLoginSvrId)
            ?? visited
            ?? played.LastOrDefault(static world => world is not null)
            ?? worldList.Find(static world => world.IsNew)
            ?? worldList.LastOrDefault();

        // There is no choice for a new player, nor for one whose only role is on the server that he visited last.
        CanAutoLogin = m_dicLoginInfo.Count switch
        {
            0 => save.m_lastLoginSvrId == LoginSaveData.None,
            1 => save.m_lastLoginSvrId != LoginSaveData.None && save.m_lastLoginSvrId == visited?.world_id,
            _ => false,
        };
        m_needRefreshSelect = false;
        SelectWorldId = chosen?.world_id ?? LoginSaveData.None;
    }
}
