using ResDef;

namespace Q9Game;

/// <summary>The next opening of a box: with its keys where the player has them, else for the next step of its price.</summary>
/// <param name="PaidDraws">Openings in a row that were paid with money.</param>
public readonly record struct BoxOffer(BuyBoxConfig Box, int PaidDraws = 0)
{
    public BuyBoxType Type => (BuyBoxType)Box.BoxType;

    public string Picture => $"shop_chest_{Box.BoxType}";

    public string Scenery => $"sc_bg_ck0{Box.BoxType}";

    public bool HasKey => ShopDataMgr.Instance.HaveBoxKey(Box.BoxID);

    public LadderPriceConfig? Step => LadderPriceCfgMgr.Instance.GetLadderPriceCfg(Box.LadderPriceID, PaidDraws + 1);

    public bool SkipsAnim
    {
        get => ShopDataMgr.Instance.SkipAnim.Contains(Type);
        set => _ = value ? ShopDataMgr.Instance.SkipAnim.Add(Type) : ShopDataMgr.Instance.SkipAnim.Remove(Type);
    }

    public void ShowPrice(PriceTag tag)
    {
        var key = (uint)Box.CostItemID;
        if (HasKey) tag.ShowPrice($"{ActorHelper.GetItemNum(key)}/{Box.CostItemCount}", ItemConfigDataMgr.Instance.GetItemConfig(key)?.IconName);
        else if (Step is { } step) tag.ShowPrice(Cost.Money(step.CurrencyType, step.CurrencyNum));
        else tag.ShowPrice("");
    }

    public void Buy()
    {
        if (HasKey)
        {
            Open(isFree: false);
            return;
        }

        if (Step is not { } step || !Cost.Money(step.CurrencyType, step.CurrencyNum).Check()) return;
        ShopNetMsgMgr.Instance.BuyBoxReq(Box.BoxID, Type, PaidDraws, true, false);
    }

    /// <summary>Without money.</summary>
    public void Open(bool isFree) => ShopNetMsgMgr.Instance.BuyBoxReq(Box.BoxID, Type, 0, false, isFree);
}
