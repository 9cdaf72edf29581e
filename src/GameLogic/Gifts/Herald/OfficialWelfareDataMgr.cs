/*
 * Holds the account's config from OfficialWelfareNetMgr until logout, and decides on the red dot,
 * which is due once a day while the activity is open.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>The game's official account.</summary>
public sealed class OfficialWelfareDataMgr : BaseLogicSys<OfficialWelfareDataMgr>
{
    public const ActivityType Activity = ActivityType.ACTIVITY_TYPE_GONGZHONGHAO;

    public CSNotifyGongZhongHaoCfg? GongZhongHaoActCfg { get; set; }

    public override void OnRoleLogout() => GongZhongHaoActCfg = null;

    public bool CheckGongZhongHaoRedPoint() => ActivityDataMgr.Instance.IsActivtyOpen(Activity) && !ActivitySeen.WasViewedToday(Activity);
}
