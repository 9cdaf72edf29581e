using Engine;

namespace Q9Game;

/// <summary>Red dots on the tabs of the home screen, and windows that it opens by itself. Each feature's controller registers its own.</summary>
public sealed class HomeNotifications : Singleton<HomeNotifications>
{
    private readonly List<(GameMainButton Tab, Func<bool> IsRed, int[] Events)> m_redDots = [];
    private readonly List<Action> m_prompts = [];

    /// <summary>Adds a condition for the red dot of a tab. The tab has one while any of its conditions is true.</summary>
    /// <param name="isRed">Only called while a role is logged in and the tab is unlocked.</param>
    /// <param name="events">Events that refresh the red dot, in addition to changes of level, gold, equipment and unlocked functions.</param>
    public void AddRedDot(GameMainButton tab, Func<bool> isRed, params int[] events) => m_redDots.Add((tab, isRed, events));

    /// <param name="prompt">Called each time the home screen becomes visible. Opens its window if that is due.</param>
    public void AddPrompt(Action prompt) => m_prompts.Add(prompt);

    public bool IsRed(GameMainButton tab) => DataCenterSys.Instance.m_curPlayerData is not null && m_redDots.Exists(dot => dot.Tab == tab && dot.IsRed());

    public IEnumerable<int> GetEvents(GameMainButton tab) => m_redDots.Where(dot => dot.Tab == tab).SelectMany(static dot => dot.Events).Concat(
    [
        IActorLogicEvent_Event.OnMainPlayerLevelChange, IActorLogicEvent_Event.OnMainPlayerGoldChange, IActorLogicEvent_Event.OnMainPlayerEquipChange,
        IFuncOpenLogic_Event.OnFuncOpenDataChange,
    ]);

    public void RunPrompts()
    {
        if (DataCenterSys.Instance.m_curPlayerData is not null)
            m_prompts.ForEach(static prompt => Guard.Run(prompt, static run => run()));
    }
}
