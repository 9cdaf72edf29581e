/*
 * RefreshUI draws one unit from its table row and asks the roster for the unlock text and state.
 * The row is kept, so that a change of the lineup data can redraw the same unit and the unlock
 * button knows what to request.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Describes a unit and how it is unlocked.</summary>
public abstract class LineupUnitInfoUI(LineupMode mode) : UIWindow
{
    private const int c_maxStarNum = 10;

    [Child] private FashionStarNode m_attack, m_health;
    private Image m_imgFrame, m_imgIcon;
    private ZorText m_textTitle, m_textDesc, m_textUnLockDesc;
    private Button m_btnUnLock;
    private SceneObject m_goUnLock;
    /// <summary>
    /// Null until the first RefreshUI. The event handler and the button both check it, as either
    /// may run earlier.
    /// </summary>
    private WuGuanUnitConfig? m_cfg;

    public override ModalType GetModalType() => ModalType.NormalType;

    /// <param name="isForceHide">Hides the unlock button until the server sends new data, as in the view of a player's defence.</param>
    public void RefreshUI(WuGuanUnitConfig unit, bool isForceHide)
    {
        m_cfg = unit;
        m_textTitle.Text = unit.Name;
        m_textDesc.Text = unit.UnitDesc;
        m_textUnLockDesc.Text = mode.Roster.GetUnLockDesc(unit);
        UICommonCfg.SetSprite(m_imgFrame, LineupWave.FrameOf(unit.UnitType));
        UICommonCfg.SetSprite(m_imgIcon, unit.Icon);
        // Levels outside the range are cut to it: 12 shows ten stars, -1 shows none.
        m_attack.SetStar(Math.Clamp(unit.AtkLevel, 0, c_maxStarNum), c_maxStarNum);
        m_health.SetStar(Math.Clamp(unit.HpLevel, 0, c_maxStarNum), c_maxStarNum);
        m_goUnLock.SetActive(!isForceHide && !mode.Roster.IsUnLock(unit));
    }

    protected override void BindMemberProperty() => m_btnUnLock.Clicked.Add(OnClickUnLockBtn);

    protected override void RegisterEvent() => AddUIEvent(ILineupLogic_Event.OnLineupDataChange, () =>
    {
        if (m_cfg is not null)
            RefreshUI(m_cfg, isForceHide: false);
    });

    private void OnClickUnLockBtn()
    {
        if (m_cfg is null)
            return;

        // A unit earned through royal battles can't be requested from another mode, where a tip
        // with the needed Param1 appears instead. In the other cases the request goes out and
        // takes the closing of this window as its callback.
        var needsRoyalBattles = m_cfg.UnlockType == (int)WuGuanUnlockType.WUGUAN_UNLOCK_ROYAL_BATTLE;
        if (needsRoyalBattles && !mode.IsRoyal)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_UNLOCK_TIPS_ROYAL, m_cfg.Param1);
        else
            mode.Net.UnlockUnitReq(m_cfg.UnitID, mode.Windows.Close<LineupUnitInfoUI>);
    }
}
