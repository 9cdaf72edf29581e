/*
 * Ties the parts of the HUD to the window's callbacks and the battle's events. BindMemberProperty
 * sets up the mode's nodes, OnCreate fills in first values, and OnStartLevel takes the level's
 * config and starts controls, music and time. The hero may not exist yet in OnCreate, so OnUpdate
 * asks for him each frame until m_ctrEntity is set, and from then on polls his kills and
 * transformation. Changes of gold, waves and boss HP arrive through the events bound in
 * RegisterEvent. OnDestroy ends the timers and the effect.
 */
using BattleCore;
using Engine;
using net;
using ChapterType = ResDef.ChapterType;
using LevelBaseConfig = ResDef.LevelBaseConfig;

namespace Q9Game;

/// <summary>The HUD of most battles: joystick, time, the hero's level, kills and gold, and the pause button.</summary>
public sealed partial class BattleMainUI : BattleHudUI<BattleMainUI>
{
    [Child("m_goHeroLvNode")] private BattleMainExpDIsplay m_battleMainExpDIsplay;
    [Child("m_tfBossHp")] private BossHpBarWidget m_bossHpBar;
    private ZorText m_textGold, m_textKillNum;
    private SceneObject m_rectGold, m_rectKillNum, m_goBanners;
    private Button m_btnTwice;
    private Image m_imgTwiceState, m_imgMonsterIcon;

    /// <summary>The hero; null until the simulation has created him.</summary>
    private PlayerEntity? m_ctrEntity;

    /// <summary>
    /// The kill count last shown, which OnUpdate compares with the hero's to rewrite the label only
    /// on a change.
    /// </summary>
    private ulong m_curPlayerKillMonster;
    private LevelBaseConfig? m_baseConfig;
    /// <summary>
    /// Handle of the effect that ShowModelTranslataEffect replaces; OnDestroy needs it to remove
    /// the last one.
    /// </summary>
    private ulong m_effBossGoID;

    /// <summary>Whether the hero levels up in this kind of battle.</summary>
    private static bool HasHeroLv => Battle.IsPvp() || Battle.IsEndless() || (ChapterType)(Battle.m_curChapterCfg?.ChapterType ?? 0) switch
    {
        ChapterType.CHAPTER_TYPE_NORMAL or ChapterType.CHAPTER_TYPE_TEAM_BOSS => !Battle.IsHellLevel(),
        _ => false,
    };

    public override ModalType GetModalType() => ModalType.NoneType;

    /// <param name="progress">Not used.</param>
    public void OnStartLevel(int progress)
    {
        m_baseConfig = Battle.m_curLevelCfg;
        // Without run data, level, experience and gold keep what they show.
        if (Battle.GetRunData(0) is { } own)
        {
            m_battleMainExpDIsplay.InitExp(own.m_heroLv, own.m_exp);
            RefreshGold(own.Gold);
        }

        ShowBossOrHeroLvNode(isShowBossHpBar: false, isNeedShowBossAnim: false);
        CreateControls();
        if (Battle.IsXianDaoXunDan())
            StartXianDao();

        // The window restores lost sound when it gets the focus, which a player in full screen may never take from it.
        App.RestoreSound(false);
        PlayBgm();
        StartTime();
    }

    /// <summary>Hides the hero's level while a boss's HP bar is shown.</summary>
    /// <param name="isNeedShowBossAnim">Has no effect.</param>
    public void ShowBossOrHeroLvNode(bool isShowBossHpBar, bool isNeedShowBossAnim) => m_battleMainExpDIsplay.Show(!isShowBossHpBar && HasHeroLv);

    /// <summary>
    /// OnUpdate repeats this until a hero exists. Later calls are harmless to the buttons, which
    /// are created only once and then refreshed.
    /// </summary>
    public void SetCurCtrPlayer()
    {
        // If the controlled entity isn't a player, the previous hero stays in m_ctrEntity.
        if (BattleCoreSys.Instance.GetCurrCtrlEntity() is not PlayerEntity player)
            return;

        m_ctrEntity = player;
        CreateHeroButtons();
        RefreshKillNum(player.killMonsterNumber);
    }

    /// <summary>
    /// OnCreate calls this for the first state, then the event does. It covers pausing as well as
    /// double speed, since the banners are hidden while the battle is paused.
    /// </summary>
    public void OnBattleTimeScaleChg()
    {
        UICommonCfg.SetSprite(m_btnTwice.SceneObject.Get<Image>(), Battle.TwiceSpeed ? "zd_btn_x2_02" : "zd_btn_x2_01");
        m_imgTwiceState.SceneObject.SetActive(Battle.TwiceSpeed);
        m_goBanners.SetActive(!Battle.IsPause);
    }

    protected override void BindMemberProperty()
    {
        base.BindMemberProperty();
        m_btnTwice.Clicked.Add(OnClickTwiceBtn);
        InitUI();
    }

