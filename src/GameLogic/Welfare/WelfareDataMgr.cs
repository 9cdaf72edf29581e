using ResDef;

namespace Q9Game;

/// <summary>
/// What the welfare activities hold, each in a part of its own. They have no tables: the server pushes what they offer and how far
/// the player is.
/// </summary>
public sealed partial class WelfareDataMgr : BaseLogicSys<WelfareDataMgr>, ILoginData
{
    /// <summary>Nothing may be sold here for real money.</summary>
    public static bool IsShieldCharge => DZorLib.GetSdkCfg("isShieldCharge") == "1" && IsOpen(ActivityType.ACTIVITY_TYPE_SHIELD_CHARGE);

    private static IWelfareUI Event => GameEvent.Get<IWelfareUI>();

    public void OnLoginData()
    {
        if (IsOpen(ActivityType.ACTIVITY_TYPE_CHARGE_GIFT)) WelfareNetMgr.Instance.AskForCumuCharge();
    }

    /// <summary>The next hero must see nothing of this one's.</summary>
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
    }

    private static bool IsOpen(ActivityType type) => ActivityDataMgr.Instance.IsActivtyOpen(type);
}
