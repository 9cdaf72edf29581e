/*
 * Checks when a free chest is offered again and which level the chest table demands. The first
 * test moves the machine's clock around midnight and asks for a chest after each move; the second
 * compares table rows only.
 */
using net;
using PracticeServer.Tests.Requests;
using ResDef;

namespace PracticeServer.Tests.Shop;

public sealed class ChestTests : ServerTest
{
    private const int c_bronze = 33011, c_golden = 33012, c_retainers = 21001;

    /// <summary>The first one is opened at nine in the evening, also by a clock that is ahead until then.</summary>
    [Theory]
    [InlineData(c_bronze, 3)]
    [InlineData(c_bronze, 3, 30)]
    [InlineData(c_golden, 51)]
    [InlineData(c_retainers, 3)]
    public void The_next_free_chest_comes_at_midnight(int chest, int hours, int hoursAhead = 0)
    {
        using var client = Enter("hero");
        OnServer(client, player =>
        {
            // Without this currency only a free chest can be had, so a result of 0 tells that it
            // was free.
            player.Role.Money(CurrencyType.CURRENCY_DIAMOND) = 0;
            MachineClock.Seconds = Season.StartOf(Season.Today.AddDays(1)) + ((21 + hoursAhead) * 3600);
        });
        Assert.True(Open());
        MachineClock.Seconds -= hoursAhead * 3600;
        // From 21:00, 3 hours less a second is 23:59:59, and the second added next makes it
        // midnight; 51 hours are two days more.
        MachineClock.Seconds += (hours * 3600) - 1;
        Assert.False(Open());
        MachineClock.Seconds++;
        Assert.True(Open());
        Assert.False(Open());

        bool Open() => client.Call<CSBuyBoxReq, CSBuyBoxRes>(req => req.BoxID = chest).Result.Ret == 0;
    }

    [Fact]
    public void Chests_hold_gear_of_the_second_tier_from_the_level_on_that_can_wear_it()
    {
        var level = Tables<EquipConfig>.Rows.Max(static row => row.WearMinLv);
        var chests = Tables<BuyBoxConfig>.Rows.Where(static box => box.BoxType <= (byte)BuyBoxType.BOX_TYPE_TEN_BOOTY && box.levelMin > 1);
        Assert.All(chests, chest => Assert.Equal(level, chest.levelMin));
    }
}
