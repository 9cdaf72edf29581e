/*
 * Shows what the next star level brings and needs, and sends the request to reach it. Refresh
 * compares the current star config with the next one and asks GetHint for an unmet condition,
 * which takes the place of the button. A click runs RaiseStarLevel, which checks the state again
 * and sends the item to be used.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>The page for raising the star level of a transformation, with either of two items.</summary>
public sealed class BianShenBreakPageUI : BianShenStepPage
{
    [Child] private AttrChangeList m_attrs, m_time;
    [Child] private CostRow m_costs;
    private ZorText m_textBuffDes, m_textOr, m_textBreak;
    private Button m_btnBreak;

    protected override void BindMemberProperty()
    {
        // The duration line shows the increase, which is why Refresh passes a difference instead
        // of the next value.
        m_time.Next = NextAttr.Gain;
        m_btnBreak.AddSingleClick(() =>
        {
            if (Info is { } info)
                RaiseStarLevel(info);
        });
    }

    protected override void Refresh(BianShenInfo info)
    {
        if (info.GetBianShenUpStarLvConfig is not { } cfg)
            return;

        var next = info.GetNextBianShenUpStarLvConfig;
        var hint = GetHint(info, cfg);
        ShowStep(info, cfg.StarName, hint);
        m_textBuffDes.Text = BuffConfigMgr.Instance.GetBuffConfig(cfg.BuffID)?.buffConfig.BuffDesc ?? "";
        // From 10 to 12.5 seconds gives "+2.5". At the last star level next is null, the
        // comparison is false and no gain is shown.
        var gain = next?.BianShenAddTime > cfg.BianShenAddTime ? $"+{Round(next.BianShenAddTime - cfg.BianShenAddTime)}" : null;
        m_time.ShowLines((G.R(TextDefine.ID_LABEL_BIANSHEN_LAST_TIME), G.R(TextDefine.ID_LABEL_BIANSHEN_TIME, Round(info.Duration)), gain));
        // Without a next star level, the current attributes are compared with themselves.
        m_attrs.ShowAttrs(cfg.AttrList, info.IsActive ? (next ?? cfg).AttrList : null);
        m_costs.ShowCosts(cfg.UpStarCostList.Select(static cost => Cost.Item(cost.ItemID, cost.ItemCnt)));
        // The word between the two items makes sense only if both exist; an item ID of 0 marks an
        // unused place.
        m_textOr.SetActive(cfg.UpStarCostList.All(static cost => cost.ItemID != 0));
        m_textBreak.Text = G.R(info.IsMaxStarLv ? TextDefine.ID_LABEL_BIANSHEN_MAX_STAR_LV : TextDefine.ID_BIANSHEN_RANK_UP);
        m_btnBreak.ShowWithDot(hint is null, Data.CheckBianShenCanBreak(info));
        m_btnBreak.SetGray(!Data.CheckBianShenCanBreak(info));
    }

    /// <summary>
    /// Halves go away from zero, so 2.25 becomes 2.3; the default rounding would give 2.2.
    /// </summary>
    private static float Round(float seconds) => MathF.Round(seconds, 1, MidpointRounding.AwayFromZero);

    /// <summary>
    /// Returns the first unmet condition, the collection's stars before the level, or null if both
    /// are met.
    /// </summary>
    private static string? GetHint(BianShenInfo info, BianShenUpStarLvConfig cfg)
    {
        if (Data.GetCollectStarLevel(cfg.UpStarLvCollectType) < cfg.UpStarLvMinStarNum)
            return G.R(TextDefine.ID_LABEL_BIANSHEN_COLLECT_TYPE_UP_STAR, BianShenRealm.Of(cfg.UpStarLvCollectType).Name, cfg.UpStarLvMinStarNum);

        return info.Level < info.BreakNeedLevel ? G.R(TextDefine.ID_LABEL_BIANSHEN_BREAK_NEED_LEVEL, info.BreakNeedLevel) : null;
    }

    private static void RaiseStarLevel(BianShenInfo info)
    {
        // The first matching case wins, so an inactive transformation is reported as such whatever
        // else is missing. The case for a null BreakItemID also guarantees the value that the
        // request reads below.
        TextDefine? refusal = info switch
        {
            { IsActive: false } => TextDefine.ID_LABEL_BIANSHEN_NOT_ACTIVE,
            { IsMaxStarLv: true } => TextDefine.ID_LABEL_BIANSHEN_MAX_STAR_LV,
            { BreakItemID: null } => TextDefine.ID_LABEL_BIANSHEN_ITEM_NOT_ENOUGH_TO_BREAK,
            _ => null,
        };
        if (refusal is { } reason)
            UISys.Mgr.ShowTipMsg(reason);
        else
            BianShenNetMgr.Instance.BianShenUpStarLvReq(info.BianShenType, info.BreakItemID!.Value);
    }
}
