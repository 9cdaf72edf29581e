/*
 * Credits loot to its owner in OnInit, without an event, and only shows it in OnCollectSucc once a
 * player picks it up. DropBootys carries the loot from the first step to the second.
 */
namespace BattleCore;

/// <summary>Loot. It is credited to its owner when it drops; collecting it only updates the display.</summary>
public sealed class CollectItemBootyEntity(BattleContext context, uint gid) : CollectItemEntity(context, gid)
{
    public List<BootyConfig> DropBootys { get; } = [];

    public override void SendLevelEndEvent() => SendVisualEvent(EntityVisualEvent.LEVEL_COLLECT_ITEM_END_FLY, syncSend: true);

    protected override void OnInit()
    {
        // Without a booty config or a player as owner, DropBootys stays empty and nothing is
        // credited.
        if (m_bootyCfg is null || !ActorEntityHelper.IsPlayerActor(ToAtkActor))
            return;

        DropBootys.Add(m_bootyCfg);
        ToAtkActor.GetBootyMgr()?.OnActorDrop(DropBootys, isSendEvent: false);
        Logic.OnOnCollectSucc(ToAtkActor, this);
    }

    protected override void OnCollectSucc(ActorEntity actor)
    {
        if (ActorEntityHelper.IsPlayerActor(actor))
            actor.GetBootyMgr()?.OnActorDropShowItem(DropBootys);

        Logic.OnOnCollectSucc(actor, this);
    }
}
