/*
 * Checks the letters that bring a hero his gifts and his welcome. The long test lets the server
 * live through all turns of the calendar day by day and tries the free claims daily, gathering the
 * distinct answers by name. The other creates a role, lets a day pass before its first entry, and
 * looks at the first letter in its mailbox.
 */
using net;
using PracticeServer.Tests.Requests;
using ResDef;

namespace PracticeServer.Tests.Social;

public sealed class DailyLetterTests : ServerTest
{
    private const int c_peachPack = 3, c_pedlarPack = 4, c_moonPack = 3, c_rations = 29301;

    /// <summary>Through all festivals, each gift that the hero tries to claim himself has come by letter.</summary>
    [Fact]
    public void No_free_gift_of_the_day_is_left_to_be_claimed()
    {
        using var client = Enter("hero");
        OnServer(client, static player => player.GrowTo(60));
        var day = 1;
        // The claims are functions because they run again each day; those that send a day read the
        // variable as it stands then.
        Dictionary<string, Func<int>> claims = new()
        {
            ["koi"] = () => client.Call<CSWeekendFreeGiftGetAwardReq, CSWeekendFreeGiftGetAwardRes>().Result.Ret,
            ["peach day"] = () => client.Call<CSXianJieActSignAwardReq, CSXianJieActSignAwardRes>(req => req.SignDay = (uint)day).Result.Ret,
            ["peach pack"] = () => client.Call<CSXianJieActGiftAwardReq, CSXianJieActGiftAwardRes>(static req => req.GiftRank = c_peachPack).Result.Ret,
            ["pedlar"] = () => client.Call<CSLevelLimitGiftBuyReq, CSLevelLimitGiftBuyRes>(static req => req.DangWei = c_pedlarPack).Result.Ret,
            ["moon pack"] = () => client.Call<CSFestLevelLimitGiftBuyReq, CSFestLevelLimitGiftBuyRes>(static req => req.DangWei = c_moonPack).Result.Ret,
            ["rations"] = () => client.Call<CSMysticalGrottoBuyFreeGiftReq, CSMysticalGrottoBuyFreeGiftRes>(static req => req.GoodID = c_rations).Result.Ret,
            ["new year card"] = () => client.Call<CSXinChunWeekCardAwardReq, CSXinChunWeekCardAwardRes>(req => req.SignDay = (byte)day).Result.Ret,
        };
        // An answer of 0, a gift still there to claim, would land in the set like a refusal and
        // fail the check.
        var results = claims.Keys.ToDictionary(static name => name, static _ => new HashSet<RefusalReason>());
        for (var days = 0; days < Calendar.Turns * Season.Days; days++)
        {
            Server.Advance(ServerClock.DaySeconds);
            client.Call<CSHeatBeatReq, CSHeatBeatRes>();
            OnServer(client, player =>
            {
                day = Season.Of(player.Role).Day;

                // He claims the reward of the day on which he buys the card himself.
                if (day == 1 && new SpringRules().IsInSeason(player.Role))
                    new SpringRules().Wares(player.Role).First().Paid!(player);
            });
            foreach (var (name, claim) in claims.Where(claim => day > 1 || claim.Key != "new year card"))
                results[name].Add((RefusalReason)claim());
        }

        // EventOver is expected outside a festival. What remains must be DoneAlready and nothing
        // else, so each gift must also have been in season at least once.
        Assert.All(results, static result => Assert.Equal([RefusalReason.DoneAlready], result.Value.Except([RefusalReason.EventOver])));
    }

    [Fact]
    public void The_first_letter_is_the_welcome_letter_even_after_midnight()
    {
        using var client = new TestConnection(Server);
        client.LogIn("hero");
        var id = client.Call<CSRoleCreateReq, CSRoleCreateRes>(static req => (req.RoleName, req.BodyType) = ("hero", 1)).RoleID;
        // The role exists but has not been entered yet, so daily letters could come due before the
        // welcome.
        MachineClock.Seconds += ServerClock.DaySeconds;
        client.Enter("hero");
        Server.RunLocked(() => Assert.EndsWith("Welcome, wanderer", Server.GetRole(id).Get<Mailbox>().Letters[0].Title));
    }
}
