/*
 * Identifies the tabs by number; the first member must stay 0, because WelfareUI.Init takes that
 * value as no particular tab.
 */
namespace Q9Game;

/// <summary>The tabs of <see cref="WelfareUI"/>.</summary>
public enum WelfareType
{
    Welfare_LimitTimeCharge,
    Welfare_LianXuCharge,
    Welfare_SuperGift,
    Welfare_ContinueLogin,
    Welfare_TotalCharge,
    Welfare_CollectWords,
    Welfare_IslandGift,
    Welfare_SuperCashGift,
    Welfare_MergeServer,
    Welfare_SuccessiveTotalCharge,
    Welfare_JoinQQGroup,
    Welfare_DailySuperValueGiftGroup,
}
