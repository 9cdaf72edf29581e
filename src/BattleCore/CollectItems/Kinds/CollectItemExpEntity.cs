/*
 * Passes the full FuncParam1 to each living player instead of splitting it: with a value of 10 and
 * three living players, AddExp is called with 10 three times.
 */
namespace BattleCore;

/// <summary>Experience for all living players, whoever collects it.</summary>
public sealed class CollectItemExpEntity(BattleContext context, uint gid) : CollectItemEntity(context, gid)
{
    protected override void OnCollectSucc(ActorEntity actor)
    {
        foreach (var player in Context.actorMgr.GetPlayerEntityList())
        {
            if (!ActorEntityHelper.IsDied(player))
                Logic.GetExpCalc()?.AddExp(player, ItemCfg.FuncParam1);
        }

        Logic.OnOnCollectSucc(actor, this);
    }
}
