using ResDef;

namespace Q9Game;

/// <summary>So much of an item or of a currency as a step takes.</summary>
public readonly record struct Cost(uint ItemId, CurrencyType Currency, uint Need)
{
    public uint Have => ItemId != 0 ? ActorHelper.GetItemNum(ItemId) : DataCenterSys.Instance.m_curPlayerData?.GetMoney(Currency) ?? 0;

    public bool IsMet => Have >= Need;

    /// <summary>The item, or the one that stands for the currency.</summary>
    public uint ShownItemId => ItemId != 0 ? ItemId : ItemConfigMgr.Instance.GetItemIdByCurrencyType(Currency);

    /// <summary>How often the player can pay it.</summary>
    public int Affordable => Need == 0 ? int.MaxValue : (int)Math.Min(int.MaxValue, Have / Need);

    private QuickBuyItemData? Offer => ShopDataMgr.Instance.GetQuickBuyItemData(ItemId);

    public static Cost Item(long itemId, long need) => new((uint)itemId, default, itemId == 0 ? 0 : (uint)need);

    public static Cost Money(long currency, long need) => Money((CurrencyType)currency, need);

    public static Cost Money(CurrencyType currency, long need) => new(0, currency, (uint)need);

    /// <summary>Whether the player can pay. If not, he is told, and offered what he lacks where it is on sale.</summary>
    /// <param name="lack">Said in place of the usual words about an item.</param>
    /// <param name="onGoldBought">Runs once he has bought the gold that he lacked.</param>
    public bool Check(TextDefine? lack = null, Action? onGoldBought = null)
    {
        if (IsMet) return true;
        if (ItemId == 0) return ActorHelper.CheckCurrencyEnough(Currency, Need, true, onGoldBought);
        ActorHelper.CheckItemEnough(ItemId, Need, showQuickBuy: Offer is not null, showTip: lack is null);
        if (lack is { } words) UISys.Mgr.ShowTipMsg(words);
        return false;
    }

    /// <summary>Whether he has the item. If not, he is offered the rest while the shop has enough, and told only otherwise.</summary>
    public bool CheckOrSell(TextDefine? lack = null)
    {
        if (IsMet) return true;
        if (Offer?.GetCanBuyCnt((int)Need) >= Need) return ActorHelper.CheckItemEnough(ItemId, Need, showQuickBuy: true, showTip: false);
        Tell(lack);
        return false;
    }

    /// <summary>Whether he has the item. If not, he is offered it from one piece up, or told that he lacks it.</summary>
    public bool CheckOrSellSingly(TextDefine? lack = null)
    {
        if (!IsMet && !SellSingly()) Tell(lack);
        return IsMet;
    }

    /// <summary>Offers the item from one piece up.</summary>
    /// <returns>False when he has enough, or it isn't on sale.</returns>
    public bool SellSingly()
    {
        if (IsMet || Offer is not { } offer) return false;
        GameEvent.Get<IShopUI>().ShowShopNewBuyGoddsUIById((int)ItemId, (int)offer.m_limitCnt, 1);
        return true;
    }

    private void Tell(TextDefine? lack)
    {
        if (lack is { } words) UISys.Mgr.ShowTipMsg(words);
        else ActorHelper.CheckItemEnough(ItemId, Need, showQuickBuy: false, showTip: true);
    }
}
