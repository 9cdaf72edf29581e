/*
 * Ties the ShowChaoZhiLiBaoUI event to its window and adds the home screen button that raises it.
 */
using ResDef;

namespace Q9Game;

/// <summary>Opens the limited packs.</summary>
public sealed class ChaoZhiLiBaoUIController : IUiController
{
    public void RegUIMessage() => UISys.OpenOn<ChaoZhiLiBaoUI>(IChaoZhiLiBaoUI_Event.ShowChaoZhiLiBaoUI);
}

/// <summary>Home screen button that opens the limited packs.</summary>
public sealed class MainLvPageChaoZhiLiBaoBtn() : MainLevelPageBtnBase(FuncType.FUNC_TYPE_SUPER_LIMIT_GIFT, ActivityType.ACTIVITY_TYPE_SUPER_LIMIT_GIFT)
{
    protected override bool IsRed => ChaoZhiLiBaoDataMgr.Instance.IsRed;

    /// <summary>
    /// SaveOnClickBtnTime raises this after it has stored the visit, so that IsRed is read with the
    /// new time.
    /// </summary>
    protected override int[] Events => [IChaoZhiLiBaoUI_Event.UpdateUIMainPageRed];

    protected override void Open() => GameEvent.Get<IChaoZhiLiBaoUI>().ShowChaoZhiLiBaoUI();
}
