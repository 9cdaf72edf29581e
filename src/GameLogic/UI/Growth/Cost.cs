using ResDef;

namespace Q9Game;

/// <summary>So much of an item or of a currency as a step takes.</summary>
public readonly record struct Cost(uint ItemId, CurrencyType Currency, uint Need)
{
    public uint Have => ItemId != 0 ? ActorHelper.GetItemNum(ItemId) : DataCenterSys.Instance.m_curPlayerData?.GetMoney(Currency) ?? 0;

    public bool IsMet => Have >= Need;

    /// <summary>The item, or the one that stands for the currency.</summary>
    public uint ShownItemId => ItemId != 0 ? ItemId : ItemConfigMgr.Instance.GetItemIdByCurrencyType(Currency);

    public static Cost Item(long itemId, long need) => new((uint)itemId, default, itemId == 0 ? 0 : (uint)need);

    public static Cost Money(long currency, long need) => Money((CurrencyType)currency, need);

    public static Cost Money(CurrencyType currency, long need) => new(0, currency, (uint)need);

    /// <summary>Whether the player can pay. If not, he is told, or offered what he lacks.</summary>
    public bool Check() => IsMet || (ItemId != 0 ? ActorHelper.CheckItemEnough(ItemId, Need) : ActorHelper.CheckCurrencyEnough(Currency, Need));
}
