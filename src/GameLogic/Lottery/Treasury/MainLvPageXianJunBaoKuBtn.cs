/*
 * Ties a home screen button to the treasury activity; its red mark means a free draw or a reached
 * box that is still untaken.
 */
using ResDef;

namespace Q9Game;

/// <summary>Home screen button that opens the immortal's treasury.</summary>
public sealed class MainLvPageXianJunBaoKuBtn() : MainLevelPageBtnBase(FuncType.FUNC_TYPE_XIANJUNBAOKU, ActivityType.ACTIVITY_TYPE_XIANJUN_ACT)
{
    protected override bool StaysAfterEnd => true;

    protected override bool IsRed => XianJunBaoKuDataMgr.Instance.IsRed;

    protected override int[] Events => [IWelfareUI_Event.OnXianJunBaoKuActDataChange];

    protected override void Open() => UISys.Mgr.ShowWindowAsync<XianJunBaoKuUI>();
}
