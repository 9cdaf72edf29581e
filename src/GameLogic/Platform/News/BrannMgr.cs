using net;

namespace Q9Game;

/// <summary>Data of the companion app's home screen button, from the server.</summary>
public sealed class BrannMgr : DataCenterModule<BrannMgr>
{
    private CSNotifyBrannCfg? m_config;

    public string Name { get; private set; } = "";

    /// <summary>Sprite of the button.</summary>
    public string Icon { get; private set; } = "";

    /// <summary>Web page that describes the app.</summary>
    public string Url { get; private set; } = "";

    /// <summary>Opened instead when the device can't tell whether the app is installed.</summary>
    public string OldSDKBrannLink { get; private set; } = "";

    /// <summary>Link that starts the app.</summary>
    public string BrannLink { get; private set; } = "";

    public string PackageName { get; private set; } = "";

    public override void Init() => GameClient.Instance.ListenWithCopy<CSNotifyBrannCfg>(NotifyBrannCfgData);

    public override void OnRoleLogout()
    {
        m_config = null;
        SetEntry(new());
    }

    public CSNotifyBrannCfg? GetBrannCfg() => m_config;

    private void NotifyBrannCfgData(CSNotifyBrannCfg cfg)
    {
        m_config = cfg;
        if (cfg.CfgCnt > 0)
            SetEntry(cfg.CfgList[0]);

        GameEvent.Get<IWelfareUI>().UpdateBrannData();
    }

    private void SetEntry(CSBrannCfgEntry entry)
    {
        Name = entry.EntranceName;
        Icon = entry.EntranceIcon;
        Url = entry.BrannUrl;
        OldSDKBrannLink = entry.OldSDKBrannUrl;
        BrannLink = entry.PullBrannUrl;
        PackageName = entry.BrannPkgName;
    }
}
