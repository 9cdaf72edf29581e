using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>The developers' function keys. F2, F3, F6 and F8 play or open samples, to test them.</summary>
internal static class DeveloperKeys
{
    private static bool s_isHidden;

    public static void Update()
    {
        if (!GameCoreConfig.DeveloperTools || !ZorPlatform.m_isPcOrEditor)
            return;

        if (Input.KeyWentDown(Key.F1))
            GameEvent.Get<ICommUI>().ShowGmPannel();

        if (Input.KeyWentDown(Key.F2))
            LowEffectUIMgr.PlayUIEffect(102, null);

        if (Input.KeyWentDown(Key.F3))
            AudioSys.GameMgr.PlayUiBgm(3);

        if (Input.KeyWentDown(Key.F5))
            DebugSys.Instance.ToggleInspector();

        if (Input.KeyWentDown(Key.F6))
            GameEvent.Get<IBattleUI>().ShowMysteriousLadyBossUI(1, 1, [32]);

        if (Input.KeyWentDown(Key.F8))
            GameEvent.Get<ICrossServerPlayerRankUI>().ShowPlayerRankUI(1001, canChangeType: true);

        if (Input.KeyWentDown(Key.F4))
            ToggleBattleUI();
    }

    /// <summary>Hides the battle's windows and the debug overlays for screenshots, or shows them again.</summary>
    private static void ToggleBattleUI()
    {
        DebugSys.Instance.SetDebugGoActive(s_isHidden);

        // True shows the HUD.
        GameEvent.Get<IBattleUI>().HideBattleMainUI(s_isHidden);
        s_isHidden = !s_isHidden;
    }
}
