using System.Collections;
using BattleCore;
using Engine;
using FuncIdDef = ResDef.FuncIdDef;

namespace Q9Game;

/// <summary>Loads a level, from the loading screen to the first frame of the battle.</summary>
public sealed partial class BattleSys
{
    private GameCoroutine? m_loadCorout;

    /// <summary>Shows the loading screen and builds the level behind it.</summary>
    /// <param name="relayParam">Connection to the teammates; null for a battle that the player fights alone.</param>
    /// <param name="visitParam">The record of a battle that is replayed; null for a new one.</param>
    public void EnterLevel(StartLevelParam startParam, BattleParam battleParam, RelayBattleStartParam? relayParam = null, VisitStartParam? visitParam = null)
    {
        DEngineUtil.SetFrameRate(GetFrameRate(relayParam is not null, visitParam is not null));
        GameEvent.Get<IBattleUI>().CloseAllBattleUI(leaveBattle: false);
        GameEvent.Get<ICommUI>().ShowLoadingUI(() =>
        {
            // The player may have left meanwhile.
            if (!IsInBattle())
                return;

            GameEvent.Get<ICommUI>().UpdateLoadingUIProgress(10, 100);
            m_levelMgr.LeaveLevel();
            StopLoading();
            m_loadCorout = CoroutineMgr.Instance.StartGlobalCoroutine(nameof(CortStartLevel), CortStartLevel(startParam, battleParam, relayParam, visitParam));
        });
    }

    /// <summary>The level's own frame rate, or the default one.</summary>
    public int GetBattleFrameRate() =>
        m_curLevelCfg is { FrameRate: > 0 } level ? level.FrameRate : ParamConfigMgr.Instance.GetIntParam(FuncIdDef.BattleFrameRate);

    private static void ShowProgress(uint percent, TextDefine tip)
    {
        GameEvent.Get<ICommUI>().UpdateLoadingUIProgress(percent, 100);
        GameEvent.Get<ICommUI>().UpdateLoadingUITips(G.R(tip));
    }

    private IEnumerator CortStartLevel(StartLevelParam startParam, BattleParam battleParam, RelayBattleStartParam? relayParam, VisitStartParam? visitParam)
    {
        m_levelMgr.Status = LevelStatus.StatusLoading;

        // The loading screen is drawn before the long frame of the next step.
        yield return null;
        yield return null;
        var isReady = m_levelMgr.PrepareStartLevel(startParam);
        if (isReady)
        {
            ShowProgress(25, TextDefine.ID_TIPS_LOADING_LEVEL_DATA);
            if (DPlatform.IsWebGLMode())
                yield return LevelMgr.PreloadLevelDataWebGL(startParam.m_levelID);

            yield return null;
            ShowProgress(40, TextDefine.ID_TIPS_LOADING_MONSTER_DATE);
            var cache = new BattleCorePreCache(startParam);
            if (DPlatform.IsWebGLMode())
                yield return cache.PreloadWebGLAssetBundle();

            yield return null;
            cache.SyncPreloadAsset();
            ShowProgress(80, TextDefine.ID_TIPS_LOADING_BATTLE_UI);
            UISys.Mgr.CloseAllWindow(isLogout: false);
            if (visitParam is null)
                ShowBattleWindow(battleParam.levelType);

            ShowProgress(90, TextDefine.ID_TIPS_LOADING_PLAY_LOGIC);
            BattleCoreMgr.ClearLevelCache();
            // Only browsers need time here, not a developer's simulation of their preloading.
            if (DPlatform.IsWebGLPlatform())
                yield return Wait.Seconds(ParamConfigMgr.Instance.GetFloatParam(FuncIdDef.LevelLoadDelayTime));

            isReady = m_levelMgr.StartLevel(startParam, battleParam, relayParam, visitParam);
            ZorUtil.CollectGC();
            DResources.UnloadUnusedAssets();

            // The loading screen closes after a short time, which this long frame must not use up: the hero comes with the battle's first frame.
            yield return null;
        }

        m_loadCorout = null;
        if (isReady)
            FinishLoading();
        else
            OnStartFailed();
    }

    private static void ShowBattleWindow(LevelLogicType levelType)
    {
        if (levelType == LevelLogicType.WorldBossLevelType)
            GameEvent.Get<IBattleUI>().ShowWorldBossBattleMainUI();
        else
            GameEvent.Get<IBattleUI>().ShowBattleMainUI();
    }

    private static void FinishLoading()
    {
        if (MiniGameLib.IsMiniGame() && MiniGameNested.Instance.IsDyGame())
            MiniGameNested.Instance.DYStartRecord(static (_, _, _) => { });

        GameEvent.Get<ICommUI>().UpdateLoadingUIProgress(100, 100);
        GameEvent.Get<ICommUI>().OnLoadFinish();
    }

    /// <summary>The level couldn't be started: cancels it at the server and returns to the home screen with a tip.</summary>
    private void OnStartFailed()
    {
        if (!IsWithoutServer)
            LevelNetMsgMgr.Instance.GiveUpContinueLevel((int)m_currLevelID);

        LeaveBattle(jumpMain: true);
        UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_LEVEL_CANT_START);
    }

    private void StopLoading()
    {
        if (m_loadCorout is not null)
            CoroutineMgr.Instance.StopCoroutine(m_loadCorout);

        m_loadCorout = null;
    }

    /// <summary>The frame rate to draw with. It is lower in browsers that may be too slow for the battle's own.</summary>
    private int GetFrameRate(bool hasRelay, bool isVisit)
    {
        if (isVisit || !DPlatform.IsWebGLPlatform())
            return GetBattleFrameRate();

        // Two bits for iOS, then two for other systems: a battle without and with a relay. Duels and battles without server have no bits.
        var slowCases = ParamConfigMgr.Instance.GetIntParam(FuncIdDef.H5BattleLowFrameRuleType);
        var currentCase = (DPlatform.IsIosPlatform() ? 0 : 2) + (hasRelay ? 1 : 0);
        var isSlow = IsClientOnly || IsPvp() ? DPlatform.IsIosPlatform() : (slowCases & (1 << currentCase)) != 0;
        return isSlow ? ParamConfigMgr.Instance.GetIntParam(FuncIdDef.H5OrMiniFrameRate) : GetBattleFrameRate();
    }
}
