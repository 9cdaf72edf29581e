using net;
using PracticeServer.Tests.Requests;
using ResDef;

namespace PracticeServer.Tests.Trial;

public sealed class ElementTowerTests : ServerTest
{
    [Fact]
    public void Choosing_a_floor_gives_back_the_stamina_of_an_unfinished_battle_like_a_defeat()
    {
        const int first = 101, floor = 29101, returned = 3;
        using var client = Enter("hero");
        client.Call<CSStartLevelReq, CSStartLevelRes>(static req => req.LevelID = first);
        var stamina = 0u;
        OnServer(client, player => stamina = player.Role.Money(CurrencyType.CURRENCY_STMA));
        Assert.Equal(0, client.Call<CSElementTowerSelectSKillReq, CSElementTowerSelectSKillRes>(static req => req.FloorID = floor).Result.Ret);
        OnServer(client, player =>
            Assert.Equal((stamina + returned, null), (player.Role.Money(CurrencyType.CURRENCY_STMA), player.Role.Get<Progress>().Battle)));
    }
}
