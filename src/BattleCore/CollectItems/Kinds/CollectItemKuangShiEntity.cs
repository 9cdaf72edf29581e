namespace BattleCore;

/// <summary>Ore for the player for whom it dropped.</summary>
public sealed class CollectItemKuangShiEntity(BattleContext context, uint gid) : CollectItemPlayerEntity(context, gid)
{
    protected override void Apply(ActorEntity player)
    {
        // The god tree level counts its ore itself.
        if (Logic.m_levelLogicType != LevelLogicType.GodTreeLevelType)
            ToAtkActor?.GetBootyMgr()?.CalKuangShiNum(m_mergeItemData?.num ?? (uint)ItemCfg.FuncParam1, isSendEvent: true);
    }
}
