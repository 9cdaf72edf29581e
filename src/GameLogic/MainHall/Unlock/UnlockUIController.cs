namespace Q9Game;

/// <summary>
/// Opens the windows that are due when the player comes home, one after another: what he has unlocked, what is offered to
/// him. Never in a battle.
/// </summary>
public sealed class UnlockUIController : BaseLogicSys<UnlockUIController>
{
    /// <summary>In their order. A step that isn't written yet is passed over.</summary>
    private const string c_steps = """
        ShowMiniGameUIProgress DyRewardProgress LevelUpProgress UnlockChapterProgress UnlockFuncProgress SkillGroupUnlockProgress
        ShowContinueLastLevelProgress TargetGiftBreakChapterProgress TargetGiftBreakLevelProgress TargetGiftLoseChapterProgress
        TargetGiftNewbieFashionProgress TargetGiftGrowthProgress TargetGiftRankProgress FirstChargeProgress ShowSpecialSaleGiftProgress
        StoreCommentUIProgress TimeLimitBootyProgress ZMLBGiftProgress
        """;

    private readonly List<UnlockProgress> m_unlockProgresses = [];

    /// <summary>The step that runs; below 0 for none.</summary>
    private int m_idx = -1;

    private bool m_bNeedReCheck, m_drity;

    public bool IsInProgress => m_idx >= 0;

    private static bool IsAtHome => UISys.Mgr.GetUIWindowByType("GameMainUI") is { IsCreated: true };

    public override bool OnInit()
    {
        foreach (var name in c_steps.Split([' ', '\r', '\n'], StringSplitOptions.RemoveEmptyEntries))
        {
            if (GetType().Assembly.GetType($"{GetType().Namespace}.{name}") is { } type) m_unlockProgresses.Add((UnlockProgress)Activator.CreateInstance(type)!);
        }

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
