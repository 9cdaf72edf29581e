/*
 * Keeps the latest special sale and announces each update, so that the home screen button, the
 * window and the daily popup read it again.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>The special sale.</summary>
public sealed partial class WelfareDataMgr
{
    /// <summary>Null while nothing is on sale.</summary>
    public CSNotifyResSpecialSaleData? SpecialSale { get; private set; }

    public void UpdateSpecialSaleData(CSNotifyResSpecialSaleData data)
    {
        // A message with ActivitySubID 0 ends the sale.
        SpecialSale = data.ActivitySubID == 0 ? null : data;
        Event.SpecialSaleDataChange();
    }

    /// <summary>
    /// False without a sale too, as the pattern doesn't match null.
    /// </summary>
    public bool CheckSpecialSaleGiftOpen() => SpecialSale is { IsBuy: 0 }
        && FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_RES_SPECIAL_SALE)
        && IsOpen(ActivityType.ACTIVITY_TYPE_RES_SPECIAL_SALE);
}
