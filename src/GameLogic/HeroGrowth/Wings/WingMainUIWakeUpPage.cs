/*
 * Feeds the general wake-up page with the data of the wings: level, price, requirement, nodes and
 * the request to send. The values are read from WingDataMgr and WingCfgMgr at each access, so
 * nothing here has to be kept up to date.
 */
using ResDef;

namespace Q9Game;

/// <summary>Page to awaken the wings.</summary>
public sealed class WingMainUIWakeUpPage() : WakeUpPage(ResSoulType.SOUL_RES_WING)
{
    protected override uint Level => Wing.CurWingWakeUpLv;

    protected override StepPrice? Price => Wing.WakeUpPrice;

    protected override bool CanWakeUp => Wing.CheckPageRedPoint(EnumWingMainUITabType.TypeWakeUp);

    protected override bool HasRequiredLevel => Wing.CurWingLevel >= RequiredLevel;

    /// <summary>
    /// Empty when no level row matches the requirement.
    /// </summary>
    protected override string RequiredLevelText => WingCfgMgr.Instance.GetWingLevelCfgByLv(RequiredLevel) is { } row
        ? G.R(TextDefine.ID_TIPS_WING_LV_NOT_ENOUGH_TO_WAKEUP, row.Stage, row.LevelName)
        : "";

    protected override IEnumerable<WakeUpNode> Nodes =>
        WingCfgMgr.Instance.GetDisplayConfigsByWakeUpLevel(Level).Select(static node => new WakeUpNode(node.AwakeLevel, new(node.DisplayX, node.DisplayY)));

    private static WingDataMgr Wing => WingDataMgr.Instance;

    /// <summary>
    /// Without a wake-up row the requirement is 0, which a wing level of 0 already meets.
    /// </summary>
    private static uint RequiredLevel => Wing.GetCurWingWakeUpCfg()?.MinLevel ?? 0;

    protected override WakeUpLevel? GetLevel(uint level) =>
        WingCfgMgr.Instance.GetWingWakeUpCfg(level) is { } row ? new(row.AwakeLevelName, row.AwakeUseLimitNum, row.AttrList) : null;

    protected override void WakeUp() => WingNetMgr.Instance.WingAwakeLevelUpReq();
}
