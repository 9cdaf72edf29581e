using Engine;

namespace Q9Game;

/// <summary>How features call for the player on the home screen. Their controllers add it here, once.</summary>
public sealed class HomeHints : Singleton<HomeHints>
{
    private readonly List<(GameMainButton Tab, Func<bool> IsRed, int[] Events)> m_redDots = [];
    private readonly List<Action> m_prompts = [];

    /// <summary>A tab has a dot while any of its rules holds.</summary>
    /// <param name="isRed">Is asked while a player is logged in and the tab is open.</param>
    /// <param name="events">After which it may answer otherwise, besides changes of level, gold, bag and open functions.</param>
    public void AddRedDot(GameMainButton tab, Func<bool> isRed, params int[] events) => m_redDots.Add((tab, isRed, events));

    /// <param name="prompt">Runs whenever the home screen comes into view, and opens its window if that is due.</param>
    public void AddPrompt(Action prompt) => m_prompts.Add(prompt);

    public bool IsRed(GameMainButton tab) => DataCenterSys.Instance.m_curPlayerData is not null && m_redDots.Exists(dot => dot.Tab == tab && dot.IsRed());

    public IEnumerable<int> EventsOf(GameMainButton tab) => m_redDots.Where(dot => dot.Tab == tab).SelectMany(static dot => dot.Events).Concat(
    [
        IActorLogicEvent_Event.OnMainPlayerLevelChange, IActorLogicEvent_Event.OnMainPlayerGoldChange, IActorLogicEvent_Event.OnMainPlayerEquipChange,
        IFuncOpenLogic_Event.OnFuncOpenDataChange,
    ]);

    public void RunPrompts()
    {
        if (DataCenterSys.Instance.m_curPlayerData is not null) m_prompts.ForEach(static prompt => Guard.Run(prompt, static run => run()));
    }
}
