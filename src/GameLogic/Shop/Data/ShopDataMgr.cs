using net;
using ResDef;

namespace Q9Game;

/// <summary>Shop data received from the server. This part holds the item shops and the quick offers.</summary>
public sealed partial class ShopDataMgr : DataCenterModule<ShopDataMgr>, ILoginData
{
    private readonly Dictionary<byte, CSGetShopItemRes> m_srvShopItemDatas = [];
    private readonly Dictionary<byte, CSShopRefreshItemNumNotify> m_refreshNumDataDic = [];
    private readonly HashSet<int> m_hasBuyGoodIndexList = [];

    /// <summary>The quick offers by item id, also those that have ended.</summary>
    public Dictionary<uint, QuickBuyItemData> QuickBuyItemDatas { get; } = [];

    /// <summary>The quick offers on sale, in the server's order.</summary>
    public List<QuickBuyItemData> QuickBuyOffers { get; private set; } = [];

    private static IShopLogicEvent Event => GameEvent.Get<IShopLogicEvent>();

    public override void Init()
    {
        ShopNetMsgMgr.Instance.Init();
        var client = GameClient.Instance;
        client.ListenWithCopy<CSQueryGoodsInfoRes>(UpdateData);
        client.ListenWithCopy<CSChargeDataRes>(UpdateChargeData);
        client.ListenWithCopy<CSGetShopItemRes>(UpdateShopItemData);
        client.ListenWithCopy<CSShopRefreshItemNumNotify>(ShopRefreshItemNumNotify);
        client.Listen<CSQuickBuyConfigNotify>(UpdateQuickBuyCfg);
        client.Listen<CSQuickBuyData>(UpdateQuickBuyData);
        GameEvent.AddListener(IActorLogicEvent_Event.OnMainPlayerLevelChange, GetShopItemReq);
        GameEvent.AddListener<FuncOpenTypeList>(IFuncOpenLogic_Event.OnFuncOpenDataChange, static unlocked =>
        {
            if (unlocked.Data.Contains((uint)FuncType.FUNC_TYPE_MAIN_SHOP))
                GetShopItemReq();
        });
    }

    public void OnLoginData()
    {
        GetShopItemReq();
        UpdateDataFromSrv();
    }

    /// <summary>Clears what this hero has bought, so that the next one doesn't see it. Quick offers stay: they come anew with each login.</summary>
    public override void OnRoleLogout()
    {
        m_refreshNumDataDic.Clear();
        m_srvShopItemDatas.Clear();
        m_srvChargeData = [];
        m_srvBuyBoxData = [];
    }

    public CSGetShopItemRes? GetShopItemDataByShoptype(ShopTypeEnum shopType) => m_srvShopItemDatas.GetValueOrDefault((byte)shopType);

    public CSShopRefreshItemNumNotify? GetRefreshItemNum(ShopTypeEnum shopType) => m_refreshNumDataDic.GetValueOrDefault((byte)shopType);

    public List<CSOneShopItemData> GetMysticalItems() => ItemsOf(GetShopItemDataByShoptype(ShopTypeEnum.SHOP_TYPE_MYSTICAL));

    /// <summary>Whether an item can no longer be bought: it is sold out, or neither an item shop nor the market sells it.</summary>
    public bool ShopItemSoldOut(uint itemId) => m_srvShopItemDatas.Values.SelectMany(ItemsOf).FirstOrDefault(item => item.ItemID == itemId) is { } goods
        ? goods.ItemCount != 0 && goods.BuyItemCount >= goods.ItemCount
        : QuickBuyOffers.Find(offer => offer.m_itemID == itemId) is null or { IsSoldOut: true };

    public bool CheckMysticalFreeItemRedPoint() => GetMysticalItems().Find(static item => item.CurrencyNum == 0) is { IsBuy: not 1 };

    public QuickBuyItemData? GetQuickBuyItemData(uint itemId) => QuickBuyItemDatas.GetValueOrDefault(itemId);

    /// <summary>Marks goods of a boss's shop as bought.</summary>
    public void AddHasBuyIndex(int index) => m_hasBuyGoodIndexList.Add(index);

    /// <summary>Whether the goods at this index of a boss's shop have been bought.</summary>
    public bool CheckHasBuyByIndex(int index) => m_hasBuyGoodIndexList.Contains(index);

    /// <summary>Whether any of a boss's goods is left to buy.</summary>
    /// <param name="count">Number of his goods.</param>
    public bool CheckCanBuyByCount(int count) => m_hasBuyGoodIndexList.Count != count;

    public void ClearHasBuyGoodIndexList() => m_hasBuyGoodIndexList.Clear();

    private static List<CSOneShopItemData> ItemsOf(CSGetShopItemRes? shop) => shop?.ShopItemList ?? [];

    private static void GetShopItemReq()
    {
        if (!GameClient.Instance.IsEntered || !FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_MAIN_SHOP))
            return;

        foreach (var shop in ShopConfigMgr.Instance.GetShopAllType().Where(static shop => FuncOpenMgr.Instance.CheckFuncOpen((FuncType)shop.FuncID)))
            ShopNetMsgMgr.Instance.GetShopItemReq((ShopTypeEnum)shop.ShopType);
    }

    private void UpdateShopItemData(CSGetShopItemRes shop)
    {
        m_srvShopItemDatas[shop.ShopType] = shop;
        Event.OnShopMysticalItemChange(shop);
    }

    private void ShopRefreshItemNumNotify(CSShopRefreshItemNumNotify notice)
    {
        m_refreshNumDataDic[notice.ShopType] = notice;
        Event.OnRefreshDataChange();
    }

    private void UpdateQuickBuyCfg(CSQuickBuyConfigNotify push)
    {
        foreach (var entry in push.ConfigList)
            GetOrAddOffer(entry.ItemID).UpdateItemData(entry);

        QuickBuyOffers = push.ConfigList.ConvertAll(entry => GetOrAddOffer(entry.ItemID));
    }

    private void UpdateQuickBuyData(CSQuickBuyData push)
    {
        foreach (var offer in QuickBuyItemDatas.Values)
            offer.m_buyedCnt = 0;

        foreach (var bought in push.BuyedItemList)
            GetOrAddOffer(bought.ItemID).m_buyedCnt = bought.BuyedCnt;

        Event.OnShopDirectedBuyItemChange();
    }

    private QuickBuyItemData GetOrAddOffer(uint itemId) => GetQuickBuyItemData(itemId) ?? (QuickBuyItemDatas[itemId] = new() { m_itemID = itemId });
}
