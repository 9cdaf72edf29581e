using BattleCore;
using CollectItemConfig = ResDef.CollectItemConfig;

namespace Q9Game;

/// <summary>View of a box of skills, to which an arrow points.</summary>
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
