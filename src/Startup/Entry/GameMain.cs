using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>Entry component of the game scene: sets up the services and starts the game logic.</summary>
public sealed class GameMain : Component
{
    /// <summary>Loads the game logic from downloaded files. Always false: only code that came with the program is run.</summary>
    public bool m_useHotUpdate;

    protected override void Start()
    {
        // Until the first battle. From then on the game's tables set the rate.
        EngineLoop.TargetFrameRate = 45;
        UnsafeBitConvert.BitMode = ProtoUnsafeBitMode.UnSafeModeAlign;
        ZorSdkListener.Init();
        ZorNativeMgr.Init();
        BaseLibMgr.InitLib();
        WebServices.EnableWindowPreload();
        if (!FixedLibTables.Load())
            return;

        Clock.FixedStep = 1 / 60f;
        EngineLodMgr.Instance.m_lodLevel = EngineLodLevel.MediumLevel;
        AssetVersionMgr.Instance.Init();
        DCrashReport.Init(BaseConfigInfo.PlatformName, AssetVersionMgr.Instance.assetVersion);
        LocalizationUtils.Instance.Init();
        if (m_useHotUpdate)
            HotUpdateApp.Instance.InitInGameMode();
        else
            BuiltInLogicApp.Instance.InitInGameMode();

        SceneObject.Add<SaveWatch>();
    }

    protected override void Update()
    {
        if (Input.KeyWentDown(Key.Escape))
            SDKCallback.OnBackBtnClick();
    }
}
