/*
 * Shows a row for each soul of one type, with its item, the bonuses gained so far and the progress
 * towards its limit. Each refresh fills the rows again from the tables and SoulSys. Clicks just
 * send requests, so the numbers change only with a refresh after the server's push.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Page to feed the souls of a mount or wings, each with its own item.</summary>
public abstract class SoulPage(ResSoulType type) : ChildPageBase
{
    private readonly List<CompanionRow> m_rows = [];
    private Transform m_tfRows;
    private Button m_btnUpAll;

    public override void RefreshCurrentChildPage()
    {
        var souls = SoulCfgMgr.Instance.GetSoulBaseCfgs((int)type);
        AdjustIconNum(m_rows, souls.Count, m_tfRows);
        foreach (var (row, soul) in m_rows.Zip(souls))
        {
            var sys = SoulSys.Instance;
            // Must come first: it hides button and progress bar and clears the click action, which
            // the calls below set again.
            row.InitItem((uint)soul.ItemID, string.Join("   ", sys.GetAttrs(soul).Select(attr => FormatAttr(soul, attr))));
            // A soul without server data is shown at level 1, with 0 items used.
            var level = sys.GetDataMgr().GetSoulData(soul.SoulID)?.Level ?? 1;
            if (type == ResSoulType.SOUL_RES_WING)
                row.AddToName(G.R(TextDefine.ID_LABEL_WING_SOUL_LV_TIP, level));

            row.SetMain(TextDefine.ID_BTN_SOUL_FEED, () => FeedSoul(soul));
            row.SetProgress(sys.GetDataMgr().GetSoulUsedItemCnt(soul.SoulID), SoulSys.GetLimit(soul));
            row.BindClickEvent(_ => FeedSoul(soul));
        }
    }

    protected override void BindMemberProperty() => m_btnUpAll.Clicked.Add(() => SoulNetMsgMgr.Instance.SoulUseAllReq((int)type));

    /// <summary>
    /// The value already covers all items fed: with 3 items of 20 each it reads +60. Only
    /// percentages of awakening souls get the prefix.
    /// </summary>
    private string FormatAttr(SoulBaseConfig soul, ResAttrImpactData attr)
    {
        var isShare = soul.IsAwakeSoul > 0 && attr.AddType == (byte)ActorAttrAddType.SUM_PERCENT_VAL;
        var shown = AttrHelper.GetAttrDisplayInfo(attr);
        var prefix = type == ResSoulType.SOUL_RES_WING ? TextDefine.ID_TIPS_WING_ADD : TextDefine.ID_LABEL_HORSE_UI_ADD;
        return $"{(isShare ? G.R(prefix) : "")}{shown?.attrName} +{shown?.strVal}";
    }

    private static void FeedSoul(SoulBaseConfig soul)
    {
        var itemId = (uint)soul.ItemID;
        // Without the item, this check offers to buy some. If no shop sells it, its details tell where to get it.
        if (ActorHelper.CheckItemEnough(itemId, 1, showQuickBuy: true, showTip: false))
            SoulNetMsgMgr.Instance.SoulUseItemReq(soul.SoulID, 1);
        else if (ShopDataMgr.Instance.ShopItemSoldOut(itemId))
            EquipItem.SimpleClickFunc(itemId);
        else
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_HORSE_NOT_ENOUGH_ITEM);
    }
}
