/*
 * Supplies what the battle HUDs share. BindMemberProperty first fits the layout to the screen's
 * notch and then connects the buttons; pausing and quitting both go through IsMainPlayerDead, so
 * neither works for a dead hero. Derived HUDs call PlayLevelUp, whose effect id is kept here so
 * that the next level-up or the window's end can destroy it.
 */
using System.Numerics;
using BattleCore;
using Engine;

namespace Q9Game;

/// <summary>Base of the battle HUDs: joystick, pause and quit buttons, level-up effect.</summary>
public abstract class BattleHudUI<T> : UIWindowTpl<T> where T : UIWindow
{
    /// <summary>Id of the music in the sound table.</summary>
    protected const int c_battleBgm = 3;

    /// <summary>Id of the common effect for a level-up.</summary>
    private const uint c_levelUpEffect = 3;

    [Child("m_itemtTouch")] protected TouchMove m_touchView;
    protected Button m_btnPause, m_btnBack;
    private RectTransform m_rectContainer, m_goNotchTop;
    private Button m_btnGm;
    private ulong m_lvUpEffectGoId;

    protected static BattleSys Battle => BattleSys.Instance;

    /// <summary>
    /// False also when there is no hero entity, so the buttons work then.
    /// </summary>
    private static bool IsMainPlayerDead => Battle.GetMainPlayerEntity() is { IsDied: true };

    public override bool IsFixedUI() => true;

    /// <summary>Escape opens the pause window on a desktop; elsewhere the back key asks whether to leave.</summary>
    public override void Dismiss()
    {
        if (ZorPlatform.m_isPcOrEditor)
            OnClickPauseBtn();
        else
            LoginSys.Instance.AskToLeave();
    }

    protected override void BindMemberProperty()
    {
        MakeRoomForNotch();
        m_btnPause.Clicked.Add(OnClickPauseBtn);
        GmLine.BindPanelButton(m_btnGm);
        m_btnBack.Clicked.Add(OnClickBackBtn);
    }

    protected override void OnDestroy() => EffectSys.Instance.DestroyEffect(m_lvUpEffectGoId);

    /// <summary>
    /// The next effect already exists when this is called; the old one is destroyed before its id
    /// is overwritten, since it couldn't be reached afterwards.
    /// </summary>
    protected static void ReplaceEffect(ref ulong effectId, ulong next)
    {
        EffectSys.Instance.DestroyEffect(effectId);
        effectId = next;
    }

    protected void PlayLevelUp()
    {
        Battle.CameraMgr.Shake(CameraShakeType.eUnderAtk);
        AudioSys.GameMgr.PlayUISoundEffect(SysEffectSoundID.SysSoundInsideLvUp);
        // Shake and sound come in any case; only the visual effect needs a hero to follow and a
        // config entry.
        if (ActorManager.Instance.CtrlActor is not { } hero || CommonEffectConfigMgr.Instance.GetCommonEffectConfig(c_levelUpEffect) is not { } config)
            return;

        var place = new EffectPos();
        place.Init(hero, new(DummyPoint.DM_ACTOR_S_ROOT, Vector3.Zero));
        const SkillEffectSortlayer layer = SkillEffectSortlayer.SORTLAYER_ACTOR_TOP;
        ReplaceEffect(ref m_lvUpEffectGoId, EffectSys.Instance.CreateFollowingEffect(
            config.EffectPath, place, hero.Forward, config.Scale, config.DurTime, config.DelayDestroyTime, syncRot: false, layer, default));
    }

    private static void OnClickPauseBtn()
    {
        if (!IsMainPlayerDead)
            GameEvent.Get<IBattleUI>().ShowPauseUI();
    }

    private static void OnClickBackBtn()
    {
        if (IsMainPlayerDead)
            return;

        var param = new ButtonTipTitleConfirmUIParam
        {
            m_title = G.R(TextDefine.ID_LABEL_COMM_TIP),
            m_content = G.R(TextDefine.ID_LABEL_WORLD_BOSS_LEAVE_BATTLE),
        };
        // The battle is stopped only from this click action; opening the window changes nothing.
        param.SetClickAction(1, static () => Battle.StopBattle(BattleEndReason.Reason_Player_Quit));
        GameEvent.Get<IConfirmUI>().ShowTipTitleConfirmUI(param);
    }

    private void MakeRoomForNotch()
    {
        var offset = UISys.TopOffset;
        // With an offset of 60 the strip is 60 high and the container's top edge moves down by 60.
        // On mini-game screens the strip is hidden, but the container still moves.
        m_goNotchTop.SceneObject.SetActive(offset > 0 && !ZorPlatform.IsMiniGameScreen());
        m_goNotchTop.SizeDelta = m_goNotchTop.SizeDelta with { Y = offset };
        m_rectContainer.OffsetMax = new(0, -offset);
    }
}
