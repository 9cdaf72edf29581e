using Engine;

namespace Q9Game;

/// <summary>Pause window of the immortal path: the skills that the hero has bought in this run, and his attribute bonuses.</summary>
public sealed class XianDaoSkillDetailUI : UIWindow
{
    [Child] private XDXDHeldSkills m_held;
    [Child] private AttrChangeList m_attrs;
    private SceneObject m_goButtons;
    private Button m_btnClose, m_btnQuit, m_btnContinue, m_btnInjuryStatistics;

    public override bool IsSpecialAlphaUI() => true;

    /// <param name="needCloseBtn">Shows the buttons that continue or quit the battle. Without them a tap beside the window closes it.</param>
    public void Init(bool needCloseBtn)
    {
        m_goButtons.SetActive(needCloseBtn);
        m_btnClose.SceneObject.SetActive(needCloseBtn);
    }

    protected override void BindMemberProperty()
    {
        m_btnContinue.Clicked.Add(Close);
        m_btnQuit.Clicked.Add(static () => GameEvent.Get<IBattleUI>().ShowQuitBattleMakeSureUI(G.R(TextDefine.ID_LABEL_BATTLE_LEAVE_AND_LOSE)));
        m_btnInjuryStatistics.Clicked.Add(static () =>
        {
            if (BattleSys.Instance.GetMainPlayerEntity() is not { IsDied: true })
                GameEvent.Get<IBattleUI>().ShowInjuryStatisticsUI();
        });
    }

    protected override void OnCreate()
    {
        HoldPause();
        AudioSys.GameMgr.SetAllEffectPause(true);
        m_held.FramesAttacks = true;
        m_held.Refresh();
        m_attrs.ShowAll(XianDaoPropertyDetailUI.GetBonuses(byLevel: true), AttrDataConfigMgr.Instance.GetBattleShowAttrCfg());
    }

    protected override void OnUpdate() => DEngineUtil.UnscaleUpdate(gameObject, Clock.UnscaledDeltaTime);

    protected override void OnDestroy() => AudioSys.GameMgr.SetAllEffectPause(false);
}
