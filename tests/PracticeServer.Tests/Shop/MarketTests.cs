using net;
using PracticeServer.Tests.Requests;
using ResDef;

namespace PracticeServer.Tests.Shop;

public sealed class MarketTests : ServerTest
{
    private const uint c_glowSand = 20201, c_wingSoul = 20821;

    /// <summary>A hero of an earlier version has star maps and wings' souls long before others. They open at levels 24 and 28.</summary>
    [Theory]
    [InlineData(false, 23)]
    [InlineData(false, 24, c_glowSand)]
    [InlineData(true, 14, c_glowSand, c_wingSoul)]
    public void The_market_has_goods_for_whatever_is_open(bool isOld, int level, params uint[] sold)
    {
        uint[] offers = [];
        using var client = Enter("hero");
        client.MessageReceived = message =>
        {
            if (message is CSQuickBuyConfigNotify market)
                offers = [.. market.ConfigList.Select(static offer => offer.ItemID)];
        };
        OnServer(client, player =>
        {
            if (isOld)
                player.Role.Get<OpenedFunctions>().Functions.UnionWith([(uint)FuncType.FUNC_TYPE_STAR_MAP, (uint)FuncType.FUNC_TYPE_WING_SOUL]);

            player.GrowTo(level);
        });
        client.Call<CSHeatBeatReq, CSHeatBeatRes>();
        Assert.Equal(sold, offers.Intersect([c_glowSand, c_wingSoul]).Order());
    }

    [Fact]
    public void A_pack_for_notes_and_gold_stamina_or_a_chest_for_jade_count_as_bought_in_a_shop()
    {
        const int bundle = 33012, ingot = 33004, chests = 33003;
        const uint chestKey = 33002;
        using var client = EnterRich("hero", new(new(Seed)));
        client.Call<CSUseCouponBuyGoodsReq, CSUseCouponBuyGoodsRes>(static req => req.GoodsID = bundle);
        client.Call<CSBuyGoldReq, CSBuyGoldRes>(static req => req.GoldID = ingot);
        client.Call<CSBuyStmaReq, CSBuyStmaRes>();
        OnServer(client, static player => player.GetOrAddStack(chestKey).Count = 0);
        client.Call<CSBuyBoxReq, CSBuyBoxRes>(static req => req.BoxID = chests);
        OnServer(client, static player => Assert.Equal(4, player.Role.GetToday<Deeds>()[Deed.BuyInShop]));
    }
}
