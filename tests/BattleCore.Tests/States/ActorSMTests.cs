/*
 * Checks the state machine of actors by sending events and reading CurrState. The first test needs
 * no frames, as events take effect at once; the others run the battle to see what happens later.
 * RunTo takes a frame number here, and TestBattle runs 30 frames per second.
 */
namespace BattleCore.Tests.States;

public class ActorSMTests
{
    private static void Send(ActorEntity actor, params ActorStateEvent[] events)
    {
        foreach (var e in events)
            ActorEntityEventHelper.SendStateEvent(actor, e);
    }

    /// <summary>
    /// The first value is the state after all the events, which are sent in order. Events that
    /// don't fit the current state leave it alone: a stunned actor neither moves nor casts, the end
    /// of a stun doesn't revive a dead one, and one that is appearing isn't stunned or killed at
    /// once.
    /// </summary>
    [Theory]
    [InlineData(ActorStateID.Move, ActorStateEvent.Actor_Move)]
    [InlineData(ActorStateID.Idle, ActorStateEvent.Actor_Move, ActorStateEvent.Actor_Arrived)]
    [InlineData(ActorStateID.Idle, ActorStateEvent.Actor_LeaveAppear)]
    [InlineData(ActorStateID.Skill, ActorStateEvent.Actor_Skill_Cast, ActorStateEvent.Actor_EnterAppear)]
    [InlineData(ActorStateID.Stun, ActorStateEvent.Actor_Enter_Stun, ActorStateEvent.Actor_Move, ActorStateEvent.Actor_Skill_Cast)]
    [InlineData(ActorStateID.Die, ActorStateEvent.Actor_Enter_Stun, ActorStateEvent.Actor_Die, ActorStateEvent.Actor_Finish_Stun)]
    [InlineData(ActorStateID.Idle, ActorStateEvent.Actor_Die, ActorStateEvent.Actor_Relive)]
    [InlineData(ActorStateID.Appear, ActorStateEvent.Actor_EnterAppear, ActorStateEvent.Actor_Die, ActorStateEvent.Actor_Enter_Stun)]
    public void An_actors_state_changes_only_by_valid_events(ActorStateID expected, params ActorStateEvent[] events)
    {
        using var battle = new TestBattle();
        var player = battle.AddPlayer();
        Send(player, events);
        Assert.Equal(expected, player.CurrState);
    }

    [Fact]
    public void A_monster_hit_while_appearing_dies_afterwards_and_counts_once()
    {
        using var battle = new TestBattle();
        var player = battle.AddPlayer();
        var monster = battle.AddMonster(TestTables.Wolf);
        TestBattle.Hit(monster, 500, player);
        TestBattle.Hit(monster, 500, player);
        // Both hits would be deadly, but while the monster appears it neither dies nor counts as a
        // kill.
        Assert.Equal((ActorStateID.Appear, 0ul), (monster.CurrState, player.killMonsterNumber));

        battle.RunTo(8);
        Assert.True(monster.IsDied);
        // The death is made up for after the appearance, and the two hits still give one kill.
        Assert.Equal(1ul, player.killMonsterNumber);
    }

    [Fact]
    public void A_cast_that_never_ends_is_cancelled_after_ten_seconds()
    {
        using var battle = new TestBattle();
        var player = battle.AddPlayer();
        Send(player, ActorStateEvent.Actor_Skill_Cast);
        // Ten seconds are 10 * 30 = 300 frames. The cast begins before frame 1, so it must still
        // last in frame 299 and be over in frame 300.
        battle.RunTo(299);
        Assert.Equal(ActorStateID.Skill, player.CurrState);
        battle.RunTo(300);
        Assert.Equal(ActorStateID.Idle, player.CurrState);
    }
}
