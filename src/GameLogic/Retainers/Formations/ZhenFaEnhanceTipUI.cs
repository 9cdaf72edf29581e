/*
 * Shows what the step to the next stage brings and costs whenever ZhenFaDialog refreshes it, and
 * on a tap checks slots, item and money in this order before it sends the request.
 */
using Engine;

namespace Q9Game;

/// <summary>Enhances a formation to its next stage, and shows the attributes and costs of that.</summary>
public sealed class ZhenFaEnhanceTipUI : ZhenFaDialog
{
    [Child] private AttrChangeList m_attrs;
    [Child] private CostRow m_costs;
    private ZorText m_textTitle, m_textStep;
    private Button m_btnEnhance;
    private SceneObject m_goRed;

    protected override void BindMemberProperty() => m_btnEnhance.Clicked.Add(OnClickEnhanceBtn);

    protected override void RefreshView(ZhenFaInfo info)
    {
        m_textTitle.Text = info.Config.Name;
        m_textStep.Text = info.StepText;
        m_attrs.ShowAttrs(info.Attrs, info.NextAttrs);
        m_costs.ShowCosts(info.NextStage is null ? [] : info.EnhanceCosts);
        m_btnEnhance.SceneObject.SetActive(info.NextStage is not null);
        m_goRed.SetActive(info.CanEnhance);
    }

    private void OnClickEnhanceBtn()
    {
        Close();
        // EnhanceCosts holds the item first and the money second, or nothing if the reached stage
        // isn't in the table. Then the pattern fails and the tap only closes the window.
        if (Info is not { EnhanceCosts: [var item, var money] } info)
            return;

        if (info.EmptySlots.Any())
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_ZHENFA_INLAY_FIRST);
        else if (!item.IsMet)
            item.OfferPurchase();
        else if (money.IsMet)
            ZhenFaNetMgr.Instance.ZhenFaEnhanceReq(info.Id);
        else
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_NOT_ENOUGH_MONEY);
    }
}
