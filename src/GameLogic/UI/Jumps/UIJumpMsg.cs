namespace Q9Game;

/// <summary>
/// Leads the player to what an item, a task or a hint speaks of. A feature that is named in <see cref="UiWindowIdEnum"/> adds
/// its own way there, where it binds its events.
/// </summary>
public sealed class UIJumpMsg : Singleton<UIJumpMsg>
{
    private const string c_equipTips = "EquipPropertyTipsUI", c_fashionTips = "FashionItemTipsUI", c_guideTask = "GuideTaskUI";

    private readonly Dictionary<UiWindowIdEnum, Action<uint, uint>> m_dicUIJumpAction = [];

    /// <param name="jump">Takes the two numbers that go with the jump; what isn't given is 0.</param>
    public void AddJump(UiWindowIdEnum id, Action<uint, uint> jump) => m_dicUIJumpAction[id] = jump;

    /// <summary>From a tip about an item, which closes. An unknown target does nothing.</summary>
    /// <param name="arrJumpParams">The target and its numbers.</param>
    public void JumpUI(params ReadOnlySpan<uint> arrJumpParams)
    {
        if (Find(arrJumpParams) is not { } jump) return;
        UISys.Mgr.CloseWindow(c_equipTips);
        UISys.Mgr.CloseWindow(c_fashionTips);
        Run(jump, arrJumpParams);
    }

    public void JumpUI(UiWindowIdEnum id) => JumpUI((uint)id);

    /// <summary>From the task of a guide, whose window closes once the player is there.</summary>
    public void TaskJumpUI(params ReadOnlySpan<uint> arrJumpParams)
    {
        if (Find(arrJumpParams) is not { } jump) return;
        Run(jump, arrJumpParams);
        UISys.Mgr.CloseWindow(c_guideTask);
    }

    /// <summary>From a task of the JiangHu, whose windows close first.</summary>
    public void JiangHuTaskJumpUI(params ReadOnlySpan<uint> arrJumpParams)
    {
        if (Find(arrJumpParams) is not { } jump) return;
        GameEvent.Get<IJiangHuTaskUI>().CloseTaskUI();
        Run(jump, arrJumpParams);
    }

    private Action<uint, uint>? Find(ReadOnlySpan<uint> arrJumpParams) =>
        arrJumpParams.Length > 0 ? m_dicUIJumpAction.GetValueOrDefault((UiWindowIdEnum)arrJumpParams[0]) : null;

    private static void Run(Action<uint, uint> jump, ReadOnlySpan<uint> arrJumpParams) =>
        jump(arrJumpParams.Length > 1 ? arrJumpParams[1] : 0, arrJumpParams.Length > 2 ? arrJumpParams[2] : 0);
}
