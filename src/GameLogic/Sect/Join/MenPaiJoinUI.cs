/*
 * Lists the sects that the tables leave open, and builds the list anew when the player's level,
 * his sect data or his office records change, since these can alter what an item shows.
 */
using Engine;

namespace Q9Game;

/// <summary>Lists the sects for a player who is in none.</summary>
public sealed class MenPaiJoinUI : UIWindowWidget
{
    [Child] private UILoopListViewWidget<MenPaiJoinUIItem> m_list;
    private Button m_btnHelp;

    protected override void BindMemberProperty() => m_btnHelp.Clicked.Add(static () => CommonRuleUI.Open(TextDefine.ID_LABEL_HELP_JOIN_IN_MENPAI_CONTENT));

    protected override void RegisterEvent() => WatchUIEvents(OnCreate,
        IActorLogicEvent_Event.OnMainPlayerLevelDataChange, IMenPaiLogic_Event.OnMenPaiDataChange, IMenPaiLogic_Event.OnMenPaiOfficeRecordDataChange);

    protected override void OnCreate()
    {
        // OpenMenPais is a lazy query, and the callback needs a list that it can index.
        var sects = MenPaiCfgMgr.Instance.OpenMenPais.ToList();
        m_list.SetItems(sects.Count, (item, i) => item.InitItem(sects[i]));
    }
}
