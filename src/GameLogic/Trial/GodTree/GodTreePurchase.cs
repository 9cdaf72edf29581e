using ResDef;

namespace Q9Game;

/// <summary>Sells tickets and changes of the skill at the god tree. Both are limited for each day, and cost more each time.</summary>
public static class GodTreePurchase
{
    public static Cost? GetPrice(GodTreeBuyTipEnum kind)
    {
        var (bought, _, priceId, _) = GetTerms(kind);
        return LadderPriceCfgMgr.Instance.GetLadderPriceCfg(GodTreeConfigMgr.Instance.GetIntParam(priceId), bought + 1) is { } step
            ? Cost.Money(step.CurrencyType, step.CurrencyNum)
            : null;
    }

    public static void OfferPurchase(GodTreeBuyTipEnum kind, uint skillId)
    {
        var (bought, limit, _, text) = GetTerms(kind);
        var left = Math.Max(0, GodTreeConfigMgr.Instance.GetIntParam(limit) - bought);

        // The price of another skill can be looked up even when no change is left today.
        if ((left == 0 && kind == GodTreeBuyTipEnum.BuyAwardTicketTip) || GetPrice(kind) is not { } price)
        {
            ShowAllBoughtTip();
            return;
        }

        Question.Ask(TextDefine.ID_LABEL_COMM_TIP, G.R(text, price.Need, UICommonCfg.GetCurrencyName(price.Currency), left), () =>
        {
            if (left == 0)
                ShowAllBoughtTip();
            else if (kind == GodTreeBuyTipEnum.BuySkillTip)
                GodTreeNetMgr.Instance.GodTreeSelectSkillReq(skillId, AskAgain);
            else
                GodTreeNetMgr.Instance.GodTreeBuyAwardTicketReq(AskAgain);
        });

        // After a failed request the question opens again.
        void AskAgain() => OfferPurchase(kind, skillId);
    }

    private static void ShowAllBoughtTip() => UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_GODTREE_BOUGHT_ALL_TODAY);

    private static (int Bought, GodTreeFuncID Limit, GodTreeFuncID Price, TextDefine Text) GetTerms(GodTreeBuyTipEnum kind)
    {
        var data = GodTreeDataMgr.Instance;
        return kind == GodTreeBuyTipEnum.BuySkillTip
            ? (data.SelectSkillCnt, GodTreeFuncID.DAILYSELECTSKILLCNT, GodTreeFuncID.SELECTSKILLPRICEID, TextDefine.ID_LABEL_GODTREE_SKILLIP)
            : (data.BuyAwardTicketCnt, GodTreeFuncID.BUYTODAYREWARDVOUCHERCNT, GodTreeFuncID.AWARDTICKETPRICEID, TextDefine.ID_LABEL_GODTREE_AWARDTICKETTIP);
    }
}
