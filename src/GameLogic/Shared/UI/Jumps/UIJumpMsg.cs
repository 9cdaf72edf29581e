namespace Q9Game;

/// <summary>
/// Opens the window that an item, a task or a hint refers to. Each feature in <see cref="UiWindowIdEnum"/> registers its jump
/// where it registers its event listeners.
/// </summary>
public sealed class UIJumpMsg : Singleton<UIJumpMsg>
{
    private const string c_equipTips = "EquipPropertyTipsUI", c_fashionTips = "FashionItemTipsUI", c_guideTask = "GuideTaskUI";

    private readonly Dictionary<UiWindowIdEnum, Action<uint, uint>> m_dicUIJumpAction = [];

    /// <param name="jump">Receives the two parameters of the jump; missing ones are 0.</param>
    public void AddJump(UiWindowIdEnum id, Action<uint, uint> jump) => m_dicUIJumpAction[id] = jump;

    /// <summary>Jumps from item tips, which close. An unknown target does nothing.</summary>
    /// <param name="arrJumpParams">The target and its parameters.</param>
    public void JumpUI(params ReadOnlySpan<uint> arrJumpParams)
    {
        if (FindJump(arrJumpParams) is not { } jump)
            return;

        UISys.Mgr.CloseWindow(c_equipTips);
        UISys.Mgr.CloseWindow(c_fashionTips);
        RunJump(jump, arrJumpParams);
    }

    public void JumpUI(UiWindowIdEnum id) => JumpUI((uint)id);

    /// <summary>Jumps from the task of a guide, whose window closes afterwards.</summary>
    public void TaskJumpUI(params ReadOnlySpan<uint> arrJumpParams)
    {
        if (FindJump(arrJumpParams) is not { } jump)
            return;

        RunJump(jump, arrJumpParams);
        UISys.Mgr.CloseWindow(c_guideTask);
    }

    /// <summary>Jumps from a JiangHu task, whose windows close first.</summary>
    public void JiangHuTaskJumpUI(params ReadOnlySpan<uint> arrJumpParams)
    {
        if (FindJump(arrJumpParams) is not { } jump)
            return;

        GameEvent.Get<IJiangHuTaskUI>().CloseTaskUI();
        RunJump(jump, arrJumpParams);
    }

    private Action<uint, uint>? FindJump(ReadOnlySpan<uint> arrJumpParams) =>
        arrJumpParams.Length > 0 ? m_dicUIJumpAction.GetValueOrDefault((UiWindowIdEnum)arrJumpParams[0]) : null;

    private static void RunJump(Action<uint, uint> jump, ReadOnlySpan<uint> arrJumpParams) =>
        jump(arrJumpParams.Length > 1 ? arrJumpParams[1] : 0, arrJumpParams.Length > 2 ? arrJumpParams[2] : 0);
}
