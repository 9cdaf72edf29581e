using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Home screen button that opens the companion app, or its web page. It has a red dot at the first refresh of each day.</summary>
public sealed class MainLvPageBrannBtn() : MainLevelPageBtnBase(FuncType.FUNC_TYPE_BRANN, ActivityType.ACTIVITY_TYPE_BRANN)
{
    private static BrannMgr Brann => BrannMgr.Instance;

    private static BrannSaveData Save => ClientSaveData.Instance.GetSaveData<BrannSaveData>();

    private static bool IsInstalled =>
        BrannHelper.Instance.HasCheckApplicationMethod() && BrannHelper.Instance.CheckApplicationInstanlled(Brann.PackageName);

    protected override string? Icon => Brann.Icon;

    protected override string? Caption => Brann.Name;

    protected override bool IsShown => base.IsShown && Brann.GetBrannCfg() is not null;

    /// <summary>Whether this is the first refresh of the day. Each call counts as one and is saved, so the next returns false.</summary>
    protected override bool IsRed
    {
        get
        {
            var isNew = Save.hasLogined != 1 || TimeUtil.IsNewSvrLocalDay(Save.m_lastClickTime);
            Save.hasLogined = 1;
            Save.m_lastClickTime = TimeUtil.GetSvrLocalSec();
            if (isNew)
                Save.Save();

            return isNew && (!DPlatform.IsAndroidPlatform() || IsInstalled);
        }
    }

    protected override int[] Events => [IWelfareUI_Event.UpdateBrannData];

    protected override void Open()
    {
        if (!DPlatform.IsAndroidPlatform() || !BrannHelper.Instance.HasCheckApplicationMethod())
            App.OpenUrl(Brann.OldSDKBrannLink);
        else if (IsInstalled)
            App.OpenUrl(Brann.BrannLink);
        else
            UISys.Mgr.ShowWindowAsync<BrannAppUI>(static window => window.Init(Brann.Url));
    }
}
