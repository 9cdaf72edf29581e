using System.Globalization;
using net;
using ResDef;

namespace Q9Game;

/// <summary>The goods sold for money, and how often the player has bought each.</summary>
public sealed partial class ShopDataMgr
{
    /// <summary>The goods of all catalogues so far, by id. When an event ends, its goods leave the catalogue, but open windows show their prices.</summary>
    private readonly Dictionary<uint, CSGoodsInfoEntry> m_knownGoods = [];
    private CSChargeDataEntry[] m_srvChargeData = [];
    private int m_lastClickTime;
    private bool m_isPreLoadProduct;

    /// <summary>All that is sold for money.</summary>
    public IReadOnlyList<CSGoodsInfoEntry> Catalogue { get; private set; } = [];

    public void UpdateDataFromSrv() => ShopNetMsgMgr.Instance.QueryGoodsInfoReq();

    public CSGoodsInfoEntry? GetGoodInfo(uint goodsId) => Catalogue.FirstOrDefault(goods => goods.GoodsID == goodsId);

    /// <summary>The price in the currency of the player's region; empty for goods that no catalogue has had.</summary>
    public string GetPriceText(uint goodsId) => m_knownGoods.GetValueOrDefault(goodsId)?.PriceText() ?? "";

    /// <summary>The goods of a type of <see cref="ChargeGoods"/>, in the shop's order.</summary>
    public IEnumerable<CSGoodsInfoEntry> GetGoodsOfType(byte type) => Catalogue.Where(goods => goods.GoodType == type).OrderBy(static goods => goods.SortID);

    public CSGoodsInfoEntry? GetXiaKeLingGoodsInfo() => GetGoodsOfType(ChargeGoods.HeroPass).FirstOrDefault();

    /// <summary>The holiday's pass.</summary>
    public CSGoodsInfoEntry? GetSevenDayBattleGoodsInfo() => GetGoodsOfType(ChargeGoods.SevenDayPass).FirstOrDefault();

    public CSGoodsInfoEntry? GetElementTowerZlGoodsInfo(uint goodsId) => GetGoodInfo(goodsId) is { GoodType: ChargeGoods.ElementTowerPass } pass ? pass : null;

    public GiftBagData? GetChaoZhiGiftBagDatas(uint goodsId) => GetGoodInfo(goodsId) is { GoodType: ChargeGoods.ValueGift } gift ? new(gift) : null;

    /// <summary>A bargain, also one that a later catalogue lacks.</summary>
    public GiftBagData? GetTargetGiftBagDatas(uint goodsId) =>
        m_knownGoods.GetValueOrDefault(goodsId) is { GoodType: ChargeGoods.TargetGift } gift ? new(gift) : null;

    /// <summary>The gift bags that the player can buy now.</summary>
    public List<GiftBagData> GetCurGiftBagDatas()
    {
        var chapter = ActorHelper.GetCurUnlockChapterID((int)LevelDifficultType.DifficultNormal, (int)ChapterType.CHAPTER_TYPE_NORMAL);
        return [.. GetGoodsOfType(ChargeGoods.GiftBag).Where(bag => !IsSoldOut(bag) && chapter >= bag.ChapterLimit).Select(static bag => new GiftBagData(bag))];
    }

    public List<DiamondGoodsData> GetCurDiamondGoodsDatas() => [.. GetGoodsOfType(ChargeGoods.Diamonds).Select(static goods => new DiamondGoodsData(goods))];

    /// <summary>Index of the most expensive goods that were never bought, else of the most expensive; -1 for an empty list.</summary>
    public int GetRecommendIndex(List<DiamondGoodsData> list) =>
        list.Count == 0 ? -1 : list.Index().MaxBy(goods => (IsFirstBuy(goods.Item.GoodsID), goods.Item.Price, goods.Index)).Index;

    public CSChargeDataEntry? GetChargeDataEntry(uint goodsId) => Array.Find(m_srvChargeData, entry => entry.GoodID == goodsId);

    public bool IsDailyLimit(uint goodsId, int limit) => limit != 0 && GetChargeDataEntry(goodsId)?.TodayBuyNum >= limit;

    /// <summary>Whether the player has bought as many as he ever can.</summary>
    public bool IsHisLimit(uint goodsId, int limit) => limit != 0 && GetChargeDataEntry(goodsId)?.BuyNum >= limit;

    public bool IsSoldOut(CSGoodsInfoEntry goods) => IsDailyLimit(goods.GoodsID, goods.DailyLimitNum) || IsHisLimit(goods.GoodsID, goods.HisLimitNum);

    public bool IsFirstBuy(uint goodsId) => GetChargeDataEntry(goodsId) is null or { BuyNum: 0 };

    /// <summary>
    /// Returns whether the cooldown of the purchase buttons is over, and then starts it again, so that a double tap doesn't pay twice. Otherwise it tells
    /// the player to wait.
    /// </summary>
    public bool CheckCanClick()
    {
        var now = TimeUtil.GetServerSeconds();
        var isReady = now - m_lastClickTime > ParamConfigMgr.Instance.GetIntParam(FuncIdDef.IOSClickChargeBtnCD);
        if (isReady)
            m_lastClickTime = now;
        else
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_SHOP_NOT_SO_FAST);

        return isReady;
    }

    public void UpdateData(CSQueryGoodsInfoRes res)
    {
        Catalogue = res.GoodsList;
        foreach (var goods in Catalogue)
            m_knownGoods[goods.GoodsID] = goods;

        if (!m_isPreLoadProduct)
            PreLoadProducts();

        Event.OnShopDataChange();
    }

    public void UpdateChargeData(CSChargeDataRes record)
    {
        m_srvChargeData = [.. record.ChargeData];
        Event.OnChargeDataChange();
        var last = TimeUtil.UTCToSvrLocalDateTime(m_srvChargeData.Select(static entry => entry.LastBuyTime).DefaultIfEmpty().Max());
        DealMessageUtil.Instance.DealMessageFuc("CumulativeRecharge", $"{record.Rmb}");
        DealMessageUtil.Instance.DealMessageFuc("LastBuyTime", last.ToString("yyyy-M-d HH:mm:ss", CultureInfo.InvariantCulture));
    }

    /// <summary>Tells the channel's store to load its products ahead of the first purchase.</summary>
    private void PreLoadProducts()
    {
        const string key = "IOSPreLoad";
        var package = DZorLib.GetPackageID();
        var message = new DJsonData();
        message.AddDictData("CustomDataType", key);
        message.AddDictData(key, string.Join('-', Catalogue.Select(goods => goods.PlatformID.ElementAtOrDefault(package)).OfType<string>()));
        DZorLib.DealMessage(SdkMessage.CustomData, DJson.Serialize(message) ?? "");
        m_isPreLoadProduct = true;
    }
}
