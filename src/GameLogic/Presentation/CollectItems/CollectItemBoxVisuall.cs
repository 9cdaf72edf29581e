using BattleCore;
using CollectItemConfig = ResDef.CollectItemConfig;

namespace Q9Game;

/// <summary>A box of skills; an arrow shows the way to it.</summary>
public sealed class CollectItemBoxVisuall : CollectItemVisuall
{
    public CollectItemBoxVisuall(CollectItemEntity entity, CollectItemConfig cfg)
        : base(entity, cfg) => ItemArrowCtrl.Instance.CreateItemArrow(Model);

    /// <summary>What still lies there when the battle is won comes to the hero, as loot does.</summary>
    public override void OnEntityEvent(EntityVisualEvent eventId)
    {
        if (eventId != EntityVisualEvent.LEVEL_COLLECT_ITEM_END_FLY)
        {
            base.OnEntityEvent(eventId);
            return;
        }

        ItemArrowCtrl.Instance.RemoveArrow(Model);
        FlyTo(BattleSys.Instance.GetMainPlayerEntity(), OnCollected);
    }

    public override void Destroy()
    {
        ItemArrowCtrl.Instance.RemoveArrow(Model);
        base.Destroy();
    }
}
