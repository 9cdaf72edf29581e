using Engine;
using net;

namespace Q9Game;

/// <summary>A gift for topping up. Its button opens the shop until the gift can be claimed.</summary>
public abstract class ChargeGiftWindow : GiftWindow
{
    private const uint c_bgEffect = 70, c_topUpEffect = 71;

    private Transform m_tfBgEffect, m_tfTitleEffect, m_tfBuyEffect;
    private (uint Id, UIEffectGo? Effect) m_title;

    protected abstract bool IsEarned { get; }

    protected abstract bool IsTaken { get; }

    protected abstract void Claim();

    protected override void BindMemberProperty()
    {
        base.BindMemberProperty();
        ShowEffect(c_bgEffect, m_tfBgEffect);
        ShowEffect(c_topUpEffect, m_tfBuyEffect);
    }

    /// <summary>Replaces the title's effect. An id that isn't in the table is ignored.</summary>
    protected void ShowTitleEffect(uint id)
    {
        if (id == m_title.Id || CommonEffectConfigMgr.Instance.GetCommonEffectConfig(id) is null)
            return;

        m_title.Effect?.Destroy();
        m_title = (id, ShowEffect(id, m_tfTitleEffect));
    }

    protected void ShowGift(CSBootyAwardList rewards, string note)
    {
        m_tfBuyEffect.SceneObject.SetActive(!IsEarned);
        ShowGift(rewards, IsTaken, note);
        var next = IsEarned ? TextDefine.ID_LABEL_ACHIEVE_GET : TextDefine.ID_LABEL_WELFARE_TOTALCHARG_GOCHARG;
        m_price.ShowPrice(G.R(IsTaken ? TextDefine.ID_LABEL_REWARD_TAKEN : next));
    }

    protected override void OnClickBuyBtn()
    {
        if (!IsEarned)
            Offers.OpenTopUp();
        else if (!IsTaken)
            Claim();
    }
}
