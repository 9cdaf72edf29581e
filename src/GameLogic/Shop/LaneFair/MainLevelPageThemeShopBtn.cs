/*
 * Puts the season shop's entrance on the home screen and decides when it has a red dot.
 */
using ResDef;

namespace Q9Game;

/// <summary>Home screen button that opens the shop of the season.</summary>
public sealed class MainLevelPageThemeShopBtn() : MainLevelPageBtnBase(FuncType.FUNC_TYPE_THEME_EXCHANGE_MALL, ActivityType.ACTIVITY_TYPE_THEME_EXCHANGE_MALL)
{
    protected override bool StaysAfterEnd => true;

    protected override bool IsRed => ThemeShopDataMgr.Instance.EntranceRed || ThemeShopDataMgr.Instance.CheckCanExchange();

    protected override int[] Events => [IThemeShopUI_Event.UpdateThemeShopData];

    protected override void Open()
    {
        // Opening ends only this reason for the dot; it stays while CheckCanExchange finds goods
        // that the points can buy.
        ThemeShopDataMgr.Instance.EntranceRed = false;
        UISys.Mgr.ShowWindowAsync<ThemeShopMainUI>();
    }
}
