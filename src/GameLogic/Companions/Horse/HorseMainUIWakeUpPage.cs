/*
 * Supplies WakeUpPage with the mount's awakening level, price, nodes and requirement, and sends
 * the request when the player awakens it. State comes from HorseSys and its data manager, table
 * rows from HorseCfgMgr.
 */
namespace Q9Game;

/// <summary>Page to awaken the mount.</summary>
public sealed class HorseMainUIWakeUpPage : WakeUpPage
{
    protected override uint Level => HorseSys.Instance.GetDataMgr().GetHorseWakeUpLv();

    protected override StepPrice? Price => HorseSys.Instance.WakeUpPrice;

    /// <summary>
    /// The same check gives the tab its red mark in HorseMainUI.
    /// </summary>
    protected override bool CanWakeUp => HorseSys.Instance.CheckPageRedPoint(EnumHorseMainUITabType.TYPE_WAKEUP);

    protected override string? Lack
    {
        get
        {
            // Without a config row the minimum is 0, which any level meets, so nothing is lacking.
            var least = HorseSys.Instance.GetCurHorseWakeUpCfg()?.MinLevel ?? 0;
            if (HorseSys.Instance.GetDataMgr().GetHorseLv() >= least) return null;
            var row = HorseCfgMgr.Instance.GetHorseLvCfg(least);
            // An empty text still differs from null, which stands for a met requirement.
            return row is null ? "" : G.R(TextDefine.ID_LABEL_HORSE_UI_HORSE_LV_NOT_ENOUGH, row.Stage, row.LevelName);
        }
    }

    protected override IEnumerable<WakeUpNode> Nodes => (HorseCfgMgr.Instance.GetDisplayConfigsByWakeUpLevel(Level) ?? [])
        .Select(static node => new WakeUpNode(node.AwakeLevel, new(node.DisplayX, node.DisplayY)));

    protected override WakeUpLevel? GetLevel(uint level) =>
        HorseCfgMgr.Instance.GetHorseWakeUpCfg(level) is { } row ? new(row.AwakeLevelName, row.AwakeUseLimitNum, row.AttrList) : null;

    protected override void WakeUp() => HorseNetMsgMgr.Instance.HorseAwakeLevelUpReq();
}
