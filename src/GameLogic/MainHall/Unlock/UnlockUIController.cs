namespace Q9Game;

/// <summary>
/// Opens the windows that are due on the home screen, one after another, such as unlocked functions and offers. Never during a battle.
/// </summary>
public sealed partial class UnlockUIController : BaseLogicSys<UnlockUIController>
{
    /// <summary>Index of the running step; -1 if there is none.</summary>
    private int m_idx = -1;

    /// <summary>Number of started steps, so that a window that closes late can't end a later step.</summary>
    private int m_turn;

    private bool m_bNeedReCheck, m_drity;

    public bool IsInProgress => m_idx >= 0;

    private static bool IsAtHome => UISys.Mgr.CheckWindowValid<GameMainUI>() && !UISys.Mgr.IsClosingAll && !BattleSys.Instance.IsInBattle();

    public override bool OnInit()
    {
        Steps.ForEach(static step => step.Init());

        // Runs in the next frame, because a player who left a mode is first returned to it, and the windows must open above that.
        GameEvent.AddListener(ICommUI_Event.MainUIShowed, MakeDrity);
        return true;
    }

    public override void OnUpdate()
    {
        if (!m_drity)
            return;

        m_drity = false;
        Check();
    }

    public override void OnRoleLogout()
    {
        m_idx = -1;
        m_bNeedReCheck = false;
        Steps.ForEach(static step => step.OnRoleLogout());
    }

    /// <summary>Runs all steps again in the next frame.</summary>
    public void MakeDrity() => m_drity = true;

    /// <summary>Starts the first step, or remembers to do so when the running steps are done.</summary>
    public void Check()
    {
        if (!IsAtHome)
            return;

        if (IsInProgress)
            m_bNeedReCheck = true;
        else
            StartStep(0);
    }

    public bool IsRunning(UnlockProgress step) => IsInProgress && Steps[m_idx] == step;

    public void OnProgressEnd(UnlockProgress step) => ContinueAt(step, m_idx + 1);

    public void RepeatStep(UnlockProgress step) => ContinueAt(step, m_idx);

    private void ContinueAt(UnlockProgress step, int index)
    {
        if (!IsRunning(step))
            return;

        if (IsAtHome)
        {
            StartStep(index);
        }
        else
        {
            m_idx = -1;
            m_bNeedReCheck = false;
        }
    }

    private void StartStep(int index)
    {
        // The first step opens the channel's mini-game. The others wait until the player has passed that.
        var isHeldBack = index > 0 && ChannelMiniGameEntrySys.Instance.IsMiniGameStatus() != MiniGameStatus.end;
        m_idx = index < Steps.Count && !isHeldBack ? index : -1;
        if (IsInProgress)
        {
            RunStep(Steps[m_idx]);
        }
        else
        {
            // All steps are done. If one has become due meanwhile, they run again in the next frame.
            m_drity |= m_bNeedReCheck;
            m_bNeedReCheck = false;
        }
    }

    /// <summary>Runs a step until the window that it opens is closed.</summary>
    private void RunStep(UnlockProgress step)
    {
        var turn = ++m_turn;
        var window = UISys.Mgr.GetWindowOpenedBy(step.StartProgress);
        if (window is null || turn != m_turn)
        {
            End();
            return;
        }

        window.RunOnClose(End);

        void End()
        {
            if (turn == m_turn)
                OnProgressEnd(step);
        }
    }
}
