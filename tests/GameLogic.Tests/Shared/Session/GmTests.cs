/*
 * Sends item commands as a logged-in player and compares the server's bag before and after. A
 * negative count, an unknown item and a server that doesn't allow commands must leave it
 * unchanged.
 */
using Q9Game;

namespace GameLogic.Tests.Session;

public class GmTests : SessionTest
{
    [Theory]
    [InlineData(true, "additem 1006 5", 5)]
    [InlineData(true, "additem 1006 -5", 0)]
    [InlineData(true, "additem 424242 5", 0)]
    [InlineData(false, "additem 1006 5", 0)]
    public void Item_commands_need_a_developer_server_and_a_valid_item(bool obeys, string line, int given)
    {
        Enter();
        Server.AllowsGmCommands = obeys;
        var before = CountGoods();
        GmLine.Execute(line);
        Settle();
        Server.AllowsGmCommands = false;
        Assert.Equal(given, CountGoods() - before);
    }

    /// <summary>
    /// Adds up the stacks of all items in the server's bag, so a wrong item would be noticed too.
    /// </summary>
    private long CountGoods()
    {
        long count = 0;
        OnServer(player => count = player.Role.Get<PracticeServer.Bag>().Stacks.Sum(static stack => stack.Count));
        return count;
    }
}
