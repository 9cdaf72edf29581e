/*
 * Checks how an entity hands its visual events to its view: what is queued, merged, held back
 * during a job and dropped after the entity is destroyed. The view writes each event's number and
 * parameter to a shared log, and the test compares that log after each flush.
 */
namespace BattleCore.Tests.Visuals;

public class EntityVisualEventTests
{
    private sealed class View(Entity entity, List<string> log) : IEntityVisual
    {
        public void OnEntityEvent(EntityVisualEvent eventId)
        {
            log.Add($"{(int)eventId}{entity.EventParam.m_currEventParam}");
            // Thrown after logging, so the event still shows in the log while the error must reach
            // the test driver.
            if (eventId == EntityVisualEvent.ACTOR_TARGET_CHANGE)
                throw new InvalidOperationException("broken view");
        }
    }

    [Fact]
    public void Views_get_all_events_in_order_and_never_during_a_job()
    {
        var log = new List<string>();
        using var battle = new TestBattle();
        battle.Context.visualFactory.RegVisualFactory(EntityTypeDefine.EntityMonster, (_, entity) => new View(entity, log), (_, _) => log.Add("free"));
        ActorEntity actor = battle.AddMonster(TestTables.Fence);
        // Delivers what creating the monster has queued, so that the log holds only the events
        // sent below.
        actor.FlushVisualEvent();
        log.Clear();

        // Mergeable events keep their latest position and parameter. An exception in the view affects nothing else.
        actor.SendVisualEvent(EntityVisualEvent.BASE_TRANSFROM_CHANGE, "old");
        actor.SendVisualEvent(EntityVisualEvent.ACTOR_TARGET_CHANGE);
        actor.SendVisualEvent(EntityVisualEvent.ACTOR_STATE_CHANGE, "a", canMerged: false);
        actor.SendVisualEvent(EntityVisualEvent.ACTOR_STATE_CHANGE, "b", canMerged: false);
        actor.SendVisualEvent(EntityVisualEvent.BASE_TRANSFROM_CHANGE, "new");
        battle.Context.IsJobStatus = true;
        // Even a synchronous send has to wait while the job status is set.
        actor.SendVisualEvent(EntityVisualEvent.ACTOR_SELF_ACTIVE, syncSend: true);
        Assert.Empty(log);

        battle.Context.IsJobStatus = false;
        actor.FlushVisualEvent();
        // An entry is the event's number followed by its parameter, and a missing parameter adds
        // nothing. Event 1 was sent first with "old", but appears once, at the place of its second
        // sending, as "1new".
        Assert.Equal(["106", "102a", "102b", "1new", "112"], log);
        Assert.Contains("eventId:106", Assert.Single(TestDriver.Instance.Errors));

        battle.Context.actorMgr.DestroyActor(actor);
        actor.SendVisualEvent(EntityVisualEvent.ACTOR_SELF_ACTIVE, syncSend: true);
        Assert.Equal("free", log[^1]);
    }
}