    protected override void RegisterEvent()
    {
        AddUIEvent<bool, bool>(IBattleLogic_Event.ShowBossHpBar, ShowBossOrHeroLvNode);
        // A kill brings the hero's level back in modes that have one, as if no boss bar were
        // shown.
        AddUIEvent(IBattleLogic_Event.OnKillAny, () => ShowBossOrHeroLvNode(isShowBossHpBar: false, isNeedShowBossAnim: false));
        AddUIEvent<LevelMonsterWaveParam>(IBattleLogic_Event.ShowMonsterWaveInfo, ShowMonsterWaveInfo);
        AddUIEvent<GameActor, DamageInfo>(IActorLogicEvent_Event.OnActorDamage, ShowBossHpBar);
        AddUIEvent<GameActor>(IBattleLogic_Event.BossHpChange, BossHpChange);
        AddUIEvent<AddExpParam>(IBattleUI_Event.OnInsideExpChange, OnInsideExpChange);
        AddUIEvent(IBattleUI_Event.RefreshBattleUIGold, () => RefreshGold(Battle.GetRunData(0)?.Gold ?? 0));
        AddUIEvent<ulong>(IBattleUI_Event.RefreshCollectGoldNum, RefreshGold);
        // Ore uses the gold label, so a mode can show only one of the two.
        AddUIEvent<long>(IBattleUI_Event.RefreshCollectKuangShiNum, ore => m_textGold.Text = $"{ore}");
        AddUIEvent<ulong, bool>(IBattleUI_Event.OnActorTeamGainStateChg, OnActorTeamGainStateChg);
        AddUIEvent<int>(IBattleUI_Event.RefreshWaveCount, RefreshWaveCount);
        // Replaces the boss music set by ShowBossComingAnim.
        AddUIEvent(IBattleUI_Event.OnBossActorDie, PlayBgm);

        // The HUD would show between the words of the result.
        AddUIEvent<CSFinLevelRes>(IBattleUI_Event.ShowBattleResultUI, _ => m_animatorComing.SceneObject.SetActive(false));
        AddUIEvent(IBattleLogic_Event.OnBattleTimeScaleChg, OnBattleTimeScaleChg);
        AddUIEvent<uint, System.Numerics.Vector3>(IBattleUI_Event.ShowModelTranslataEffect, ShowModelTranslataEffect);
        AddUIEvent<bool>(IGodTreeUI_Event.HandelGodTreeBuildState, isBuilding => SetSteering(!isBuilding));
        AddUIEvent<bool>(IBattleUI_Event.HideBattleMainUI, gameObject.SetActive);
    }

    protected override void OnCreate()
    {
        ShowBossOrHeroLvNode(isShowBossHpBar: false, isNeedShowBossAnim: false);
        // The button needs both a level that supports the speed and an open month card entrance.
        // Whether the player may use it is decided on the click.
        m_btnTwice.SceneObject.SetActive(Battle.CurLevelIsSupportMuliltSpeed() && SuperMonthCardDataMgr.Instance.CheckEntranceOpen());
        OnBattleTimeScaleChg();
        CreateLineupPage();
        // Comes after CreateLineupPage, so that a lineup page gets the zero too, and before
        // SetCurCtrPlayer, which replaces it with the hero's real count if he exists.
        RefreshKillNum(0);
        SetCurCtrPlayer();
        StartMonsterCounter();
    }

    protected override void OnVisible() => PlayBgm();

    protected override void OnUpdate()
    {
        RefreshPing();
        AdvanceBanner();
        // The simulation may create the hero some frames after the window.
        if (m_ctrEntity is null)
            SetCurCtrPlayer();

        // Stands before the return below, so monsters are counted even without a hero.
        RefreshMonsterCounter();
        if (m_ctrEntity is not { } player)
            return;

        if (player.killMonsterNumber != m_curPlayerKillMonster)
            RefreshKillNum(player.killMonsterNumber);

        // Events about transformations concern every player, so the hero's own state is checked.
        m_moves?.SetMpState(!player.IsBianShenState());
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        XDXDDataMgr.Instance.ResetCfg();
        // A timer left running would still call into the destroyed HUD, every second in the case
        // of the clock.
        GameTimerMgr.Instance.DestroyTimer(ref m_leftTimeTimer);
        GameTimerMgr.Instance.DestroyTimer(ref m_waveRefreshTimer);
        EffectSys.Instance.DestroyEffect(m_effBossGoID);
    }

    /// <summary>
    /// Called at the start of the level, when the HUD becomes visible and after a boss dies, so the
    /// choice depends only on the mode. The first match wins, and other modes get c_battleBgm.
    /// </summary>
    private static void PlayBgm()
    {
        AudioSys.GameMgr.PlayBgmAsSet(GetMusic());

        static int GetMusic()
        {
            if (Battle.IsMiJing())
                return c_bossBgm;

            if (Battle.IsGodTree())
                return c_godTreeBgm;

            if (Battle.IsRoyalBattle())
                return c_royalBgm;

            return Battle.IsXianDaoXunDan() ? c_xianDaoBgm : c_battleBgm;
        }
    }

    private static void OnClickTwiceBtn()
    {
        // Only isEntitled matters here; the returned discount is ignored. Without the privilege
        // the speed stays as it is and a tip appears.
        PrivilegeDataMgr.Instance.GetPrivilegeDiscount(PrivilegeType.PRIVILEGE_NORMAL_LEVEL_ACCELERATE, out var isEntitled);
        if (isEntitled)
            Battle.TwiceSpeed = !Battle.TwiceSpeed;
        else
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_BATTLE_FASTER_WITH_CARD);
    }

    /// <summary>
    /// XianDao ignores the argument and reads the ore count, so a gold event, even with the
    /// fallback of 0, can't overwrite the ore.
    /// </summary>
    private void RefreshGold(ulong gold) => m_textGold.Text = Battle.IsXianDaoXunDan() ? $"{XDXDDataMgr.Instance.MineKuangShiNum}" : $"{gold}";

    /// <summary>
    /// Stores the count along with showing it, or OnUpdate would see a difference and refresh every
    /// frame. Modes without a lineup have no page, and only the label changes.
    /// </summary>
    private void RefreshKillNum(ulong count)
    {
        m_curPlayerKillMonster = count;
        m_textKillNum.Text = $"{count}";
        m_lineupPage?.RefreshKillMonsterNum(count);
    }
}
