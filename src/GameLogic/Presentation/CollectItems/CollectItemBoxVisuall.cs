using BattleCore;
using CollectItemConfig = ResDef.CollectItemConfig;

namespace Q9Game;

/// <summary>A box of skills; an arrow shows the way to it.</summary>
public sealed class CollectItemBoxVisuall : CollectItemVisuall
{
    public CollectItemBoxVisuall(CollectItemEntity entity, CollectItemConfig cfg)
        : base(entity, cfg) => ItemArrowCtrl.Instance.CreateItemArrow(Model);

    public override void Destroy()
    {
        ItemArrowCtrl.Instance.RemoveArrow(Model);
        base.Destroy();
    }
}
