/*
 * Checks what the market offers at a given level and which purchases count towards the day's
 * deeds. Offers arrive as messages beside the replies, so the first test keeps the latest list it
 * receives, while the second buys in four ways and reads the counter on the server.
 */
using net;
using PracticeServer.Tests.Requests;

namespace PracticeServer.Tests.Shop;

public sealed class MarketTests : ServerTest
{
    /// <summary>They are for star maps, which open at level 24.</summary>
    [Theory]
    [InlineData(23, false)]
    [InlineData(24, true)]
    public void The_market_has_new_goods_as_soon_as_the_hero_reaches_their_level(int level, bool isSold)
    {
        const uint glowSand = 20201;
        uint[] offers = [];
        using var client = Enter("hero");
        client.MessageReceived = message =>
        {
            if (message is CSQuickBuyConfigNotify market)
                offers = [.. market.ConfigList.Select(static offer => offer.ItemID)];
        };
        OnServer(client, player => player.GrowTo(level));
        // The heartbeat lets the list that growing has caused reach the handler before it is
        // checked.
        client.Call<CSHeatBeatReq, CSHeatBeatRes>();
        Assert.Equal(isSold, offers.Contains(glowSand));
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
        // With no key left the chest has to be paid for in jade.
        OnServer(client, static player => player.GetOrAddStack(chestKey).Count = 0);
        client.Call<CSBuyBoxReq, CSBuyBoxRes>(static req => req.BoxID = chests);
        OnServer(client, static player => Assert.Equal(4, player.Role.GetToday<Deeds>()[Deed.BuyInShop]));
    }
}
