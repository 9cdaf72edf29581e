/*
 * Logs in a new account and checks that its hero enters the game without errors.
 */
namespace GameLogic.Tests.Session;

public class LoginTests : SessionTest
{
    [Fact]
    public void A_new_account_makes_a_hero_and_enters()
    {
        Enter();
        Assert.Equal((Account, true), (Account, Client.IsEntered));
        Assert.StartsWith("Hero", Center.m_curPlayerData!.roleName);
        Assert.Empty(Errors);
    }
}
