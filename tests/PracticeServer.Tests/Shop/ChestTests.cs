using net;
using PracticeServer.Tests.Requests;
using ResDef;

namespace PracticeServer.Tests.Shop;

public sealed class ChestTests : ServerTest
{
    private const int Bronze = 33011, Golden = 33012, Retainers = 21001;

    /// <summary>The first one is opened at nine in the evening, also by a clock that is ahead until then.</summary>
    [Theory]
    [InlineData(Bronze, 3)]
    [InlineData(Bronze, 3, 30)]
    [InlineData(Golden, 51)]
    [InlineData(Retainers, 3)]
    public void The_next_free_chest_comes_at_midnight(int chest, int hours, int hoursAhead = 0)
    {
        using var client = Enter("hero");
        OnServer(client, static player => player.Role.Money(CurrencyType.CURRENCY_DIAMOND) = 0);
        MachineClock.Seconds += (12 + hoursAhead) * 3600;
        Assert.True(Open());
        MachineClock.Seconds -= hoursAhead * 3600;
        MachineClock.Seconds += (hours * 3600) - 1;
        Assert.False(Open());
        MachineClock.Seconds++;
        Assert.True(Open());
        Assert.False(Open());

        bool Open() => client.Call<CSBuyBoxReq, CSBuyBoxRes>(req => req.BoxID = chest).Result.Ret == 0;
    }
}
