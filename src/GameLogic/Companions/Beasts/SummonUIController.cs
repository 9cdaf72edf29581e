/*
 * Binds the events of ISummonUI to the windows they open and passes the event's arguments to Init.
 * The jump and the equipment button both go through Open, which raises ShowSummonUI, so they take
 * the same path as other callers and start on the first tab.
 */
using ResDef;

namespace Q9Game;

/// <summary>Opens the windows of spirit beasts (summons) and registers their button.</summary>
public sealed class SummonUIController : IUiController
{
    public void RegUIMessage()
    {
        UISys.OpenOn<SummonUI, EnumSummonUITabType>(ISummonUI_Event.ShowSummonUI, static (window, tab) => window.Init(tab), waits: true);
        UISys.OpenOn<SummonFightUI, uint>(ISummonUI_Event.ShowSummonFightUI, static (window, id) => window.Init(id));
        UISys.OpenOn<SummonSkillUpLvUI, uint, uint>(ISummonUI_Event.ShowSummonSkillUpLvUI, static (window, id, skill) => window.Init(id, skill));
        UIJumpMsg.Instance.AddJump(UiWindowIdEnum.SummonUI, static (_, _) => Open());
        EquipFuncButtons.Add(
            EquipBtnType.Summon, FuncType.FUNC_TYPE_SUMMON, Open, static () => SummonDataMgr.Instance.CheckEntryRed(), ISummonUI_Event.SummonDataChange);
    }

    private static void Open() => GameEvent.Get<ISummonUI>().ShowSummonUI(EnumSummonUITabType.TYPE_BASE_INFO);
}
