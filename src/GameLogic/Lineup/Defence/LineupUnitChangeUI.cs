/*
 * Stands between the defence editor and the roster's Save. Init receives the edited slots and what
 * to do if the player declines. Confirming saves them and closes this dialog and the editor, while
 * cancelling or closing runs the caller's action.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Asks before the defence is saved, which uses one of the day's changes.</summary>
public abstract class LineupUnitChangeUI(LineupMode mode) : UIWindow
{
    private ZorText m_textTitle, m_textLeft;
    private Button m_btnUse, m_btnCancel, m_btnClose;
    private List<LineupSlot> m_slots = [];
    private Action? m_onDeclined;

    public override ModalType GetModalType() => ModalType.NormalType;

    /// <summary>
    /// Keeps the caller's list itself, not a copy, so it mustn't be altered while the dialog is
    /// open.
    /// </summary>
    public void Init(List<LineupSlot> slots, Action? onDeclined)
    {
        m_slots = slots;
        m_onDeclined = onDeclined;
    }

    protected override void BindMemberProperty()
    {
        m_textTitle.Text = G.R(TextDefine.ID_LINEUP_ARRANGE);
        m_btnCancel.Clicked.Add(DeclineSaving);
        m_btnClose.Clicked.Add(DeclineSaving);
        // The windows close in the callback given to Save, not on the tap itself.
        m_btnUse.Clicked.Add(() => mode.Roster.Save(m_slots, () =>
        {
            mode.Windows.Close<LineupUnitChangeUI>();
            mode.Windows.Close<LineupUnitUI>();
        }));
    }

    protected override void RegisterEvent() => AddUIEvent(ILineupLogic_Event.OnLineupDataChange, ShowChangesLeft);

    protected override void OnCreate() => ShowChangesLeft();

    private void ShowChangesLeft() =>
        m_textLeft.Text = G.R(TextDefine.ID_LABEL_LINEUP_CHANGES_LEFT, mode.Standing.ChangesLeft, mode.Tables[WuGuanFuncID.TodayModifyBattleListCnt]);

    /// <summary>
    /// The action is the editor's own Close if the player was leaving it, or null if he only tapped
    /// save, which leaves the editor open with its edits.
    /// </summary>
    private void DeclineSaving()
    {
        Close();
        m_onDeclined?.Invoke();
    }
}
