using ResDef;

namespace Q9Game;

/// <summary>What the welfare pages hold.</summary>
public sealed partial class WelfareDataMgr : BaseLogicSys<WelfareDataMgr>
{
    /// <summary>Nothing may be sold here for real money.</summary>
    public static bool IsShieldCharge => DZorLib.GetSdkCfg("isShieldCharge") == "1" && ActivityDataMgr.Instance.IsActivtyOpen(ActivityType.ACTIVITY_TYPE_SHIELD_CHARGE);
}
