/*
 * Checks how transformations are worn, raised in rank and offered in battle. EnterWithForms opens
 * a session in which types 1 to 3 are activated; the tests then send requests through Net, call
 * Settle, and read Data or the battle data that the server fills in. The button test needs no
 * session, since it gives its entries straight to ChooseEntry.
 */
using BattleCore;
using GameLogic.Tests.Session;
using net;
using PracticeServer;
using Q9Game;

namespace GameLogic.Tests.Forms;

public class FormTests : SessionTest
{
    private const uint c_swordSigil = 23001, c_wolfSigil = 23002, c_crowSigil = 23003, c_essence = 23011;

    private static BianShenNetMgr Net => BianShenNetMgr.Instance;

    private static BianShenData Data => BianShenData.Current;

    [Fact]
    public void Transformations_are_taken_into_battle_in_the_order_of_their_slots()
    {
        EnterWithForms();
        Net.WearBianShenReq(1, 1);
        Net.WearBianShenReq(2, 0);
        Net.UnWearBianShenReq(2);
        Settle();
        // Type 1 went to slot 1 and type 2 to slot 0 and out again. The 0 marks the empty slot:
        // taking one off doesn't move the others up.
        Assert.Equal([0u, 1], Data.BianShenFightList);

        Net.WearBianShenReq(2, 0);
        Net.WearBianShenReq(3, 2);
        Settle();
        // Slot 2 takes nothing, so the list keeps its two places and type 3 can't be used to
        // fight.
        Assert.Equal([2u, 1], Data.BianShenFightList);
        Assert.False(Data.CheckBianShenCanFight(Data.GetBianShenInfo(3)));

        var fighter = new CSActorBattleData();
        OnServer(player => player.Role.FillBattleData(fighter));
        // The battle list begins with type 3, which is in no slot, followed by slots 0 and 1.
        // BianShenCount is still 2, the number of those worn.
        Assert.Equal([3, 2, 1], fighter.PlayerData.BaseData.BianShenList.Take(3).Select(form => form.BianShenType));
        Assert.Equal(2, fighter.PlayerData.ActorRunData.BianShenCount);
    }

    [Fact]
    public void A_transformations_rank_costs_one_material_unlocks_a_skill_and_is_rewarded_once()
    {
        EnterWithForms();
        Assert.False(Data.CheckBianShenCanBreak(Data.GetBianShenInfo(1)));
        Net.BianShenUpLvReq(1);
        OnServer(player => player.Give(c_swordSigil, 1));
        Settle();
        Net.BianShenUpStarLvReq(1, Data.GetBianShenInfo(1)!.BreakItemID!.Value);
        Net.BianShenCollectAwardReq(1, 3);
        Net.BianShenCollectAwardReq(1, 3);
        Settle();

        Assert.True(BianShenData.CheckBianShenSkillActive(Data.GetBianShenInfo(1), 3));
        Assert.Equal((3, true), (Data.GetCollectStarLevel(1), Data.CheckCollectAwardReceived(1, 3)));
        // The one sigil is used up, and the essence shows that the award was paid once although it
        // was asked for twice.
        Assert.Equal((0u, 20u), (ActorHelper.GetItemNum(c_swordSigil), ActorHelper.GetItemNum(c_essence)));
    }

    [Theory]
    [InlineData(1, 2, 3)]
    [InlineData(0, 2, 5)]
    [InlineData(0, 0, 5)]
    public void The_button_shows_the_first_transformation_with_a_use_left_or_else_the_last(int firstUses, int secondUses, int offered)
    {
        BianShenEntry first = new() { m_bianShenType = 3, m_leftBianShenCount = firstUses };
        BianShenEntry second = new() { m_bianShenType = 5, m_leftBianShenCount = secondUses };
        // The entry without data and the null at the end must be passed over, or the last one
        // could not be type 5 when no uses are left.
        Assert.Equal(offered, BattleBianShenPage.ChooseEntry([first, second, new(), null])!.m_bianShenType);
    }

    private void EnterWithForms()
    {
        Enter();
        OnServer(player =>
        {
            player.GrowTo(12);
            // There is no sword sigil among these, because the rank test gives exactly one and
            // checks that none remains.
            foreach (var prize in new[] { Prize.Goods(c_wolfSigil), Prize.Goods(c_crowSigil), Prize.Gold(1000) })
                player.Give(prize);
        });
        for (var type = 1u; type <= 3; type++)
            Net.ActivateBianShenReq(type);

        Settle();
    }
}
