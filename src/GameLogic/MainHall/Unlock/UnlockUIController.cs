namespace Q9Game;

/// <summary>
/// Opens the windows that are due when the player comes home, one after another: what he has unlocked, what is offered to
/// him. Never in a battle.
/// </summary>
public sealed class UnlockUIController : BaseLogicSys<UnlockUIController>
{
    private readonly List<UnlockProgress> m_unlockProgresses =
    [
        new DyRewardProgress(), new LevelUpProgress(), new UnlockChapterProgress(), new UnlockFuncProgress(), new SkillGroupUnlockProgress(),
        new ShowContinueLastLevelProgress(), new TargetGiftBreakChapterProgress(), new TargetGiftBreakLevelProgress(), new TargetGiftLoseChapterProgress(),
        new TargetGiftNewbieFashionProgress(), new TargetGiftGrowthProgress(), new TargetGiftRankProgress(), new FirstChargeProgress(),
        new ShowSpecialSaleGiftProgress(), new StoreCommentUIProgress(), new TimeLimitBootyProgress(), new ZMLBGiftProgress(),
    ];

    /// <summary>The step that runs; below 0 for none.</summary>
    private int m_idx = -1;

    private bool m_bNeedReCheck, m_drity;

    /// <summary>In their order.</summary>
    public IReadOnlyList<UnlockProgress> Steps => m_unlockProgresses;

    public bool IsInProgress => m_idx >= 0;

    private static bool IsAtHome => UISys.Mgr.CheckWindowValid<GameMainUI>();

    public override bool OnInit()
    {
        m_unlockProgresses.ForEach(static step => step.Init());
        GameEvent.AddListener(ICommUI_Event.MainUIShowed, Check);
        return true;
    }

    public override void OnUpdate()
    {
        if (!m_drity) return;
        m_drity = false;
        Check();
    }

    public override void OnRoleLogout()
    {
        (m_idx, m_bNeedReCheck) = (-1, false);
        m_unlockProgresses.ForEach(static step => step.OnRoleLogout());
    }

    /// <summary>Asks every step again in the next frame.</summary>
    public void MakeDrity() => m_drity = true;

    public void Check()
    {
        if (!IsAtHome) return;
        if (IsInProgress) m_bNeedReCheck = true;
        else Start(0);
    }

    public bool IsRunning(UnlockProgress step) => IsInProgress && m_unlockProgresses[m_idx] == step;

    public void OnProgressEnd(UnlockProgress step)
    {
        if (!IsRunning(step)) return;
        if (IsAtHome && !BattleSys.Instance.IsInBattle()) Start(m_idx + 1);
        else (m_idx, m_bNeedReCheck) = (-1, false);
    }

    private void Start(int index)
    {
        m_idx = index < m_unlockProgresses.Count ? index : -1;
        if (IsInProgress) m_unlockProgresses[m_idx].StartProgress();
        else (m_drity, m_bNeedReCheck) = (m_drity || m_bNeedReCheck, false);
    }
}
