using net;

namespace Q9Game;

/// <summary>A gift for topping up: its button leads to the shop until it can be claimed.</summary>
public abstract class ChargeGiftWindow : GiftWindow
{
    protected abstract bool IsEarned { get; }

    protected abstract bool IsTaken { get; }

    protected abstract void Claim();

    protected void ShowGift(CSBootyAwardList rewards, string note)
    {
        ShowGift(rewards, IsTaken, note);
        var next = IsEarned ? TextDefine.ID_LABEL_ACHIEVE_GET : TextDefine.ID_LABEL_WELFARE_TOTALCHARG_GOCHARG;
        m_price.ShowPrice(G.R(IsTaken ? TextDefine.ID_LABEL_REWARD_TAKEN : next));
    }

    protected override void OnClickBuyBtn()
    {
        if (!IsEarned) Offers.TopUp();
        else if (!IsTaken) Claim();
    }
}
