using net;

namespace Q9Game;

/// <summary>The entry to the companion app, as the server describes it.</summary>
public sealed class BrannMgr : DataCenterModule<BrannMgr>
{
    private CSNotifyBrannCfg? m_config;

    public string Name { get; private set; } = "";

    /// <summary>The entry's sprite.</summary>
    public string Icon { get; private set; } = "";

    /// <summary>A page about the app.</summary>
    public string Url { get; private set; } = "";

    /// <summary>Opened where nobody can tell whether the app is installed.</summary>
    public string OldSDKBrannLink { get; private set; } = "";

    /// <summary>Opens the app.</summary>
    public string BrannLink { get; private set; } = "";

    public string PackageName { get; private set; } = "";

    public override void Init() => GameClient.Instance.ListenWithCopy<CSNotifyBrannCfg>(NotifyBrannCfgData);

    public override void OnRoleLogout()
    {
        m_config = null;
        Take(new());
    }

    public CSNotifyBrannCfg? GetBrannCfg() => m_config;

    private void NotifyBrannCfgData(CSNotifyBrannCfg cfg)
    {
        m_config = cfg;
        if (cfg.CfgCnt > 0) Take(cfg.CfgList[0]);
        GameEvent.Get<IWelfareUI>().UpdateBrannData();
    }

    private void Take(CSBrannCfgEntry entry)
    {
        Name = entry.EntranceName;
        Icon = entry.EntranceIcon;
        Url = entry.BrannUrl;
        OldSDKBrannLink = entry.OldSDKBrannUrl;
        BrannLink = entry.PullBrannUrl;
        PackageName = entry.BrannPkgName;
    }
}
