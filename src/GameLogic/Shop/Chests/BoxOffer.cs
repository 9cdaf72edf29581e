using ResDef;

namespace Q9Game;

/// <summary>The next opening of a box. It costs keys if the player has them, else the next price of the box's ladder.</summary>
/// <param name="PaidDraws">Openings in a row that were paid without a key. Each moves the price one step along the ladder.</param>
public readonly record struct BoxOffer(BuyBoxConfig Box, int PaidDraws = 0)
{
    public BuyBoxType Type => (BuyBoxType)Box.BoxType;

    public string Picture => $"shop_chest_{Box.BoxType}";

    public string Background => $"sc_bg_ck0{Box.BoxType}";

    public bool HasKey => ShopDataMgr.Instance.HaveBoxKey(Box.BoxID);

    public LadderPriceConfig? PriceStep => LadderPriceCfgMgr.Instance.GetLadderPriceCfg(Box.LadderPriceID, PaidDraws + 1);

    public bool SkipsAnim
    {
        get => ShopDataMgr.Instance.SkipAnim.Contains(Type);
        set
        {
            if (value)
                ShopDataMgr.Instance.SkipAnim.Add(Type);
            else
                ShopDataMgr.Instance.SkipAnim.Remove(Type);
        }
    }

    public void ShowPrice(PriceTag tag)
    {
        var key = (uint)Box.CostItemID;
        tag.Sign = "x"; // as in "x80"
        if (HasKey)
            tag.ShowPrice($"{ActorHelper.GetItemNum(key)}/{Box.CostItemCount}", ItemConfigDataMgr.Instance.GetItemConfig(key)?.IconName);
        else if (PriceStep is { } step)
            tag.ShowPrice(Cost.Money(step.CurrencyType, step.CurrencyNum));
        else
            tag.ShowPrice("");
    }

    public void Buy()
    {
        if (HasKey)
        {
            Open(isFree: false);
            return;
        }

        if (PriceStep is not { } step || !Cost.Money(step.CurrencyType, step.CurrencyNum).Check())
            return;

        ShopNetMsgMgr.Instance.BuyBoxReq(Box.BoxID, Type, PaidDraws, isUseDiamon: true, isFree: false);
    }

    /// <summary>Opens the box with a key, for free or after a video.</summary>
    public void Open(bool isFree) => ShopNetMsgMgr.Instance.BuyBoxReq(Box.BoxID, Type, alreadyBuyNum: 0, isUseDiamon: false, isFree);
}
