/*
 * Supplies the shared awakening page with the mount's values: state, price and red dot come from
 * HorseSys, table rows from HorseCfgMgr, and the click goes to HorseNetMsgMgr as a request.
 * Nothing is stored here, so each read reflects the current state.
 */
using ResDef;

namespace Q9Game;

/// <summary>Page to awaken the mount.</summary>
public sealed class HorseMainUIWakeUpPage() : WakeUpPage(ResSoulType.SOUL_RES_HORSE)
{
    protected override uint Level => HorseSys.Instance.GetDataMgr().GetHorseWakeUpLv();

    protected override StepPrice? Price => HorseSys.Instance.WakeUpPrice;

    protected override bool CanWakeUp => HorseSys.Instance.CheckPageRedPoint(EnumHorseMainUITabType.TYPE_WAKEUP);

    protected override bool HasRequiredLevel => HorseSys.Instance.GetDataMgr().GetHorseLv() >= RequiredLevel;

    protected override string RequiredLevelText =>
        HorseCfgMgr.Instance.GetHorseLvCfg(RequiredLevel) is { } row ? G.R(TextDefine.ID_LABEL_HORSE_UI_HORSE_LV_NOT_ENOUGH, row.Stage, row.LevelName) : "";

    protected override IEnumerable<WakeUpNode> Nodes => (HorseCfgMgr.Instance.GetDisplayConfigsByWakeUpLevel(Level) ?? [])
        .Select(static node => new WakeUpNode(node.AwakeLevel, new(node.DisplayX, node.DisplayY)));

    /// <summary>
    /// Taken from the row of the current awakening level, not the next one. Without a row it is 0,
    /// which every mount level meets, so HasRequiredLevel is then true.
    /// </summary>
    private static uint RequiredLevel => HorseSys.Instance.GetCurHorseWakeUpCfg()?.MinLevel ?? 0;

    protected override WakeUpLevel? GetLevel(uint level) =>
        HorseCfgMgr.Instance.GetHorseWakeUpCfg(level) is { } row ? new(row.AwakeLevelName, row.AwakeUseLimitNum, row.AttrList) : null;

    protected override void WakeUp() => HorseNetMsgMgr.Instance.HorseAwakeLevelUpReq();
}
