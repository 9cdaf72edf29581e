/*
 * Fills the shared step page with a machine's level: inherited attributes, the change to the next
 * level, costs and what blocks the upgrade.
 */
namespace Q9Game;

/// <summary>Page to upgrade a machine's level.</summary>
public sealed class ShenJiBasePage : ShenJiStepPage
{
    protected override bool RaisesLevel => true;

    protected override void ShowMachine(ShenJiData machine, AttrChangeList own, AttrChangeList bonus)
    {
        var next = machine.NextLvUpCfg;
        var inherited = machine.InheritedAttrs.Select(AttrHelper.GetAttrDisplayInfo).OfType<AttrDisplayInfo>();
        own.ShowLines([.. inherited.Select(static attr => (attr.attrName, attr.strVal, (string?)null))]);
        bonus.ShowAttrs(machine.CurLvUpCfg?.ShenJiAttr, next?.ShenJiAttr);
        // The top level is checked first, as it has no next step. Otherwise a hero of level 38 is
        // told of a required 40, and one of level 40 gets null, meaning no limit.
        var limit = next is null ? G.R(TextDefine.ID_LABEL_COMM_LV_MAX2)
            : DataCenterSys.Instance.m_curPlayerData?.Level < machine.NeedRoleLevel
                ? G.R(TextDefine.ID_LABEL_SHENJI_HERO_LEVEL_FIRST, machine.NeedRoleLevel)
                : null;
        ShowStep(G.R(TextDefine.ID_LABEL_SHENJI_LEVEL, machine.StrongLv), next is null ? [] : machine.LevelCosts, limit, machine.CanStrongUp);
    }

    protected override void RequestUpgrade(ShenJiData machine)
    {
        // Costs without an item are skipped. All stops at the first cost that fails, so later ones
        // aren't checked and no request is sent.
        if (machine.LevelCosts.All(static cost => cost.ItemId == 0 || cost.CheckOrOfferPurchase()))
            ShenJiNetMgr.Instance.ShenJiUpLvReq(machine.ID);
    }
}
