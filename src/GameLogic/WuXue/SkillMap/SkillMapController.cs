/*
 * Ties the events of the skill map to their windows, passing ids on once a window is there. The
 * help has no window of its own: it is sent on as a rule text through IWuXueUI, whose listener
 * must be registered too.
 */
namespace Q9Game;

/// <summary>Opens the windows of the skill map.</summary>
public sealed class SkillMapController : IUiController
{
    public void RegUIMessage()
    {
        UISys.OpenOn<SkillMapUI>(ISkillMapUI_Event.ShowSkillMapUI);
        GameEvent.AddListener(ISkillMapUI_Event.ShowSkillMapTipUI, static () => GameEvent.Get<IWuXueUI>().ShowRuleUI(G.R(TextDefine.ID_SKILLMAP_HELP)));
        GameEvent.AddListener<uint>(ISkillMapUI_Event.ShowUnlockSkillUI, static id => UISys.Mgr.ShowWindowAsync<UnlockSkillUI>(window => window.Init(id)));
        GameEvent.AddListener<uint, uint>(ISkillMapUI_Event.ShowSkillMapDetailsUI, static (id, type) => UISys.Mgr.ShowWindowAsync<SkillMapDetailsUI>(window => window.Init(id, type)));
    }
}
