using ResDef;

namespace Q9Game;

/// <summary>
/// Data of the welfare activities, each in a part of its own. They have no tables: the server sends their settings and the player's
/// progress.
/// </summary>
public sealed partial class WelfareDataMgr : BaseLogicSys<WelfareDataMgr>, ILoginData
{
    /// <summary>Whether all purchases with real money are hidden, as while a store reviews the game.</summary>
    public static bool IsShieldCharge => DZorLib.GetSdkCfg("isShieldCharge") == "1" && IsOpen(ActivityType.ACTIVITY_TYPE_SHIELD_CHARGE);

    public PersonalGifts PersonalGifts { get; } = new();

    public DiamondGifts DiamondGifts { get; } = new();

    public SingleChargeActData SingleChargeActData { get; } = new();

    public FullRiceActData FullRiceActData { get; } = new();

    public AstrologyActData AstrologyActData { get; } = new();

    public FreeBuyActData FreeBuyActData { get; } = new();

    private static IWelfareUI Event => GameEvent.Get<IWelfareUI>();

    public void OnLoginData()
    {
        // The server sends the data of all others by itself.
        if (IsOpen(ActivityType.ACTIVITY_TYPE_CHARGE_GIFT))
            WelfareNetMgr.Instance.RequestCumuCharge();

        if (IsOpen(PersonalGifts.Activity))
            WelfareNetMgr.Instance.CustomBagDataReq();

        if (IsOpen(DiamondGifts.Activity))
            WelfareNetMgr.Instance.DiamondDiyDataReq();
    }

    /// <summary>Clears all data, so that the next hero doesn't see this one's.</summary>
    public override void OnRoleLogout()
    {
        ClearSignIn();
        ClearFestival();
        ClearFunds();
        ClearFirstCharge();
        ClearTotals();
        ClearLianXuCharge();
        ClearSuccessiveCharge();
        ClearGiftPacks();
        ClearIslandGift();
        ClearMergeServer();
        ClearCommunity();
        ClearTargetGifts();
        PersonalGifts.Clear();
        DiamondGifts.Clear();
        SingleChargeActData.Clear();
        FullRiceActData.Clear();
        AstrologyActData.Clear();
        FreeBuyActData.Clear();
        SpecialSale = null;
        LuckyWeekCardCfg = null;
        LuckyWeekCard = null;
    }

    private static bool IsOpen(ActivityType type) => ActivityDataMgr.Instance.IsActivtyOpen(type);
}
