/*
 * Binds the events of IGodTreeUI to windows, so that other code raises an event and needs no
 * window type. RegUIMessage also registers the god tree as a mode of MainActivityDataMgr and as a
 * jump target, and must run before any of these is used.
 */
using ResDef;

namespace Q9Game;

/// <summary>Opens and closes the windows of the god tree.</summary>
public sealed class GodTreeUIController : IUiController
{
    private static UIManager Mgr => UISys.Mgr;

    public void RegUIMessage()
    {
        UISys.OpenOn<GodTreeMainUI>(IGodTreeUI_Event.ShowGodTreeMainUI);
        UISys.OpenOn<GodTreeAwardUI>(IGodTreeUI_Event.ShowGodTreeAwardUI);
        UISys.OpenOn<GodTreeAchieveUI>(IGodTreeUI_Event.ShowGodTreeAchieveUI);
        UISys.OpenOn<GodTreeAchieveLevelAwardUI>(IGodTreeUI_Event.ShowGodTreeAchieveLevelAwardUI);
        UISys.OpenOn<GodTreeShenJiSelectUI>(IGodTreeUI_Event.ShowGodTreeShenJiSelectUI);
        UISys.OpenOn<GodTreeSkillSelectUI>(IGodTreeUI_Event.ShowGodTreeSkillSelectUI);
        GameEvent.AddListener(IGodTreeUI_Event.ShowGodTreeRuleUI, static () => CommonRuleUI.Open(TextDefine.ID_LABEL_GODTREE_WANFA_TIPS));
        // No window type belongs to this event: OfferPurchase asks a question instead. It uses the
        // skill's ID only for a change of skill, so GodTreeMainUI passes 0 for a ticket.
        GameEvent.AddListener<GodTreeBuyTipEnum, uint>(IGodTreeUI_Event.ShowGodTreeBuyTipUI, GodTreePurchase.OfferPurchase);
        // GodTreeNetMgr raises this event and the next one when the server has accepted the
        // choice.
        GameEvent.AddListener(IGodTreeUI_Event.CloseGodTreeShenJiSelectUI, Mgr.CloseWindow<GodTreeShenJiSelectUI>);
        GameEvent.AddListener(IGodTreeUI_Event.CloseGodTreeSkillSelectUI, Mgr.CloseWindow<GodTreeSkillSelectUI>);
        // The jump goes through OpenMode and not straight to Open, so it relies on the mode
        // registered below under the same FuncType.
        UIJumpMsg.Instance.AddJump(UiWindowIdEnum.GodTree, static (_, _) => MainActivityDataMgr.Instance.OpenMode(FuncType.FUNC_TYPE_GODTREE));
        MainActivityDataMgr.Instance.AddMode(
            FuncType.FUNC_TYPE_GODTREE,
            new(Open, static () => GodTreeDataMgr.Instance.IsHaveRed(), static () => ModeTime.Of(GodTreeDataMgr.Activity, GodTreeDataMgr.Instance.NextOpenTime))
            {
                StoryTeamRefusal = TextDefine.ID_TIPS_GODTREE_LEAVE_TEAM_FIRST,
            },
            IGodTreeUI_Event.UpdateGodTreeAchieveData, IGodTreeUI_Event.UpdateGodTreeAchieveLevelAward, IGodTreeUI_Event.UpdateGodTreeNextActOpenTime);
    }

    private static void Open() => GameEvent.Get<IGodTreeUI>().ShowGodTreeMainUI();
}
