/*
 * Checks that a god tree victory uses up the number of tickets chosen when the battle began, even
 * if another number is chosen before it ends.
 */
using net;
using PracticeServer.Tests.Requests;
using ResDef;

namespace PracticeServer.Tests.Trial;

public sealed class GodTreeTests : ServerTest
{
    /// <summary>The window of the god tree chooses a single ticket whenever it opens, so also before he returns to his team's battle.</summary>
    [Fact]
    public void A_victory_is_paid_for_the_tickets_with_which_the_battle_began()
    {
        const uint ticket = 30201;
        var level = Tables<LevelBaseConfig>.Get(static level => level.LogicType == (int)BattleCore.LevelLogicType.GodTreeLevelType);
        using var client = Enter("hero");
        OnServer(client, static player =>
        {
            player.GrowTo(23);
            player.GetOrAddStack(ticket).Count = 3;
        });
        // Two of three tickets are chosen for the battle and one afterwards. One left at the end
        // means that two were paid; the later choice would leave two.
        Choose(2);
        Assert.Equal(0, client.Call<CSStartLevelReq, CSStartLevelRes>(req => req.LevelID = (int)level.LevelID).Result.Ret);
        Choose(1);
        OnServer(client, player =>
        {
            var req = new CSFinLevelReq { IsWin = 1 };
            req.ClientData.PlayerRunCheckData.PlayerRunData = [new() { GodTreeData = new() }];
            // Finishes the battle directly, without a record to verify, so the request holds only
            // the victory and one player's god tree data.
            BattleMode.Of(level)!.Finish(player, level, req);
            Assert.Equal(1u, player.GetOrAddStack(ticket).Count);
        });

        void Choose(uint tickets) => client.Call<CSEnterGodTreeLevelInfoReq, CSEnterGodTreeLevelInfoRes>(req => req.UseTicketCnt = tickets);
    }
}
