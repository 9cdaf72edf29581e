using ResDef;

namespace Q9Game;

/// <summary>An amount of an item or of a currency that something costs.</summary>
public readonly record struct Cost(uint ItemId, CurrencyType Currency, uint Need)
{
    public uint Have => ItemId != 0 ? ActorHelper.GetItemNum(ItemId) : DataCenterSys.Instance.m_curPlayerData?.GetMoney(Currency) ?? 0;

    public bool IsMet => Have >= Need;

    /// <summary>The item, or the item that represents the currency.</summary>
    public uint ShownItemId => ItemId != 0 ? ItemId : ItemConfigMgr.Instance.GetItemIdByCurrencyType(Currency);

    /// <summary>How often the player can pay it.</summary>
    public int Affordable => Need == 0 ? int.MaxValue : (int)Math.Min(int.MaxValue, Have / Need);

    private QuickBuyItemData? Offer => ShopDataMgr.Instance.GetQuickBuyItemData(ItemId);

    public static Cost Item(long itemId, long need) => new((uint)itemId, default, itemId == 0 ? 0 : (uint)need);

    public static Cost Money(long currency, long need) => Money((CurrencyType)currency, need);

    public static Cost Money(CurrencyType currency, long need) => new(0, currency, (uint)need);

    /// <summary>An item, or the currency that it represents, to ask how much of it the player has.</summary>
    public static Cost ShownAs(uint itemId)
    {
        var currency = Array.Find(Enum.GetValues<CurrencyType>(), type => ItemConfigMgr.Instance.GetItemIdByCurrencyType(type) == itemId);
        return currency == default ? Item(itemId, 0) : Money(currency, 0);
    }

    /// <summary>Whether the player can pay. If not, shows what is missing, and offers it for sale where the shop has it.</summary>
    /// <param name="lack">Message about the missing item, in place of the usual one.</param>
    /// <param name="onGoldBought">Called when the player has bought the missing gold.</param>
    public bool Check(TextDefine? lack = null, Action? onGoldBought = null)
    {
        if (IsMet)
            return true;

        if (ItemId == 0)
            return ActorHelper.CheckCurrencyEnough(Currency, Need, showTip: true, onGoldBought);

        ActorHelper.CheckItemEnough(ItemId, Need, showQuickBuy: Offer is not null, showTip: lack is null);
        if (lack is { } words)
            UISys.Mgr.ShowTipMsg(words);

        return false;
    }

    /// <summary>Whether the player has the item. If not, the shop offers the missing pieces, or a message says that they are missing.</summary>
    public bool CheckOrOfferMissing(TextDefine? lack = null)
    {
        if (IsMet)
            return true;

        if (Offer?.GetCanBuyCnt((int)Need) >= Need)
            return ActorHelper.CheckItemEnough(ItemId, Need, showQuickBuy: true, showTip: false);

        ShowLack(lack);
        return false;
    }

    /// <summary>Whether the player has the item. If not, opens its purchase dialog, or shows a message if it isn't on sale.</summary>
    public bool CheckOrOfferPurchase(TextDefine? lack = null)
    {
        if (!IsMet && !OfferPurchase())
            ShowLack(lack);

        return IsMet;
    }

    /// <summary>Opens the purchase dialog of the item, set to one piece.</summary>
    /// <returns>False if the player has enough, or if the item isn't on sale.</returns>
    public bool OfferPurchase()
    {
        if (IsMet || Offer is not { } offer)
            return false;

        GameEvent.Get<IShopUI>().ShowShopNewBuyGoddsUIById((int)ItemId, (int)offer.m_limitCnt, 1);
        return true;
    }

    private void ShowLack(TextDefine? lack)
    {
        if (lack is { } words)
            UISys.Mgr.ShowTipMsg(words);
        else
            ActorHelper.CheckItemEnough(ItemId, Need, showQuickBuy: false, showTip: true);
    }
}
