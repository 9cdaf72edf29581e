/*
 * Shows victory or defeat and runs the callbacks that the finished game handed to RefreshUI. The
 * callbacks are kept in fields because the buttons are bound separately and read them only at the
 * tap. OnCreate notes whether a battle is running, which decides if a defeat offers a choice.
 */
using Engine;

namespace Q9Game;

/// <summary>Result window of all mini-games. Each game passes in what the buttons do.</summary>
public sealed class MiniGameResultUI : UIWindow
{
    private SceneObject m_goVictory, m_goDefeat, m_goChoice;
    private Button m_btnClose, m_btnJumpChallenge, m_btnRepeatChallenge;
    private ZorText m_textJumpChallenge;
    private Action? m_close, m_skip, m_retry;
    private bool m_isOverBattle;

    private static bool CanSkip => ChannelMiniGameEntrySys.Instance.IsJumpStage();

    public override ModalType GetModalType() => ModalType.NormalType;

    public override bool IsFixedUI() => true;

    public void RefreshUI(bool isSucc, Action? close, Action? skip, Action? retry)
    {
        m_close = close;
        m_skip = skip;
        m_retry = retry;
        m_goVictory.SetActive(isSucc);
        m_goDefeat.SetActive(!isSucc);
        // A lost battle offers neither to skip the stage nor to try again.
        m_goChoice.SetActive(!isSucc && !m_isOverBattle);
        m_textJumpChallenge.Text = G.R(CanSkip ? TextDefine.ID_LABEL_QDXYX_JUMP_STAGE : TextDefine.ID_LABEL_QDXYX_EXIT_STAGE);
    }

    protected override void BindMemberProperty()
    {
        m_btnClose.Clicked.Add(() => CloseWith(m_close));
        // A game that passes no retry action is closed as with the close button.
        m_btnRepeatChallenge.Clicked.Add(() => CloseWith(m_retry ?? m_close));
        // Skipping leaves the window open, as the skip action may show a new result:
        // MiniGameWindow's raises the result event again, as won. If the stage can't be skipped,
        // the same button exits.
        m_btnJumpChallenge.Clicked.Add(() =>
        {
            if (CanSkip)
                m_skip?.Invoke();
            else
                CloseWith(m_close);
        });
    }

    protected override void OnCreate()
    {
        m_isOverBattle = BattleSys.Instance.IsInBattle();
        if (m_isOverBattle)
            HoldPause();
    }

    private void CloseWith(Action? action)
    {
        Close();
        action?.Invoke();
    }
}
