/*
 * Ties the opening events of ISummonUI to their windows and registers the summon button, so other
 * code only needs to raise an event once RegUIMessage has run.
 */
using ResDef;

namespace Q9Game;

/// <summary>Opens the summons' windows.</summary>
public sealed class SummonUIController : IUiController
{
    public void RegUIMessage()
    {
        GameEvent.AddListener<EnumSummonUITabType>(ISummonUI_Event.ShowSummonUI, static tab => UISys.Mgr.ShowWindowAsync<SummonUI>(window => window.Init(tab), true));
        GameEvent.AddListener<uint>(ISummonUI_Event.ShowSummonFightUI, static id => UISys.Mgr.ShowWindowAsync<SummonFightUI>(window => window.Init(id)));
        GameEvent.AddListener<uint, uint>(
            ISummonUI_Event.ShowSummonSkillUpLvUI, static (id, skill) => UISys.Mgr.ShowWindowAsync<SummonSkillUpLvUI>(window => window.Init(id, skill)));
        // The button's action raises ShowSummonUI instead of opening the window itself, so it
        // relies on the listener added above.
        EquipFuncButtons.Add(
            EquipBtnType.Summon, FuncType.FUNC_TYPE_SUMMON, static () => GameEvent.Get<ISummonUI>().ShowSummonUI(EnumSummonUITabType.TYPE_BASE_INFO),
            static () => SummonDataMgr.Instance.CheckEntryRed(), ISummonUI_Event.SummonDataChange);
    }
}
