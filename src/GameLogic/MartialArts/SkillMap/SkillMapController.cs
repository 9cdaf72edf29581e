/*
 * Ties each UI event of the skill map to the window it opens, once RegUIMessage runs; arguments
 * carried by an event go to the window's Init, and the tip event shows a help text through
 * IWuXueUI.
 */
namespace Q9Game;

/// <summary>Opens the windows of the skill map.</summary>
public sealed class SkillMapController : IUiController
{
    public void RegUIMessage()
    {
        UISys.OpenOn<SkillMapUI>(ISkillMapUI_Event.ShowSkillMapUI);
        GameEvent.AddListener(ISkillMapUI_Event.ShowSkillMapTipUI, static () => GameEvent.Get<IWuXueUI>().ShowRuleUI(G.R(TextDefine.ID_SKILLMAP_HELP)));
        UISys.OpenOn<UnlockSkillUI, uint>(ISkillMapUI_Event.ShowUnlockSkillUI, static (window, id) => window.Init(id));
        UISys.OpenOn<SkillMapDetailsUI, uint, uint>(ISkillMapUI_Event.ShowSkillMapDetailsUI, static (window, id, type) => window.Init(id, type));
    }
}
