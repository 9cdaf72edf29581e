/*
 * Offers one tab for the pack and one for the free gifts, each with an open check on its own
 * activity. It holds no data of the gifts itself. Closing it raises an event on which
 * ZMLBGiftProgress depends.
 */
using ResDef;

namespace Q9Game;

/// <summary>The tabs of <see cref="ZMLBMainUI"/>.</summary>
public enum ZMLBTab { LuckKoi, FreeGift }

/// <summary>The koi gifts.</summary>
public sealed class ZMLBMainUI : TabbedWindow
{
    public override ModalType GetModalType() => ModalType.TransparentHaveClose;

    protected override bool HidesSingleTab => true;

    protected override int[] Events => [IZMLBUI_Event.UpdateWeekendGiftData, IZMLBUI_Event.UpdateWeekendFreeGiftData];

    /// <summary>
    /// The pack never lights a red mark. The free gifts do while one of them can be claimed today.
    /// </summary>
    protected override void OnCreate() => ShowTabs(
        [
            WindowTab.Of<ZMLBLuckKoiPage>(ZMLBTab.LuckKoi, TextDefine.ID_LABEL_ZMLB_TAB_XINGYUNJINLI, "zmlb_koi", static () => IsOn(ZMLBDataMgr.Gift),
                static () => false),
            WindowTab.Of<ZMLBFreePage>(ZMLBTab.FreeGift, TextDefine.ID_LABEL_ZMLB_TAB_MIANFEIFULI, "icon_gift", static () => IsOn(ZMLBDataMgr.FreeGift),
                static () => ZMLBDataMgr.Instance.HasFreeGift),
        ],
        wanted: null);

    /// <summary>
    /// ZMLBGiftProgress ends its step on this event, and would not hear of the closing without it.
    /// </summary>
    protected override void OnDestroy() => GameEvent.Get<ILevelUI>().OnZMLBClose();

    private static bool IsOn(ActivityType activity) => ActivityDataMgr.Instance.IsActivtyOpenAndDelay(activity);
}
